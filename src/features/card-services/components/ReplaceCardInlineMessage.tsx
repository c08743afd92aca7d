import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { colors } from '@/design-system/theme/colors';

/** Says why a card cannot be replaced here now. */
export const ReplaceCardInlineMessage = observer(function ReplaceCardInlineMessage({ html }: { html: string }) {
  return (
    <WhiteCard style={styles.message}>
      <DesignHtmlText token="bodyText1" html={html} />
    </WhiteCard>
  );
});

const styles = StyleSheet.create({
  message: { paddingHorizontal: 16, borderWidth: 1, borderColor: colors.errorTextRed },
});
