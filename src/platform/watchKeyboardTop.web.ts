/** A browser only tells how much of the page is left: while that is all of it, there is no keyboard. */
export function watchKeyboardTop(tell: (top: number | undefined) => void): () => void {
  const viewport = window.visualViewport;
  const tellTop = () => {
    // Who has zoomed in sees less of the page, too.
    const isFree = !viewport || Math.round(viewport.height * viewport.scale) >= window.innerHeight;
    tell(isFree ? undefined : viewport.height);
  };
  tellTop();
  viewport?.addEventListener('resize', tellTop);
  return () => viewport?.removeEventListener('resize', tellTop);
}
