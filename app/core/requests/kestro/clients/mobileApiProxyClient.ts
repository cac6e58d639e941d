import { LUMORA_REGIONS } from '#/core/constants/regions';
import { getCountryCode, getRegion } from '../../context';
import { buildMobileApiProxyUrl } from '../../servers';
import {
  deleteFavoriteProductFromWishlist,
  deleteProductWishlist,
  getFavoriteProductLists,
  getFavoriteProductWishlistItems,
  patchProductWishlist,
  postProductFavorite,
  postProductWishlist,
} from '../calls/favouriteCalls';
import { getLoyaltyTierInfo, getTotalOfferDiscountRedeemed } from '../calls/loyaltyCalls';
import {
  createShipment,
  deleteShipment,
  detectCourier,
  getActiveCouriers,
  getShipmentByLMOrderId,
  getShipmentByTrackingId,
  getShipmentPreferenceByTrackingId,
  getShipmentTrackingEvents,
  getShipments,
  getTrackedOrders,
  updateShipmentPreferences,
} from '../calls/shipmentCalls';
import {
  adjustSingleUseCard,
  analyzeSingleUseCard,
  cancelSingleUseCard,
  configSingleUseCard,
  confirmSingleUseCard,
  createSingleUseCard,
  getSingleUseCardOrderDetails,
} from '../calls/singleUseCardCalls';
import { createClient } from '../createClient';
import { createFetch } from '../createFetch';
import { kestroDebug } from '../debugMode';
import { bearerAuthHeader, ghostCardHeaders, lumoraHeaders, timeout, url } from '../middlewares';

export const mobileApiProxyCalls = {
  getFavoriteProductLists,
  getFavoriteProductWishlistItems,
  postProductWishlist,
  postProductFavorite,
  patchProductWishlist,
  deleteProductWishlist,
  deleteFavoriteProductFromWishlist,
  createSingleUseCard,
  confirmSingleUseCard,
  analyzeSingleUseCard,
  configSingleUseCard,
  cancelSingleUseCard,
  adjustSingleUseCard,
  getLoyaltyTierInfo,
  getTotalOfferDiscountRedeemed,
  getSingleUseCardOrderDetails,
  createShipment,
  deleteShipment,
  getShipments,
  getShipmentByTrackingId,
  getShipmentByLMOrderId,
  getShipmentTrackingEvents,
  getShipmentPreferenceByTrackingId,
  getTrackedOrders,
  getActiveCouriers,
  detectCourier,
  updateShipmentPreferences,
};

/** Favourites of every region live in one. */
const regionOf = (path: string) =>
  path.startsWith('favorite/') ? LUMORA_REGIONS.NORTH_AMERICA : getRegion();

export const mobileApiProxyClient = createClient(mobileApiProxyCalls, {
  fetch: createFetch(
    url(path => buildMobileApiProxyUrl(getCountryCode(), path, regionOf(path))),
    lumoraHeaders(),
    bearerAuthHeader(),
    ghostCardHeaders(),
    kestroDebug(),
    timeout(),
  ),
});
