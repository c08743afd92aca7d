import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { router } from '@/navigation/Router';
import { RouterView } from '@/navigation/RouterView';
import { AppCover } from './AppCover';
import { AppFrame } from './AppFrame';
import { StatusBarVeil } from './StatusBarVeil';
import { startApp } from './startApp';

export const App = observer(function App() {
  useEffect(() => void startApp(), []);
  return (
    <AppFrame>
      <StatusBar barStyle="dark-content" />
      <OverlayHost>{router.location ? <RouterView /> : null}</OverlayHost>
      <StatusBarVeil />
      <AppCover />
    </AppFrame>
  );
});
