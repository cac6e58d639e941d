/*
 * Turns the back-end's list of favourites into the map that the state keeps, with one record per
 * key. Each item is sent by its type to the product or the store mapping, which copies named
 * fields only, and items that fit neither are dropped. The key is built from type and id, so a
 * product and a store are told apart by more than their id.
 */
import { addProtocolIfNotPresent } from '#/core/helpers/url';
import { getFavoriteIndexKey, PRODUCT_FAVORITE, SHOP_FAVORITE } from './constants';
import type {
  FavoriteAnswer,
  FavoritePrice,
  FavoriteRecord,
  FavoritesMap,
  Press,
  ProductFavoriteAnswer,
  ShopFavoriteAnswer,
} from './types';

/**
 * An amount that is missing or 0 becomes null, while 12.5 becomes '12.5'. A missing price still
 * gives an object, so readers need no check for it.
 */
const priceFromResponse = (price?: ProductFavoriteAnswer['entity']['price']): FavoritePrice => ({
  amount: price?.amount ? String(price.amount) : null,
  currency: price?.currencyCode,
  formattedPrice: price?.formattedPrice,
});

export const productFavoriteFromResponse = ({
  type,
  createdAt,
  collectionId,
  entity,
}: ProductFavoriteAnswer): FavoriteRecord => ({
  type,
  createdAt,
  collectionId,
  entity: {
    id: entity.id,
    url: entity.url,
    name: entity.name,
    imageUrl: addProtocolIfNotPresent(entity.imageUrl),
    price: priceFromResponse(entity.price),
    originalPrice: priceFromResponse(entity.originalPrice),
    merchantId: entity.merchantId ?? 0,
    merchantName: entity.shopName ?? '',
    shopLogoUrl: entity.shopLogoUrl,
    shopId: entity.shopId,
    availability: entity.availability,
    affiliateNetwork: entity.affiliateNetwork,
  },
});

/**
 * `offer` is taken apart field by field because its dates change from snake case. It is an object
 * even for a store without an offer, so its presence says nothing: look at its fields.
 */
const shopFavoriteFromResponse = ({
  type,
  createdAt,
  entity: { offer, ...shop },
}: ShopFavoriteAnswer): FavoriteRecord => ({
  type,
  createdAt,
  entity: {
    id: shop.id,
    url: shop.url,
    name: shop.name,
    imageUrl: shop.imageUrl,
    merchantId: shop.merchantId,
    permalink: shop.permalink,
    hasLocations: shop.hasLocations,
    locationsUrl: shop.locationsUrl,
    offer: {
      text: offer?.text,
      url: offer?.url,
      terms: offer?.terms,
      ctaTitle: offer?.ctaTitle,
      teaser: offer?.teaser,
      startsAt: offer?.starts_at,
      endsAt: offer?.ends_at,
      active: offer?.active,
    },
    textBlurb: shop.textBlurb,
    description: shop.description,
    logoUrl: shop.logoUrl,
    bannerImageUrl: shop.banner_image_url,
    merchantPage: shop.merchantPage,
    highlight: shop.highlight,
    isSingleUseCardStore: shop.singleUsePayment,
  },
});

const fromResponse = (item: FavoriteAnswer) => {
  // A null item or one without an entity is skipped, so one bad entry doesn't cost the whole list.
  if (!item?.entity) return undefined;
  if (item.type === SHOP_FAVORITE) return shopFavoriteFromResponse(item);
  return item.type === PRODUCT_FAVORITE ? productFavoriteFromResponse(item) : undefined;
};

export const getKeyOfFavorite = ({ type, entity }: Press) => getFavoriteIndexKey(type, entity.id);

/**
 * If a key occurs twice, the later item wins, as `Object.fromEntries` overwrites.
 */
export const fetchFavoritesStateFromResponse = (items: readonly FavoriteAnswer[]): FavoritesMap =>
  Object.fromEntries(
    items
      .flatMap(item => fromResponse(item) ?? [])
      .map(favorite => [getKeyOfFavorite(favorite), favorite]),
  );
