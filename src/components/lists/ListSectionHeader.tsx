import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';

interface ListSectionHeaderProps {
  children: string;
  /** What a screen reader says instead of the label. */
  'aria-label'?: string;
}

/** The grey band above the rows that belong together, as those of one day. */
export const ListSectionHeader = observer(function ListSectionHeader(props: ListSectionHeaderProps) {
  const { children, 'aria-label': label = children } = props;
  return (
    <View role="heading" aria-level={2} aria-label={label} accessible style={styles.band}>
      <AppText token="bodyText1">{children}</AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  band: { height: 30, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: colors.bandGrey },
});
