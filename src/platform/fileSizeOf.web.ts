export async function fileSizeOf(uri: string): Promise<number | undefined> {
  const file = await fetch(uri);
  return (await file.blob()).size;
}
