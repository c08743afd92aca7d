import { observer } from 'mobx-react-lite';
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';

interface ProfileDataRowProps {
  label: string;
  /** What a screen reader says, the value included. */
  'aria-label': string;
  /** What the bank has. */
  children: ReactNode;
  testID: string;
  onPress(): void;
}

/** Something that the bank knows of the cardholder, and the way to change it. */
export const ProfileDataRow = observer(function ProfileDataRow({ label, children, ...row }: ProfileDataRowProps) {
  const { accent } = useDesignTheme().colors;
  return (
    <TapArea {...row} style={styles.row}>
      <View style={styles.words}>
        <AppText token="bodyText2">{label}</AppText>
        <OptionalReplayMask mask>
          {typeof children === 'string' ? <AppText token="headline9">{children}</AppText> : children}
        </OptionalReplayMask>
      </View>
      <DesignIcon icon="right" size={16} color={accent} />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, paddingVertical: 8 },
  words: { flex: 1, gap: 4 },
});
