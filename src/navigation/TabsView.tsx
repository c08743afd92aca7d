import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import type { ReactElement, ReactNode } from 'react';
import { PageView } from './PageView';
import { tabPaths } from './Route';
import { stackOptions } from './stackOptions';

interface TabsViewProps {
  /**
   * Puts the pages of the tabs where they belong, and hides those that are not on show: they stay alive. A tab that
   * nobody has visited has none.
   */
  arrange(tabs: readonly ReactNode[]): ReactElement;
}

const Stack = createNativeStackNavigator();

// React Navigation's own tabs show only one at a time.
const Tabs = createNavigatorFactory(
  observer(function TabsNavigator({ children, arrange }: TabsViewProps & { children: ReactNode }) {
    const { state, descriptors, render } = useNavigationBuilder(TabRouter, { children });
    return render(arrange(state.routes.map(({ key, state: pages }) => (pages ? descriptors[key].render() : null))));
  }),
)();

/** The pages of the four tabs. */
export const TabsView = observer(function TabsView({ arrange }: TabsViewProps) {
  return (
    <Tabs.Navigator arrange={arrange}>
      {tabPaths.map((path, index) => (
        <Tabs.Screen key={path} name={`tab-${index}`}>
          {() => (
            <Stack.Navigator screenOptions={stackOptions}>
              <Stack.Screen name="page">{({ route }) => <PageView pageKey={route.key} />}</Stack.Screen>
            </Stack.Navigator>
          )}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
});
