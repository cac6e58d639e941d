import fs from 'node:fs';
import path from 'node:path';

import type { LocaleTable } from '#/core/i18n/locales/LocaleTable';
import { LOCALE_TABLES } from '#/core/i18n/locales/tables';
import { LOCALES } from './idsInCode';

const IMPORT = "import type { LocaleTable } from '../LocaleTable';\n";

const withText = (table: LocaleTable, [key, ...rest]: string[], text: string): LocaleTable => {
  const held = table[key];
  if (held !== undefined && (typeof held === 'string') !== (rest.length === 0)) {
    throw new Error(`"${key}" can't be both a text and a group`);
  }
  return {
    ...table,
    [key]: rest.length ? withText((held ?? {}) as LocaleTable, rest, text) : text,
  };
};

/** Blanks that don't break would be invisible in the source. */
const toSource = (name: string, table: unknown) => {
  const literal = JSON.stringify(table, null, 2)
    .replace(/^( *)"(0|[1-9]\d*)":/gm, '$1$2:')
    .replaceAll('\u00a0', String.raw`\u00a0`)
    .replaceAll('\u202f', String.raw`\u202f`);
  return `${IMPORT}\nexport const ${name}: LocaleTable = ${literal};\n`;
};

const withGroup = (list: string, group: string) =>
  list
    .replace(IMPORT, `${IMPORT}import { ${group} } from './${group}';\n`)
    .replace(/\};\n$/, `  ${group},\n};\n`);

/** The files of one table with these texts added or replaced, by path and not yet formatted. */
export const addTexts = async (code: string, texts: [id: string, text: string][]) => {
  if (!LOCALE_TABLES[code]) throw new Error(`There is no table "${code}"`);
  const { table: before } = await LOCALE_TABLES[code]();
  const table = texts.reduce((held, [id, text]) => withText(held, id.split('.'), text), before);
  const fileOf = (name: string) => path.join(LOCALES, code, `${name}.ts`);
  let list = fs.readFileSync(fileOf('table'), 'utf8');

  // A country's overrides are one file; a full table has a file for each group.
  if (!list.includes("from './")) return new Map([[fileOf('table'), toSource('table', table)]]);
  const files = new Map<string, string>();
  for (const group of new Set(texts.map(([id]) => id.split('.')[0]))) {
    if (typeof table[group] === 'string') throw new Error(`Change "${group}" in table.ts by hand`);
    files.set(fileOf(group), toSource(group, table[group]));
    if (!(group in before)) files.set(fileOf('table'), (list = withGroup(list, group)));
  }
  return files;
};
