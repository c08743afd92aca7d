import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { BaseDialog, type BaseDialogProps } from './BaseDialog';

interface SuccessDialogProps extends Omit<BaseDialogProps, 'type' | 'title' | 'info'> {
  title: string;
  /** The fireworks. */
  picture: ReactNode;
}

/** The frame of the dialogs that celebrate what has worked. */
export const SuccessDialog = observer(function SuccessDialog(props: SuccessDialogProps) {
  const { title, picture, children, ...frame } = props;
  useEffect(() => void HapticFeedbackHelper.play('pulse'), []);
  return (
    <BaseDialog aria-label={title} {...frame}>
      <View style={styles.content}>
        {picture}
        <AppText role="heading" token="headline9" letterSpacing={0.5} style={styles.centred}>
          {title}
        </AppText>
        {children}
      </View>
    </BaseDialog>
  );
});

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12 },
  centred: { textAlign: 'center' },
});
