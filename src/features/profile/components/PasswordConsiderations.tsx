import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RequirementsList } from '@/components/fields/RequirementsList';
import { Unfolding } from '@/components/measuring/Unfolding';
import type { ConsiderationItem } from '@/content/validation/considerations';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { editPasswordTexts as texts } from '../texts/editPasswordTexts';

/** What a new password has to be like, for those who want to know. */
export const PasswordConsiderations = observer(function PasswordConsiderations(props: {
  items: readonly ConsiderationItem[];
}) {
  const [isOpen, setOpen] = useState(false);
  const { accent } = useDesignTheme().colors;
  return (
    <View>
      <TapArea
        testID="PasswordInputWidget"
        aria-label={isOpen ? texts.hideConsiderations : texts.showConsiderations}
        aria-expanded={isOpen}
        style={styles.title}
        onPress={() => setOpen(!isOpen)}
      >
        <AppText token="bodyText2">{texts.considerations}</AppText>
        <DesignIcon icon={isOpen ? 'collapse' : 'expand'} size={13} color={accent} />
      </TapArea>
      <Unfolding isOpen={isOpen}>
        <RequirementsList items={props.items} />
      </Unfolding>
    </View>
  );
});

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 15, minHeight: 44 },
});
