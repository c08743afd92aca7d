import { observer } from 'mobx-react-lite';
import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { stripHtml } from '@/core/util/formatting/html';
import { AppText } from '../text/AppText';
import type { TesselTextStyleToken } from '../text/textStyles';
import { useDesignTheme } from '../theme/useDesignTheme';
import type { HtmlLook } from './HtmlContent';

// The parser is as large as many pages, and the first page has little need of it.
const HtmlContent = lazy(async () => ({ default: (await import('./HtmlContent')).HtmlContent }));

export interface DesignHtmlTextProps {
  html: string;
  token?: TesselTextStyleToken;
  isError?: boolean;
  textAlign?: 'left' | 'center' | 'right';
  /** Leaves room between paragraphs, as browsers do; our texts set their empty lines themselves. */
  hasMargins?: boolean;
  onLinkTap?(href: string): void;
  testID?: string;
}

/** A text of the bank with bold parts, links, lists and tables. Scripts and remote content in it are left out. */
export const DesignHtmlText = observer(function DesignHtmlText(props: DesignHtmlTextProps) {
  const { html, token = 'bodyText3', isError = false, testID, ...others } = props;
  const theme = useDesignTheme();
  const look: HtmlLook = {
    ...others,
    token,
    textColor: isError ? theme.colors.error : theme.colors.text,
    linkColor: theme.colors.accent,
  };
  const plainText = (
    <AppText token={token} color={look.textColor} style={{ textAlign: look.textAlign }}>
      {stripHtml(html).trim()}
    </AppText>
  );
  return (
    <View testID={testID}>
      {/[<&]/.test(html) ? (
        <Suspense fallback={plainText}>
          <HtmlContent html={html} look={look} />
        </Suspense>
      ) : (
        plainText
      )}
    </View>
  );
});
