import { observer } from 'mobx-react-lite';
import { type Insets, Pressable, type PressableProps, View } from 'react-native';

/** A `Pressable` whose `hitSlop` counts in browsers, too. */
export const TapArea = observer(function TapArea({ hitSlop, children, ...props }: PressableProps) {
  const { left = 0, right = 0, top = 0, bottom = 0 } = (hitSlop ?? {}) as Insets;
  return (
    <Pressable {...props}>
      {state => (
        <>
          <View style={{ position: 'absolute', left: -left, right: -right, top: -top, bottom: -bottom }} />
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
});
