import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { AnimatedLoaderView } from '../loader/AnimatedLoaderView';
import { type RefreshProps, useRefreshing } from './useRefreshing';
import { watchPull } from './watchPull.web';

const loaderHeight = 70;
const furthest = 110;

/** Browsers have no such control: here the scroll view itself follows the finger and uncovers a loader. */
export const Refresh = observer(function Refresh({ onRefresh, style, children }: RefreshProps & ViewProps) {
  const { isRefreshing, refresh } = useRefreshing({ onRefresh });
  const [pulled, setPulled] = useState(0);
  const release = useLatestCallback(() => {
    setPulled(0);
    if (pulled >= loaderHeight && !isRefreshing) void refresh();
  });
  const frame = useRef<View>(null);
  useEffect(
    () =>
      watchPull(frame.current as unknown as HTMLElement, {
        onPull: distance => setPulled(Math.min(distance / 2, furthest)),
        onRelease: release,
      }),
    [release],
  );

  const offset = Math.max(pulled, isRefreshing ? loaderHeight : 0);
  const gliding = { transitionProperty: 'transform', transitionDuration: pulled ? '0ms' : '300ms' };
  return (
    <View style={[styles.frame, style]}>
      {offset > 0 ? (
        <View style={[styles.loader, { opacity: offset / loaderHeight }]}>
          <AnimatedLoaderView />
        </View>
      ) : null}
      <View ref={frame} style={[styles.frame, { transform: [{ translateY: offset }] }, gliding as object]}>
        {children}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  loader: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: loaderHeight,
    alignItems: 'center',
    paddingTop: 10,
  },
});
