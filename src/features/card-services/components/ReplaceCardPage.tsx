import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { useFetched } from '@/components/loader/useFetched';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { useController } from '@/core/scopes/useController';
import { router } from '@/navigation/Router';
import { replaceCardTexts as texts } from '../texts/replaceCardTexts';

/** The frame of the pages about new cards. Their texts tell of the account's buyers, whom its summary counts. */
export const ReplaceCardPage = observer(function ReplaceCardPage(props: ComponentProps<typeof SettingsBackgroundPage>) {
  useFetched(useController(AccountSummaryCache));
  return <SettingsBackgroundPage title={texts.title} onBack={() => router.pop()} {...props} />;
});
