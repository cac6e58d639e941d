import { addToQuery } from '#/core/helpers/url';
import { getStore } from '#/core/state/storeHolder';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { openGhostCardBrowser } from '#/features/shopping/singleUseCard/openGhostCardBrowser';
import { getOffers } from '../actions';
import { getLoyaltyV2FeaturedOffersEnabled } from '../selectors';
import type { LoyaltyOffer } from '../types';

/** The offer may have been used in the store. */
const reloadOffers = () => {
  const { dispatch, getState } = getStore();
  dispatch(getOffers(getLoyaltyV2FeaturedOffersEnabled(getState())));
};

/** Only the second design names the visit, and pays with the single-use card where the store takes it. */
export const openOfferStore = (offer: LoyaltyOffer, sessionId?: string) => {
  const { merchantName, merchantShopId, merchantShopUrl, merchantShopLogoUrl, isSUP } = offer;
  const merchantId = offer.merchantIds.at(0) ?? 0;
  if (sessionId && isSUP) {
    const merchant = {
      name: merchantName,
      logo: merchantShopLogoUrl,
      id: String(merchantShopId),
      shopDirectoryMerchantId: String(merchantId),
      url: merchantShopUrl,
    };
    openGhostCardBrowser(merchant, false, sessionId);
    return;
  }
  openLinkingURL({
    url: addToQuery(merchantShopUrl, 'storeName', merchantName),
    merchantId,
    storeId: merchantShopId,
    storeName: merchantName,
    sessionId,
    onBrowserClose: reloadOffers,
  });
};
