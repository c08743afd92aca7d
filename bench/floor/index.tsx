import '@expo/metro-runtime';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Text, View } from 'react-native';
import { createMMKV } from 'react-native-mmkv';
import Svg, { Circle } from 'react-native-svg';

// The least that a page can cost in an app with tabs. These are the usual ones; ours has tabs of its own.
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const state = observable({ text: createMMKV().getString('text') ?? 'Hello' });

const Page = observer(function Page() {
  return (
    <View>
      <Text>{state.text}</Text>
      <Svg width={8} height={8}>
        <Circle cx={4} cy={4} r={4} />
      </Svg>
    </View>
  );
});

const TabsPage = observer(function TabsPage() {
  return (
    <Tabs.Navigator screenOptions={{ headerShown: false }}>
      <Tabs.Screen name="page" component={Page} />
    </Tabs.Navigator>
  );
});

const Floor = observer(function Floor() {
  return (
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="tabs" component={TabsPage} />
      </Stack.Navigator>
    </NavigationContainer>
  );
});

registerRootComponent(Floor);
