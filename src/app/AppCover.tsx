import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { CoverIllustrationPainter } from '@/design-system/illustrations/CoverIllustrationPainter';
import { colors } from '@/design-system/theme/colors';

/** Lies over everything while the app is not in front: the app switcher must show nothing of an account. */
export const AppCover = observer(function AppCover() {
  const [isInFront, setInFront] = useState(true);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => setInFront(state === 'active'));
    return () => subscription.remove();
  }, []);
  if (isInFront) return null;
  return (
    <View testID="appCover" style={styles.cover}>
      <CoverIllustrationPainter />
    </View>
  );
});

const styles = StyleSheet.create({
  // Where the screen is longer than the picture, the white at its foot goes on.
  cover: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: colors.white },
});
