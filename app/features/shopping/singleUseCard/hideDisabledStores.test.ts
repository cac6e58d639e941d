import type { FeatureFlags, FlagOverrides } from '#/core/featureFlags/types';
import { action } from '#/core/state/actions';
import { LIST_FEATURED_CATEGORIES_SUCCESS } from '#/features/shopping/stores/categories/actions';
import { idsOf, stateAfter, storeResource } from '#/test/storeResources';
import { ghostCardMiddleware } from './hideDisabledStores';
import { getGhostCardDisabledStoreIds, getGhostCardStoresEnabled } from './selectors';

const OFF = { enabled: false };
const ON = { enabled: true };

const stateWith = (flags: FeatureFlags, overrides: FlagOverrides = {}) => ({
  ...stateAfter(),
  featureFlags: { flags, overrides },
});

test('guests have no stores of the single-use card', () => {
  const flags = { 'ghost-card-stores': ON };
  expect(getGhostCardStoresEnabled(stateWith(flags))).toBe(true);
  expect(getGhostCardStoresEnabled(stateWith({ ...flags, 'browse-for-guest': ON }))).toBe(false);
});

test.each([
  ['17', OFF, undefined, ['17']],
  ['eu-17', OFF, undefined, ['17']],
  ['017', OFF, undefined, []],
  ['17', {}, undefined, []],
  ['17', OFF, ON, ['17']],
  ['17', ON, OFF, ['17']],
  ['17', ON, false, []],
])('the flag of "%s" as %j, overridden by %j, switches off %j', (tail, flag, override, ids) => {
  const name = `ghost-card-rollout-${tail}`;
  expect(getGhostCardDisabledStoreIds(stateWith({ [name]: flag }, { [name]: override }))).toEqual(
    ids,
  );
});

const join = (id: string, store_id: number) => ({
  id,
  type: 'store_category',
  attributes: { store_id },
});

test.each([
  [ON, ['2'], ['b'], ['2', 'b']],
  [OFF, ['1', '2'], ['a', 'b'], ['1', '2', 'a', 'b']],
])('with single-use stores %j, featured categories keep %j', (flag, stores, joins, included) => {
  const state = stateWith({ 'ghost-card-stores': flag, 'ghost-card-rollout-1': OFF });
  const relationships = {
    top_stores: { data: [{ id: '1' }, { id: '2' }] },
    top_store_categories: { data: [{ id: 'a' }, { id: 'b' }] },
  };
  const sent = action(LIST_FEATURED_CATEGORIES_SUCCESS, {
    data: {
      data: [{ id: '1', attributes: { slug: 'shoes' }, relationships }],
      included: [storeResource('1'), storeResource('2'), join('a', 1), join('b', 2)],
    },
  });
  const { data } = ghostCardMiddleware({ getState: () => state, dispatch: jest.fn() })(
    passed => passed,
  )(sent) as typeof sent;
  expect(idsOf(data.data?.[0].relationships?.top_stores?.data)).toEqual(stores);
  expect(idsOf(data.data?.[0].relationships?.top_store_categories?.data)).toEqual(joins);
  expect(idsOf(data.included)).toEqual(included);
});
