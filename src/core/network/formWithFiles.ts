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
  const chunks = files.flatMap(({ name, fileName, type, bytes }) => [
    `--${boundary}\r\nContent-Disposition: form-data; name="${quoted(name)}"; filename="${quoted(fileName)}"\r\n`,
    `Content-Type: ${type}\r\n\r\n`,
    bytes,
    '\r\n',
  ]);
  return {
    contentType: `multipart/form-data; boundary=${boundary}`,
    body: joined([...chunks, `--${boundary}--\r\n`]),
  };
}

const quoted = (text: string) => text.replace(/["\r\n]/g, encodeURIComponent);

function joined(chunks: readonly (string | Uint8Array)[]) {
  const encoder = new TextEncoder();
  const parts = chunks.map(chunk => (typeof chunk === 'string' ? encoder.encode(chunk) : chunk));
  const whole = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let position = 0;
  for (const part of parts) {
    whole.set(part, position);
    position += part.length;
  }
  return whole;
}
