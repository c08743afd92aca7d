import { isViewMovedDown } from '@/platform/isViewMovedDown';

interface PullWatcher {
  /** How far the finger is below the place where it began. */
  onPull(distance: number): void;
  onRelease(): void;
}

/** Follows a finger or mouse that pulls a scroll view down from its top. The scroll view is all that the frame holds. */
export function watchPull(frame: HTMLElement, { onPull, onRelease }: PullWatcher): () => void {
  let start: { x: number; y: number } | undefined;
  let isPulling = false;

  const begin = (event: Event) => {
    const isAtTop = (frame.firstElementChild?.scrollTop ?? 0) <= 0;
    const isZooming = (event as TouchEvent).touches?.length > 1 || isViewMovedDown();
    start = isAtTop && !isZooming && frame.contains(event.target as Node) ? placeOf(event) : undefined;
  };
  const move = (event: Event) => {
    if (!start) return;
    const { x, y } = placeOf(event);
    const distance = y - start.y;
    if (!isPulling && distance <= Math.abs(x - start.x)) {
      start = undefined;
      return;
    }
    isPulling = true;
    // Else the browser takes the gesture for itself: it selects texts, or loads the whole app anew.
    if (event.cancelable) event.preventDefault();
    getSelection()?.removeAllRanges();
    onPull(Math.max(0, distance));
  };
  const end = () => {
    start = undefined;
    if (!isPulling) return;
    onRelease();
    // A mouse clicks after that on what has moved along with it.
    setTimeout(() => {
      isPulling = false;
    });
  };
  const click = (event: Event) => isPulling && event.stopPropagation();

  const listeners = Object.entries({
    touchstart: begin,
    touchmove: move,
    touchend: end,
    touchcancel: end,
    mousedown: begin,
    mousemove: move,
    mouseup: end,
    click,
  });
  const options = { capture: true, passive: false };
  for (const [type, listener] of listeners) document.addEventListener(type, listener, options);
  return () => {
    for (const [type, listener] of listeners) document.removeEventListener(type, listener, options);
  };
}

function placeOf(event: Event) {
  const { clientX: x, clientY: y } = (event as TouchEvent).touches?.[0] ?? (event as MouseEvent);
  return { x, y };
}
