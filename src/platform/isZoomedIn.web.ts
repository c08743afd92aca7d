export const isZoomedIn = () => (window.visualViewport?.scale ?? 1) > 1;
