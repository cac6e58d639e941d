import fs from 'node:fs';
import path from 'node:path';

import type { LocaleTable } from '../app/i18n/locales/LocaleTable';
import { LOCALE_TABLES } from '../app/i18n/locales/tables';

const app = path.join(__dirname, '..', 'app');
const locales = path.join(app, 'i18n', 'locales');

const ids = new Set<string>();
const groups = new Set<string>();

const collect = (table: LocaleTable, prefix = '') => {
  for (const [key, entry] of Object.entries(table)) {
    if (typeof entry === 'string') ids.add(prefix + key);
    else {
      groups.add(prefix + key);
      collect(entry, `${prefix}${key}.`);
    }
  }
};

beforeAll(async () => {
  const english = Object.entries(LOCALE_TABLES).filter(([code]) => code.startsWith('en'));
  for (const [, load] of english) collect((await load()).table);
});

test('every folder with texts is in the list of tables', () => {
  const folders = fs.readdirSync(locales, { withFileTypes: true }).filter(it => it.isDirectory());
  expect(new Set(Object.keys(LOCALE_TABLES))).toEqual(new Set(folders.map(({ name }) => name)));
});

const listFiles = (folder: string): string[] =>
  fs.readdirSync(folder, { withFileTypes: true }).flatMap(entry => {
    const file = path.join(folder, entry.name);
    if (entry.isDirectory()) return file === locales ? [] : listFiles(file);
    return /(?<!\.test)\.tsx?$/.test(entry.name) ? [file] : [];
  });

const ID = String.raw`\w+(?:\.[\w@/+-]+)+`;
/** `t('…')`, `I18nId="…"`, `titleI18nId: '…'`. */
const LOOKUPS = new RegExp(
  String.raw`(?:\bt\(|[iI]18nId["']?\s*[=:]\s*\{?)\s*(["'\`])(${ID})\1`,
  'g',
);
const LITERALS = new RegExp(String.raw`(["'\`])(${ID})\1`, 'g');
/** What stands before the computed part of an id. */
const PREFIXES = /\bt\(\s*`(\w+(?:\.[\w@/+-]+)*)\.[\w-]*\$\{/g;

/** Error texts by action: a slice that has none shows the general error. */
const isNamespace = (id: string) => id.endsWith('.reducer');

test('every text id in the code has an English text', () => {
  const isKnown = (id: string) => ids.has(id) || groups.has(id) || isNamespace(id);
  /** Other names have dots too; an id in a table of constants shows by the group that it begins with. */
  const isInGroup = (id: string) => groups.has(id.split('.', 2).join('.'));
  const faults = listFiles(app).flatMap(file => {
    const source = fs.readFileSync(file, 'utf8');
    const found = new Set([
      ...[...source.matchAll(LOOKUPS)].map(([, , id]) => id),
      ...[...source.matchAll(PREFIXES)].map(([, id]) => id),
      ...[...source.matchAll(LITERALS)].map(([, , id]) => id).filter(isInGroup),
    ]);
    return [...found].filter(id => !isKnown(id)).map(id => `${path.relative(app, file)}: ${id}`);
  });
  expect(faults).toEqual([]);
});
