import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageScrollContext } from '@/components/frames/PageScroll';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { AppText } from '@/design-system/text/AppText';

/** What one step of a transfer shows below its title, evenly spaced. It begins at the top of the page. */
export const TransferStep = observer(function TransferStep(props: { title: string; children: ReactNode }) {
  const pageScroll = useContext(PageScrollContext);
  useEffect(() => pageScroll?.toTop(), [pageScroll]);
  return (
    <View style={{ gap: usePageSpace().gap }}>
      <AppText role="heading" aria-level={2} token="headline9" style={styles.title}>
        {props.title}
      </AppText>
      {props.children}
    </View>
  );
});

const styles = StyleSheet.create({ title: { textAlign: 'center' } });
