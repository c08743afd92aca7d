import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';

/** Says above its details that a payment is arranged. The text may hold HTML. */
export const ConfirmationIntro = observer(function ConfirmationIntro(props: { title: string; children: string }) {
  const { fill, onFill } = useDesignTheme().colors;
  return (
    <View style={styles.intro}>
      <View style={[styles.disc, { backgroundColor: fill }]}>
        <DesignIcon icon="paymentCheckmarkDetails" size={52} color={onFill} />
      </View>
      <AppText role="heading" token="headline3">
        {props.title}
      </AppText>
      <DesignHtmlText html={props.children} token="bodyText1" textAlign="center" />
    </View>
  );
});

const styles = StyleSheet.create({
  intro: { alignItems: 'center', gap: 10 },
  disc: { width: 104, height: 104, borderRadius: 52, alignItems: 'center', justifyContent: 'center' },
});
