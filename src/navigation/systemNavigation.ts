import { BackHandler } from 'react-native';

/** Only a browser has addresses; the app on a phone starts at its first page. */
export const startLocation = () => '/';

export const showLocation = (_location: string) => {};

/** Sends the app to the background, as the back button does on the first page. */
export const leaveApp = () => BackHandler.exitApp();

/** Calls the handler for the system's back button; when that answers false, the app is left. */
export function watchSystemBack(handler: (staysInApp?: boolean) => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    if (!handler()) leaveApp();
    return true;
  });
  return () => subscription.remove();
}
