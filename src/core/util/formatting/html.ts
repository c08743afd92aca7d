const references: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/** For values that people or servers typed, before they go into an HTML text. */
export const escapeHtml = (text: string): string => text.replace(/[&<>"']/g, character => references[character]);
