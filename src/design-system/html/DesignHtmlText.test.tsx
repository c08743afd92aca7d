import { fireEvent, render, screen } from '@testing-library/react-native';
import { DesignHtmlText } from './DesignHtmlText';

it('hands the address of a tapped link over instead of opening it', () => {
  const onLinkTap = jest.fn();
  render(<DesignHtmlText html='Call <a href="tel:18005551234">1-800-555-1234</a>' onLinkTap={onLinkTap} />);

  fireEvent.press(screen.getByRole('link', { name: '1-800-555-1234' }));

  expect(onLinkTap).toHaveBeenCalledWith('tel:18005551234');
});
