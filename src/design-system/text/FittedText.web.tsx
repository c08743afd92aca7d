import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText, type AppTextProps } from './AppText';

/** Browsers cannot shrink a font to fit, so the drawn line is scaled down. */
export const FittedText = observer(function FittedText({ style, ...props }: AppTextProps) {
  const [room, setRoom] = useState(0);
  const [width, setWidth] = useState(0);
  const scale = room > 0 && width > room ? room / width : 1;
  return (
    <View style={styles.room} onLayout={event => setRoom(event.nativeEvent.layout.width)}>
      <AppText
        {...props}
        onLayout={event => setWidth(event.nativeEvent.layout.width)}
        style={[style, styles.line, { transform: [{ scale }] }]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  room: { alignSelf: 'stretch', alignItems: 'center' },
  line: { width: 'max-content', whiteSpace: 'nowrap' } as object,
});
