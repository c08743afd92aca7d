/*
 * Shows a logo beside a heading and a sentence about the enrolment. It keeps no state and looks
 * nothing up: the caller's label is put into both texts.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { accountVantelOfferTexts, preloginEnrolledTexts } from '../texts/accountVantelOfferTexts';
import { accountVantelNewsTexts } from '../texts/accountVantelPageTexts';
import { fillAccountVantelType } from '../texts/accountVantelTexts';

/** Payment protection that has come along with a registration or an activation; `label` names its kind. */
export const AccountVantelEnrolledBlock = observer(function AccountVantelEnrolledBlock({ label }: { label: string }) {
  // The same `label` goes into both templates, so heading and sentence cannot name different
  // kinds.
  return (
    <View style={styles.row}>
      <ImageSourceView source={accountVantelOfferTexts.logo} style={styles.logo} />
      <View style={styles.words}>
        <AppText token="bodyText1" weight={700}>
          {fillAccountVantelType(preloginEnrolledTexts.title, label)}
        </AppText>
        <AppText token="bodyText2">{fillAccountVantelType(accountVantelNewsTexts.enrolled, label)}</AppText>
      </View>
    </View>
  );
});

/**
 * `flex: 1` gives the words the width left beside the 50-point logo, so long text wraps instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  logo: { width: 50, height: 50 },
  words: { flex: 1, gap: 4 },
});
