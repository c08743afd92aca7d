/*
 * Gives the pages of the gallery their frame: a title, a row of dots that changes the brand, and
 * captioned examples. A tap on a dot puts that look into the shared `triedTheme`. Each `Example`
 * takes the theme around it, adapts it to a white or a dark page and hands it to its children
 * through the context, so components under test need no props for their colours.
 */
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../text/AppText';
import { NamedGroup } from '../text/NamedGroup';
import { colors } from '../theme/colors';
import { themeOnPage } from '../theme/DesignTheme';
import { DesignThemeContext, triedTheme, useDesignTheme } from '../theme/useDesignTheme';
import { TapArea } from '../touch/TapArea';
import { brandLooks } from './brandLooks';

/** The page of one family of components. */
export const GalleryPart = observer(function GalleryPart({ title, children }: { title: string; children: ReactNode }) {
  // `ColorSwitch` and `styles` are declared further down. That works because they are read when
  // the page is drawn, after the whole module has run.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <AppText role="heading" token="headline6">
        {title}
      </AppText>
      <ColorSwitch />
      {children}
    </ScrollView>
  );
});

/** Shows the whole app in the look of another brand. */
const ColorSwitch = observer(function ColorSwitch() {
  // Read outside of the examples, so this is the theme of the page itself, not one adapted by
  // `themeOnPage`.
  const { header, primary } = useDesignTheme().colors;
  return (
    <NamedGroup role="radiogroup" aria-label="Colour" style={styles.looks}>
      {Object.entries(brandLooks).map(([name, look]) => {
        // Nothing stores the name of the chosen look; it is recognised by its header colour. Two
        // looks with the same header colour would both be marked as chosen.
        const isChosen = look.colors.header === header;
        return (
          <TapArea
            key={name}
            role="radio"
            aria-label={name}
            aria-checked={isChosen}
            onPress={() => runInAction(() => triedTheme.set(look))}
            style={[styles.look, isChosen && { borderColor: primary }]}
          >
            <View style={[styles.dot, { backgroundColor: look.colors.header }]} />
          </TapArea>
        );
      })}
    </NamedGroup>
  );
});

/** One state or variant with its name above it; `isDark` for what lies on pages that are dark in our own palette. */
export const Example = observer(function Example(props: { name: string; isDark?: boolean; children: ReactNode }) {
  // The hook reads the theme from outside, because the new context only begins below this
  // component.
  const theme = themeOnPage(props.isDark ? 'dark' : 'white', useDesignTheme());
  // The ground turns dark only if the theme uses the unified branding as well. With other themes
  // `isDark` still goes into `themeOnPage`, but the example stays on the white of the page.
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

/** An example on a white page, and on one that is dark in our own palette. */
export const ExampleOnBothPages = observer(function ExampleOnBothPages(props: { name: string; children: ReactNode }) {
  // The children are drawn twice, each time as separate components, so state inside them is not
  // shared between the two pages. The caller's name stands above the white one only.
  return (
    <>
      <Example {...props} />
      <Example name="On a page that is dark in our own palette" isDark>
        {props.children}
      </Example>
    </>
  );
});

/**
 * The negative margins undo paddings: -20 lets a dark example reach the edges of the page, whose
 * content is set in by 20, and -10 lines the first dot up with the title although each dot has 10
 * around it for the finger.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  content: { padding: 20, gap: 20 },
  looks: { flexDirection: 'row', marginHorizontal: -10 },
  look: { padding: 10, borderBottomWidth: 3, borderColor: colors.transparent },
  dot: { width: 24, height: 24, borderRadius: 12, borderWidth: 1, borderColor: colors.lineGrey },
  name: { opacity: 0.75 },
  example: { gap: 8, alignItems: 'flex-start' },
  dark: { backgroundColor: colors.textNavy, marginHorizontal: -20, paddingHorizontal: 20, paddingVertical: 16 },
});
