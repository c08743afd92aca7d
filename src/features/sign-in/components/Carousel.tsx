import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { Animated, Easing, PanResponder, Platform, StyleSheet, View } from 'react-native';
import { outOfReach } from '@/components/overlays/OverlayRegistry';
import { glide } from '@/design-system/motion/glide';

/** With fewer items one would be seen at both ends. */
const fewestInCircle = 6;

interface CarouselProps {
  count: number;
  /** The item in the middle. */
  index: number;
  onSelect(index: number): void;
  /** From the middle of one item to the next. */
  step: number;
  height: number;
  renderItem(index: number): ReactNode;
}

/** Items beside each other, to swipe through. Many of them stand in a circle. */
export const Carousel = observer(function Carousel(props: CarouselProps) {
  const { count, index, onSelect, step, height, renderItem } = props;
  // Places are numbered on and on around the circle, so that the way to the next item never leads back.
  const [middle, setMiddle] = useState(index);
  const way = isCircle(count) ? shortWay(index - middle, count) : index - middle;
  if (way !== 0) setMiddle(middle + way);

  const [position] = useState(() => new Animated.Value(index));
  useEffect(() => moveTo(position, middle), [position, middle]);

  const { panHandlers } = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy),
        onPanResponderTerminationRequest: () => false,
        onPanResponderMove: (_event, { dx }) => position.setValue(middle - dx / step),
        onPanResponderRelease: (_event, { dx, vx }) => {
          const next = middle - Math.sign(dx);
          const isSwipe = Math.abs(dx) > step / 4 || Math.abs(vx) > 0.4;
          if (isSwipe && isTaken(next, count)) onSelect(modulo(next, count));
          else moveTo(position, middle);
        },
        onPanResponderTerminate: () => moveTo(position, middle),
      }),
    [position, middle, step, count, onSelect],
  );

  return (
    <View {...panHandlers} style={[styles.carousel, { height }]}>
      {[-2, -1, 0, 1, 2]
        .map(distance => middle + distance)
        .filter(place => isTaken(place, count))
        .map(place => (
          <Animated.View
            key={place}
            // The outer two are there for the swipe alone.
            {...(Math.abs(place - middle) > 1 && outOfReach)}
            style={[styles.item, { transform: transformAt(place, position, step) }]}
          >
            {renderItem(modulo(place, count))}
          </Animated.View>
        ))}
    </View>
  );
});

const isCircle = (count: number) => count >= fewestInCircle;

const isTaken = (place: number, count: number) => isCircle(count) || (place >= 0 && place < count);

const modulo = (value: number, count: number) => ((value % count) + count) % count;

/** Of the two ways around a circle. */
function shortWay(distance: number, count: number) {
  const forward = modulo(distance, count);
  return forward > count / 2 ? forward - count : forward;
}

function moveTo(position: Animated.Value, toValue: number) {
  glide(position, { toValue, duration: 300, easing: Easing.inOut(Easing.ease) }).start();
}

/** The item in the middle is the largest. */
const transformAt = (place: number, position: Animated.Value, step: number) => [
  { translateX: position.interpolate({ inputRange: [place - 1, place + 1], outputRange: [step, -step] }) },
  {
    scale: position.interpolate({
      inputRange: [place - 1, place, place + 1],
      outputRange: [0.84, 1, 0.84],
      extrapolate: 'clamp',
    }),
  },
];

const isWeb = Platform.OS === 'web';

const styles = StyleSheet.create({
  // Browsers keep their hands off sideways swipes, and do not scroll an item into view that has the focus.
  carousel: { alignItems: 'center', overflow: isWeb ? 'clip' : 'hidden', touchAction: 'pan-y' } as object,
  item: { position: 'absolute', top: 0, bottom: 0 },
});
