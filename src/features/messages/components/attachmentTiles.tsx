import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { Picture } from '@/design-system/pictures/Picture';
import { AppText } from '@/design-system/text/AppText';
import { colors } from '@/design-system/theme/colors';
import type { AttachmentFile } from '../data/attachments';
import { attachmentTexts as texts } from '../texts/composeTexts';

interface TileProps {
  file: AttachmentFile;
  /** "1 out of 3" */
  place: string;
  onRemove(): void;
}

/** A picture that goes along. */
export const AttachmentImageThumbnail = observer(function AttachmentImageThumbnail(props: TileProps) {
  const { file, place, onRemove } = props;
  return (
    <View role="listitem" style={styles.thumbnail}>
      <OptionalReplayMask mask>
        <Picture source={file} fit="cover" aria-label={`${file.name} image ${place}`} style={styles.picture} />
      </OptionalReplayMask>
      <View style={styles.corner}>
        <RemoveButton testID="imageGesture" onPress={onRemove} />
      </View>
    </View>
  );
});

/** Any other file that goes along. */
export const AttachmentFileChip = observer(function AttachmentFileChip({ file, place, onRemove }: TileProps) {
  return (
    <View role="listitem" style={styles.chip}>
      <AppText
        token="bodyText2"
        numberOfLines={1}
        color={colors.textCharcoal}
        aria-label={`${file.name} file ${place}`}
        style={styles.name}
      >
        {shownName(file.name)}
      </AppText>
      <RemoveButton testID="smcFileGesture" onPress={onRemove} />
    </View>
  );
});

const RemoveButton = observer(function RemoveButton(props: { testID: string; onPress(): void }) {
  return <ActionIconButton {...props} icon="close" size={18} color={colors.textCharcoal} aria-label={texts.remove} />;
});

/** Long names keep their beginning and their kind: "Bank statement from J....pdf". */
const shownName = (name: string) => name.replace(/^(.{20}).*\.(.*)$/su, '$1....$2');

const styles = StyleSheet.create({
  thumbnail: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.white },
  picture: { width: 92, height: 76 },
  corner: { position: 'absolute', top: 4, right: 4, padding: 3, borderRadius: 12, backgroundColor: colors.white },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    maxWidth: '100%',
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 100,
    backgroundColor: colors.white,
  },
  name: { flexShrink: 1 },
});
