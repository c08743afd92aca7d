const smallestTouchArea = 44;

/** How far around a control of this size touches still count, so that a finger hits it. */
export function touchSlop(width: number, height = width) {
  const horizontal = Math.max(0, (smallestTouchArea - width) / 2);
  const vertical = Math.max(0, (smallestTouchArea - height) / 2);
  return { left: horizontal, right: horizontal, top: vertical, bottom: vertical };
}
