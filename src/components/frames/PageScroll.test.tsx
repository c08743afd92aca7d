import { fireEvent, render, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import { ScrollView, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { PageScrollContext, PageScrollView } from './PageScroll';

const Raising = () => {
  const scroll = useContext(PageScrollContext);
  const field = { measureInWindow: (tell: (...place: number[]) => void) => tell(0, 500, 300, 40) };
  return <Text onPress={() => scroll?.raise(field)}>Raise</Text>;
};

const page = (top: number) => (
  <SafeAreaInsetsContext value={{ top, bottom: 0, left: 0, right: 0 }}>
    <PageScrollView>
      <Raising />
    </PageScrollView>
  </SafeAreaInsetsContext>
);

it('leaves a field below the status bar also when the banner is gone that kept the page away from it', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  const measureInWindow = (tell: (...place: number[]) => void) => tell(0, 0, 375, 812);
  jest.spyOn(ScrollView.prototype, 'getNativeScrollRef').mockReturnValue({ measureInWindow } as never);
  const { rerender } = render(page(0));
  rerender(page(59));

  fireEvent.press(screen.getByText('Raise'));
  expect(scrollTo).toHaveBeenCalledWith({ y: 500 - 40 - 59 });
});
