import { createAtom } from 'mobx';
import { Platform } from 'react-native';
import { createMMKV, existsMMKV, type MMKV } from 'react-native-mmkv';
import { CrashLog } from '../crash/CrashLog';

/**
 * A named store of JSON values, read and written synchronously. One instance per name; names compare without
 * regard to case, so "infobox" and "infoBox" are one box. Views that read a box are drawn again when it changes.
 */
export class Box {
  private static readonly opened = new Map<string, Box>();
  private readonly content = createAtom('Box');
  /** What could not be stored. It counts until the app ends, so that people can go on. */
  private readonly unsaved = new Map<string, string>();

  static open(name: string): Box {
    const id = name.toLowerCase();
    const box = Box.opened.get(id) ?? new Box(openStore(id));
    Box.opened.set(id, box);
    return box;
  }

  /** Whether it holds anything; does not create the box. */
  static exists(name: string): boolean {
    return existsMMKV(name.toLowerCase()) && Box.open(name).keys().length > 0;
  }

  private constructor(private readonly store: MMKV | undefined) {}

  get<T>(key: string): T | undefined {
    this.content.reportObserved();
    const stored = this.unsaved.get(key) ?? this.store?.getString(key);
    if (stored === undefined) return undefined;
    try {
      return JSON.parse(stored);
    } catch {
      // A damaged entry must not end the start of the app.
      return undefined;
    }
  }

  set(key: string, value: unknown) {
    if (value === undefined) return this.delete(key);
    const text = JSON.stringify(value);
    // Nothing has to be drawn again for it.
    if (!this.unsaved.has(key) && text === this.store?.getString(key)) return;
    this.unsaved.delete(key);
    try {
      if (!this.store) throw new Error('There is no store');
      this.store.set(key, text);
    } catch (error) {
      this.unsaved.set(key, text);
      void CrashLog.log(`${key} could not be stored: ${error}`);
    }
    this.content.reportChanged();
  }

  delete(key: string) {
    this.unsaved.delete(key);
    this.store?.remove(key);
    this.content.reportChanged();
  }

  /** In ascending order. */
  keys(): string[] {
    this.content.reportObserved();
    return [...new Set([...(this.store?.getAllKeys() ?? []), ...this.unsaved.keys()])].sort();
  }

  /** Whether the phone has stored all that was set. */
  get isSaved(): boolean {
    return this.unsaved.size === 0;
  }

  clear() {
    this.unsaved.clear();
    this.store?.clearAll();
    this.content.reportChanged();
  }
}

function openStore(id: string): MMKV | undefined {
  try {
    // Throws where a browser stores nothing: what the library has for that forgets which keys there are.
    if (Platform.OS === 'web' && !window.localStorage) return undefined;
    return createMMKV({ id });
  } catch (error) {
    void CrashLog.recordError(`The box "${id}" could not be opened`, error);
    return undefined;
  }
}
