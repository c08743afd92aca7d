import { observer } from 'mobx-react-lite';
import { passwordIconTexts } from '@/content/tables/passwordIconTexts';
import { ActionIconButton } from './ActionIconButton';

interface PasswordVisibilityButtonProps {
  /** The characters can be read. */
  isVisible: boolean;
  color: string;
  onPress(): void;
}

/** Shows what is typed into a field of dots, and hides it again. */
export const PasswordVisibilityButton = observer(function PasswordVisibilityButton(
  props: PasswordVisibilityButtonProps,
) {
  const { isVisible, ...button } = props;
  return (
    <ActionIconButton
      {...button}
      icon={isVisible ? 'hide' : 'show'}
      aria-label={isVisible ? passwordIconTexts.iconShow : passwordIconTexts.iconHide}
      testID="showPasswordIconButton"
    />
  );
});
