import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../text/AppText';
import { colors } from '../theme/colors';
import { bankTheme, designThemeOf, themeOnPage } from '../theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '../theme/useDesignTheme';

const brands = {
  'Our own': bankTheme,
  Red: partnerBrand('#C8102E'),
  Yellow: partnerBrand('#FFB81C'),
  'Near white': partnerBrand('#F5F5F5'),
  'Near black': partnerBrand('#101010'),
};

function partnerBrand(primary: string) {
  return designThemeOf({ isMakerOwnBrand: false, isBrandUnificationEnabled: false, primary });
}

/** The page of one family of components, to be looked at in the colours of different brands. */
export const GalleryPart = observer(function GalleryPart({ title, children }: { title: string; children: ReactNode }) {
  const [brand, setBrand] = useState<keyof typeof brands>('Our own');
  return (
    <DesignThemeContext value={brands[brand]}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <AppText role="heading" token="headline7">
          {title}
        </AppText>
        <View role="tablist" style={styles.brands}>
          {Object.entries(brands).map(([name, theme]) => (
            <Pressable
              key={name}
              role="tab"
              aria-selected={name === brand}
              onPress={() => setBrand(name as keyof typeof brands)}
              style={[styles.brand, name === brand && { borderColor: theme.colors.primary }]}
            >
              <View style={[styles.dot, { backgroundColor: theme.colors.primary }]} />
              <AppText token="bodyText2">{name}</AppText>
            </Pressable>
          ))}
        </View>
        {children}
      </ScrollView>
    </DesignThemeContext>
  );
});

/** One state or variant with its name above it; `isDark` for what lies on pages that are dark in our own palette. */
export const Example = observer(function Example(props: { name: string; isDark?: boolean; children: ReactNode }) {
  const theme = themeOnPage(props.isDark ? 'dark' : 'white', useDesignTheme());
  return (
    <DesignThemeContext value={theme}>
      <View style={[styles.example, props.isDark && theme.usesUnifiedBranding && styles.dark]}>
        <AppText token="bodyText2" style={styles.name}>
          {props.name}
        </AppText>
        {props.children}
      </View>
    </DesignThemeContext>
  );
});

/** The same on a white page, and on one that is dark in our own palette. */
export const ExampleOnBothPages = observer(function ExampleOnBothPages(props: { name: string; children: ReactNode }) {
  return (
    <>
      <Example {...props} />
      <Example name="On a page that is dark in our own palette" isDark>
        {props.children}
      </Example>
    </>
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  content: { padding: 20, gap: 20 },
  brands: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  brand: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.trackGrey,
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
  name: { opacity: 0.75 },
  example: { gap: 8, alignItems: 'flex-start' },
  dark: { backgroundColor: colors.textNavy, marginHorizontal: -20, paddingHorizontal: 20, paddingVertical: 16 },
});
