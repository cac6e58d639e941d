import { logoOf, photoOf } from '../links';
import { childrenOf, storesOf, type Category } from '../state/categories';
import { timeFromNow } from '../state/dates';
import { instalmentCountOf } from '../state/instalmentCount';
import { distanceText, type ShopLocation } from '../state/locations';
import { currencyOfCountry } from '../state/money';
import type { Product } from '../state/products';
import type { Store } from '../state/stores';

/** Whom an answer of the store directory is for. */
export interface Audience {
  host: string;
  /** "en-AU"; decides currency and units. */
  locale: string;
}

export const countryOf = ({ locale }: Audience) => locale.slice(3, 5).toUpperCase() || 'US';

export const formatPrice = (cents: number, audience: Audience) =>
  new Intl.NumberFormat(audience.locale, {
    style: 'currency',
    currency: currencyOfCountry(countryOf(audience)),
    currencyDisplay: 'narrowSymbol',
  }).format(cents / 100);

/** Lists in answers are links to follow: they carry a query of their own, because the app adds to it. */
const listUrl = (path: string, { host, locale }: Audience) =>
  `${host}/directory/v1/${path}${path.includes('?') ? '&' : '?'}locale=${locale}`;

export const storeResource = (store: Store, audience: Audience, location?: ShopLocation) => {
  const { host, locale } = audience;
  const offer = store.offer || null;
  const shopUrl = `${host}/shop/stores/${store.id}?merchant_id=${store.merchantId}`;
  return {
    id: String(store.id),
    type: 'stores',
    attributes: {
      name: store.name,
      merchant_id: store.merchantId,
      permalink: null,
      locale,
      slug: store.slug,
      in_store_only: Boolean(store.inStoreOnly),
      shop_url: shopUrl,
      has_locations: Boolean(store.hasLocations),
      offer_text: offer && `${offer}% off`,
      offer_url: offer && shopUrl,
      offer_terms: offer && 'Not with other offers.',
      offer_cta_title: offer && 'SHOP NOW',
      offer_teaser: offer && 'For a few days only',
      offer_starts_at: offer && timeFromNow(-10),
      offer_ends_at: offer && timeFromNow(20),
      offer_in_store: offer && Boolean(store.hasLocations),
      offer_online: offer && !store.inStoreOnly,
      offer_active: offer && true,
      offer_sponsored: offer && false,
      offer_affiliate_network: null,
      offer_coupon_code: null,
      offer_min_purchase_threshold: null,
      text_blurb: null,
      description: `${store.name} is one of our favourites.`,
      main_image_url: photoOf(store.id, host),
      logo_url: logoOf(store, host),
      new_logo_url: logoOf(store, host),
      featured_image_url: photoOf(store.id, host),
      banner_image_url: photoOf(store.id, host),
      coming_soon: false,
      merchant_page: true,
      highlight: null,
      single_use_payment: Boolean(store.isSingleUse),
      tier_level: null,
      service: store.categories.includes('services'),
      select_locations_only: false,
    },
    ...(location && {
      relationships: { locations: { data: { type: 'locations', id: location.id } } },
    }),
  };
};

export const locationResource = (location: ShopLocation, audience: Audience) => ({
  id: location.id,
  type: 'locations',
  attributes: {
    shop_name: location.store.name,
    full_address: location.fullAddress,
    latitude: location.latitude,
    longitude: location.longitude,
    distance_to_user: distanceText(location.kilometres, countryOf(audience)),
  },
  relationships: { store: { data: { type: 'stores', id: String(location.store.id) } } },
});

const relationshipsOf = (category: Category, audience: Audience) => {
  const stores = storesOf(category).map(({ id }) => ({ type: 'stores', id: String(id) }));
  const children = childrenOf(category).map(({ id }) => ({ type: 'categories', id: String(id) }));
  return {
    stores: { links: { related: listUrl(`categories/${category.slug}/stores`, audience) } },
    featured_stores: {
      links: { related: listUrl(`categories/${category.slug}/stores?featured=true`, audience) },
    },
    top_products: {
      links: { related: listUrl(`categories/${category.slug}/products`, audience) },
    },
    top_stores: { data: stores.slice(0, 10), meta: { included: true } },
    top_store_categories: { data: [], meta: { included: true } },
    children: { data: children, meta: { included: true } },
  };
};

export const categoryResource = (category: Category, audience: Audience) => ({
  id: String(category.id),
  type: 'categories',
  attributes: {
    name: category.name,
    slug: category.slug,
    parent_id: category.parentId,
    meta_title: null,
    meta_description: null,
    page_title: null,
    page_description: null,
    highlighted: Boolean(category.isHighlighted),
    position: category.id,
    pinned: false,
    banner_image_url: null,
    main_image_url: photoOf(category.name, audience.host),
    is_collection: false,
    sponsored: false,
  },
  relationships: relationshipsOf(category, audience),
  links: { self: `${audience.host}/shop/categories/${category.slug}` },
});

/** The same categories as entries of the app's menu. */
export const navigationResource = (category: Category, audience: Audience) => {
  const { children, ...relationships } = relationshipsOf(category, audience);
  return {
    id: String(category.id),
    type: 'navigation_items',
    attributes: {
      title: category.name,
      category_id: category.id,
      link: null,
      slug: category.slug,
      parent_id: category.parentId,
      bold: Boolean(category.isHighlighted),
      color: { name: null, hex_code: null },
      row: category.id,
      updated_at: timeFromNow(-30),
    },
    relationships: {
      ...relationships,
      sub_navigation_items: {
        data: children.data.map(({ id }) => ({ type: 'navigation_items', id })),
      },
    },
  };
};

export const productResource = (product: Product, audience: Audience) => {
  const { host } = audience;
  const { store, price, originalPrice } = product;
  return {
    id: product.id,
    type: 'products',
    attributes: {
      id: product.id,
      name: product.name,
      link_to_merchant: `${host}/shop/products/${product.id}`,
      merchant_logo_url: logoOf(store, host),
      new_merchant_logo_url: logoOf(store, host),
      price: (price / 100).toFixed(2),
      price_formatted: formatPrice(price, audience),
      price_installment_formatted: formatPrice(
        Math.round(price / instalmentCountOf({ countryCode: countryOf(audience) })),
        audience,
      ),
      original_price: originalPrice && originalPrice / 100,
      original_price_formatted: originalPrice && formatPrice(originalPrice, audience),
      in_stock: true,
      store_id: store.id,
      store_name: store.name,
      updated_at: timeFromNow(-1),
      main_image_url: photoOf(product.id, host),
      merchant_name: store.name,
      merchant_id: store.merchantId,
      merchant_single_use_payment: Boolean(store.isSingleUse),
      affiliate_network: null,
    },
  };
};
