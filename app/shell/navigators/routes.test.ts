import { readdirSync } from 'node:fs';
import path from 'node:path';

import { routes } from './routes';

const APP = path.join(__dirname, '../..');
const LIST = path.join('shell', 'navigators', 'routes.ts');

it("lists every feature's routes, and no name twice", () => {
  const names = readdirSync(APP, { recursive: true, encoding: 'utf8' })
    .filter(file => path.basename(file) === 'routes.ts' && file !== LIST)
    .flatMap(file => Object.values<object>(jest.requireActual(path.join(APP, file))))
    .flatMap(entries => Object.keys(entries));
  expect(names.toSorted()).toEqual(Object.keys(routes).toSorted());
});
