type Complete<T, Optional extends keyof T> = {
  readonly [K in keyof T]: K extends Optional ? T[K] : NonNullable<T[K]>;
};

/** People agree to what they read of it: where a figure is missing the whole answer counts as unreadable. */
export function complete<T extends object, Optional extends keyof T = never>(entry: T, ...optional: Optional[]) {
  const isMissing = (name: string) => entry[name as keyof T] === null && !optional.includes(name as Optional);
  const missing = Object.keys(entry).find(isMissing);
  if (missing) throw new TypeError(`The answer has no ${missing}`);
  return entry as Complete<T, Optional>;
}
