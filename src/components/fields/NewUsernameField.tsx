import { observer } from 'mobx-react-lite';
import { Platform } from 'react-native';
import { limitLength } from '@/core/util/input/characterFilters';
import { FieldWithRules, type FieldWithRulesProps } from './FieldWithRules';

// One more than a user name may have: people see that theirs is too long.
const usernameFormatters = [limitLength(16)];

// Only Android tells a new one from that which it remembers.
const autoComplete = Platform.OS === 'android' ? 'username-new' : 'username';

/** Where somebody chooses the name to sign in with. */
export const NewUsernameField = observer(function NewUsernameField(props: FieldWithRulesProps) {
  return <FieldWithRules autoComplete={autoComplete} formatters={usernameFormatters} {...props} />;
});
