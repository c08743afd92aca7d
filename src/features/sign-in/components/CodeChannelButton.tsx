import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { requestIdTexts } from '../texts/idCodeTexts';

interface CodeChannelButtonProps {
  icon: TesselIconKey;
  label: string;
  /** The masked number or address to which the code goes. */
  destination: string;
  /** What the cardholder agrees to with the tap. */
  note?: string;
  /** What a tap does, without the destination and the note. */
  'aria-label': string;
  testID: string;
  onPress(): void;
}

/** One way to get a one-time code. */
export const CodeChannelButton = observer(function CodeChannelButton(props: CodeChannelButtonProps) {
  const { icon, label, destination, note, 'aria-label': spokenLabel, ...pressable } = props;
  const { primary } = useDesignTheme().colors;
  const target = `${requestIdTexts.requestIdTextCodeTo} ${destination}`;
  return (
    <TapArea
      {...pressable}
      aria-label={[`${spokenLabel} ${target}`, note].filter(Boolean).join('. ')}
      style={({ pressed }) => [styles.card, pressed && { borderColor: primary }]}
    >
      <View style={styles.row}>
        <DesignIcon icon={icon} size={28} color={primary} />
        <View style={styles.words}>
          <AppText token="headline9">{label}</AppText>
          <OptionalReplayMask mask>
            <AppText token="bodyText1">{target}</AppText>
          </OptionalReplayMask>
        </View>
        <DesignIcon icon="carat" size={18} color={primary} />
      </View>
      {note ? <AppText token="bodyText2">{note}</AppText> : null}
    </TapArea>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.trackGrey,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  words: { flex: 1 },
});
