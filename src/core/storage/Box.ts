import { createAtom } from 'mobx';
import { createMMKV, existsMMKV, type MMKV } from 'react-native-mmkv';

/**
 * A named store of JSON values, read and written synchronously. One instance per name; names compare without
 * regard to case, so "infobox" and "infoBox" are one box. Views that read a box are drawn again when it changes.
 */
export class Box {
  private static readonly opened = new Map<string, Box>();
  private readonly content = createAtom('Box');

  static open(name: string): Box {
    const id = name.toLowerCase();
    const box = Box.opened.get(id) ?? new Box(createMMKV({ id }));
    Box.opened.set(id, box);
    return box;
  }

  /** Whether it holds anything; does not create the box. */
  static exists(name: string): boolean {
    return existsMMKV(name.toLowerCase()) && Box.open(name).keys().length > 0;
  }

  private constructor(private readonly store: MMKV) {}

  get<T>(key: string): T | undefined {
    this.content.reportObserved();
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
    this.content.reportChanged();
  }

  delete(key: string) {
    this.store.remove(key);
    this.content.reportChanged();
  }

  /** In ascending order. */
  keys(): string[] {
    this.content.reportObserved();
    return this.store.getAllKeys().sort();
  }

  clear() {
    this.store.clearAll();
    this.content.reportChanged();
  }
}
