import { getSponsoredCategoryStoresFlagbyId } from '#/core/featureFlags/fieldSelectors';
import { SHOP_DIRECTORY_AUTHORIZED_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { put, select, selectState } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getFavorites } from '#/features/shopping/favorites/selectors';
import { getGhostCardStoresEnabled } from '#/features/shopping/singleUseCard/selectors';
import {
  FETCH_STOREFRONT_ADS_FAILURE,
  type FETCH_STOREFRONT_ADS_REQUEST,
  setStorefrontAds,
} from '#/features/shopping/storefronts/actions';
import {
  FETCH_STORES_FAILURE,
  FETCH_STORES_SUCCESS,
  LIST_SPONSORED_CATEGORY_STORES_FAILURE,
  type LIST_SPONSORED_CATEGORY_STORES_REQUEST,
  setSponsoredCategoryStores,
} from '#/features/shopping/stores/actions';
import { getStoreItems } from '#/features/shopping/stores/selectors';
import {
  AD_EVENT_BY_SLOT_FAILURE,
  type AD_EVENT_BY_SLOT_REQUEST,
  LIST_AD_EVENTS_FAILURE,
  setAdBySlot,
  setADEvents,
} from '../actions';
import { ADS_STOREFRONT_AD_SLOT1 } from '../constants';
import { isAdSlotEnabled } from '../selectors';
import { adsStateFromResponse } from '../shapeAds';
import { getOverrides, getResponse } from './adRequest';
import {
  FLAG_SLOTS,
  getAreAdUnitsInFeed,
  getFeedPlacements,
  getFlagPlacements,
  getSlotPlacement,
  getStorefrontPlacement,
  tilePlacements,
} from './placements';

export function* loadADEvents(): Saga {
  const state = yield* selectState();
  const isFromFeed = getAreAdUnitsInFeed(state);
  if (!isFromFeed && !FLAG_SLOTS.some(slot => isAdSlotEnabled(state, slot))) return;
  try {
    const overrides = yield* getOverrides();
    const placements = yield* select(isFromFeed ? getFeedPlacements : getFlagPlacements);
    const events = yield* getResponse(placements.map(placement => ({ ...placement, overrides })));
    yield* put(setADEvents(events));
  } catch (error) {
    yield* put({ type: LIST_AD_EVENTS_FAILURE, error });
  }
}

export function* loadADEventBySlot({
  slot,
  preload,
}: Action<typeof AD_EVENT_BY_SLOT_REQUEST>): Saga {
  if (!(yield* select(isAdSlotEnabled, slot))) return;
  try {
    const placement = yield* select(getSlotPlacement, slot, preload);
    const overrides = yield* getOverrides();
    yield* put(setAdBySlot(yield* getResponse([{ ...placement, overrides }]), slot));
  } catch (error) {
    yield* put({ type: AD_EVENT_BY_SLOT_FAILURE, slot, error });
  }
}

export function* loadStorefrontsADEvents({
  storeId,
}: Action<typeof FETCH_STOREFRONT_ADS_REQUEST>): Saga {
  if (!(yield* select(isAdSlotEnabled, ADS_STOREFRONT_AD_SLOT1))) return;
  try {
    const events = yield* getResponse([yield* select(getStorefrontPlacement, storeId)]);
    yield* put(setStorefrontAds(events));
  } catch (error) {
    yield* put({ type: FETCH_STOREFRONT_ADS_FAILURE, error });
  }
}

function* fetchUnknownStores(storeIds: (string | undefined)[]): Saga {
  const state = yield* selectState();
  const known = getStoreItems(state);
  const unknown = storeIds.filter((id): id is string => !!id && !known[id]);
  if (unknown.length === 0) return;
  yield* request({
    type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
    apiFunction: apiEndpoints.doFetchStoresById,
    apiArgumentsArray: [unknown, getGhostCardStoresEnabled(state)],
    successType: FETCH_STORES_SUCCESS,
    successArgs: { favorites: getFavorites(state) },
    failureType: FETCH_STORES_FAILURE,
  });
}

export function* loadShopTileEventByCategory({
  categoryId,
}: Action<typeof LIST_SPONSORED_CATEGORY_STORES_REQUEST>): Saga {
  const size = Number((yield* select(getSponsoredCategoryStoresFlagbyId, categoryId))?.size);
  if (!(size > 0)) return;
  try {
    const { decisions } = yield* getResponse(tilePlacements(categoryId, size));
    const ads = Object.values(adsStateFromResponse(decisions)).map(won => won.at(0) ?? null);
    yield* put(setSponsoredCategoryStores(categoryId, ads));
    yield* fetchUnknownStores(ads.map(ad => ad?.storeId));
  } catch {
    yield* put({ type: LIST_SPONSORED_CATEGORY_STORES_FAILURE, categoryId });
  }
}
