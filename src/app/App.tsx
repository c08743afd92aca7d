import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { router } from '@/navigation/Router';
import { RouterView } from '@/navigation/RouterView';
import { AppFrame } from './AppFrame';
import { openFirstPage } from './openFirstPage';
import { startContent } from './startContent';

export const App = observer(function App() {
  useEffect(() => void openFirstPage().then(startContent), []);
  return (
    <AppFrame>
      <OverlayHost>{router.location ? <RouterView /> : null}</OverlayHost>
    </AppFrame>
  );
});
