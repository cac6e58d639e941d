import { appendCategoryIdToStoreUrl } from './appendCategoryIdToStoreUrl';

test.each([
  ['https://a.test', 'https://a.test/?category_id=12'],
  ['https://a.test/p?x=1#top', 'https://a.test/p?x=1&category_id=12#top'],
  ['https://a.test/?category_id=3', 'https://a.test/?category_id=3&category_id=12'],
  ['no address', 'no address'],
  ['', ''],
])('tags "%s" as "%s"', (link, tagged) => {
  const stores = [{ storeUrl: link, url: link }];
  expect(appendCategoryIdToStoreUrl('12', stores)).toEqual([{ storeUrl: tagged, url: link }]);
  expect(appendCategoryIdToStoreUrl('12', stores, true)).toEqual([{ storeUrl: link, url: tagged }]);
});

test.each([12, '0', '-1', '1.5', 'shoes', ''])('the id %p leaves the list alone', id => {
  const stores = [{ storeUrl: 'https://a.test' }];
  expect(appendCategoryIdToStoreUrl(id, stores)).toBe(stores);
});
