import { amplitudeClient } from '#/core/analytics/facade';

const PROPERTIES = [
  'productName',
  'linkToMerchant',
  'merchantId',
  'merchantName',
  'context',
  'price',
  'categoryName',
  'categoryId',
  'httpCorrelationId',
  'collectionId',
  'collectionName',
  'collectionSource',
  'shopUrl',
  'storeId',
  'originalContext',
  'originalPosition',
  'originalAdPosition',
  'originalCategoryName',
] as const;

type FavoriteProductEvent = { eventType: 'favorite' | 'unfavorite' } & {
  [Name in (typeof PROPERTIES)[number]]?: string | number | null;
};

export const trackFavoriteProduct = (event: FavoriteProductEvent) =>
  amplitudeClient.logEventWithProps(
    event.eventType === 'favorite'
      ? 'ShopDirectory - Product - Favorite'
      : 'ShopDirectory - Product - UnFavorite',
    Object.fromEntries(
      PROPERTIES.filter(name => event[name] !== undefined).map(name => [name, event[name]]),
    ),
  );
