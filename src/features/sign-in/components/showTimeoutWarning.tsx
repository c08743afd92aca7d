import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { CountdownRing } from '@/components/indicators/CountdownRing';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { AppText } from '@/design-system/text/AppText';

/** Counts down what is left of the time for a page. The promise settles when somebody closes that to go on. */
export const showTimeoutWarning = (secondsLeft: number, request: string) =>
  showDialog<'close'>(
    answer => <TimeoutWarning secondsLeft={secondsLeft} request={request} onClose={() => answer('close')} />,
    { backAnswer: 'close', answersAtOnce: true, staysOnTop: true },
  );

interface TimeoutWarningProps {
  secondsLeft: number;
  /** What to do in time. */
  request: string;
  onClose(): void;
}

const TimeoutWarning = observer(function TimeoutWarning({ secondsLeft, request, onClose }: TimeoutWarningProps) {
  return (
    <BaseDialog type="bottomSheet" title={brandCommonTexts.timerDialogTitle} onClose={onClose}>
      <View style={styles.content}>
        <CountdownRing durationMillis={60_000} leftMillis={secondsLeft * 1000} />
        <AppText token="bodyText2" style={styles.text}>
          {request}
        </AppText>
      </View>
    </BaseDialog>
  );
});

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20, marginTop: 10 },
  text: { textAlign: 'center' },
});
