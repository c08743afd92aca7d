import { decodeHTML } from 'entities/decode';
import { observer } from 'mobx-react-lite';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { useController } from '@/core/scopes/useController';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';

interface FaqAnswerProps {
  html: string | null;
  /** What the question is about: the title of its topic, or the subject of a top question. */
  subject: string;
  /** Stands in brackets where the answer leaves room for it. */
  contentHeader?: string;
  testID: string;
}

/** An answer of the help, with what it leaves open about the card and the account. */
export const FaqAnswer = observer(function FaqAnswer(props: FaqAnswerProps) {
  const { html, subject, contentHeader, testID } = props;
  const accountSettings = useController(SharedDataRepository).value?.accountSettings;
  // The bank writes these texts with their references escaped once more.
  const answer = ContentPlaceholders.fill(decodeHTML(html ?? ''), { accountSettings, bracketedText: contentHeader });
  return (
    <DesignHtmlText
      html={answer}
      token="bodyText1"
      hasMargins
      testID={testID}
      onLinkTap={async href => (await import('@/later')).InAppLinkHandler.openLink(href, subject)}
    />
  );
});
