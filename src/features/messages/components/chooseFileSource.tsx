import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import type { FileSource } from '@/platform/pickFile';
import { attachmentTexts as texts } from '../texts/composeTexts';

/** Asks from where a file is to come. */
export async function chooseFileSource(): Promise<FileSource | undefined> {
  const choice = await showDialog<FileSource | 'none'>(choose => <AttachmentSourceSheet onChoose={choose} />, {
    name: 'SMC-File Chooser Dialog',
    backAnswer: 'none',
    // Browsers open a file chooser only right after a tap.
    answersAtOnce: true,
  });
  return choice === 'none' ? undefined : choice;
}

const AttachmentSourceSheet = observer(function AttachmentSourceSheet(props: {
  onChoose(choice: FileSource | 'none'): void;
}) {
  const { onChoose } = props;
  return (
    <BaseDialog
      type="wideSheet"
      title={texts.selectFile}
      closeLabel={texts.closeSources}
      closesOutside
      onClose={() => onChoose('none')}
    >
      <View style={styles.sources}>
        <Source
          icon="camera"
          label={texts.camera}
          spokenLabel={texts.spokenCamera}
          testID="onTakePhotoAndroidKey"
          onPress={() => onChoose('camera')}
        />
        <Source
          icon="picture"
          label={texts.gallery}
          spokenLabel={texts.spokenGallery}
          testID="onPickFileAndroidKey"
          onPress={() => onChoose('gallery')}
        />
        <Source
          icon="documents"
          label={texts.documents}
          spokenLabel={texts.selectFileAccessibility}
          testID="onBrowseAndroidKey"
          onPress={() => onChoose('documents')}
        />
      </View>
    </BaseDialog>
  );
});

interface SourceProps {
  icon: TesselIconKey;
  label: string;
  spokenLabel: string;
  testID: string;
  onPress(): void;
}

const Source = observer(function Source({ icon, label, spokenLabel, testID, onPress }: SourceProps) {
  const { primary } = useDesignTheme().colors;
  return (
    <TapArea aria-label={`${label}. ${spokenLabel}`} testID={testID} style={styles.source} onPress={onPress}>
      <DesignIcon icon={icon} size={28} color={primary} />
      <AppText token="bodyText1">{label}</AppText>
    </TapArea>
  );
});

const styles = StyleSheet.create({
  sources: { flexDirection: 'row', gap: 12 },
  source: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    paddingVertical: 20,
    borderRadius: 16,
    backgroundColor: colors.bandGrey,
  },
});
