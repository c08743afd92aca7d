import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { autorun, reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import type { OpenPage } from './OpenPage';
import type { PageTree } from './PageTree';
import { PageView } from './PageView';
import { router } from './Router';
import { stackOptions } from './stackOptions';
import { showLocation, watchSystemBack } from './systemNavigation';

// Without it the browser keeps drawing the tabs that are not on show. Phones have it by themselves.
if (Platform.OS === 'web') enableScreens(true);

const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef();

/** Draws the open pages. React Navigation follows the router, and the router follows what people swipe away. */
export const RouterView = observer(function RouterView() {
  const [firstTree] = useState(router.tree);
  useEffect(() => {
    const stopDrawing = reaction(
      () => router.tree,
      tree => router.location && container.resetRoot(toNavigationState(tree)),
      // A navigation may have come between the first drawing and this effect.
      { fireImmediately: router.tree !== firstTree },
    );
    const stopShowing = autorun(() => showLocation(router.location));
    // React Navigation watches the back button, too; whoever comes last is asked first.
    const stopWatching = watchSystemBack(staysInApp => OverlayRegistry.handleBack() || router.handleBack(staysInApp));
    return () => {
      stopDrawing();
      stopShowing();
      stopWatching();
    };
  }, [firstTree]);
  const { Shell } = router;
  return (
    <NavigationContainer
      ref={container}
      initialState={toNavigationState(firstTree)}
      documentTitle={{ enabled: false }}
      onStateChange={() => {
        const keys = keysIn(container.getRootState());
        router.keepPages(page => keys.includes(page.key));
      }}
    >
      <Stack.Navigator screenOptions={stackOptions}>
        <Stack.Screen name="page">{({ route }) => <PageView pageKey={route.key} />}</Stack.Screen>
        <Stack.Screen name="tabs">{() => Shell && <Shell />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
});

type State = PartialState<NavigationState>;

const stackOf = (pages: readonly OpenPage[]) => pages.map(({ key }) => ({ name: 'page', key }));

/** The open pages as React Navigation describes them. Keys stay, so that it keeps what is already on the screen. */
function toNavigationState({ cover, tabs, tabIndex }: PageTree<OpenPage>): State {
  if (!tabs) return { index: cover.length - 1, routes: stackOf(cover) };
  const tabRoutes = tabs.map((pages, index) => ({
    name: `tab-${index}`,
    key: `tab-${index}`,
    state: pages.length > 0 ? { index: pages.length - 1, routes: stackOf(pages) } : undefined,
  }));
  const shell = { name: 'tabs', key: 'tabs', state: { index: tabIndex, routes: tabRoutes } };
  return { index: cover.length, routes: [shell, ...stackOf(cover)] };
}

/** The keys of everything in a state. */
function keysIn(state: State | NavigationState | undefined): string[] {
  return (state?.routes ?? []).flatMap(route => [route.key ?? '', ...keysIn(route.state)]);
}
