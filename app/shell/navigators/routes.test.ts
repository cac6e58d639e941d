import { readdirSync } from 'node:fs';
import path from 'node:path';

import { routes } from './routes';

const APP = path.join(__dirname, '../..');

it("lists every feature's routes, and no name twice", () => {
  const names = readdirSync(APP, { recursive: true, encoding: 'utf8' })
    .filter(
      file => path.basename(file) === 'routes.ts' && path.dirname(file) !== 'shell/navigators',
    )
    .flatMap(file => Object.values<object>(jest.requireActual(path.join(APP, file))))
    .flatMap(entries => Object.keys(entries));
  expect(names.toSorted()).toEqual(Object.keys(routes).toSorted());
});
