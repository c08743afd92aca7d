import { expect, type Page, test } from '@playwright/test';
import { build } from 'esbuild';
import type { deviceSecureStore } from '../src/platform/deviceSecureStore.web';

declare const device: { deviceSecureStore: typeof deviceSecureStore };

/** Opens the app's address as a new process would, with nothing but the secure store at hand. */
async function openStore(page: Page) {
  const { outputFiles } = await build({
    entryPoints: ['src/platform/deviceSecureStore.web.ts'],
    bundle: true,
    write: false,
    globalName: 'device',
  });
  await page.route('/empty', route => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto('/empty');
  await page.addScriptTag({ content: outputFiles[0].text });
}

test('secrets outlive a reload of the browser, sealed with a key that scripts cannot read', async ({ page }) => {
  await openStore(page);
  await page.evaluate(async () => {
    // Together, as the first writes of a new browser, they must agree on one key.
    await Promise.all([device.deviceSecureStore.set('token', 'sécret'), device.deviceSecureStore.set('other', 'x')]);
    await device.deviceSecureStore.delete('other');
  });

  await openStore(page);
  const found = await page.evaluate(async () => [
    await device.deviceSecureStore.get('token'),
    await device.deviceSecureStore.get('other'),
  ]);
  const stored = await page.evaluate(async () => {
    const database = await new Promise<IDBDatabase>(resolve => {
      const opening = indexedDB.open('secure-store');
      opening.onsuccess = () => resolve(opening.result);
    });
    const all = (name: string) =>
      new Promise<any[]>(resolve => {
        const reading = database.transaction(name).objectStore(name).getAll();
        reading.onsuccess = () => resolve(reading.result);
      });
    const [[key], [entry]] = [await all('keys'), await all('entries')];
    return { isKeyReadable: key.extractable, text: new TextDecoder().decode(entry.data) };
  });

  expect(found).toEqual(['sécret', null]);
  expect(stored.isKeyReadable).toBe(false);
  expect(stored.text).not.toContain('cret');
});
