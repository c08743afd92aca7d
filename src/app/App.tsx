import { observer } from 'mobx-react-lite';
import { StatusBar } from 'react-native';
import { BrokenPage } from '@/components/errors/BrokenPage';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { LinkContext } from '@/design-system/html/LinkContext';
import { router } from '@/navigation/Router';
import { RouterView } from '@/navigation/RouterView';
import { AppCover } from './AppCover';
import { AppFrame } from './AppFrame';
import { BrokenApp } from './BrokenApp';
import { StatusBarVeil } from './StatusBarVeil';

/** Where the links in the bank's texts lead, whatever page or dialog shows them. */
const followLink = async (href: string) => (await import('@/later')).InAppLinkHandler.openLink(href);

export const App = observer(function App() {
  return (
    <ErrorBoundary fallback={tryAgain => <BrokenApp onTryAgain={tryAgain} />}>
      <AppFrame>
        <StatusBar barStyle="dark-content" />
        <LinkContext value={followLink}>
          <OverlayHost>
            {router.location ? (
              // No closer to the frame of the tabs: when that goes, React Navigation forgets the pages in it.
              <ErrorBoundary fallback={tryAgain => <BrokenPage onTryAgain={tryAgain} />}>
                <RouterView />
              </ErrorBoundary>
            ) : null}
          </OverlayHost>
        </LinkContext>
        <StatusBarVeil />
        <AppCover />
      </AppFrame>
    </ErrorBoundary>
  );
});
