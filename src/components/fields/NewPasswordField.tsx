import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { smartQuoteInputFormatter } from '@/core/util/input/characterFilters';
import { FieldWithRules, type FieldWithRulesProps } from './FieldWithRules';
import { PasswordStrengthBar } from './PasswordStrengthBar';

// Behind dots nobody sees what a field drops. It takes everything else as typed, and `passwordStrength` judges it.
const passwordFormatters = [smartQuoteInputFormatter];

/** Where somebody makes up a password, with how good it is already. */
export const NewPasswordField = observer(function NewPasswordField(props: FieldWithRulesProps) {
  return (
    <View>
      <FieldWithRules
        autoComplete="new-password"
        secret="untilShown"
        formatters={passwordFormatters}
        roomBelowField={strengthHeight}
        {...props}
      />
      <View style={styles.strength}>{props.value ? <PasswordStrengthBar password={props.value} /> : null}</View>
    </View>
  );
});

/** Kept free before anything is typed, or the page would jump with the first key. */
const strengthHeight = 28;

const styles = StyleSheet.create({ strength: { height: strengthHeight, justifyContent: 'flex-end' } });
