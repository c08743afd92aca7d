import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { RadioRow } from '@/components/selectors/RadioRow';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { CustomCheckBox } from '@/design-system/controls/CustomCheckBox';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { themeOnPage } from '@/design-system/theme/DesignTheme';
import { DesignThemeContext, useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { paperlessTileTexts } from '@/features/enrolments/texts/paperlessTexts';
import { registrationTexts as texts } from '../texts/registrationTexts';

interface PaperlessChoiceProps {
  wantsPaperless: boolean;
  onChange(wantsPaperless: boolean): void;
}

/** Asks whether statements may come by e-mail. Where paper costs something, both ways are there to read. */
export const PaperlessChoice = observer(function PaperlessChoice(props: PaperlessChoiceProps) {
  const { enablePaperStatementFee } = LocalStorageService.readClientCapabilities();
  return (
    <DesignThemeContext value={themeOnPage('tinted', useDesignTheme())}>
      <View style={styles.tile}>
        <AppText role="heading" token="headline9">
          {paperlessTileTexts.title}
        </AppText>
        {enablePaperStatementFee ? <BothWays {...props} /> : <OneBox {...props} />}
      </View>
    </DesignThemeContext>
  );
});

const BothWays = observer(function BothWays({ wantsPaperless, onChange }: PaperlessChoiceProps) {
  const ways = [
    { value: true, label: texts.registrationPaperlessOptionYes, testID: 'paperlessRegistrationYesRadio' },
    { value: false, label: texts.registrationPaperlessOptionNo, testID: 'paperlessRegistrationNoRadio' },
  ];
  return (
    <NamedGroup role="radiogroup" aria-label={paperlessTileTexts.title}>
      {ways.map(({ value, label, testID }) => (
        <RadioRow
          key={testID}
          radioTestID={testID}
          aria-label={label}
          isSelected={wantsPaperless === value}
          onSelect={() => onChange(value)}
        >
          <AppText token="bodyText2" style={styles.label}>
            {label}
          </AppText>
        </RadioRow>
      ))}
    </NamedGroup>
  );
});

const OneBox = observer(function OneBox({ wantsPaperless, onChange }: PaperlessChoiceProps) {
  return (
    <View style={styles.row}>
      <CustomCheckBox
        size={22}
        testID="paperlessRegistrationCheckbox"
        label={texts.paperlessStatementTileCheckbox}
        isChecked={wantsPaperless}
        onChange={onChange}
      />
      {/* Screen readers have the box. */}
      <TapArea
        role="none"
        accessible={false}
        tabIndex={-1}
        style={styles.label}
        onPress={() => onChange(!wantsPaperless)}
      >
        <DesignHtmlText html={texts.paperlessStatementTileContent} token="bodyText2" />
      </TapArea>
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { gap: 12, padding: 20, borderRadius: 20, backgroundColor: '#B1E4E3' },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  label: { flex: 1 },
});
