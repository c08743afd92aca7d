// Taken over as it stands: the bank writes its texts to be found by it.
const addressPattern =
  /((https?:www\.)|(https?:\/\/)|(www\.))?[\w/\-?=%.][-a-zA-Z0-9@:%._+~#=]{1,256}\.[a-zA-Z0-9]{1,6}(\/[-a-zA-Z0-9()@:%_+.~#?&/=]*)?/g;

interface TextPiece {
  text: string;
  /** Where it leads, when it is an address. */
  link?: string;
}

/** Cuts a plain text at its web and e-mail addresses. */
export function findAddresses(text: string): TextPiece[] {
  const pieces: TextPiece[] = [];
  let end = 0;
  for (const { 0: match, index } of text.matchAll(addressPattern)) {
    // The end of a sentence or bracket is none of the address.
    const found = match.replace(/[.:?)]+$/, '');
    if (!isAddress(found)) continue;
    if (index > end) pieces.push({ text: text.slice(end, index) });
    pieces.push({ text: found, link: linkTo(found) });
    end = index + found.length;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
}

/** Amounts look like addresses, too: "12.50/month" is none, "shop.com/terms-2.0" is one. */
const isAddress = (found: string) => /^https?:|^www\.|@/.test(found) || /\.[a-z]{2,}$/i.test(found.split('/')[0]);

function linkTo(address: string): string {
  if (address.includes('@') && !address.includes('/')) return `mailto:${address}`;
  return /https?:\/\//.test(address) ? address : `http://${address}`;
}
