/*
 * Plays whole favourites journeys against a fake back-end and checks three things: the state read
 * through the selectors, the toasts queued and the calls that went out. Each test starts an app of
 * its own, sends it actions or wishlist requests, and often holds an answer back so that presses,
 * list answers and a sign-out can overlap in a fixed order. The changes show in the state before
 * the back-end answers, so much of what is checked is which of them survive a refusal, a late list
 * or another press.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { favouritesOf } from '#/backend/state/shopping/favourites';
import { amplitudeClient } from '#/core/analytics/facade';
import * as keys from '#/core/constants/storageKeys';
import { postProductFavorite } from '#/core/requests/kestro/calls/favouriteCalls';
import { QUEUE_TOAST } from '#/core/sharedComponents/toast/actions';
import type { AppAction } from '#/core/state/actions';
import { getStore } from '#/core/state/storeHolder';
import { signOut } from '#/features/comingIn/auth/actions';
import { getStoreUrl } from '#/features/shopping/stores/getStoreUrl';
import { getStoreItems } from '#/features/shopping/stores/selectors';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import * as actions from './actions';
import { storeAddedToast } from './favoriteAddedToasts';
import { getFavoriteByUrl } from './getFavoriteByUrl';
import { getFavoriteProduct, getFavorites, getFavoriteStore, getIsFetching } from './selectors';
import {
  addProductFavoriteRequest,
  deleteProductFavoriteRequest,
} from './wishlists/productFavoriteRequests';

/**
 * These strings pick out a call when it is answered, failed, held or counted, so they have to
 * follow any change in a request's method or path.
 */
const FETCH = 'GET favorite/v1/favorite';
const ADD = 'POST favorite/v1/favorite';
const REMOVE = 'DELETE favorite/v1/favorite';
const ADD_TO_LIST = 'POST collection/*/favorite';
const REMOVE_FROM_LIST = 'DELETE collection/*/favorite';

/**
 * Written out instead of looked up through `t`, so the tests check the words themselves and not
 * just the translation key.
 */
const LIMIT = 'You have reached the maximum number of favorites.';
const GENERIC = 'It seems you might not be able to favorite a product or store at this time.';

/**
 * `heldStore` is a favourite of `jordan` from the start, which is why tests remove it without
 * adding it first. `newStore` and `newProduct` are not.
 */
const heldStore = { id: '20001' };
const newStore = { id: '20010' };
const newProduct = { id: 'product-20002-9' };

/**
 * The content of each queued toast, in the order of dispatch. Any other action yields an empty
 * array, which `flatMap` drops.
 */
const toasts = (app: RunningApp) =>
  app.actions.flatMap(action =>
    action.type === QUEUE_TOAST ? Object(action).message.content : [],
  );
/**
 * Read from the back-end's own record and not from the app's state, so it still lists a product
 * that the app has already taken out.
 */
const birthdayOf = (app: RunningApp) => favouritesOf(app.consumer).wishlists[1];
/**
 * Returns without waiting for an answer, unlike the awaited `app.send`, so several presses can
 * follow each other before the first is settled. The store is looked up at each call because each
 * test starts a new app.
 */
const dispatch = (action: AppAction) => getStore().dispatch(action);

test('a log-in loads the favourites and their stores; a later fetch asks for missing stores alone, once each', async () => {
  const app = await startApp('jordan');
  expect(Object.keys(getFavorites(app.getState()))).toHaveLength(12);
  await app.send(actions.fetchFavoritesRequest());
  // The stores came with the log-in, so this fetch costs one call, for the list alone.
  expect(app.backEnd.calls).toHaveLength(1);

  const product = (id: string, shopId: string | null) => ({
    type: 'PRODUCT',
    entity: { id, shopId },
  });
  // Store 7 is named twice, `c` has no store, and the store of `d` is loaded already. That leaves
  // 7 as the one id to ask for.
  app.backEnd.answers[FETCH] = {
    data: [product('a', '7'), product('b', '7'), product('c', null), product('d', heldStore.id)],
  };
  await app.send(actions.fetchFavoritesRequest());
  // One call from the fetch before, one for this list and one for the missing store, which is
  // therefore at index 2.
  expect(app.backEnd.calls).toHaveLength(3);
  // Picks each array parameter out of the decoded address, up to the next `&`. A second `[]=7` or
  // an id for `c` or `d` would make the match longer.
  expect(decodeURIComponent(app.backEnd.calls[2].request).match(/\[\]=[^&]*/g)).toEqual(['[]=7']);
});

test.each([...EVERY_FAULT, 'no list'] as const)(
  '%s: a fetch still ends, and the favourites stay',
  async fault => {
    const app = await startApp('jordan');
    const before = getFavorites(app.getState());
    // An answer without `data` is no fault of the connection, yet it has to end as a failure too,
    // or the favourites would be emptied.
    if (fault === 'no list') app.backEnd.answers[FETCH] = {};
    else app.backEnd.fail(FETCH, fault);
    await app.send(actions.fetchFavoritesRequest());
    await app.waitOut();
    expect(app.find(actions.FETCH_FAVORITES_FAILURE)).toBeDefined();
    expect(app.getState().favorites).toMatchObject({ isFetching: false, favorites: before });
  },
);

test('with nobody signed in a fetch ends at once, without a call or a log-in', async () => {
  const app = await startApp('jordan', { signedOut: true });
  await app.send(actions.fetchFavoritesRequest());
  // The whole list of actions is compared, so a log-in prompt or a toast in between would fail the
  // test.
  expect(app.actions.map(({ type }) => type)).toEqual([
    actions.FETCH_FAVORITES_REQUEST,
    actions.FETCH_FAVORITES_FAILURE,
  ]);
  expect(getIsFetching(app.getState())).toBe(false);
});

test('of two adds under way, each is told of by its own outcome, and the refused one undone', async () => {
  const app = await startApp('jordan');
  // Keeps both adds unanswered, so that the state can be checked while they are still under way.
  const release = app.backEnd.hold(ADD);
  const unknown = { id: '1' };
  await app.send(
    actions.addFavoriteRequest(newStore, 'SHOP', storeAddedToast()),
    actions.addFavoriteRequest(unknown, 'SHOP', storeAddedToast()),
  );
  // The heart is on before the back-end has answered, even for a store that will be refused. The
  // success toast waits for the outcome, as the next check shows.
  expect(getFavoriteStore(unknown)(app.getState())).toBeDefined();
  expect(toasts(app)).toEqual([]);
  release();
  await app.settle();
  expect(getFavoriteStore(unknown)(app.getState())).toBeUndefined();
  expect(getFavoriteStore(newStore)(app.getState())).toBeDefined();
  // Compared as sets because the order in which the two adds end doesn't matter here.
  expect(new Set(toasts(app))).toEqual(new Set(['Favorite store added', GENERIC]));
});

test('the limit is told on both roads', async () => {
  const app = await startApp('many');
  // Sent without a success toast, so nothing but error messages can turn up in the list below.
  await app.send(actions.addFavoriteRequest(newStore, 'SHOP'));
  addProductFavoriteRequest(birthdayOf(app).id, newProduct, dispatch);
  await app.settle();
  expect(toasts(app)).toEqual([LIMIT, LIMIT]);
  // Both favourites were added ahead of their answers, so a count of 30 shows that both were taken
  // out again.
  expect(Object.keys(getFavorites(app.getState()))).toHaveLength(30);
});

// Two orders of answering times three kinds of press make six cases. In each, the fetch starts
// before the press, so its list knows nothing of it.
describe.each(['the list', 'the press'])('%s is answered first', first => {
  test.each([
    {
      name: 'an added store',
      call: ADD,
      press: () => dispatch(actions.addFavoriteRequest(newStore, 'SHOP')),
      change: 1,
    },
    {
      name: 'a removed one',
      call: REMOVE,
      // Takes the app because a removal needs the favourite as it stands in the state at the
      // moment of the press.
      press: (app: RunningApp) =>
        dispatch(actions.removeFavoriteRequest(getFavoriteStore(heldStore)(app.getState())!)),
      change: -1,
    },
    {
      name: 'a product removed from a wishlist',
      call: REMOVE_FROM_LIST,
      press: (app: RunningApp) =>
        deleteProductFavoriteRequest(
          getFavoriteProduct(birthdayOf(app).products[0])(app.getState())!,
          dispatch,
        ),
      change: -1,
    },
  ])('an older list undoes no press of a heart: $name', async ({ call, press, change }) => {
    const app = await startApp('jordan');
    const before = Object.keys(getFavorites(app.getState())).length;
    const answerList = app.backEnd.delay(FETCH);
    await app.send(actions.fetchFavoritesRequest());
    const answerPress = app.backEnd.hold(call);
    press(app);
    await app.settle();
    const answers = [answerList, answerPress];
    // `toReversed` returns a copy with the press in front. Settling after each answer makes sure
    // that the first is dealt with before the second arrives.
    for (const answer of first === 'the list' ? answers : answers.toReversed()) {
      answer();
      await app.settle();
    }
    // `jordan` starts with 12 favourites, so 13 are expected after an added store and 11 after a
    // removal, whichever answer came first.
    expect(Object.keys(getFavorites(app.getState()))).toHaveLength(before + change);
  });
});

test('presses of one heart reach the back-end one after another', async () => {
  const app = await startApp('jordan');
  const release = app.backEnd.hold(ADD);
  await app.send(actions.addFavoriteRequest(newStore, 'SHOP'));
  await app.send(actions.removeFavoriteRequest(getFavoriteStore(newStore)(app.getState())!));
  // The removal has been dispatched but must wait for the add: if it overtook it, the back-end
  // would end up with a favourite that the app no longer shows.
  expect(app.backEnd.callsOf(REMOVE)).toEqual([]);
  release();
  await app.settle();
  expect(app.backEnd.callsOf(REMOVE)).toHaveLength(1);
  expect(getFavoriteStore(newStore)(app.getState())).toBeUndefined();
  // Checks the back-end's record too, since the app's state alone would not show that the two had
  // come apart.
  expect(favouritesOf(app.consumer).shops.map(({ id }) => id)).not.toContain(newStore.id);
});

test('a heart that is pressed on, off and on again stays on, though the first press is refused', async () => {
  const app = await startApp('jordan');
  const held = () => getFavoriteStore(newStore)(app.getState());
  // Only the first add is refused. Undoing it must not take away the heart that the third press
  // turned on.
  app.backEnd.failOnce(ADD, '500');
  dispatch(actions.addFavoriteRequest(newStore, 'SHOP'));
  // `held()` already finds the store here, with nothing awaited since the add, because the state
  // changes within the dispatch.
  dispatch(actions.removeFavoriteRequest(held()!));
  dispatch(actions.addFavoriteRequest(newStore, 'SHOP'));
  await app.settle();
  // The refused add and the one from the third press.
  expect(app.backEnd.callsOf(ADD)).toHaveLength(2);
  expect(held()).toBeDefined();
});

test('a product that is taken out of its wishlist and pressed again stays a favourite', async () => {
  const app = await startApp('jordan');
  const [product] = birthdayOf(app).products;
  const held = () => getFavoriteProduct(product)(app.getState());
  const release = app.backEnd.hold(REMOVE_FROM_LIST);
  // The favourite is read before the request removes it from the state. The removal is then held,
  // so that the next press falls in the middle of it.
  deleteProductFavoriteRequest(held()!, dispatch);
  await app.send(actions.addFavoriteRequest(product, 'PRODUCT'));
  release();
  await app.settle();
  expect(held()).toBeDefined();
});

test('a failed removal brings the favourite back: silently, but for one in a wishlist', async () => {
  const app = await startApp('jordan');
  const before = getFavorites(app.getState());
  const listed = getFavoriteProduct(birthdayOf(app).products[0])(app.getState())!;
  app.backEnd.fail(REMOVE, '500');
  await app.send(actions.removeFavoriteRequest(getFavoriteStore(heldStore)(app.getState())!));
  // A store's failed removal is undone without a word. The same failure for a product in a
  // wishlist gives the generic message below.
  expect(toasts(app)).toEqual([]);

  app.backEnd.fail(REMOVE_FROM_LIST, '500');
  deleteProductFavoriteRequest(listed, dispatch);
  // Gone at once, before the request has failed, which makes the comparison with `before` a test
  // of the way back.
  expect(getFavoriteProduct(listed.entity)(app.getState())).toBeUndefined();
  await app.settle();
  expect(getFavorites(app.getState())).toEqual(before);
  expect(toasts(app)).toEqual([GENERIC]);
});

test('what is under way at a sign-out leaves nothing for the next consumer', async () => {
  const app = await startApp('jordan');
  const releases = [REMOVE, ADD_TO_LIST].map(call => app.backEnd.hold(call));
  // Gives the held add a proper body to succeed with, so that it is a success, and not just a
  // failure, that arrives after the sign-out.
  app.backEnd.answers[ADD_TO_LIST] = Object(postProductFavorite.scenarios[0].response?.body);
  addProductFavoriteRequest(birthdayOf(app).id, newProduct, dispatch);
  await app.send(actions.removeFavoriteRequest(getFavoriteStore(heldStore)(app.getState())!));
  await app.send(signOut());
  // Both answers come once the consumer has left. Neither may write its favourite into the emptied
  // state.
  releases.forEach(release => release());
  await app.pass(2000);
  expect(getFavorites(app.getState())).toEqual({});
});

test('a page of the browser is saved, found by its address and logged, as is its removal', async () => {
  const app = await startApp('jordan');
  // The spy only records: the real method still runs.
  const log = jest.spyOn(amplitudeClient, 'logEventWithProps');
  const url = 'https://www.fern.example/p/scarf?colour=red';
  await app.send(actions.addFavoriteFromUrlRequest(heldStore.id, 'PRODUCT', url, 'H4sI'));
  expect(app.backEnd.callsOf(ADD)[0].body).toMatchObject({
    attributes: { shopId: heldStore.id, url, html: { content: 'H4sI', compression: 'gzip' } },
  });
  // Differs from the saved address in scheme, subdomain, query and fragment, and must still lead
  // to the same favourite.
  const favorite = getFavoriteByUrl('http://m.fern.example/p/scarf#top')(app.getState())!;
  expect(favorite.entity.url).toBe(url);

  await app.send(
    actions.removeFavoriteRequest(favorite, true),
    actions.removeFavoriteRequest(getFavoriteStore(heldStore)(app.getState())!, true),
  );
  const fromBrowser = expect.objectContaining({
    context: 'in-app-browser',
    merchantName: 'Fern & Thread',
  });
  // Three requests but two events: the store's removal, though flagged as coming from the browser
  // as well, logs nothing here.
  expect(log.mock.calls).toEqual([
    ['ShopDirectory - Product - Favorite', fromBrowser],
    ['ShopDirectory - Product - UnFavorite', fromBrowser],
  ]);
});

test('a page that is removed and taken back into a list keeps its address', async () => {
  const app = await startApp('jordan');
  const url = 'https://www.fern.example/p/scarf';
  await app.send(actions.addFavoriteFromUrlRequest(heldStore.id, 'PRODUCT', url));
  const favorite = getFavoriteByUrl(url)(app.getState())!;
  await app.send(actions.removeFavoriteRequest(favorite));
  // Hands over the entity of the removed favourite. By now the state no longer holds the page, so
  // its address can only come from this argument.
  addProductFavoriteRequest(birthdayOf(app).id, favorite.entity, dispatch);
  await app.settle();
  expect(getFavoriteByUrl(url)(app.getState())?.entity).toEqual(favorite.entity);
});

test('a store that was just added is found by the address of its record', async () => {
  const app = await startApp('jordan');
  const store = getStoreItems(app.getState())[heldStore.id];
  await app.send(actions.addFavoriteRequest(store, 'SHOP'));
  // The add leaves an entity with nothing but the id, so the match can't come from the favourite
  // itself and has to go through the store's record.
  expect(getFavoriteByUrl(getStoreUrl(store)!)(app.getState())?.entity).toEqual(heldStore);
});

// A stored 'false' is enough to hide the browser tooltip. The count hides its tooltip at 3 but not
// at 2, and text that is no number hides nothing.
test.each([
  [keys.HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP, 'false', ['favoritesBrowserTooltipVisible']],
  [keys.HAS_SHOWN_FAVORITES_INTRO_TOOLTIP, 'true', ['favoritesIntroTooltipVisible']],
  [keys.HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP, 'true', ['favoritesBudgetingTooltipVisible']],
  [keys.HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES, '3', ['favoritesBudgetingTooltipVisible']],
  [keys.HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES, '2', []],
  [keys.HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES, 'abc', []],
])('%s = %s hides %j', async (key, value, hidden) => {
  const app = await startApp('first');
  await AsyncStorage.setItem(key, value);
  await app.send(actions.loadFavoritesNotificationState());
  // Collects every `Visible` flag that is off, so a key that hid a second tooltip as well would
  // fail its row.
  const off = Object.entries(app.getState().favorites).filter(
    ([name, isOn]) => name.endsWith('Visible') && !isOn,
  );
  expect(off.map(([name]) => name)).toEqual(hidden);
});
