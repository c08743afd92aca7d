import { observer } from 'mobx-react-lite';
import { lazy, Suspense, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '@/content/pageTexts';
import type { Fit } from '@/design-system/pictures/PictureProps';
import { isTrustedPicture } from '@/design-system/pictures/RemotePicture';
import { Confetti, Firework } from './Celebrations';

const Gif = lazy(async () => ({ default: (await import('./Gif')).Gif }));

/** The animations that we draw ourselves, by the path under which the page texts name them. */
const builtInAnimations: Record<string, typeof Confetti | undefined> = {
  'assets/images/ui_images/just_confetti.gif': Confetti,
  'assets/images/ui_images/success_firework.gif': Firework,
};

interface AnimationFileViewProps {
  source: ImageSource;
  /** Has to give the view its size; an animation over the whole page fills it. */
  style: StyleProp<ViewStyle>;
  fit?: Fit;
  /** The pace of the bank's file, when that is not its own. */
  framesPerSecond?: number;
  onFinished?(): void;
}

/** Plays an animation once: the bank's current one, or the built-in one where that is missing. Touches pass it. */
export const AnimationFileView = observer(function AnimationFileView(props: AnimationFileViewProps) {
  const { source, style, fit = 'contain', framesPerSecond, onFinished = () => undefined } = props;
  const [isMissing, setMissing] = useState(!source.url || !isTrustedPicture(source.url));
  const BuiltIn = builtInAnimations[source.assetPath];
  return (
    <View aria-hidden style={[style, { pointerEvents: 'none' }]}>
      {isMissing ? (
        BuiltIn && <BuiltIn onFinished={onFinished} />
      ) : (
        <Suspense fallback={null}>
          <Gif
            url={source.url ?? ''}
            fit={fit}
            framesPerSecond={framesPerSecond}
            onFinished={onFinished}
            onError={() => setMissing(true)}
          />
        </Suspense>
      )}
    </View>
  );
});
