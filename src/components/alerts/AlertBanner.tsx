import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext, useEffect } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { image, pageTexts } from '@/content/pageTexts';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillText } from '@/content/placeholders/fillValues';
import { commonTexts } from '@/content/tables/commonTexts';
import { useController } from '@/core/scopes/useController';
import { stripHtml } from '@/core/util/formatting/html';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { LinkContext } from '@/design-system/html/LinkContext';
import { linksOf } from '@/design-system/html/linksOf';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { screenSize } from '@/design-system/scaling/screenSize';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { ErrorBoundary } from '../errors/ErrorBoundary';
import { WhiteCard } from '../frames/WhiteCard';
import { AlertBannerManager, type AlertType, canClose, type SecureAlert } from './AlertBannerManager';
import { AlertCollapseBar, AlertExpandButton } from './AlertStackButtons';

const texts = pageTexts('secureMessageCenterCompose', {
  importantIcon: image(
    'smc-compose-icon-error-alert-immediate-action',
    'assets/images/icons/icon_alert_immediate_action_required.png',
  ),
});

interface AlertBannerProps {
  /** Without it, links lead where they lead everywhere in the app. */
  onLinkTap?(href: string, alert: SecureAlert): void;
}

/** What has to be told before anything else on a page: the first banner, and all of them for who wants to know. */
export const AlertBanner = observer(function AlertBanner(props: AlertBannerProps) {
  const followLink = useContext(LinkContext);
  const { onLinkTap = followLink } = props;
  const { alerts, expanded, setExpanded, removeAlert } = useController(AlertBannerManager);
  useEffect(() => {
    // All of them and a keyboard would leave nothing of the page on a small phone.
    const typing = Keyboard.addListener('keyboardDidShow', () => setExpanded(false));
    return () => typing.remove();
  }, [setExpanded]);
  const hasMore = alerts.length > 1;
  const showsAll = expanded && hasMore;
  return (
    <View role="alert">
      {/* The page stays in sight below. */}
      <ScrollView
        nestedScrollEnabled
        style={{ maxHeight: screenSize.height * 0.65 }}
        contentContainerStyle={styles.cards}
      >
        {(showsAll ? alerts : alerts.slice(0, 1)).map((alert, index) => (
          <LinkContext key={`${alert.alertId} ${index} ${alert.content}`} value={href => onLinkTap(href, alert)}>
            {/* One that cannot be drawn makes room for the next, and keeps nobody from signing in. */}
            <ErrorBoundary onError={() => removeAlert(alert)}>
              <AlertBannerCard alert={alert} onClose={() => removeAlert(alert)} />
            </ErrorBoundary>
          </LinkContext>
        ))}
        {hasMore && !showsAll ? <CardsBehind /> : null}
      </ScrollView>
      {showsAll ? (
        <AlertCollapseBar onPress={() => setExpanded(false)} />
      ) : (
        <AlertExpandButton count={alerts.length} onPress={() => setExpanded(true)} />
      )}
    </View>
  );
});

/** The lower edges of two cards that lie below the first. */
const CardsBehind = observer(function CardsBehind() {
  const { text } = useDesignTheme().colors;
  return (
    <View style={{ marginTop: -gap }}>
      {[0.4, 0.2].map((opacity, index) => (
        <View
          key={opacity}
          style={[styles.behind, { opacity, backgroundColor: text, marginHorizontal: 14 * (index + 1) }]}
        />
      ))}
    </View>
  );
});

interface AlertBannerCardProps {
  alert: SecureAlert;
  onClose(): void;
}

/** One of them, for a dialog that has something to say above itself. */
export const AlertBannerCard = observer(function AlertBannerCard({ alert, onClose }: AlertBannerCardProps) {
  const { alertType, closeIconAccessibilityText } = alert;
  const title = alert.alertTitle ?? '';
  const content = ContentPlaceholders.fill(alert.content ?? '');
  useAnnouncement(stripHtml(`${title} ${content}`));
  const { icon, edge } = lookOf(alertType);
  return (
    <LinearGradient colors={edge} style={styles.edge}>
      <WhiteCard style={styles.card}>
        <ImageSourceView source={icon} style={styles.icon} />
        <Words
          links={linksOf(title + content)}
          aria-label={fillText(commonTexts.customErrorDialogBodyText, { type: stripHtml(title).trim() })}
        >
          {title ? <DesignHtmlText html={`<h4>${title}</h4>`} testID="pastDueTitle" /> : null}
          {content ? <DesignHtmlText html={content} token="bodyText2" testID="pastDueModal" /> : null}
        </Words>
        {canClose(alert) ? (
          <ActionIconButton
            icon="close"
            size={20}
            aria-label={closeIconAccessibilityText ?? commonTexts.customErrorDialogCloseCta}
            testID="customGlobalAlertClose"
            onPress={onClose}
          />
        ) : null}
      </WhiteCard>
    </LinearGradient>
  );
});

interface WordsProps {
  /** Where those among them lead. */
  links: readonly string[];
  'aria-label': string;
  children: ReactNode;
}

/** If there is but one link, a tap anywhere on the words follows it: alone it would be too small for a finger. */
const Words = observer(function Words({ links, ...group }: WordsProps) {
  const followLink = useContext(LinkContext);
  if (links.length !== 1) return <NamedGroup {...group} style={styles.words} />;
  return (
    // Screen readers and keyboards find the link itself.
    <TapArea
      role="group"
      importantForAccessibility="no"
      accessible={false}
      tabIndex={-1}
      {...group}
      style={styles.words}
      onPress={() => followLink(links[0])}
    />
  );
});

/** The more urgent, the warmer. */
function lookOf(alertType: AlertType) {
  switch (alertType) {
    case 'immediateActionRequiredAlert':
      return { icon: commonTexts.alertsActionRequiredIcon, edge: [colors.plum, colors.errorRed] } as const;
    case 'importantAlert':
      return { icon: texts.importantIcon, edge: [colors.amber, colors.amber] } as const;
    case 'balanceTransferEligible':
      return { icon: commonTexts.alertsBalanceTransferIcon, edge: [colors.paleTeal, colors.accentTeal] } as const;
    default:
      return { icon: commonTexts.alertsGeneralIcon, edge: [colors.paleTeal, colors.accentTeal] } as const;
  }
}

const gap = 10;

const styles = StyleSheet.create({
  cards: { gap, paddingHorizontal: 16, paddingTop: gap, paddingBottom: 4 },
  behind: { height: 4, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  // The card lies on its edge, which shows a little around it and more at the left.
  edge: { padding: 1, paddingLeft: 6, borderRadius: 18 },
  card: { flexDirection: 'row', alignItems: 'flex-start', padding: 14, borderRadius: 17, boxShadow: 'none' },
  icon: { width: 28, height: 28 },
  words: { flex: 1, gap: 2 },
});
