import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { TapArea } from '@/design-system/touch/TapArea';

interface TapOutsideProps {
  onPress(): void;
  onTouchMove?(): void;
  testID?: string;
}

/** Lies behind something open, and a tap on it closes that. Screen readers and keyboards have the close icon. */
export const TapOutside = observer(function TapOutside(props: TapOutsideProps) {
  return <TapArea {...props} aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} />;
});
