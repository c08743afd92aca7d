import { observer } from 'mobx-react-lite';
import { passwordIconTexts } from '@/content/tables/passwordIconTexts';
import { ActionIconButton } from './ActionIconButton';

interface PasswordVisibilityButtonProps {
  /** The characters can be read. */
  isVisible: boolean;
  /** Not a card number or a date, which are hidden, too. */
  isPassword: boolean;
  color: string;
  onPress(): void;
}

/** Shows what is typed into a field of dots, and hides it again. */
export const PasswordVisibilityButton = observer(function PasswordVisibilityButton(
  props: PasswordVisibilityButtonProps,
) {
  const { isVisible, isPassword, ...button } = props;
  const { iconShow, iconHide } = isPassword ? passwordIconTexts : otherIconTexts;
  return (
    <ActionIconButton
      {...button}
      icon={isVisible ? 'hide' : 'show'}
      aria-label={isVisible ? iconShow : iconHide}
      testID="showPasswordIconButton"
    />
  );
});

const otherIconTexts = { iconShow: 'Hide the characters', iconHide: 'Show the characters' };
