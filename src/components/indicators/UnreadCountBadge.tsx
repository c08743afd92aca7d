import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { fillText } from '@/content/placeholders/fillValues';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';

interface UnreadCountBadgeProps {
  count: number;
  /** What a screen reader says, with "{{count}}" for the number. Left out in a button whose name has it. */
  spokenTemplate?: string;
}

/** How many messages wait to be read. Place it only where there are any. */
export const UnreadCountBadge = observer(function UnreadCountBadge({ count, spokenTemplate }: UnreadCountBadgeProps) {
  const spoken = spokenTemplate
    ? ({ accessible: true, role: 'img', 'aria-label': fillText(spokenTemplate, { count }) } as const)
    : { 'aria-hidden': true };
  return (
    <View {...spoken} style={styles.badge}>
      <AppText size={10} weight={600} color={colors.white}>
        {count < 100 ? count : '99+'}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    borderRadius: 10,
    backgroundColor: 'black',
  },
});
