import fs from 'node:fs';

import { LOCALE_TABLES } from '#/core/i18n/locales/tables';
import { findUntranslated } from './texts/findUntranslated';
import { findIdsInCode, LOCALES } from './texts/idsInCode';

let found: Awaited<ReturnType<typeof findIdsInCode>>;

beforeAll(async () => {
  found = await findIdsInCode();
});

test('every folder with texts is in the list of tables', () => {
  const folders = fs.readdirSync(LOCALES, { withFileTypes: true }).filter(it => it.isDirectory());
  expect(new Set(Object.keys(LOCALE_TABLES))).toEqual(new Set(folders.map(({ name }) => name)));
});

test('every text id in the code has an English text', () => {
  const faults = found.filter(({ lacksEnglish }) => lacksEnglish);
  expect(faults.map(({ file, id }) => `${file}: ${id}`)).toEqual([]);
});

test('every text that the code reads is translated', async () => {
  const missing = await findUntranslated(found.map(({ id }) => id));
  expect([...missing].map(([id, { tables }]) => `${id}: ${tables.join(', ')}`)).toEqual([]);
});
