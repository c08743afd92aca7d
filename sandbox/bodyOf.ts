/** Decoded where it is JSON; of a form with files their names and sizes. */
export async function bodyOf(received: Request): Promise<unknown> {
  // Whoever answers the request reads it, too.
  const request = received.clone();
  if (request.headers.get('content-type')?.startsWith('multipart/')) {
    // React Native's types know only how to write a form.
    const form = (await request.formData()) as unknown as Iterable<[string, string | File]>;
    return Object.fromEntries(Array.from(form, ([field, value]) => [field, describe(value)]));
  }
  const text = await request.text();
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const describe = (value: string | File) =>
  typeof value === 'string' ? value : { name: value.name, type: value.type, size: value.size };
