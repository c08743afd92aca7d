/** Room at the edges of the paper, in points: two centimetres. */
export const marginInPoints = 57;

// Nothing in the text may run, or tell a server that it is being printed.
const policy = "default-src 'none'; img-src data:; style-src 'unsafe-inline'";

/** A text in HTML as a whole page for the printer. */
export const printedPage = (html: string, margin = marginInPoints) => `<!DOCTYPE html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${policy}">
<style>
  @page { margin: ${margin}pt }
  body { margin: 0; font: 11pt/1.5 Poppins, sans-serif; overflow-wrap: break-word }
</style>
${html}`;
