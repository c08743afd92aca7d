/** Two fingers have enlarged the page, and one that goes down moves what is seen of it. Only browsers do that. */
export const isViewMovedDown = () => false;
