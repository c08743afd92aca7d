import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Unfolding } from '@/components/measuring/Unfolding';
import { fillText } from '@/content/placeholders/fillValues';
import { useController } from '@/core/scopes/useController';
import { formatCurrency, groupThousands } from '@/core/util/formatting/money';
import { typedAmount } from '@/core/util/input/inputFormatters';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { OtherAmountField } from '@/features/payments/components/OtherAmountField';
import type { RedeemController } from '../controllers/RedeemController';
import { RewardsController } from '../controllers/RewardsController';
import { redeemTexts, redeemAmountTexts as texts } from '../texts/redeemTexts';
import { rewardWords } from '../texts/rewardsTexts';
import { AmountSlider } from './AmountSlider';
import { DollarBurst } from './DollarBurst';

/** How much is redeemed. Money can be typed, or chosen with the slider. */
export const RedemptionAmount = observer(function RedemptionAmount({ redemption }: { redemption: RedeemController }) {
  const { amount, maximumAmount, isMoney, isTyping, amountError, changeAmount, editAmount, setTyping } = redemption;
  const { minimumAmount } = useController(RewardsController);
  const [bursts, setBursts] = useState({ count: 0, percent: 0 });
  return (
    <View>
      {isTyping || amountError !== undefined ? (
        <>
          <OtherAmountField
            testID="rewardsRedeemAmountEditTextbox"
            aria-label={texts.edit}
            autoFocus={isTyping}
            value={amount ? formatCurrency(amount) : ''}
            errorText={amountError}
            onChangeText={text => changeAmount(typedAmount(text) ?? 0)}
            onFocus={() => setTyping(true)}
            onBlur={() => setTyping(false)}
          />
          {amountError === undefined ? <AmountInPoints redemption={redemption} /> : null}
        </>
      ) : (
        <AmountToRedeem redemption={redemption} onEdit={isMoney ? editAmount : undefined} />
      )}
      <View style={styles.slider}>
        <Unfolding isOpen={isMoney}>
          <View style={styles.sliderRoom}>
            <AmountSlider
              aria-label={texts.edit}
              amount={amount}
              minimum={minimumAmount}
              maximum={maximumAmount}
              onChange={changeAmount}
              onMark={percent => setBursts({ count: bursts.count + 1, percent })}
            />
          </View>
        </Unfolding>
      </View>
      {bursts.count > 0 ? (
        <View style={[styles.burst, { left: `${0.9 * bursts.percent}%` }]}>
          <DollarBurst key={bursts.count} />
        </View>
      ) : null}
    </View>
  );
});

interface AmountToRedeemProps {
  redemption: RedeemController;
  /** Without it the amount stays as it is. */
  onEdit?(): void;
}

export const AmountToRedeem = observer(function AmountToRedeem({ redemption, onEdit }: AmountToRedeemProps) {
  const { amount, form } = redemption;
  const rewards = useController(RewardsController);
  const { accent } = useDesignTheme().colors;
  const isAllPoints = form.values.way === 'catalog' && rewards.hasPoints;
  const shown = isAllPoints ? groupThousands(rewards.balance ?? 0) : formatCurrency(amount);
  const balance = fillText(redeemTexts.headlineAccessibility, { amount: isAllPoints ? rewards.balanceText : shown });
  // Once somebody has chosen less, it is not the balance any more.
  const spoken = isAllPoints || amount === redemption.maximumAmount ? balance : shown;
  return (
    <View>
      <TapArea
        testID="rewardsCashBackAmount"
        role={onEdit ? 'button' : 'none'}
        disabled={!onEdit}
        aria-label={onEdit ? `${spoken} ${texts.edit}` : spoken}
        onPress={onEdit}
        style={styles.shown}
      >
        <AppText token="headline2">{shown}</AppText>
        {onEdit ? <DesignIcon icon="edit" size={24} color={accent} /> : null}
      </TapArea>
      <AmountInPoints redemption={redemption} />
    </View>
  );
});

/** What it costs where the programme has points, also while it is being typed. */
const AmountInPoints = observer(function AmountInPoints({ redemption }: { redemption: RedeemController }) {
  const { amount, isMoney } = redemption;
  const rewards = useController(RewardsController);
  const points = rewards.hasPoints && isMoney ? rewards.pointsFor(amount) : undefined;
  if (!points) return null;
  return (
    <AppText token="bodyText1" style={styles.points}>
      {`${formatCurrency(amount)} = ${groupThousands(points)} ${rewardWords.points}`}
    </AppText>
  );
});

const styles = StyleSheet.create({
  // As high as the field that takes its place.
  shown: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, minHeight: 63 },
  points: { textAlign: 'center', paddingTop: 4 },
  // Unfolding would cut off the ring that shows keyboards where they are.
  slider: { marginHorizontal: -4 },
  sliderRoom: { paddingTop: 16, paddingHorizontal: 4 },
  burst: { position: 'absolute', bottom: 80 },
});
