import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { IconDisc } from '@/design-system/icons/IconDisc';
import { AppText } from '@/design-system/text/AppText';

/** Says above its details that a payment is arranged. The text may hold HTML. */
export const ConfirmationIntro = observer(function ConfirmationIntro(props: { title: string; children: string }) {
  return (
    <View style={styles.intro}>
      <IconDisc icon="paymentCheckmarkDetails" size={104} />
      <AppText role="heading" token="headline3">
        {props.title}
      </AppText>
      <DesignHtmlText html={props.children} token="bodyText1" textAlign="center" />
    </View>
  );
});

const styles = StyleSheet.create({
  intro: { alignItems: 'center', gap: 10 },
});
