import type { ActionDetails } from '@/analytics/ActionDetails';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { withLoader } from '@/components/loader/withLoader';
import { fillText } from '@/content/placeholders/fillValues';
import { brandSiteFromAccountUrl } from '@/core/brand/BrandModel';
import { getClientProperties } from '@/core/brand/clientProperties';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { ClientCapabilities } from '@/core/models/ClientCapabilities';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';
import { announce } from '@/platform/announce';
import { showWebsiteDialog } from '../components/showWebsiteDialog';
import type { CardSearchResult } from '../data/searchCards';
import { selectionTexts } from '../texts/brandTexts';
import type { BrandSelectionController } from './BrandSelectionController';
import type { CardSearchController } from './CardSearchController';
import { isBrandSupported } from './listBrands';

/** Selects a card that was found by its name, or leads to its web site where this app does not serve it. */
export async function addFoundCard(
  card: CardSearchResult,
  selection: BrandSelectionController,
  search: CardSearchController,
) {
  // Or the app would say of nearly every card that it does not serve it.
  if (selection.isListMissing) await withLoader(selection.loadMissingLists);
  if (selection.isListMissing) return;
  const isAvailable = isBrandSupported(card.learnMoreUrl);
  void report('Add Card from Search Result', card, {
    cardSearchTerm: search.text,
    cardAvailableInApp: isAvailable,
  });
  if (isAvailable && selection.hasCardNamed(card.title)) {
    selection.selectByName(card.title, true);
    search.clear();
    announce(fillText(selectionTexts.brandSelectedAccessibility, { value: card.title }));
  } else if ((await showWebsiteDialog(card)) === 'continue') {
    void report('Card Program Not Available View Website', card);
    search.clear();
    await ExternalLinkLauncher.openLink(
      card.learnMoreUrl || `${EnvironmentEndpoints.publicSiteBaseUrl}/en/credit-card-sign-in-search.html`,
    );
  }
}

/** The store's names come from the bank; nobody waits for them. */
async function report(actionName: string, { learnMoreUrl }: CardSearchResult, details?: ActionDetails) {
  const client = brandSiteFromAccountUrl(learnMoreUrl);
  const answer = client && (await getClientProperties(client, ['clientName', 'clientCardName']));
  const { clientName, clientCardName: cardName } = ClientCapabilities.decode(answer && answer.getOrElse(() => ({})));
  AdobeAnalyticsServices.adobeTrackAction('Brand Selection Page', actionName, {
    ...details,
    card: { clientName, cardName },
  });
}
