import { nativeApplicationVersion } from 'expo-application';
import { expo } from '../../app.json';

/** "1.0.0": the installed app's, or the one that this code was made for. */
export const appVersion: string = nativeApplicationVersion ?? expo.version;
