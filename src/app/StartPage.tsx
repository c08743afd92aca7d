import { observer } from 'mobx-react-lite';
import { StyleSheet, Text, View } from 'react-native';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { greetingTexts, startTexts } from './startTexts';

export const StartPage = observer(function StartPage() {
  const theme = useDesignTheme();
  const brand = BrandRepository.selectedBrands.find(({ brandId }) => brandId === CurrentBrand.brandKey);
  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.title}>
        {startTexts.appNameText}
      </Text>
      <Text>{greetingTexts.loginHeader}</Text>
      <Text style={{ color: theme.colors.primary }}>
        {brand?.supportedCards.find(card => card.isSelected)?.cardName}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 24 },
});
