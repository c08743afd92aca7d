/** A browser only tells how much of the page is left. On a computer, which has no such keyboard, that is all of it. */
export function watchKeyboardTop(tell: (top: number | undefined) => void): () => void {
  const viewport = window.visualViewport;
  const tellTop = () => tell(viewport?.height ?? window.innerHeight);
  tellTop();
  viewport?.addEventListener('resize', tellTop);
  return () => viewport?.removeEventListener('resize', tellTop);
}
