import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';

/**
 * A named store of JSON values, read and written synchronously. One instance per name; names compare without
 * regard to case, so "infobox" and "infoBox" are one box.
 */
export class Box {
  private static readonly opened = new Map<string, Box>();

  static open(name: string): Box {
    const id = name.toLowerCase();
    const box = Box.opened.get(id) ?? new Box(createMMKV({ id }));
    Box.opened.set(id, box);
    return box;
  }

  private constructor(private readonly store: MMKV) {}

  get<T>(key: string): T | undefined {
    const stored = this.store.getString(key);
    if (stored === undefined) return undefined;
    try {
      return JSON.parse(stored);
    } catch {
      // A damaged entry must not end the start of the app.
      return undefined;
    }
  }

  set(key: string, value: unknown) {
    if (value === undefined) this.store.remove(key);
    else this.store.set(key, JSON.stringify(value));
  }

  delete(key: string) {
    this.store.remove(key);
  }

  /** In ascending order. */
  keys(): string[] {
    return this.store.getAllKeys().sort();
  }

  clear() {
    this.store.clearAll();
  }

  /** Empties the box and removes its file. */
  remove() {
    this.store.clearAll();
    Box.opened.delete(this.store.id);
    deleteMMKV(this.store.id);
  }
}
