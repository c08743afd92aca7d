import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/design-system/text/AppText';

interface PageSectionProps {
  title: string;
  /** For titles that are not in capitals. */
  hasLargeTitle?: boolean;
  children: ReactNode;
  testID?: string;
}

/** A part of a page with a title of its own, set apart from what stands above. */
export const PageSection = observer(function PageSection(props: PageSectionProps) {
  const { title, hasLargeTitle = false, children, testID } = props;
  return (
    <View testID={testID} style={styles.section}>
      <AppText role="heading" token={hasLargeTitle ? 'headline7' : 'headline9'} letterSpacing={0}>
        {title}
      </AppText>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({ section: { gap: 16, marginVertical: 8 } });
