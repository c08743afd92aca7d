/*
 * Shows what is new in the electronic communications agreement, followed by the agreement itself
 * in a bordered box. The controller passed in owns the notice and its actions, while the remaining
 * dialog props go straight through to the sheet.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import type { BaseDialogProps } from '@/components/dialogs/BaseDialog';
import { SheetWithNotice } from '@/components/dialogs/SheetWithNotice';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { session } from '@/core/session/Session';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { colors } from '@/design-system/theme/colors';
import type { EecaController } from '../controllers/EecaController';
import { eecaPromptName, trackEeca } from '../controllers/trackPrompts';
import { eecaTexts as texts } from '../texts/eecaTexts';

/**
 * `type` and `children` are left out because the sheet sets them itself. The caller's props are
 * spread last, so a `type` among them would replace 'wideSheet'.
 */
interface EecaSheetProps extends Omit<BaseDialogProps, 'type' | 'children'> {
  eeca: EecaController;
}

/** The agreement on electronic communications, to read. */
export const EecaSheet = observer(function EecaSheet({ eeca, ...sheet }: EecaSheetProps) {
  const { notice, closeNotice, email } = eeca;
  // The login state is read from the session, not fixed to true as on pages that need a login.
  useTrackedPage(eecaPromptName, { loggedIn: session.isOpen });
  // The empty list reports the display once per mount, not per render. The arrow returns what
  // `trackEeca` returns, and React would treat a function there as cleanup.
  useEffect(() => trackEeca('Updated EECA Prompt Displayed'), []);
  return (
    <SheetWithNotice type="wideSheet" notice={notice} onCloseNotice={closeNotice} onNoticeLink={email} {...sheet}>
      <DesignHtmlText html={ContentPlaceholders.fill(texts.whatIsNew)} token="bodyText2" hasMargins />
      <View style={styles.agreement}>
        <DesignHtmlText html={ContentPlaceholders.fill(texts.agreement)} token="bodyText2" hasMargins />
      </View>
    </SheetWithNotice>
  );
});

const styles = StyleSheet.create({
  agreement: { marginTop: 14, padding: 14, borderWidth: 1, borderRadius: 10, borderColor: colors.trackGrey },
});
