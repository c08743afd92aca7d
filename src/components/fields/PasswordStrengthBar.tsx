import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { type PasswordStrength, passwordStrength } from '@/content/validation/FieldValidator';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { spokenStrengthTexts, passwordStrengthTexts as texts, weakPasswordTexts } from './passwordStrengthTexts';

/** How near a password is to what the bank wants, as a bar and in words. */
export const PasswordStrengthBar = observer(function PasswordStrengthBar({ password }: { password: string }) {
  const { isDark, colors: theme } = useDesignTheme();
  const strength = passwordStrength(password);
  const { width, color, word, spoken } = levels[strength];
  const strongColor = isDark ? colors.accentTeal : theme.primary;
  return (
    <View style={styles.row}>
      <View style={[styles.track, { backgroundColor: isDark ? colors.white : colors.lineGrey }]}>
        <View style={[styles.fill, { width, backgroundColor: color ?? strongColor }]} />
      </View>
      <AppText token="bodyText2" aria-label={spoken()}>
        {word()}
      </AppText>
    </View>
  );
});

interface Level {
  width: `${number}%`;
  /** None is the brand's own. */
  color?: string;
  word(): string;
  spoken(): string;
}

const levels: Record<PasswordStrength, Level> = {
  weak: {
    width: '25%',
    color: colors.errorRed,
    word: () => weakPasswordTexts.weak,
    spoken: () => spokenStrengthTexts.weak,
  },
  medium_50: {
    width: '50%',
    color: colors.amber,
    word: () => texts.keepGoing,
    spoken: () => spokenStrengthTexts.medium,
  },
  medium: {
    width: '75%',
    color: colors.amber,
    word: () => texts.almostThere,
    spoken: () => spokenStrengthTexts.medium,
  },
  strong: {
    width: '100%',
    word: () => texts.excellent,
    spoken: () => spokenStrengthTexts.strong,
  },
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  track: { flex: 1, height: 6, borderRadius: 3, overflow: 'hidden' },
  fill: { height: 6, borderRadius: 3 },
});
