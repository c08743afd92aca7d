import { observer } from 'mobx-react-lite';
import { Platform, StyleSheet, View } from 'react-native';
import { acceptOnly, limitLength } from '@/core/util/input/characterFilters';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { MaskedTextField } from '../fields/editBoxFamily';
import type { FormState } from '../fields/FormState';
import { usePageSpace } from '../frames/usePageSpace';
import type { DropdownItem } from '../selectors/SelectorProps';
import { DropdownSelector } from '../selectors/selectorFamily';
import type { ToolTip } from '../tool-tips/showToolTip';
import { ToolTipButton } from '../tool-tips/ToolTipButton';
import type { CardOwner, IdentificationType } from './CardOwner';
import { cardOwnerTexts } from './cardOwnerTexts';

export interface IdentificationKind extends DropdownItem<IdentificationType> {
  /** Of the field for its number. */
  numberLabel: string;
  /** Stands in the field when it is wrong and empty. */
  requiredText?: string;
  /** In place of the last four digits, a whole number of up to so many letters and digits. */
  maxLength?: number;
}

/** Firefox fills the saved password into hidden fields that have room for it: new ones have 12 characters at least. */
export const shorterThanPasswords = Platform.OS === 'web' ? 11 : undefined;

interface IdentificationFieldsProps {
  form: FormState<CardOwner>;
  /** What can be chosen. */
  kinds: readonly IdentificationKind[];
  toolTip?: ToolTip;
  /** What a screen reader says before the kind that is chosen. */
  'aria-label'?: string;
  testIDs: { type: string; toolTip?: string; number: string };
}

/** Asks for a kind of identification and for its number, which nobody can read over a shoulder. */
export const IdentificationFields = observer(function IdentificationFields(props: IdentificationFieldsProps) {
  const { form, kinds, toolTip, testIDs } = props;
  const { identificationType, identificationNumber } = form.values;
  const { accent } = useDesignTheme().colors;
  const {
    numberLabel,
    requiredText = '',
    maxLength,
  } = kinds.find(({ value }) => value === identificationType) ?? kinds[0];
  return (
    <View style={{ gap: usePageSpace().gap }}>
      <View style={styles.type}>
        <View style={styles.selector}>
          <DropdownSelector
            testID={testIDs.type}
            aria-label={props['aria-label'] ?? cardOwnerTexts.fupSsnDescription}
            items={kinds}
            value={identificationType}
            // What was wrong with the number may be right now.
            onChange={type => form.change({ identificationType: type, identificationNumber })}
          />
        </View>
        {toolTip ? (
          <ToolTipButton
            size={24}
            color={accent}
            aria-label={cardOwnerTexts.fmaHelpIcon}
            testID={testIDs.toolTip}
            toolTip={toolTip}
          />
        ) : null}
      </View>
      <MaskedTextField
        // A new field for letters: Android shows what is in a hidden one that had number keys before.
        key={maxLength}
        inputTestID={testIDs.number}
        label={numberLabel}
        requiredText={requiredText}
        secret="always"
        keyboard={maxLength ? 'text' : 'number'}
        formatters={maxLength ? [limitLength(maxLength)] : lastFourDigits}
        maxLength={maxLength ?? shorterThanPasswords}
        value={identificationNumber}
        errorText={form.errors.identificationNumber}
        onChangeText={number => form.change({ identificationNumber: number })}
        onSubmit={() => form.checkField('identificationNumber')}
      />
    </View>
  );
});

const lastFourDigits = [acceptOnly(/\d/), limitLength(4)];

const styles = StyleSheet.create({
  type: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  selector: { flex: 1 },
});
