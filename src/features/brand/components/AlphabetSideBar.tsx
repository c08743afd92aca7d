import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useToggleAnimation } from '@/components/motion/useToggleAnimation';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { type BrandGridController, letters } from '../controllers/BrandGridController';

const tallestLetter = 15;
/** On half a screen the letters would lie on each other. */
const smallestLetter = 10;

/** A to Z: a tap on a letter, or a finger that slides along them, moves the cards to that letter. */
export const AlphabetSideBar = observer(function AlphabetSideBar({ grid }: { grid: BrandGridController }) {
  const touch = useRef({ top: 0, letter: '' });
  const [room, setRoom] = useState(0);
  const letterHeight = Math.min(tallestLetter, room / letters.length);
  const lowered = room - letterHeight * letters.length;
  const { isHeaderPinned } = grid;
  const [isTouched, setTouched] = useState(false);
  const [isRaised, setRaised] = useState(false);
  useEffect(() => {
    // It must not move away under the finger.
    if (!isTouched) setRaised(isHeaderPinned);
  }, [isTouched, isHeaderPinned]);
  const rising = useToggleAnimation(isRaised, 300);
  const translateY = rising.interpolate({ inputRange: [0, 1], outputRange: [lowered, lowered / 2] });

  const followFinger = ({ nativeEvent }: GestureResponderEvent) => {
    const letter = letters[Math.floor((nativeEvent.pageY - touch.current.top) / letterHeight)];
    if (!letter || letter === touch.current.letter) return;
    touch.current.letter = letter;
    void HapticFeedbackHelper.play('light');
    grid.jumpToLetter(letter);
  };
  return (
    <View style={styles.place} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
      {letterHeight < smallestLetter ? null : (
        <Animated.View
          testID="alphabetSidebar"
          aria-hidden
          style={[styles.bar, { transform: [{ translateY }] }]}
          onStartShouldSetResponder={() => true}
          onResponderTerminationRequest={() => false}
          onResponderGrant={event => {
            setTouched(true);
            touch.current = { top: event.nativeEvent.pageY - event.nativeEvent.locationY, letter: '' };
            followFinger(event);
          }}
          onResponderMove={followFinger}
          onResponderRelease={() => setTouched(false)}
          onResponderTerminate={() => setTouched(false)}
        >
          {letters.map(letter => (
            <View key={letter} style={[styles.cell, { height: letterHeight }]}>
              <AppText weight={700} color={colors.white} style={styles.letter}>
                {letter}
              </AppText>
            </View>
          ))}
        </Animated.View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  place: { flex: 1, pointerEvents: 'box-none' },
  bar: { cursor: 'pointer', userSelect: 'none' },
  // Touches count from the top of the bar, not of a letter.
  cell: { justifyContent: 'center', pointerEvents: 'none' },
  // Out of the flow: phones cut a text to the height of its parent. On a wide screen larger ones would lie on each other.
  letter: { position: 'absolute', left: 0, right: 0, fontSize: 12, lineHeight: 15, textAlign: 'center' },
});
