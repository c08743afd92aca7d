import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SuccessDialog } from '@/components/dialogs/SuccessDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { FallingConfetti } from '@/components/media/FallingConfetti';
import { formatCurrency } from '@/core/util/formatting/money';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { glide } from '@/design-system/motion/glide';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { approvalTexts as texts } from '../creditLimitTexts';
import type { CreditLimitIncreaseResponse } from '../data/creditLimitIncrease';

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
  const { primary } = useDesignTheme().colors;
  const [nod] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const wayUp = glide(nod, { toValue: 1, duration: 400, delay: 1500 });
    const movement = Animated.sequence([wayUp, glide(nod, { toValue: 0, duration: 400 })]);
    movement.start();
    return () => movement.stop();
  }, [nod]);
  const rotate = nod.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-43deg'] });
  return (
    <Animated.View style={[styles.emblem, { backgroundColor: primary, transform: [{ rotate }] }]}>
      <DesignIcon icon="thumbsUp" size={72} color={colors.white} />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  emblem: { width: 120, height: 120, borderRadius: 60, alignItems: 'center', justifyContent: 'center' },
});
