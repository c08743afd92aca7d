import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { showPageExitDialog } from '@/components/dialogs/showPageExitDialog';
import { PageFrame } from '@/components/frames/PageFrame';
import { FrameWaveFoot } from '@/components/frames/WaveFoot';
import type { ImageSource } from '@/content/pageTexts';
import { brandIconTexts } from '@/content/tables/brandIconTexts';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { SecondaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { router } from '@/navigation/Router';
import { useSystemBack } from '@/navigation/useSystemBack';
import { requestIdTexts } from '../texts/idCodeTexts';
import { useTimeLimit } from './useTimeLimit';

interface IdCodePageProps {
  title: string;
  background: ImageSource;
  wave: ImageSource;
  /** The buttons that lead on. */
  buttons: ReactNode;
  /** Of the button at the bottom, which leaves the page as the icon at the top does. */
  cancel: { label: string; testID: string };
  testID: string;
  children: ReactNode;
}

/** The frame of the pages on the way to a one-time code and back with it. */
export const IdCodePage = observer(function IdCodePage(props: IdCodePageProps) {
  const { title, background, wave, buttons, cancel, testID, children } = props;
  const { accent } = useDesignTheme().colors;
  useTimeLimit();
  // The page may have taken the place of all others.
  useSystemBack(router.canPop() ? undefined : leave);
  return (
    <PageFrame
      testID={testID}
      background={background}
      header={
        <View style={styles.header}>
          <AppText role="heading" token="headline4" style={styles.title}>
            {title}
          </AppText>
          <ActionIconButton icon="close" aria-label={brandIconTexts.iconClose} color={accent} onPress={leave} />
        </View>
      }
      footer={
        <View>
          <TwoButtonColumn>
            {buttons}
            <SecondaryButton
              testID={cancel.testID}
              aria-label={requestIdTexts.requestIdCancelCtaAccessibility}
              onPress={leave}
            >
              {cancel.label}
            </SecondaryButton>
          </TwoButtonColumn>
          <FrameWaveFoot source={wave} />
        </View>
      }
    >
      {children}
    </PageFrame>
  );
});

async function leave() {
  if ((await showPageExitDialog('leaveForgotPassword')) === 'leave') await SignInRoutes.goSignIn();
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  // Browsers know how to keep "one-time" in one piece.
  title: { flex: 1, textWrap: 'balance' } as object,
});
