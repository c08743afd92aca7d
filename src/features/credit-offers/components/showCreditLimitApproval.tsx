import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SuccessDialog } from '@/components/dialogs/SuccessDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { FallingConfetti } from '@/components/media/FallingConfetti';
import { formatCurrency } from '@/core/util/formatting/money';
import { IconDisc } from '@/design-system/icons/IconDisc';
import { glide } from '@/design-system/motion/glide';
import { AppText } from '@/design-system/text/AppText';
import type { CreditLimitIncreaseResponse } from '../data/creditLimitIncrease';
import { approvalTexts as texts } from '../texts/creditLimitTexts';

type Figures = Pick<CreditLimitIncreaseResponse, 'availableCreditLimit' | 'creditLimit'>;

/** Celebrates a higher credit limit. What the bank has not told is left out. */
export const showCreditLimitApproval = (figures: Figures) =>
  showDialog<'close'>(answer => <CreditLimitApprovalDialog {...figures} onClose={() => answer('close')} />, {
    name: 'Credit Limit Success Dialog',
    backAnswer: 'close',
  });

const CreditLimitApprovalDialog = observer(function CreditLimitApprovalDialog(props: Figures & { onClose(): void }) {
  const { availableCreditLimit, creditLimit, onClose } = props;
  useTrackedPage('Request Credit Limit Increase', { loggedIn: true });
  return (
    <>
      <SuccessDialog
        testID="creditLimitApprovalDialog"
        closeTestID="activateCardSuccessDialogScreenCloseButton"
        title={texts.title}
        picture={<ThumbsUp />}
        onClose={onClose}
      >
        {availableCreditLimit === null ? null : (
          <AppText size={32} weight={700}>
            {formatCurrency(availableCreditLimit)}
          </AppText>
        )}
        {creditLimit === null ? null : (
          <AppText token="bodyText1">{`${texts.creditLimit} ${formatCurrency(creditLimit)}`}</AppText>
        )}
      </SuccessDialog>
      <FallingConfetti source={texts.confetti} />
    </>
  );
});

/** Nods once, when the dialog has been there for a moment. */
const ThumbsUp = observer(function ThumbsUp() {
  const [nod] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const wayUp = glide(nod, { toValue: 1, duration: 400, delay: 1500 });
    const movement = Animated.sequence([wayUp, glide(nod, { toValue: 0, duration: 400 })]);
    movement.start();
    return () => movement.stop();
  }, [nod]);
  const rotate = nod.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-43deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <IconDisc icon="thumbsUp" />
    </Animated.View>
  );
});
