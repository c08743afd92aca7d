/** Opens the phone's print dialog with an HTML text. It has no printer yet. */
export async function printPdf(_html: string): Promise<void> {}
