import { render } from '@testing-library/react-native';
import { ScrollView, Text, View } from 'react-native';
import { outOfReach } from '@/components/overlays/OverlayRegistry';
import { findCrampedTexts } from './phoneLayout';

it('finds the texts that have no room on a phone, and no others', async () => {
  render(
    <View>
      <View style={{ height: 0, overflow: 'hidden' }}>
        <View>
          <Text>Never unfolds</Text>
        </View>
      </View>
      <View style={{ width: 100, height: 20 }}>
        <Text>Needs a second line</Text>
      </View>
      <View style={{ width: 100, height: 20 }}>
        <Text numberOfLines={1}>Ends with three dots</Text>
      </View>
      <ScrollView style={{ height: 20 }}>
        <Text>{'Scrolls\nto its end'}</Text>
      </ScrollView>
      <View {...outOfReach} style={{ height: 0 }}>
        <Text>Folded up on purpose</Text>
      </View>
    </View>,
  );

  expect(await findCrampedTexts()).toEqual(['Never unfolds (430 x 0)', 'Needs a second line (100 x 20)']);
});
