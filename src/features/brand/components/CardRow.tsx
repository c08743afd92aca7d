import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { RemotePicture } from '@/design-system/pictures/RemotePicture';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';

interface CardRowProps {
  name: string;
  /** The full address; null for a card without a picture. */
  pictureUrl: string | null;
  /** What the link below the name does. */
  linkLabel: string;
  linkSpoken: string;
  linkTestID: string;
  onPress(): void;
  testID?: string;
}

/** A card with its picture, its name and a link that adds or removes it. */
export const CardRow = observer(function CardRow(props: CardRowProps) {
  const { name, pictureUrl, linkLabel, linkSpoken, linkTestID, onPress, testID } = props;
  // The row is white on dark pages, too.
  const { colors: onWhite } = themeOnPage('white', useDesignTheme());
  return (
    <View testID={testID} style={styles.row}>
      <View style={styles.picture}>
        <RemotePicture url={pictureUrl}>{null}</RemotePicture>
      </View>
      <View style={styles.words}>
        <AppText token="bodyText1" weight={500} letterSpacing={0} color={onWhite.text}>
          {name}
        </AppText>
        <TapArea
          aria-label={linkSpoken}
          testID={linkTestID}
          hitSlop={touchSlop(80, 20)}
          onPress={onPress}
          style={styles.link}
        >
          <AppText token="bodyText1" color={onWhite.primary} style={styles.underlined}>
            {linkLabel}
          </AppText>
        </TapArea>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.trackGrey,
    backgroundColor: colors.white,
  },
  picture: { width: 84, height: 53 },
  words: { flex: 1, gap: 4 },
  link: { alignSelf: 'flex-start' },
  underlined: { textDecorationLine: 'underline' },
});
