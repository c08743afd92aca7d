import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Path, Rect, Svg } from '@/platform/svg';
import { screenSize } from '../scaling/screenSize';
import { colors } from '../theme/colors';

/** Sun and sea in the bank's colours, from back to front; drawn for a screen of 375 x 812. */
const shapes = [
  { color: colors.amber, path: 'M172 236a84 84 0 1 0 168 0a84 84 0 1 0-168 0z' },
  { color: colors.accentTeal, path: 'M-20 352C70 262 168 288 238 372S352 452 400 398V840H-20z' },
  { color: colors.errorRed, path: 'M-20 474C74 398 152 414 226 486S344 556 400 508V840H-20z' },
  { color: colors.textNavy, path: 'M-20 504C80 430 160 452 232 520S348 588 400 546V840H-20z' },
  {
    color: colors.textNavy,
    path: 'M160 250C200 240 230 262 270 252S330 244 356 252V262C330 256 306 266 270 264S200 252 160 262z',
  },
  { color: colors.brandTeal, path: 'M-20 622C84 552 168 584 242 648S352 706 400 668V840H-20z' },
  { color: colors.white, path: 'M-20 748C92 690 174 716 250 762S358 794 400 770V840H-20z' },
];

/** Covers the page while the app is not in front, so that the app switcher shows nothing of an account. */
export const CoverIllustrationPainter = observer(function CoverIllustrationPainter() {
  const { width } = screenSize;
  return (
    // Without a view of its own it would shrink on short screens; there its foot is cut off instead.
    <View>
      <Svg width={width} height={(width * 812) / 375} viewBox="0 0 375 812">
        <Rect width={375} height={812} fill={colors.textNavy} />
        {shapes.map(({ color, path }) => (
          <Path key={path} d={path} fill={color} />
        ))}
      </Svg>
    </View>
  );
});
