import { observer } from 'mobx-react-lite';
import { StatusBar } from 'react-native';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { LinkContext } from '@/design-system/html/LinkContext';
import { router } from '@/navigation/Router';
import { RouterView } from '@/navigation/RouterView';
import { AppCover } from './AppCover';
import { AppFrame } from './AppFrame';
import { StatusBarVeil } from './StatusBarVeil';

/** Where the links in the bank's texts lead, whatever page or dialog shows them. */
const followLink = async (href: string) => (await import('@/later')).InAppLinkHandler.openLink(href);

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
