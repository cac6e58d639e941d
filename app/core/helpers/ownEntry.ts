/** For a key that may come from a link: "constructor" names no entry. */
export const ownEntry = <Entry>(
  table: Partial<Record<string | number, Entry>>,
  key: string | number | null | undefined,
): Entry | undefined => (key != null && Object.hasOwn(table, key) ? table[key] : undefined);
