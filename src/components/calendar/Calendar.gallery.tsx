import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { AppText } from '@/design-system/text/AppText';
import { MonthCalendar } from './MonthCalendar';

export default observer(function CalendarGallery() {
  return (
    <GalleryPart title="Calendar">
      <Example name="MonthCalendar, from 3 February to 10 May">
        <View style={{ alignSelf: 'stretch' }}>
          <MonthCalendar
            opensAt="2027-03-15"
            firstDay="2027-02-03"
            lastDay="2027-05-10"
            renderDay={day => <AppText style={{ textAlign: 'center', lineHeight: 40 }}>{Number(day.slice(8))}</AppText>}
          />
        </View>
      </Example>
    </GalleryPart>
  );
});
