import { photoOf, productPageOf } from '../links';
import { categoryNameOf, findCategory, storesOf } from '../shop/categories';
import { type Collection, findCollection } from '../shop/collections';
import { type Product, productNameOf } from '../shop/products';
import type { Store } from '../shop/stores';
import { inLanguage } from '../shop/wording';
import { type Audience, formatPrice, storeResource } from './directory';

const STORES_IN_A_ROW = 12;
const PRODUCTS_IN_A_ROW = 8;

const feedStore = (store: Store, audience: Audience) => {
  const { attributes } = storeResource(store, audience);
  return {
    id: String(store.id),
    url: attributes.shop_url,
    name: store.name,
    isSingleUseCardStore: attributes.single_use_payment,
    resources: {
      logoUrl: attributes.new_logo_url,
      imageUrl: attributes.main_image_url,
      bannerImageUrl: attributes.banner_image_url,
    },
    merchant: { id: String(store.merchantId) },
    ...(store.hasLocations && {
      inStore: {
        isInStoreOnly: attributes.in_store_only,
        isSelectLocationsOnly: attributes.select_locations_only,
      },
    }),
    ...(attributes.offer_text && {
      offer: {
        text: attributes.offer_text,
        url: attributes.offer_url,
        teaser: attributes.offer_teaser,
        terms: attributes.offer_terms,
        ctaTitle: attributes.offer_cta_title,
        affiliateNetwork: attributes.offer_affiliate_network,
        startsAt: attributes.offer_starts_at,
        endsAt: attributes.offer_ends_at,
        isActive: attributes.offer_active,
        isSponsored: attributes.offer_sponsored,
        isInStore: attributes.offer_in_store,
        isOnline: attributes.offer_online,
        couponCode: attributes.offer_coupon_code ?? '',
        minimumPurchaseThreshold: attributes.offer_min_purchase_threshold ?? 0,
      },
    }),
  };
};

/** The stores that only the app can pay have a row of their own. */
export const storeRow = (slug: string, audience: Audience) => {
  const category = findCategory(slug)!;
  const stores = storesOf(category).filter(store => slug === 'app-only' || !store.isSingleUse);
  return {
    component: 'CategoryStoresCarousel',
    data: {
      category: {
        id: String(category.id),
        name: categoryNameOf(category, audience.locale),
        slug,
        isHighlighted: Boolean(category.isHighlighted),
        resources: {
          storesUrl: `${audience.host}/directory/v1/categories/${slug}/stores_personalized?locale=${audience.locale}`,
        },
        stores: stores.slice(0, STORES_IN_A_ROW).map(store => feedStore(store, audience)),
      },
    },
  };
};

const feedProduct = (product: Product, audience: Audience) => ({
  id: product.id,
  name: productNameOf(product, audience.locale),
  url: productPageOf(product, audience.host),
  price: formatPrice(product.price, audience),
  sale: product.originalPrice
    ? {
        percentOff: `${Math.round((1 - product.price / product.originalPrice) * 100)}%`,
        originalPrice: formatPrice(product.originalPrice, audience),
      }
    : null,
  resources: { imageUrl: photoOf(product.id, audience.host) },
  merchant: {
    id: String(product.store.merchantId),
    name: product.store.name,
    isSingleUsePayment: Boolean(product.store.isSingleUse),
    affiliateNetwork: null,
  },
  store: { id: String(product.store.id), name: product.store.name },
});

const feedCollection = (collection: Collection, audience: Audience): object => {
  const { id, slug, source, wording, products, children } = collection;
  const prices = products.map(({ price }) => price);
  const header = {
    id: String(id),
    name: inLanguage(wording, audience.locale),
    slug,
    priceRange: [Math.min(...prices), Math.max(...prices)]
      .map(price => formatPrice(price, audience))
      .join(' - '),
    lastUpdated: null,
    source,
    position: id,
  };
  return children.length > 0
    ? {
        ...header,
        totalProductCount: String(products.length),
        collections: children.map(child => feedCollection(child, audience)),
      }
    : {
        ...header,
        totalProductCount: products.length,
        products: products.slice(0, PRODUCTS_IN_A_ROW).map(item => feedProduct(item, audience)),
      };
};

export const collectionRow = (slug: string, audience: Audience) => ({
  component: 'ProductCollectionCarousel',
  data: { productCollection: feedCollection(findCollection(slug)!, audience) },
});
