import * as articles from '#/features/account/legal/helpTables';
import * as tables from '#/features/account/legal/legalTables';
import { documents } from './documents';

const paths = Object.values({ ...tables, ...articles })
  .flatMap(table => Object.values(table))
  .flatMap(byLocale => Object.values(byLocale))
  .flatMap(page => (page ? [page[1].replace(/\/?(\?.*)?$/, '')] : []));

test('every address of the app is that of one document', () => {
  const matches = (path: string) => documents.filter(document => document.path.test(path)).length;
  expect(paths.length).toBeGreaterThan(100);
  expect(paths.filter(path => matches(path) !== 1)).toEqual([]);
});
