import { observer } from 'mobx-react-lite';
import { useContext } from 'react';
import { LinkContext } from '@/design-system/html/LinkContext';
import { AppText } from '@/design-system/text/AppText';
import { TextLink } from '@/design-system/text/TextLink';
import { textStyle } from '@/design-system/text/textStyles';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { findAddresses } from './findAddresses';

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
            {captions[text] ?? captionOf(link, 'Review' in captions)}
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
