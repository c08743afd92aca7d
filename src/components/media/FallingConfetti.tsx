import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ImageSource } from '@/content/pageTexts';
import { AnimationFileView } from './AnimationFileView';

interface FallingConfettiProps {
  source: ImageSource;
  framesPerSecond?: number;
}

/** Falls once over all that its parent shows. */
export const FallingConfetti = observer(function FallingConfetti(props: FallingConfettiProps) {
  const [isFalling, setFalling] = useState(true);
  if (!isFalling) return null;
  return (
    <AnimationFileView {...props} fit="cover" style={StyleSheet.absoluteFill} onFinished={() => setFalling(false)} />
  );
});
