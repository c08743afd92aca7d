import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { PageView } from './PageView';
import { tabPaths } from './Route';

const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();

/** The pages of the tab on show; the other tabs stay alive behind it. The shell puts it where it belongs. */
export const TabsView = observer(function TabsView() {
  return (
    <Tabs.Navigator tabBar={() => null} screenOptions={{ headerShown: false }}>
      {tabPaths.map((path, index) => (
        <Tabs.Screen key={path} name={`tab-${index}`}>
          {() => (
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="page">{({ route }) => <PageView pageKey={route.key} />}</Stack.Screen>
            </Stack.Navigator>
          )}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
});
