import { createSelector } from 'reselect';

import { settings } from '#/core/config/settings';
import type { RootState } from '#/core/state/types';
import { getSearchQuery } from '../selectors';
import {
  getCanAdvertise,
  getDeniedMerchantListInSearch,
  getSponsoredSearchMerchants,
} from './advertisers';
import { getSponsoredBiddingSearchEnable } from './flagSelectors';
import type {
  Advertiser,
  SponsoredQuerySuggestion,
  SponsoredSearchAd,
  SponsoredStoreResult,
} from './types';

const MAX_SPONSORED_STORES = 2;
const NO_ADS: SponsoredSearchAd[] = [];

interface PassingAd {
  ad: SponsoredSearchAd;
  advertiser?: Advertiser;
}

const getSponsoredSearch = (state: RootState) => state.search.sponsoredResults;
const getSponsoredSearchQuery = (state: RootState) => state.search.sponsoredSearchQuery;

const getAdsForQuery = (state: RootState) =>
  getSearchQuery(state).trim() === getSponsoredSearchQuery(state)
    ? getSponsoredSearch(state)
    : NO_ADS;

const getPassingAds = createSelector(
  [
    getAdsForQuery,
    getSponsoredSearchMerchants,
    getCanAdvertise,
    getDeniedMerchantListInSearch,
    getSponsoredBiddingSearchEnable,
  ],
  (ads, advertisers, canAdvertise, denied, isBidding): PassingAd[] =>
    ads
      .map(ad => ({
        ad,
        advertiser: advertisers.find(each => (isBidding ? each.storeId : each.avd_id) === ad.id),
      }))
      .filter(
        ({ advertiser }) =>
          !advertiser ||
          (canAdvertise(advertiser) && !denied.includes(String(advertiser.merchantId))),
      ),
);

/** The feed wants to be told in which form its ad was shown. */
const feedUrlsOf = (ad: SponsoredSearchAd, form: 'textad' | 'storead') => ({
  clickUrl: `${ad.clickUrl}&custom-data=${form}`,
  impressionUrl:
    ad.impressionUrl &&
    `${ad.impressionUrl}&custom-data=${form}&ua=${encodeURIComponent(settings.defaultUA ?? '')}`,
});

export const getSuggestionFromSponsored = createSelector(
  [getPassingAds, getSponsoredBiddingSearchEnable],
  ([first], isBidding): SponsoredQuerySuggestion | null => {
    if (!first) return null;
    const { ad, advertiser } = first;
    const { clickUrl, impressionUrl } = isBidding ? ad : feedUrlsOf(ad, 'textad');
    return {
      id: ad.id,
      querySuggestion: ad.term,
      sponsored: true,
      imageUrl: ad.imageUrl,
      source: ad.source,
      clickUrl,
      impressionUrl,
      merchant: advertiser,
    };
  },
);

const asStore = (ad: SponsoredSearchAd) =>
  ({ key: `SPONSORED-${ad.id}`, logo: ad.imageUrl, sponsored: true }) as const;

const fromBidding = ({ ad }: PassingAd): SponsoredStoreResult => ({
  ...asStore(ad),
  id: ad.id,
  name: ad.name || ad.term,
  storeUrl: ad.clickUrl,
  impressionUrl: ad.impressionUrl,
  adNetwork: ad.source,
  isSingleUseCardStore: ad.singleUsePayment,
  merchantId: ad.merchantId,
});

const fromFeed = ({ ad, advertiser }: PassingAd): SponsoredStoreResult => {
  const { clickUrl, impressionUrl } = feedUrlsOf(ad, 'storead');
  return {
    ...asStore(ad),
    id: advertiser?.storeId || ad.id,
    name: advertiser?.name || ad.term,
    storeUrl: clickUrl,
    impressionUrl,
    adNetwork: 'AMP',
    isSingleUseCardStore: advertiser?.isSingleUseCardStore,
    merchantId: advertiser?.merchantId,
  };
};

export const getStoreSearchFromSponsored = createSelector(
  [getPassingAds, getSponsoredBiddingSearchEnable],
  (ads, isBidding) =>
    ads.length > 0
      ? ads.slice(0, MAX_SPONSORED_STORES).map(isBidding ? fromBidding : fromFeed)
      : null,
);
