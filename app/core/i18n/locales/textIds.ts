import type { LocaleTable } from './LocaleTable';

/** Every text of a table with its id. */
export const flatten = (table: LocaleTable, prefix = ''): [id: string, text: string][] =>
  Object.entries(table).flatMap(([key, entry]): [string, string][] =>
    typeof entry === 'string' ? [[prefix + key, entry]] : flatten(entry, `${prefix}${key}.`),
  );

/** An entry names an id, or a group with all below it. */
export const isCovered = (id: string, entries: readonly string[] = []) =>
  entries.some(entry => id === entry || id.startsWith(`${entry}.`));
