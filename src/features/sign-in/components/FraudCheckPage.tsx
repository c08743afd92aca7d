import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PageFrame } from '@/components/frames/PageFrame';
import { PrimaryButton, SecondaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { AppText } from '@/design-system/text/AppText';

interface FraudCheckPageProps {
  testID: string;
  /** What has to be told above the page. */
  notice?: ReactNode;
  title: string;
  goOn?: { label: string; testID: string; onPress(): void };
  cancel: { label: string; onPress(): void };
  children: ReactNode;
}

/** The frame of the pages by which cardholders prove who they are. */
export const FraudCheckPage = observer(function FraudCheckPage(props: FraudCheckPageProps) {
  const { testID, notice, title, goOn, cancel, children } = props;
  // An underlined text that the bank has emptied cannot be seen, and there may be no other way out.
  const CancelButton = cancel.label ? TertiaryButton : SecondaryButton;
  return (
    <PageFrame
      testID={testID}
      header={notice}
      footer={
        <TwoButtonColumn>
          {goOn ? (
            <PrimaryButton testID={goOn.testID} onPress={goOn.onPress}>
              {goOn.label}
            </PrimaryButton>
          ) : null}
          <CancelButton testID={`${testID}Cancel`} onPress={cancel.onPress}>
            {cancel.label}
          </CancelButton>
        </TwoButtonColumn>
      }
    >
      <AppText role="heading" token="headline4" style={styles.title}>
        {title}
      </AppText>
      {children}
    </PageFrame>
  );
});

// Browsers know how to break it into lines of one length.
const styles = StyleSheet.create({ title: { textWrap: 'balance' } as object });
