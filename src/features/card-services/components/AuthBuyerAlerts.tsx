import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Unfolding } from '@/components/measuring/Unfolding';
import { spokenDigits } from '@/core/util/formatting/speech';
import { DesignToggleSwitch } from '@/design-system/controls/DesignToggleSwitch';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import type { CardAlertUpdateController } from '../controllers/CardAlertUpdateController';
import type { AlertAuthBuyer } from '../data/alertPreferences';
import { buyerAlertTexts as texts } from '../texts/cardAlertTexts';
import { AlertChoices } from './AlertChoices';

/** An alert for purchases of the authorized buyers. */
export const AuthBuyerAlerts = observer(function AuthBuyerAlerts({ alert }: { alert: CardAlertUpdateController }) {
  const { buyers, buyerAlertsExist, toggleBuyerAlerts } = alert;
  return (
    <View style={styles.part}>
      <View style={styles.question}>
        <AppText token="headline10" style={styles.words}>
          {texts.question}
        </AppText>
        <DesignToggleSwitch
          testID="touchIdKey"
          aria-label={buyerAlertsExist ? texts.toggleOn : texts.toggleOff}
          isOn={buyerAlertsExist}
          onPress={toggleBuyerAlerts}
        />
      </View>
      <Unfolding isOpen={buyerAlertsExist}>
        <AppText token="bodyText1">{texts.note}</AppText>
        {buyers.map(buyer => (
          <BuyerItem key={buyer.authSeqNo} alert={alert} buyer={buyer} />
        ))}
      </Unfolding>
    </View>
  );
});

const BuyerItem = observer(function BuyerItem(props: { alert: CardAlertUpdateController; buyer: AlertAuthBuyer }) {
  const { alert, buyer } = props;
  const { accent } = useDesignTheme().colors;
  const isExpanded = alert.expandedBuyer === buyer.authSeqNo;
  const name = `${buyer.firstName} ${buyer.lastName}`;
  return (
    <View>
      <TapArea
        aria-expanded={isExpanded}
        aria-label={`${name} ${spokenDigits(buyer.accountEndingIn)}. ${texts.openBuyer}`}
        style={styles.buyer}
        onPress={() => alert.toggleExpandedBuyer(buyer.authSeqNo)}
      >
        <AppText token="headline10" style={styles.words}>
          {`${name} •${buyer.accountEndingIn}`}
        </AppText>
        <DesignIcon icon={isExpanded ? 'collapse' : 'expand'} size={17} color={accent} />
      </TapArea>
      <Unfolding isOpen={isExpanded}>
        <AlertChoices alert={alert} person={buyer.authSeqNo} />
      </Unfolding>
    </View>
  );
});

const styles = StyleSheet.create({
  part: { gap: 8 },
  question: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1 },
  buyer: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 52 },
});
