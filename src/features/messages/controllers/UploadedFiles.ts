import { type AttachmentFile, isSameName, mediaTypeOf, sentNameOf } from '../data/attachments';
import { readDraftFile } from '../data/draftFiles';
import { type UploadedAttachment, uploadAttachments } from '../data/sending';

/** Brings the files of a message to the bank, and none of them twice, however often the message itself fails. */
export class UploadedFiles {
  private readonly taken = new WeakMap<AttachmentFile, UploadedAttachment>();

  /** What the bank calls these files; undefined unless it has all of them. */
  async complete(files: readonly AttachmentFile[]): Promise<readonly UploadedAttachment[] | undefined> {
    const missing = files.filter(file => !this.taken.has(file));
    if (missing.length > 0 && !(await this.upload(missing))) return undefined;
    return files.flatMap(file => this.taken.get(file) ?? []);
  }

  private async upload(files: readonly AttachmentFile[]): Promise<boolean> {
    const parts = await readAll(files);
    const answer = parts && (await uploadAttachments(parts));
    const records = answer?.isRight() ? [...answer.value] : [];
    if (records.length < files.length) return false;
    for (const file of files) {
      const place = records.findIndex(({ fileName }) => isSameName(fileName, sentNameOf(file)));
      const [record] = records.splice(Math.max(place, 0), 1);
      this.taken.set(file, record);
    }
    return true;
  }
}

async function readAll(files: readonly AttachmentFile[]) {
  try {
    return await Promise.all(
      files.map(async file => ({
        fileName: sentNameOf(file),
        type: mediaTypeOf(file.name) ?? '',
        bytes: await readDraftFile(file.uri),
      })),
    );
  } catch {
    return undefined;
  }
}
