/** Two fingers have enlarged the page, and one moves what is seen of it. Only browsers do that. */
export const isZoomedIn = () => false;
