import { observer } from 'mobx-react-lite';
import { View, type ViewProps } from 'react-native';

interface NamedGroupProps extends ViewProps {
  role?: 'group' | 'list' | 'menu' | 'radiogroup';
  'aria-label': string;
}

/** What belongs together, under a name for screen readers. */
export const NamedGroup = observer(function NamedGroup({ role = 'group', ...props }: NamedGroupProps) {
  // TalkBack would read the name in the place of all that stands in it. This hides the group, and nothing of the rest.
  return <View role={role} importantForAccessibility="no" {...props} />;
});
