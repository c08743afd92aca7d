import { observer } from 'mobx-react-lite';
import { useContext } from 'react';
import { entryOf } from '@/core/records/json';
import { LinkContext } from '@/design-system/html/LinkContext';
import { AppText } from '@/design-system/text/AppText';
import { TextLink } from '@/design-system/text/TextLink';
import { textStyle } from '@/design-system/text/textStyles';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';

interface LinkifiedTextProps {
  children: string;
  /** Other words for an address, by how that stands in the text. With a key "Review", all other pages read "Review". */
  captions?: Readonly<Record<string, string>>;
}

/** A plain text whose web and e-mail addresses can be tapped. */
export const LinkifiedText = observer(function LinkifiedText({ children, captions = {} }: LinkifiedTextProps) {
  const followLink = useContext(LinkContext);
  const { accent } = useDesignTheme().colors;
  const linkStyle = { ...textStyle('bodyText2', { weight: 700 }), color: accent };
  return (
    <AppText token="bodyText2">
      {findAddresses(children).map(({ text, link }, index) =>
        link ? (
          <TextLink key={index} style={linkStyle} onPress={() => followLink(link)}>
            {entryOf(captions, text) ?? captionOf(link, 'Review' in captions)}
          </TextLink>
        ) : (
          text
        ),
      )}
    </AppText>
  );
});

function captionOf(link: string, isReview: boolean): string {
  if (link.startsWith('mailto:')) return link.slice('mailto:'.length);
  return isReview ? 'Review' : link;
}

// The bank writes its texts to be found by it: it may find more than before, but nothing less.
const addressPattern =
  /((https?:www\.)|(https?:\/\/)|(www\.))?[\w/\-?=%.][-a-zA-Z0-9@:%._+~#=]{0,256}\.[a-zA-Z0-9]{1,63}(\/[-a-zA-Z0-9()@:%_+.~#?&/=]*)?/g;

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
