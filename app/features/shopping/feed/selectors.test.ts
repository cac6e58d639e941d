import { startSagas } from '#/test/sagaStore';
import { GET_FEED_SUCCESS } from './actions';
import { getCategoryFromFeed, getRandomStoresWithLocations } from './selectors';

const store = (id: string) => ({ id, inStore: { isInStoreOnly: false } });
const row = (category?: object) => ({ component: 'CategoryStoresCarousel', data: { category } });

const stateWithFeed = () => {
  const app = startSagas();
  app.dispatch({
    type: GET_FEED_SUCCESS,
    data: [
      null,
      row(),
      { component: 'Unknown', data: { category: { id: '7', name: 'Not a row' } } },
      row({ id: '7', name: 'Women', stores: [store('1'), { id: '2' }, store('3')] }),
      row({ id: '8', name: 'Without stores' }),
      row({ id: '9', name: 'Home', stores: [store('3'), store('4')] }),
    ],
  });
  return app.getState();
};

test('a category is found among the store rows only', () => {
  const state = stateWithFeed();
  expect(getCategoryFromFeed('7')(state)?.name).toBe('Women');
  expect(getCategoryFromFeed('70')(state)).toBeUndefined();
});

test('stores with locations are drawn once each, and no more than asked for', () => {
  const state = stateWithFeed();
  const ids = getRandomStoresWithLocations(12)(state).map(({ id }) => id);
  expect(ids.toSorted()).toEqual(['1', '3', '4']);
  expect(getRandomStoresWithLocations(2)(state)).toHaveLength(2);
});
