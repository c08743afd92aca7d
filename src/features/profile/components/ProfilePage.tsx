import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { FetchedPart } from '@/components/loader/FetchedPart';
import type { ImageSource } from '@/content/pageTexts';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { SharedData } from '@/core/models/SharedData';
import { controllerOf, useController } from '@/core/scopes/useController';
import { router } from '@/navigation/Router';
import { useOnShow } from '@/navigation/useOnShow';

interface ProfilePageProps {
  title: string;
  background?: ImageSource;
  onBack?(): void;
  /** Waits for what the bank has: a form that begins empty would take it away. */
  children(account: SharedData): ReactNode;
}

/** The frame of the profile's pages. What was said above one of them goes when it is left, whichever way leads out. */
export const ProfilePage = observer(function ProfilePage(props: ProfilePageProps) {
  const { onBack = () => router.pop(), children, ...frame } = props;
  useOnShow(() => controllerOf(AlertBannerManager).removeInfoAlertsIfFirstDismissible);
  return (
    <SettingsBackgroundPage {...frame} onBack={onBack}>
      <FetchedPart of={useController(SharedDataRepository)}>{children}</FetchedPart>
    </SettingsBackgroundPage>
  );
});
