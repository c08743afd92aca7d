import { joinBytes } from '../util/joinBytes';

export interface FilePart {
  /** The field of the form. */
  name: string;
  fileName: string;
  /** Such as "image/png". */
  type: string;
  bytes: Uint8Array;
}

/** A form that brings files, as browsers write it. Phones would change the names of the files. */
export function formWithFiles(files: readonly FilePart[]) {
  const boundary = `form-${Math.random().toString(36).slice(2)}${Date.now()}`;
  const encoder = new TextEncoder();
  const parts = files.flatMap(({ name, fileName, type, bytes }) => [
    encoder.encode(
      `--${boundary}\r\nContent-Disposition: form-data; name="${quoted(name)}"; filename="${quoted(fileName)}"\r\n` +
        `Content-Type: ${type}\r\n\r\n`,
    ),
    bytes,
    encoder.encode('\r\n'),
  ]);
  return {
    contentType: `multipart/form-data; boundary=${boundary}`,
    body: joinBytes([...parts, encoder.encode(`--${boundary}--\r\n`)]),
  };
}

const quoted = (text: string) => text.replace(/["\r\n]/g, encodeURIComponent);
