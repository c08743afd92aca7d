import { observer } from 'mobx-react-lite';
import { useContext, useDeferredValue, useMemo } from 'react';
import { View } from 'react-native';
import type { TesselTextStyleToken } from '../text/textStyles';
import { useDesignTheme } from '../theme/useDesignTheme';
import { HtmlBlocks } from './HtmlBlocks';
import { LinkContext } from './LinkContext';
import { parseHtml } from './parseHtml';
import { splitIntoBlocks } from './splitIntoBlocks';

export interface DesignHtmlTextProps {
  html: string;
  token?: TesselTextStyleToken;
  isError?: boolean;
  textAlign?: 'left' | 'center' | 'right';
  /** Leaves room between paragraphs, as browsers do; our texts set their empty lines themselves. */
  hasMargins?: boolean;
  /** What a screen reader says instead of the text. */
  'aria-label'?: string;
  /** What a screen reader says instead of the words of the only link. */
  linkLabel?: string;
  /** Without it, links lead where they lead everywhere in the app. */
  onLinkTap?(href: string): void;
  testID?: string;
}

const screenful = 10;

/** A text of the bank with bold parts, links, lists and tables. Scripts and remote content in it are left out. */
export const DesignHtmlText = observer(function DesignHtmlText(props: DesignHtmlTextProps) {
  const { html, token = 'bodyText3', isError = false, testID, 'aria-label': label, ...others } = props;
  const { error, text, accent } = useDesignTheme().colors;
  const followLink = useContext(LinkContext);
  const { onLinkTap = followLink } = props;
  const blocks = useMemo(() => splitIntoBlocks(parseHtml(html)), [html]);
  // An agreement has more than a hundred: those that are out of sight follow when the page is there.
  const shownCount = useDeferredValue(blocks.length, Math.min(blocks.length, screenful));
  const textColor = isError ? error : text;
  return (
    <View
      testID={testID}
      // Without a name of its own, TalkBack would read the text as one thing, links and headings included.
      {...(label ? { role: 'group', accessible: true, 'aria-label': label } : { importantForAccessibility: 'no' })}
    >
      <HtmlBlocks
        blocks={blocks.slice(0, shownCount)}
        look={{ ...others, onLinkTap, token, textColor, linkColor: accent, isOneLine: blocks.length === 1 }}
      />
    </View>
  );
});
