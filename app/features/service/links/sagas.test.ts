import AsyncStorage from '@react-native-async-storage/async-storage';

import { RAKUTEN_CLICK_ID_KEY } from '#/core/constants/storageKeys';
import { setFlags } from '#/core/featureFlags/actions';
import { NavigationService, type TopLevelNavigator } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import { newAccessTokenReceived, NO_STORED_CREDENTIAL } from '#/features/comingIn/auth/actions';
import { emitWorldEvent } from '#/platform/device/world.web';
import '#/shell/navigators/routes';
import { startSagas } from '#/test/sagaStore';
import { openDeepLink } from './actions';
import { deepLinkingRoot } from './sagas';
import { branchSagas } from './sources/attributionLinks';
import { dynamicLinksSagas } from './sources/dynamicLinks';
import { iterableSagas } from './sources/marketingAndSystem';

const opened: string[] = [];

beforeEach(() => {
  opened.length = 0;
  NavigationService.setTopLevelNavigator({
    dispatch: ({ payload }: { payload: { name?: string; routes?: { name: string }[] } }) =>
      opened.push(payload.name ?? payload.routes?.map(({ name }) => name).join(', ') ?? ''),
    getRootState: () => ({ index: 0, routes: [{ name: 'Main', key: 'Main' }] }),
    isReady: () => true,
    getCurrentRoute: () => undefined,
  } as unknown as TopLevelNavigator);
});

// The flows of a test still hear of links after it.
afterEach(() => getStore().dispatch({ type: NO_STORED_CREDENTIAL }));

const settled = () => new Promise(resolve => setTimeout(resolve));
const order = 'https://lumora.example/en-AU/order/7';
const json = (value: unknown) => encodeURIComponent(JSON.stringify(value));

describe('a dynamic link or a link of a push message', () => {
  const open = (url: string) => {
    const { dispatch, actions } = startSagas(deepLinkingRoot);
    dispatch(openDeepLink(url));
    return actions.slice(
      actions.findIndex(({ type }) => type === 'deepLinking/OPEN_DEEP_LINK') + 1,
    );
  };

  it('opens its screen, then says what else it brought', () => {
    expect(open(`${order}?state=${json({ from: 'mail' })}&utm=a`)).toEqual([
      { type: 'deepLinking/DEEP_LINK_HANDLED', params: { utm: 'a' }, state: { from: 'mail' } },
    ]);
    expect(opened).toEqual(['orderMain']);
  });

  it('opens the screen of an in-app path, but none of those that are closed to links', () => {
    open('https://lumora.page.link.example/x?route=settings/pin&state=%');
    expect(opened).toEqual(['tabRoot, pinCodeEnable']);
    open('https://lumora.page.link.example/x?route=login');
    open('https://lumora.page.link.example/x?route=no/such/screen');
    expect(opened).toHaveLength(1);
  });

  it('carries out, in order, only actions that open something', () => {
    const actions = [
      { type: 'auth/SIGN_OUT_REQUEST' },
      { type: 'ZENDESK_SHOW_HELP_CENTER' },
      { type: 'featureFlags/SET_FLAGS', data: {} },
      null,
      { type: 'deepLinking/OPEN_DEEP_LINK', deepLink: { not: 'a text' } },
      { type: 'ZENDESK_SHOW_NEW_TICKET' },
    ];
    const types = open(`https://x.example/?actions=${json(actions)}`).map(({ type }) => type);
    expect(types).toEqual([
      'deepLinking/DEEP_LINK_HANDLED',
      'ZENDESK_SHOW_HELP_CENTER',
      'ZENDESK_SHOW_NEW_TICKET',
    ]);
    expect(open(`https://x.example/?actions=${json(actions[1])}`)).toHaveLength(1);
  });
});

const signIn = ({ dispatch }: ReturnType<typeof startSagas>) => {
  dispatch(newAccessTokenReceived({ accessToken: 'a', expiresInSeconds: 60 }));
  dispatch({ type: 'POST_AUTH_FINISHED' });
  dispatch({ type: 'STORE_STACK_DID_MOUNT' });
};

it('keeps the last link of a push message until the consumer has signed in', () => {
  const store = startSagas(deepLinkingRoot);
  for (const url of [`${order}1`, `${order}2`]) {
    store.dispatch({ type: 'deepLinking/OPEN_DEEP_LINK_NOTIFICATION', payload: { url } });
  }
  expect(opened).toEqual([]);
  signIn(store);
  expect(store.actions.filter(({ type }) => type === 'deepLinking/OPEN_DEEP_LINK')).toEqual([
    openDeepLink(`${order}2`),
  ]);
});

it('remembers the click that brought a consumer from the partner, and opens the link behind it', async () => {
  const store = startSagas(branchSagas);
  signIn(store);
  store.dispatch(setFlags({}));
  const query = `$3p=a_rakuten_marketing&~click_id=99&$deeplink_path=${encodeURIComponent(order)}`;
  emitWorldEvent('link', `https://get.lumora.example/abc?${query}`);
  await settled();
  expect(await AsyncStorage.getItem(RAKUTEN_CLICK_ID_KEY)).toBe('99');
  expect(opened).toEqual(['orderMain']);
});

it('opens a link that the system hands over, once, after the login', async () => {
  const store = startSagas(iterableSagas, branchSagas, dynamicLinksSagas);
  await settled();
  emitWorldEvent('link', order);
  emitWorldEvent('link', 'https://get.lumora.example/abc');
  await settled();
  expect(opened).toEqual([]);
  signIn(store);
  await settled();
  expect(opened).toEqual(['orderMain']);
});
