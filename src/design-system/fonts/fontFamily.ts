/** Built into the app on phones (see the font settings in app.json), so there is nothing to wait for. */
export const fontFamily = 'Poppins';
