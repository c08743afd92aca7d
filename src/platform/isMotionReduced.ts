import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const follow = (isAsked: boolean) => void (isReduced = isAsked);
AccessibilityInfo.isReduceMotionEnabled().then(follow, () => undefined);
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);

/** Motion makes some people ill; they tell their phone. */
export const isMotionReduced = () => isReduced;
