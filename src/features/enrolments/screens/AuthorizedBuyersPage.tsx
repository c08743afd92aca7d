import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import { withLineBreaks } from '@/content/pageTexts';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { useController } from '@/core/scopes/useController';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { ProfileController } from '@/features/profile/controllers/ProfileController';
import type { AuthorizedBuyer } from '@/features/profile/data/profileInfo';
import { router } from '@/navigation/Router';
import { BuyersLearnMore } from '../components/BuyersLearnMore';
import { openAddBuyer } from '../controllers/openAddBuyer';
import { buyerName, maxBuyers } from '../data/authorizedBuyers';
import { authorizedBuyerTexts as texts } from '../texts/authorizedBuyerTexts';

/** Who else buys on the account, and the way to let somebody more do so. */
export const AuthorizedBuyersPage = observer(function AuthorizedBuyersPage() {
  const { profileInfo } = useController(ProfileController);
  const { refresh } = profileInfo;
  useTrackedPage('Authorized Buyers', { loggedIn: true });
  // Buyers are removed by phone.
  useEffect(() => void refresh(), [refresh]);
  return (
    <SettingsBackgroundPage title={texts.title} testID="authBuyerScroll" onBack={() => router.pop()}>
      <FetchedPart of={profileInfo}>
        {({ authBuyer: { authBuyers: buyers } }) => (
          <View style={styles.content}>
            <AppText>{withLineBreaks(buyers.length > 0 ? texts.some : texts.none)}</AppText>
            <BuyersLearnMore />
            {buyers.length > 0 ? <BuyersCard buyers={buyers} /> : <AddButton spoken={texts.spokenAddFirst} />}
          </View>
        )}
      </FetchedPart>
      <DesignHtmlText html={ContentPlaceholders.fill(texts.disclosure)} token="bodyText2" />
    </SettingsBackgroundPage>
  );
});

const BuyersCard = observer(function BuyersCard({ buyers }: { buyers: readonly AuthorizedBuyer[] }) {
  return (
    <WhiteCard style={styles.card}>
      {buyers.map((buyer, index) => (
        // Two buyers can have the same name, and rows keep nothing.
        <BuyerRow key={index}>{buyerName(buyer)}</BuyerRow>
      ))}
      {buyers.length < maxBuyers ? <AddButton spoken={texts.addAccessibility} /> : null}
    </WhiteCard>
  );
});

const BuyerRow = observer(function BuyerRow({ children: name }: { children: string }) {
  const { primary } = useDesignTheme().colors;
  return (
    <OptionalReplayMask mask>
      <View style={styles.buyer}>
        <DesignIcon icon="authorizedBuyer" size={32} color={primary} />
        <AppText token="subtitle2" style={styles.name}>
          {name}
        </AppText>
      </View>
    </OptionalReplayMask>
  );
});

const AddButton = observer(function AddButton({ spoken }: { spoken: string }) {
  return (
    <PrimaryButton testID="authBuyerAddButton" aria-label={spoken} onPress={openAddBuyer}>
      {texts.add}
    </PrimaryButton>
  );
});

const styles = StyleSheet.create({
  content: { gap: 20 },
  card: { gap: 16 },
  buyer: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 44 },
  name: { flex: 1 },
});
