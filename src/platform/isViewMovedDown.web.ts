export const isViewMovedDown = () => (window.visualViewport?.offsetTop ?? 0) > 0;
