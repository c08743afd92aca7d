/*
 * Holds the drawings that rise from the sea and the table that finds them by animation name. Each
 * returns bare shapes without an Svg of its own, because OnboardingScene supplies one whose
 * viewBox runs from -200 to 200 both ways, with 0,0 in the middle. Later shapes cover earlier
 * ones, so their order matters. So does the table's: its first entry stands in for unknown names.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { shapes } from '@/design-system/icons/shapes';
import { colors } from '@/design-system/theme/colors';
import { Circle, G, Path, Rect } from '@/platform/svg';

/**
 * The darker amber of the coin's ring and of the gift's right half.
 */
const amberShade = '#F2A900';
const mist = '#E6F1F3';
const paperLine = '#C9DEE2';

/**
 * The fingerprint is scaled first and moved afterwards: its point 12,12 lands at about 0,-35,
 * close to the disc's centre at 0,-34. The scale widens its stroke as well, from 1.5 to about 4.
 */
const Phone = observer(function Phone() {
  return (
    <>
      <Rect x={-78} y={-140} width={156} height={300} rx={26} fill="#0B1B33" />
      <Rect x={-70} y={-132} width={140} height={284} rx={19} fill={colors.white} />
      <Rect x={-20} y={-124} width={40} height={9} rx={4.5} fill="#0B1B33" />
      <Circle cy={-34} r={46} fill={mist} />
      <Path
        d={shapes.fingerprint.lines}
        transform="translate(-32 -67) scale(2.65)"
        fill="none"
        stroke={colors.brandTeal}
        strokeWidth={1.5}
        strokeLinecap="round"
      />
      <Rect x={-46} y={34} width={92} height={10} rx={5} fill={paperLine} />
      <Rect x={-46} y={56} width={92} height={26} rx={13} fill={colors.brandTeal} />
    </>
  );
});

/**
 * Only the inner group is tilted. The coin and its tick lie outside it, so they stay upright and
 * cover the card's corner.
 */
const PaidCard = observer(function PaidCard() {
  return (
    <G transform="translate(0 64)">
      <G transform="rotate(-10)">
        <Rect x={-136} y={-84} width={272} height={172} rx={18} fill={colors.white} />
        <Path d="M-136-46h272v34h-272z" fill={colors.accentTeal} />
        <Rect x={-112} y={16} width={92} height={11} rx={5.5} fill={paperLine} />
        <Rect x={-112} y={38} width={58} height={11} rx={5.5} fill={paperLine} />
      </G>
      <Circle cx={104} cy={-96} r={46} fill={colors.amber} />
      <Circle cx={104} cy={-96} r={36} fill="none" stroke={amberShade} strokeWidth={4} />
      <Path
        d="M87-95l12 12 23-25"
        fill="none"
        stroke={colors.textNavy}
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
});

/**
 * Box and lid are each drawn whole and then shaded from the middle to the right. The ribbon, from
 * -15 to 15, comes afterwards and hides the seam at 0. The bow is two mirrored loops that start
 * from one point.
 */
const Gift = observer(function Gift() {
  return (
    <G transform="translate(0 50)">
      <Rect x={-80} y={-30} width={160} height={150} rx={10} fill={colors.amber} />
      <Path d="M0-30h80v140a10 10 0 0 1-10 10H0z" fill={amberShade} />
      <Rect x={-94} y={-62} width={188} height={44} rx={8} fill={colors.amber} />
      <Path d="M0-62h86a8 8 0 0 1 8 8v28a8 8 0 0 1-8 8H0z" fill={amberShade} />
      <Rect x={-15} y={-62} width={30} height={182} fill={colors.errorRed} />
      <Path
        d="M0-64c-14-44-62-56-70-32-6 22 36 34 70 32zM0-64c14-44 62-56 70-32 6 22-36 34-70 32z"
        fill="none"
        stroke={colors.errorRed}
        strokeWidth={13}
        strokeLinejoin="round"
      />
    </G>
  );
});

/**
 * The lower folds come before the flap, whose edge covers their inner ends. The lock's body
 * likewise comes after its shackle and overlaps it by 2.
 */
const SealedLetter = observer(function SealedLetter() {
  return (
    <G transform="translate(0 64)">
      <Rect x={-130} y={-88} width={260} height={182} rx={18} fill={colors.white} />
      <Path d="M-121 85L-24 4M121 85L24 4" stroke={paperLine} strokeWidth={8} strokeLinecap="round" />
      <Path
        d="M-121-80L-16 10a26 26 0 0 0 32 0L121-80"
        fill={mist}
        stroke={colors.accentTeal}
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={108} cy={-92} r={44} fill={colors.amber} />
      <Path d="M97-96v-9a11 11 0 0 1 22 0v9" fill="none" stroke={colors.textNavy} strokeWidth={6} />
      <Rect x={90} y={-98} width={36} height={28} rx={6} fill={colors.textNavy} />
    </G>
  );
});

/** What comes out of the sea on each slide, by the names that the content service has for the built-in animations. */
export const sceneObjects: Readonly<Record<string, ComponentType>> = {
  'assets/animations/onboard_wiz_full_nocopy_02.json': Phone,
  'assets/animations/onboard_wiz_full_nocopy_03.json': PaidCard,
  'assets/animations/onboard_wiz_full_nocopy_04.json': Gift,
  'assets/animations/onboard_wiz_full_nocopy_05.json': SealedLetter,
};
