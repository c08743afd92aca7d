import { FlashList } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { Platform, StyleSheet, View, type ViewProps } from 'react-native';
import { EntryBlock } from '../motion/EntryBlock';
import { useFocusRoom } from './PageScroll';
import { usePageSpace } from './usePageSpace';

/**
 * The one long list of a page, and its only scroll view: what stands above and below the rows goes into
 * `ListHeaderComponent` and `ListFooterComponent`. Like `PageFrame` it keeps clear of the status bar and the tabs.
 */
export const PageList = observer(function PageList<Item>(props: ComponentProps<typeof FlashList<Item>>) {
  const { top, bottom } = usePageSpace();
  const focusRoom = useFocusRoom();
  return (
    <EntryBlock fadeOnly style={styles.filling}>
      <FlashList
        {...props}
        // Its own `style` is that of a frame around the scroll view.
        overrideProps={{ style: focusRoom }}
        CellRendererComponent={Platform.OS === 'web' ? WideRow : undefined}
        contentContainerStyle={[{ paddingTop: top, paddingBottom: bottom }, props.contentContainerStyle]}
      />
    </EntryBlock>
  );
});

/** Browsers measure the list on the screen, where a page that comes from the side menu is still growing. */
const WideRow = observer(function WideRow({ style, ...others }: ViewProps) {
  return <View {...others} style={[style, styles.wide]} />;
});

const styles = StyleSheet.create({ filling: { flex: 1 }, wide: { width: '100%' } });
