/** Undefined for a text that is no address. (`URL.parse` is too new for some phones.) */
export function parseUrl(text: string): URL | undefined {
  try {
    return new URL(text);
  } catch {
    return undefined;
  }
}
