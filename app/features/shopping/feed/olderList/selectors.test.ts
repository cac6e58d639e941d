import { listCategoryStores } from '#/features/shopping/stores/actions';
import { getStoresErrorMessage } from '#/features/shopping/stores/selectors';
import { startApp } from '#/test/startApp';
import { getFeaturedRows } from './selectors';

test('the rows stay when the list of one category fails', async () => {
  const app = await startApp('jordan', { flagSet: 'older' });
  const rows = getFeaturedRows(app.getState());
  app.backEnd.fail('GET categories/*/stores', '500');
  await app.send(listCategoryStores(rows.at(-1)!));
  expect(getStoresErrorMessage(app.getState())).not.toBeNull();
  expect(getFeaturedRows(app.getState())).toEqual(rows);
});
