/*
 * Shows the radio buttons, check boxes, switches and calendar days in their states, and lets them
 * be tried out. The controls keep no state of their own, so this page holds it: one choice for the
 * radio buttons, one flag for the check boxes and one for the switches. Examples share these, so a
 * tap in one changes the others as well.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Example, GalleryPart } from '../gallery/GalleryPart';
import { CalendarDayMarker, type DayState } from './CalendarDayMarker';
import { CustomCheckBox } from './CustomCheckBox';
import { DesignRadioButton } from './DesignRadioButton';
import { DesignToggleSwitch } from './DesignToggleSwitch';

/**
 * The order here is also the order in the caption, which is built from this list. A new state has
 * to be added by hand.
 */
const dayStates: DayState[] = ['none', 'selectedDay', 'dueDay', 'lateDay'];

export default observer(function ControlsGallery() {
  const [choice, setChoice] = useState('first');
  // Half of the boxes show the opposite, and so turn the answer round before storing it. While
  // this is true, such a box is empty; a tap reports true, false is stored, and the box becomes
  // checked.
  const [isChecked, setChecked] = useState(true);
  const [isOn, setOn] = useState(true);
  // Made once and placed in two examples. Each place draws its own pair with the theme around it,
  // but all of them follow `isOn`.
  const switches = (
    <>
      <DesignToggleSwitch isOn={isOn} onPress={() => setOn(!isOn)} aria-label="Alerts" />
      <DesignToggleSwitch isOn={!isOn} onPress={() => setOn(!isOn)} aria-label="No alerts" />
    </>
  );
  // Gives a radio button its two props, so that choosing one value deselects the others, on the
  // white and on the dark page.
  const radio = (value: string) => ({ isSelected: choice === value, onSelect: () => setChoice(value) });
  return (
    <GalleryPart title="Controls">
      <Example name="Radio buttons; disabled; with an error">
        <View style={styles.row}>
          <DesignRadioButton {...radio('first')} />
          <DesignRadioButton {...radio('second')} />
          <DesignRadioButton {...radio('third')} disabled />
          <DesignRadioButton {...radio('fourth')} hasError />
        </View>
      </Example>
      <Example name="On a page that is dark in our own palette" isDark>
        <View style={styles.row}>
          <DesignRadioButton {...radio('first')} />
          <DesignRadioButton {...radio('second')} />
          <DesignRadioButton {...radio('third')} disabled />
          <CustomCheckBox size={24} isChecked={isChecked} onChange={setChecked} />
          <CustomCheckBox size={24} isChecked={!isChecked} onChange={checked => setChecked(!checked)} />
        </View>
        <View style={styles.row}>{switches}</View>
      </Example>
      <Example name="Check boxes; with an error">
        <View style={styles.row}>
          <CustomCheckBox size={18} isChecked={isChecked} onChange={setChecked} />
          <CustomCheckBox size={24} isChecked={!isChecked} onChange={checked => setChecked(!checked)} />
          <CustomCheckBox size={24} isChecked={!isChecked} onChange={checked => setChecked(!checked)} hasError />
          <CustomCheckBox size={24} isChecked={isChecked} onChange={setChecked} hasError />
        </View>
      </Example>
      <Example name="Switches">
        <View style={styles.row}>{switches}</View>
      </Example>
      <Example name={`Calendar days: ${dayStates.join(', ')}; late with its icon`}>
        <View style={styles.row}>
          {dayStates.map(state => (
            <CalendarDayMarker key={state} state={state} size={32} />
          ))}
          <CalendarDayMarker state="lateDay" size={32} showLateIcon />
        </View>
      </Example>
    </GalleryPart>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 28, minHeight: 44 } });
