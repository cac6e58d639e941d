import { createSelector } from 'reselect';

import type { RootState } from '#/core/state/types';
import {
  getProductSearchResults,
  getProductSearchResultsCount,
  getProductsState,
} from '#/features/shopping/products/selectors';
import type { ProductRecord } from '#/features/shopping/products/types';
import { includesFilteredKeyword } from '../searchHelpers';
import { getCanAdvertise, getSponsoredProductSearchMerchants } from './advertisers';
import { textOf } from './readAnswers';
import type { Advertiser, CatalogOffer, SponsoredProductResult } from './types';

const getSponsoredProductSearch = (state: RootState) => state.search.sponsoredProductResults;

const NO_OFFERS: CatalogOffer[] = [];

/** The catalog is asked after the search has answered, so it may still hold the offers of the one before. */
const getOffersForList = (state: RootState) => {
  const { listedSearch } = getProductsState(state);
  return !listedSearch || listedSearch.query === state.search.sponsoredProductQuery
    ? getSponsoredProductSearch(state)
    : NO_OFFERS;
};

/** The catalog lists an offer's pictures from small to large. */
const largestImageOf = ({ images }: CatalogOffer) =>
  Array.isArray(images?.image) ? textOf(images.image.at(-1)?.value) : '';

const toProduct = (offer: CatalogOffer, advertiser: Advertiser): SponsoredProductResult => {
  const { price, originalPrice } = offer;
  const centsBefore = originalPrice?.integral === price.integral ? 0 : originalPrice?.integral;
  return {
    id: `sponsored${offer.id}`,
    type: 'products',
    name: offer.title,
    mainImage: largestImageOf(offer),
    merchantId: advertiser.merchantId,
    merchantName: advertiser.name,
    merchantLogoUrl: advertiser.logo,
    storeName: advertiser.name,
    storeId: advertiser.storeId,
    isSingleUseCardStore: advertiser.isSingleUseCardStore,
    productUrl: offer.url.value,
    price: String(price.integral / 100),
    priceFormatted: price.value,
    originalPrice: centsBefore ? String(centsBefore / 100) : null,
    originalPriceFormatted: (centsBefore && textOf(originalPrice?.value)) || null,
    inStock: offer.stock === 'IN',
    updatedAt: '',
    isSponsored: true,
    affiliateNetwork: 'Connexity',
  };
};

const isFirstOfItsKind = (offer: CatalogOffer, index: number, offers: CatalogOffer[]) =>
  index ===
  offers.findIndex(
    ({ merchantId, title }) => merchantId === offer.merchantId && title === offer.title,
  );

export const getSponsoredProductSearchResults = createSelector(
  [getOffersForList, getSponsoredProductSearchMerchants, getCanAdvertise],
  (offers, advertisers, canAdvertise) => {
    const products = offers
      .filter(({ title }) => !includesFilteredKeyword(title))
      .filter(isFirstOfItsKind)
      .flatMap(offer => {
        const advertiser = advertisers.find(
          ({ networkMerchantId }) => networkMerchantId === String(offer.merchantId),
        );
        return advertiser && canAdvertise(advertiser) ? [toProduct(offer, advertiser)] : [];
      });
    return products.length > 0 ? products : null;
  },
);

/** Each found product is followed by a sponsored one, as long as there are any. */
export const getSponsoredAndOrganicProductSearchResults = createSelector(
  [getProductSearchResults, getSponsoredProductSearchResults],
  (organic, sponsored): ProductRecord[] =>
    sponsored
      ? organic.flatMap((product, index) => [product, ...sponsored.slice(index, index + 1)])
      : organic,
);

export const getSponsoredProductCount = (state: RootState) =>
  getSponsoredProductSearchResults(state)?.length ?? 0;

/** The sponsored products stand in for the total until a search has answered. */
export const getProductCount = (state: RootState) =>
  getProductSearchResultsCount(state) ?? getSponsoredProductCount(state);

export const getProductCountWithSponsored = (state: RootState) =>
  getProductCount(state) + getSponsoredProductCount(state);
