import { getActiveRoute, getActiveRouteName, getIsShowingIdCheckModal } from './routeState';

const guest = { routes: [{ name: 'Guest', state: { routes: [{ name: 'launch' }] } }] };
const stores = (nested?: object) => ({ routes: [{ name: 'stores', ...nested }] });

it('names the deepest route on show', () => {
  expect(getActiveRouteName(guest)).toBe('launch');
  expect(getActiveRouteName(undefined)).toBeNull();
});

it('can stop on the way down', () => {
  expect(getActiveRoute(guest, 'Guest')?.name).toBe('Guest');
});

it('counts the stores tab as its shop directory, whatever is open in it', () => {
  const state = { index: 1, routes: [{ name: 'storesNavigator' }, { name: 'favorites' }] };
  expect(getActiveRouteName(stores({ state }))).toBe('storesNavigator');
  expect(getActiveRouteName(stores())).toBeUndefined();
});

it('looks for identity checks in one navigator only', () => {
  const main = { routes: [{ name: 'tabRoot' }, { name: 'auIdCheck' }] };
  expect(getIsShowingIdCheckModal(main)).toBe(true);
  expect(getIsShowingIdCheckModal({ routes: [{ name: 'Main', state: main }] })).toBe(false);
});
