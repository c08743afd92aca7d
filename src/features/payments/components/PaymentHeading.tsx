import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';

interface PaymentHeadingProps {
  name: string;
  amount: string;
  /** Something has gone wrong with it. */
  isFaulty?: boolean;
}

/** Above the details of one payment: what kind it is, and how much. */
export const PaymentHeading = observer(function PaymentHeading({ name, amount, isFaulty }: PaymentHeadingProps) {
  const { text, error } = useDesignTheme().colors;
  const look = { color: isFaulty ? error : text, letterSpacing: 0 };
  return (
    <View>
      <AppText {...look} role="heading" token="headline6">
        {name}
      </AppText>
      <AppText {...look} token="headline6">
        {amount}
      </AppText>
    </View>
  );
});
