import fs from 'node:fs';
import path from 'node:path';

import { LOCALE_TABLES } from '#/core/i18n/locales/tables';
import { flatten } from '#/core/i18n/locales/textIds';

export const APP = path.join(__dirname, '..', '..', 'app');
export const LOCALES = path.join(APP, 'core', 'i18n', 'locales');

/** The texts of these tables by id; the first table that holds an id wins. */
export const loadTexts = async (codes: string[]) => {
  const tables = await Promise.all(codes.map(code => LOCALE_TABLES[code]()));
  return new Map(tables.toReversed().flatMap(({ table }) => flatten(table)));
};

const listFiles = (folder: string): string[] =>
  fs.readdirSync(folder, { withFileTypes: true }).flatMap(entry => {
    const file = path.join(folder, entry.name);
    if (entry.isDirectory()) return file === LOCALES ? [] : listFiles(file);
    return /(?<!\.test)\.tsx?$/.test(entry.name) ? [file] : [];
  });

const ID = String.raw`\w+(?:\.[\w@/+-]+)+`;
/** `t('…')`, `I18nId="…"`, `titleId: '…'`. */
const LOOKUPS = new RegExp(String.raw`(?:\bt\(|Id["']?\s*[=:]\s*\{?)\s*(["'\`])(${ID})\1`, 'g');
const LITERALS = new RegExp(String.raw`(["'\`])(${ID})\1`, 'g');
/** What stands before the computed part of an id. */
const PREFIXES = /\bt\(\s*`(\w+(?:\.[\w@/+-]+)*)\.[\w-]*\$\{/g;
/** The same outside `t`, where other texts with dots look alike. */
const LOOSE_PREFIXES = new RegExp(String.raw`\`(${ID})\.[\w-]*\$\{`, 'g');

const groupsOf = (id: string) => [...id.matchAll(/\./g)].map(({ index }) => id.slice(0, index));

/** Error texts by action: a slice that has none shows the general error. */
const isNamespace = (id: string) => id.endsWith('.reducer');

/** The ids and groups that the app's code names, and whether they lack an English text. */
export const findIdsInCode = async () => {
  const english = await loadTexts(Object.keys(LOCALE_TABLES).filter(it => it.startsWith('en')));
  const groups = new Set([...english.keys()].flatMap(groupsOf));
  /** Other names have dots too; an id in a table of constants shows by the group that it begins with. */
  const isInGroup = (id: string) => groups.has(id.split('.', 2).join('.')) || english.has(id);

  return listFiles(APP).flatMap(file => {
    const source = fs.readFileSync(file, 'utf8');
    const found = new Set([
      ...[...source.matchAll(LOOKUPS)].map(([, , id]) => id),
      ...[...source.matchAll(PREFIXES)].map(([, id]) => id),
      ...[...source.matchAll(LOOSE_PREFIXES)].map(([, id]) => id).filter(isInGroup),
      ...[...source.matchAll(LITERALS)].map(([, , id]) => id).filter(isInGroup),
    ]);
    return [...found].map(id => ({
      file: path.relative(APP, file),
      id,
      lacksEnglish: !english.has(id) && !groups.has(id) && !isNamespace(id),
    }));
  });
};
