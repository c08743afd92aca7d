import { observer } from 'mobx-react-lite';
import { AppText, type AppTextProps } from './AppText';

/** One line that becomes smaller where there is no room for it. */
export const FittedText = observer(function FittedText(props: AppTextProps) {
  return <AppText numberOfLines={1} adjustsFontSizeToFit {...props} />;
});
