import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { useWrongField } from '@/components/fields/Form';
import { ToolTipButton } from '@/components/tool-tips/ToolTipButton';
import { fillHtml, fillText } from '@/content/placeholders/fillValues';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import type { ComposeMessageController } from '../controllers/ComposeMessageController';
import { type AttachmentFile, canAttachMore, megabytesText, remainingBytes } from '../data/attachments';
import { attachmentTypeOf } from '../data/pickedFiles';
import { attachmentTexts as texts } from '../texts/composeTexts';
import { AttachmentFileChip, AttachmentImageThumbnail } from './attachmentTiles';
import { chooseFileSource } from './chooseFileSource';

/** The files that go along with a message, and the way to more. */
export const AttachmentArea = observer(function AttachmentArea({ draft }: { draft: ComposeMessageController }) {
  const { values, errors } = draft.form;
  const { files } = values;
  const { accent, text, error } = useDesignTheme().colors;
  const hasError = errors.files !== undefined;
  const color = hasError ? error : text;
  const frame = useRef<View>(null);
  useWrongField(frame, hasError);

  const add = async () => {
    const source = await chooseFileSource();
    if (source) await draft.addFile(source);
  };
  const remove = async (file: AttachmentFile) => {
    if (await confirmRemoval(file)) draft.removeFile(file);
  };
  const isPicture = ({ name }: AttachmentFile) => attachmentTypeOf(name) === 'image';
  const ordered = [...files.filter(isPicture), ...files.filter(file => !isPicture(file))];

  return (
    <View style={styles.area}>
      <View style={styles.header}>
        <AppText token="bodyText2" style={styles.filling}>
          {fillText(texts.title, { fileCount: LocalStorageService.readClientCapabilities().smcAttachmentsMaxFiles })}
        </AppText>
        <ToolTipButton
          testID="DetailToolTip"
          color={accent}
          aria-label={texts.help}
          toolTip={{ title: texts.formatsTitle, message: texts.formats, closeLabel: texts.closeHelp }}
        />
      </View>
      <View ref={frame} tabIndex={-1} style={[styles.frame, { borderColor: color }]}>
        {files.length > 0 ? (
          <NamedGroup role="list" aria-label={`List of ${files.length} items`} style={styles.files}>
            {ordered.map((file, index) => {
              const Tile = isPicture(file) ? AttachmentImageThumbnail : AttachmentFileChip;
              return (
                <Tile
                  key={file.uri}
                  file={file}
                  place={`${index + 1} out of ${files.length}`}
                  onRemove={() => remove(file)}
                />
              );
            })}
          </NamedGroup>
        ) : null}
        {canAttachMore(files) ? (
          <TapArea
            testID="fileChooser"
            aria-label={files.length > 0 ? `${texts.addAnother} file` : texts.selectFileAccessibility}
            style={styles.chooser}
            onPress={add}
          >
            <AppText token="bodyText1" color={color} weight={hasError ? 700 : 400} style={styles.filling}>
              {files.length > 0 ? texts.addAnother : texts.selectFile}
            </AppText>
            <DesignIcon icon="paperclip" size={20} color={color} />
          </TapArea>
        ) : null}
      </View>
      <AppText token="bodyText2">{`${megabytesText(remainingBytes(files))} ${texts.available}`}</AppText>
    </View>
  );
});

const confirmRemoval = ({ name }: AttachmentFile) =>
  showAlertCard<boolean>({
    type: 'bottomSheet',
    title: texts.removeTitle,
    message: fillHtml(texts.removeQuestion, { fileName: name }),
    buttons: [
      {
        answer: true,
        label: texts.confirmRemoval,
        spoken: texts.confirmRemovalAccessibility,
        testID: 'smcCancelModalPrimaryButton',
      },
    ],
    closeAnswer: false,
    closeLabel: texts.keep,
    closeTestID: 'smcCancelModalCloseButton',
  });

const styles = StyleSheet.create({
  area: { gap: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 11 },
  filling: { flex: 1 },
  frame: { borderWidth: 1.5, borderStyle: 'dashed', borderRadius: 20, outlineColor: 'transparent' },
  files: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, padding: 14, paddingBottom: 4 },
  chooser: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingHorizontal: 16 },
});
