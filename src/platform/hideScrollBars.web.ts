/** Those of Windows and Linux take room from the page beside them: it would stand off the middle. */
export function hideScrollBars() {
  const style = document.createElement('style');
  style.textContent = '* { scrollbar-width: none; }';
  document.head.append(style);
}
