import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { DesignIcon } from '../icons/DesignIcon';
import { AppText } from '../text/AppText';
import { colors } from '../theme/colors';

interface TwoButtonColumnProps {
  /** A `PrimaryButton` and a `SecondaryButton`. */
  children: ReactNode;
}

/** The two ways out of a form, one above the other. */
export const TwoButtonColumn = observer(function TwoButtonColumn({ children }: TwoButtonColumnProps) {
  return <View style={styles.column}>{children}</View>;
});

interface ButtonBlockWithErrorProps {
  /** Why the last try failed; empty when nothing did. */
  errorText: string;
  /** A `PrimaryButton` and a `SecondaryButton`. */
  children: ReactNode;
}

/** The buttons of a form, and above them what went wrong when it was sent. */
export const ButtonBlockWithError = observer(function ButtonBlockWithError(props: ButtonBlockWithErrorProps) {
  const { errorText, children } = props;
  useAnnouncement(errorText);
  return (
    <View style={styles.block}>
      {errorText ? (
        <View role="alert" style={styles.error}>
          <DesignIcon icon="alert" size={20} color={colors.errorTextRed} />
          <AppText token="bodyText2" color={colors.errorTextRed} style={styles.errorText}>
            {errorText}
          </AppText>
        </View>
      ) : null}
      <TwoButtonColumn>{children}</TwoButtonColumn>
    </View>
  );
});

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 20 },
  block: { alignSelf: 'stretch', gap: 20 },
  error: {
    flexDirection: 'row',
    gap: 10,
    padding: 12,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.errorTextRed,
    backgroundColor: colors.white,
  },
  errorText: { flex: 1 },
});
