import { fireEvent, screen } from '@testing-library/react-native';

import { openSearchPlace } from '#/features/shopping/search/shopAndInStore';
import { startApp } from '#/test/startApp';
import { setSortOrder, toggleFilter } from '../../actions';
import { CategoryScreenFiltersModal } from './CategoryScreenFiltersModal';
import { getOptions } from './getOptions';

jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () => ({
  useSheetPackage: () => ({ BottomSheet: jest.requireActual('@gorhom/bottom-sheet/mock').default }),
}));

const SORTS = ['relevance', 'newest', 'most_popular'];

test.each([
  ['stores', {}, [...SORTS, 'has_in_store', 'has_offer']],
  ['stores', { context: 'in-store' }, [...SORTS, 'distance', 'has_offer']],
  ['stores', { hideInStoreFilter: true, displayOfferFilter: false }, SORTS],
  ['products', {}, []],
] as const)('options of %s with %j', (kind, rules, values) => {
  const { sorts, filters } = getOptions(kind, { displayOfferFilter: true, ...rules });
  expect([...sorts, ...filters].map(({ value }) => value)).toEqual(values);
});

test('a guest is offered nothing in stores', async () => {
  const app = await startApp('jordan', { signedOut: true, flags: { 'browse-for-guest': true } });
  await app.show(<CategoryScreenFiltersModal type="stores" />);
  expect(await screen.findByText('Offers')).toBeTruthy();
  expect(screen.queryByText('In-Store Only')).toBeNull();
});

test('choices reach the slice with Apply, once', async () => {
  const app = await startApp('jordan');
  const onSubmit = jest.fn();
  await app.send(toggleFilter('has_in_store'));
  await app.show(<CategoryScreenFiltersModal type="stores" onSubmit={onSubmit} />);
  for (const text of ['In-Store Only', 'Offers', 'Most Popular'])
    fireEvent.press(await screen.findByText(text));
  expect(app.getState().store).toMatchObject({
    activeFilters: ['has_in_store'],
    activeSort: 'relevance',
  });

  fireEvent.press(screen.getByText('Apply'));
  fireEvent.press(screen.getByText('Apply'));
  expect(app.getState().store).toMatchObject({
    activeFilters: ['has_offer'],
    activeSort: 'most_popular',
  });
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

test.each([
  ['shop', {}, []],
  ['in-store', { context: 'in-store' }, ['has_in_store']],
  ['shop', { displayOfferFilter: false }, ['has_offer']],
] as const)(
  'Reset acts at once, and keeps what has no control: %s, %j',
  async (place, props, activeFilters) => {
    const app = await startApp('jordan');
    await app.send(openSearchPlace(place), toggleFilter('has_offer'), setSortOrder('newest'));
    await app.show(<CategoryScreenFiltersModal type="stores" {...props} />);
    for (const button of ['Reset', 'Apply']) {
      fireEvent.press(await screen.findByText(button));
      expect(app.getState().store).toMatchObject({ activeFilters, activeSort: 'relevance' });
    }
  },
);
