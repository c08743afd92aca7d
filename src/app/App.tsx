import { observer } from 'mobx-react-lite';
import { StatusBar } from 'react-native';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { entryOf } from '@/core/records/json';
import { session } from '@/core/session/Session';
import { LinkContext } from '@/design-system/html/LinkContext';
import { RecoveryRoutes } from '@/navigation/destinations/RecoveryRoutes';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';
import { router } from '@/navigation/Router';
import { RouterView } from '@/navigation/RouterView';
import { AppCover } from './AppCover';
import { AppFrame } from './AppFrame';
import { StatusBarVeil } from './StatusBarVeil';

const pages: Record<string, () => Promise<unknown>> = {
  '/ForgotUsernamePage.html': RecoveryRoutes.goForgotUsername,
  '/ForgotPasswordPage.html': RecoveryRoutes.goForgotPassword,
};

/** Where the links in the bank's texts lead, whatever page or dialog shows them. */
async function followLink(href: string) {
  const isPage = session.isOpen && href.startsWith('/');
  const open = entryOf(pages, href) ?? (isPage ? (await import('@/later')).actionOfLink(href) : undefined);
  await (open ? open() : ExternalLinkLauncher.openLink(href));
}

export const App = observer(function App() {
  return (
    <AppFrame>
      <StatusBar barStyle="dark-content" />
      <LinkContext value={followLink}>
        <OverlayHost>{router.location ? <RouterView /> : null}</OverlayHost>
      </LinkContext>
      <StatusBarVeil />
      <AppCover />
    </AppFrame>
  );
});
