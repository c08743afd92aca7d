import { observer } from 'mobx-react-lite';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinkContext } from '@/design-system/html/LinkContext';
import { screenSize } from '@/design-system/scaling/screenSize';
import { AlertBannerCard } from '../alerts/AlertBanner';
import type { SecureAlert } from '../alerts/AlertBannerManager';
import { BaseDialog, type BaseDialogProps } from './BaseDialog';

interface SheetWithNoticeProps extends BaseDialogProps {
  type: 'bottomSheet' | 'wideSheet';
  notice?: SecureAlert;
  onCloseNotice(): void;
  /** Without it, links in the notice lead where they lead everywhere in the app. */
  onNoticeLink?(href: string): void;
}

/** A sheet with room above itself for what has to be told while it is open, as that an e-mail is on its way. */
export const SheetWithNotice = observer(function SheetWithNotice(props: SheetWithNoticeProps) {
  const followLink = useContext(LinkContext);
  const { notice, onCloseNotice, onNoticeLink = followLink, ...sheet } = props;
  const insets = useSafeAreaInsets();
  // On small phones the sheet takes that room itself as long as there is nothing to tell.
  const leavesRoom = notice || screenSize.height > 600;
  return (
    <>
      <SafeAreaInsetsContext value={{ ...insets, top: leavesRoom ? screenSize.height * 0.2 : insets.top }}>
        <BaseDialog {...sheet} />
      </SafeAreaInsetsContext>
      {notice ? (
        <View style={[styles.notice, { top: insets.top + 10 }]}>
          <LinkContext value={onNoticeLink}>
            <AlertBannerCard alert={notice} onClose={onCloseNotice} />
          </LinkContext>
        </View>
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({ notice: { position: 'absolute', left: 16, right: 16 } });
