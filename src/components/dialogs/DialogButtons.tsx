import { observer } from 'mobx-react-lite';
import { PrimaryButton, SecondaryButton, TertiaryButton } from '@/design-system/buttons/DesignButton';

const looks = {
  primary: { Button: PrimaryButton, usualTestID: 'bottomSheetDialogPrimaryButton' },
  secondary: { Button: SecondaryButton, usualTestID: 'bottomSheetDialogSecondaryButtonKey' },
  link: { Button: TertiaryButton, usualTestID: 'alertDialogSecondaryButton' },
};

export interface DialogButton<Answer> {
  answer: Answer;
  label: string;
  /** What a screen reader says instead. */
  spoken?: string;
  look?: keyof typeof looks;
  testID?: string;
}

interface DialogButtonsProps {
  buttons: readonly DialogButton<unknown>[];
  onAnswer?(answer: unknown): void;
}

/** The ways out of a dialog, one below the other. */
export const DialogButtons = observer(function DialogButtons({ buttons, onAnswer }: DialogButtonsProps) {
  return buttons.map(({ answer, label, spoken, look = 'primary', testID }) => {
    const { Button, usualTestID } = looks[look];
    return (
      <Button
        key={String(answer)}
        aria-label={spoken}
        testID={testID ?? usualTestID}
        onPress={() => onAnswer?.(answer)}
      >
        {label}
      </Button>
    );
  });
});
