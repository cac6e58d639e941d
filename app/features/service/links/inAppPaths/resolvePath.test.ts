import { setFlags } from '#/core/featureFlags/actions';
import { NavigationService, type TopLevelNavigator } from '#/core/navigation/NavigationService';
import { startSagas } from '#/test/sagaStore';
import { resetToRoute } from './resetToRoute';
import { resolvePath } from './resolvePath';

const openTree = (name: 'Main' | 'Guest') =>
  NavigationService.setTopLevelNavigator({
    getRootState: () => ({ index: 0, routes: [{ name, key: name }] }),
  } as unknown as TopLevelNavigator);

const chain = (path: string) => resolvePath(path)?.names.join(' > ');

it.each([
  ['settings/pin', 'pinCodeEnable'],
  ['/settings//pin/', 'pinCodeEnable'],
  ['settings', 'loginSettings'],
  ['Settings/pin', undefined],
  ['settings/pin/more', undefined],
  ['constructor', undefined],
  ['password-reset/request', 'launch > requestPasswordReset'],
  ['tabs/stores/collections', 'tabRoot > stores > productCollectionModal'],
  ['tabs/orders', 'tabRoot > ordersManagement'],
  ['tabs/lumoraCard', undefined],
])('in the main tree %s names %s', (path, expected) => {
  startSagas();
  openTree('Main');
  expect(chain(path)).toBe(expected);
});

it.each([
  ['settings', undefined],
  ['login', 'launch > login'],
  ['tabs/stores', 'launch > tabRoot > stores'],
  ['tabs/orders', undefined],
])('in the guest tree %s names %s', (path, expected) => {
  startSagas().dispatch(setFlags({ 'browse-for-guest': { enabled: true } }));
  openTree('Guest');
  expect(chain(path)).toBe(expected);
});

it('keeps the query as text', () => {
  startSagas();
  openTree('Main');
  expect(resolvePath('card?id=007&note=a%20b&empty=')?.params).toEqual({
    id: '007',
    note: 'a b',
    empty: '',
  });
});

it('opens a screen over the tabs, so that there is a way back', () => {
  expect(resetToRoute({ names: ['loginSettings'], params: {} })).toMatchObject({
    payload: { index: 1, routes: [{ name: 'tabRoot' }, { name: 'loginSettings' }] },
  });
});
