import { readdirSync } from 'node:fs';

test('no two modules of a folder differ in case alone: on a Mac and on Windows they are one', () => {
  const files = ['app', 'backend', 'e2e', 'platform', 'scripts', 'test', 'web'].flatMap(folder =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(file => `${folder}/${file}`),
  );
  const modules = new Set(files.map(file => file.replace(/(\.web)?\.tsx?$/, '')));
  const names = [...modules].map(name => name.toLowerCase());
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});
