import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { router } from '@/navigation/Router';
import { RouterView } from '@/navigation/RouterView';
import { startLocation } from '@/navigation/systemNavigation';
import { routes } from './routes';
import { startContent } from './startContent';

export const App = observer(function App() {
  useEffect(() => {
    void router
      .start(
        {
          routes,
          redirect: async () => undefined,
          loadShell: async () => (await import('@/features/shell/ShellPage')).ShellPage,
        },
        startLocation(),
      )
      .then(startContent);
  }, []);
  return <OverlayHost>{router.location ? <RouterView /> : null}</OverlayHost>;
});
