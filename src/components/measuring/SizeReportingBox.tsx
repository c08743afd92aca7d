import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type LayoutRectangle, View } from 'react-native';

interface SizeReportingBoxProps {
  children: ReactNode;
  onSizeChanged(size: Pick<LayoutRectangle, 'width' | 'height'>): void;
}

/** Tells its owner how large its content turned out. An empty box is not reported: it is about to be filled. */
export const SizeReportingBox = observer(function SizeReportingBox(props: SizeReportingBoxProps) {
  const { children, onSizeChanged } = props;
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width > 0 || layout.height > 0) onSizeChanged(layout);
      }}
    >
      {children}
    </View>
  );
});
