import { act, render } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { useDesignTheme } from './useDesignTheme';

const Swatch = observer(function Swatch() {
  return <View testID="swatch" style={{ backgroundColor: useDesignTheme().colors.primary }} />;
});

it('takes the colour of the card that the cardholder switches to, at once', () => {
  const { getByTestId } = render(<Swatch />);
  expect(getByTestId('swatch')).toHaveStyle({ backgroundColor: '#1C8195' });

  act(() => {
    BrandRepository.setBrandKey('harborhome');
    LocalStorageService.saveClientProperties({ primary: '#C8102E' });
  });
  expect(getByTestId('swatch')).toHaveStyle({ backgroundColor: '#C8102E' });

  act(() => LocalStorageService.saveClientProperties({ primary: '#C8102E', isBrandUnificationEnabled: true }));
  expect(getByTestId('swatch')).toHaveStyle({ backgroundColor: '#1C8195' });
});
