import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { CardSummaryHeader } from '@/components/brands/CardSummaryHeader';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { useFetched } from '@/components/loader/useFetched';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { useController } from '@/core/scopes/useController';
import { router } from '@/navigation/Router';

interface AlertsPageProps {
  title: string;
  children: ReactNode;
}

/** The frame of the pages that lead to the alerts; it says for which card they are. */
export const AlertsPage = observer(function AlertsPage({ title, children }: AlertsPageProps) {
  const card = useFetched(useController(SharedDataRepository));
  return (
    <SettingsBackgroundPage title={title} onBack={() => router.pop()}>
      {card ? <CardSummaryHeader lastDigits={card.accountNoEndingIn} /> : null}
      {children}
    </SettingsBackgroundPage>
  );
});
