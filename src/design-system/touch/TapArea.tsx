export { Pressable as TapArea } from 'react-native';
