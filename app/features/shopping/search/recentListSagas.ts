import AsyncStorage from '@react-native-async-storage/async-storage';

import { GUEST_USER_ID } from '#/core/constants/storageKeys';
import { getShopRecentlyViewedItemsEnabled } from '#/core/featureFlags/selectors';
import { readStoredJson } from '#/core/helpers/readStoredJson';
import { SHOP_DIRECTORY_AUTHORIZED_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { call, fork, put, select } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getEmail } from '#/features/account/consumer/selectors';
import { PRODUCT_FAVORITE, SHOP_FAVORITE } from '#/features/shopping/favorites/constants';
import { getFavorites } from '#/features/shopping/favorites/selectors';
import { doListProducts } from '#/features/shopping/products/sagas';
import { getGhostCardStoresEnabled } from '#/features/shopping/singleUseCard/selectors';
import { FETCH_STORES_FAILURE, FETCH_STORES_SUCCESS } from '#/features/shopping/stores/actions';
import {
  RECENT_LOCATIONS_LOADED,
  RECENT_SEARCHES_LOADED,
  RECENTLY_VIEWED_SHOP_ITEMS_LOADED,
} from './actions';
import {
  getRecentlyViewedShopItemReferences,
  getRecentSearches,
  getRecentSelectedLocations,
} from './selectors';
import type { RecentLocation, ShopItemReference } from './types';

type Email = string | null | undefined;
type KeyOf = (email: Email) => string | Promise<string>;

/** A guest's searches stand under the guest id. */
const searchesKey: KeyOf = async email =>
  `RECENT_SEARCHES:${email || (await AsyncStorage.getItem(GUEST_USER_ID))}`;
const viewedItemsKey: KeyOf = email => `RECENT_SHOP_ITEMS:${email || null}`;
const locationsKey: KeyOf = email => `RECENT_LOCATIONS:${email || null}`;

const saving = (keyOf: KeyOf, getList: (state: RootState) => unknown[]) =>
  function* doSave(): Saga {
    // Both are read before any wait: a sign-out meanwhile would empty them.
    const email = yield* select(getEmail);
    const list = yield* select(getList);
    yield* call(async () => AsyncStorage.setItem(await keyOf(email), JSON.stringify(list)));
  };

export const doSaveRecentSearch = saving(searchesKey, getRecentSearches);
export const doSaveViewedShopItem = saving(viewedItemsKey, getRecentlyViewedShopItemReferences);
export const doSaveRecentLocation = saving(locationsKey, getRecentSelectedLocations);

export function* doClearRecentSearches(): Saga {
  const email = yield* select(getEmail);
  yield* call(async () => AsyncStorage.removeItem(await searchesKey(email)));
}

const isText = (entry: unknown) => typeof entry === 'string';
const isPlace = (entry: unknown): entry is RecentLocation => 'place_id' in Object(entry);
const isReference = (entry: unknown): entry is ShopItemReference => 'id' in Object(entry);

/** Null where nothing usable is stored, or where somebody else has the phone by the time it is read. */
function* readList<Entry>(
  keyOf: KeyOf,
  email: Email,
  isEntry: (entry: unknown) => entry is Entry,
): Saga<Entry[] | null> {
  const stored = yield* call(async () => readStoredJson(await keyOf(email)));
  if (!Array.isArray(stored) || (yield* select(getEmail)) !== email) return null;
  return stored.filter(isEntry);
}

function* loadSearches(email: Email): Saga {
  const recentSearches = yield* readList(searchesKey, email, isText);
  if (recentSearches) yield* put({ type: RECENT_SEARCHES_LOADED, recentSearches });
}

function* fetchStores(ids: string[]): Saga {
  yield* request({
    type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
    apiFunction: apiEndpoints.doFetchStoresById,
    apiArgumentsArray: [ids, yield* select(getGhostCardStoresEnabled)],
    successType: FETCH_STORES_SUCCESS,
    successArgs: { favorites: yield* select(getFavorites) },
    failureType: FETCH_STORES_FAILURE,
  });
}

function* loadViewedItems(email: Email): Saga {
  const references = yield* readList(viewedItemsKey, email, isReference);
  if (!references) return;
  const idsOf = (kind: ShopItemReference['type']) =>
    references.filter(({ type }) => type === kind).map(({ id }) => id);
  const storeIds = idsOf(SHOP_FAVORITE);
  const productIds = idsOf(PRODUCT_FAVORITE);
  if (storeIds.length > 0) yield* fork(fetchStores, storeIds);
  if (productIds.length > 0) yield* fork(doListProducts, { ids: productIds });
  yield* put({ type: RECENTLY_VIEWED_SHOP_ITEMS_LOADED, recentlyViewedShopItems: references });
}

export function* doPreloadGuest(): Saga {
  yield* loadSearches(yield* select(getEmail));
}

export function* doPreloadSuccess(): Saga {
  const email = yield* select(getEmail);
  yield* loadSearches(email);
  const recentLocations = yield* readList(locationsKey, email, isPlace);
  if (recentLocations) yield* put({ type: RECENT_LOCATIONS_LOADED, recentLocations });
  if (yield* select(getShopRecentlyViewedItemsEnabled)) yield* loadViewedItems(email);
}
