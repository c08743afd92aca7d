import { observer } from 'mobx-react-lite';
import { StatusBar } from 'react-native';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { LinkContext } from '@/design-system/html/LinkContext';
import { router } from '@/navigation/Router';
import { RouterView } from '@/navigation/RouterView';
import { AppCover } from './AppCover';
import { AppFrame } from './AppFrame';
import { followLink } from './followLink';
import { StatusBarVeil } from './StatusBarVeil';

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
