import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { LinkList } from '@/components/lists/LinkList';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { controllerOf, useController } from '@/core/scopes/useController';
import { stripHtml } from '@/core/util/formatting/html';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { HomeRoutes } from '@/navigation/destinations/HomeRoutes';
import type { LockUnlockCardsArgs } from '@/navigation/destinations/SettingsRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { useOnShow } from '@/navigation/useOnShow';
import { CardLock } from '../components/CardLock';
import { CardLockController, isLocked } from '../controllers/CardLockController';
import { LockUnlockCardsController } from '../controllers/LockUnlockCardsController';
import { cardLockTexts as texts } from '../texts/cardLockTexts';

/** Lets people lock a card that is not at hand, and unlock it when it is found. */
export const LockUnlockCardsPage = observer(function LockUnlockCardsPage({
  extra,
}: PageProps<LockUnlockCardsArgs | undefined>) {
  const { cards, lockUnlockTitle } = useController(CardLockController);
  const [lock] = useState(() => new LockUnlockCardsController(extra?.accountId));
  const isOnlyCardLocked = cards.value?.length === 1 && lock.card !== undefined && isLocked(lock.card);
  const title = isOnlyCardLocked ? texts.cardIsLocked : lockUnlockTitle;
  // It depends on the cards, and phones would say both the one before them and the one after.
  const hasTitle = cards.status === 'ready' || cards.status === 'failed';
  useTrackedPage('Lock & Unlock Cards', { loggedIn: true });
  // A card that is unlocked here may be reported as stolen next.
  useOnShow(() => controllerOf(AlertBannerManager).removeInfoAlertsIfFirstDismissible);

  return (
    <SettingsBackgroundPage
      testID="cardLockUnlockMainScreen"
      title={hasTitle ? title : undefined}
      onBack={() => router.pop()}
    >
      <FetchedPart of={cards}>
        {all => (all.length > 0 ? <CardLock cards={all} lock={lock} /> : <AppText>{texts.noCards}</AppText>)}
      </FetchedPart>
      <DesignHtmlText testID="htmlOnLinkTap" token="bodyText1" html={ContentPlaceholders.fill(texts.help)} />
      <LinkList isRuled entries={[{ label: declinedLabel(), open: HomeRoutes.pushDeclinedTransactions }]} />
    </SettingsBackgroundPage>
  );
});

/** The bank's editors end it with an arrow, which the row has already. */
const declinedLabel = () => stripHtml(texts.declinedTransactions).replace('>', '').trim();
