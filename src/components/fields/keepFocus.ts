/**
 * In browsers a press moves the focus away from the field in use, and its keyboard closes. Views with these properties
 * leave it where it is, as phones do.
 */
export const keepFocus: object = {
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
};
