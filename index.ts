import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { App } from './src/app/App';
import { startApp } from './src/app/startApp';

registerRootComponent(App);
// At once, so that the first drawing shows the first page already.
void startApp();
