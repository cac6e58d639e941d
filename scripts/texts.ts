import { execFileSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';

import { addTexts } from './texts/addTexts';
import { findUntranslated } from './texts/findUntranslated';
import { APP, findIdsInCode } from './texts/idsInCode';

/** By id, the text for each table. */
type Sheet = Record<string, Record<string, string>>;

const USAGE = `npm run -s texts -- missing [app/folder | group | id]…   prints a sheet of what lacks a translation
npm run -s texts -- add sheet.json                       writes the sheet's texts into the tables`;

/** The English text is there to be read; `add` passes over it. */
const SOURCE = 'english';

const printMissing = async (names: string[]) => {
  const folders = names.filter(name => name.startsWith('app/')).map(it => path.relative(APP, it));
  const inCode = (await findIdsInCode()).filter(
    ({ file }) => names.length === 0 || folders.some(folder => file.startsWith(folder)),
  );
  for (const { file, id } of inCode.filter(({ lacksEnglish }) => lacksEnglish)) {
    console.error(`app/${file}: "${id}" has no English text`);
  }
  const wanted = [...inCode.map(({ id }) => id), ...names];
  const sheet: Sheet = {};
  for (const [id, { english, tables }] of await findUntranslated(wanted)) {
    sheet[id] = { [SOURCE]: english, ...Object.fromEntries(tables.map(code => [code, ''])) };
  }
  console.log(JSON.stringify(sheet, null, 2));
};

const add = async (file: string) => {
  const sheet: Sheet = JSON.parse(fs.readFileSync(file, 'utf8'));
  const cells = Object.entries(sheet)
    .flatMap(([id, row]) => Object.entries(row).map(([code, text]) => ({ id, code, text })))
    .filter(({ code, text }) => code !== SOURCE && text !== '');
  const textsOf = (table: string) =>
    cells.filter(({ code }) => code === table).map(({ id, text }): [string, string] => [id, text]);
  const codes = [...new Set(cells.map(({ code }) => code))];
  const changes = await Promise.all(codes.map(code => addTexts(code, textsOf(code))));
  const files = new Map(changes.flatMap(change => [...change]));
  if (files.size === 0) throw new Error(`${file} holds no texts`);
  for (const [name, source] of files) fs.writeFileSync(name, source);
  execFileSync(process.execPath, ['node_modules/oxfmt/bin/oxfmt', ...files.keys()]);
  console.log([...files.keys()].map(name => path.relative('.', name)).join('\n'));
};

const [command, ...names] = process.argv.slice(2);
if (command === 'missing') void printMissing(names);
else if (command === 'add' && names.length === 1) void add(names[0]);
else {
  console.error(USAGE);
  process.exitCode = 1;
}
