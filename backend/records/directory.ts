import { logoOf, pictureOf, productPageOf, storePageOf, wordmarkOf } from '../links';
import { describeStore } from '../shop/descriptions';
import { distanceText, type ShopLocation } from '../shop/locations';
import { offerOf } from '../shop/offers';
import { productNameOf, type Product } from '../shop/products';
import type { Store } from '../shop/stores';
import { timeFromNow } from '../state/dates';
import { currencyOfCountry } from '../state/money';
import { instalmentCountOf } from '../state/orders/instalmentCount';

/** Whom an answer of the store directory is for. */
export interface Audience {
  host: string;
  /** "en-AU"; decides currency and units. */
  locale: string;
}

export const countryOf = ({ locale }: Audience) => locale.slice(3, 5).toUpperCase() || 'US';

const merchantIdFor = (store: Store, audience: Audience) =>
  store.merchantIdsAbroad?.[countryOf(audience)] ?? store.merchantId;

const formats = new Map<string, Intl.NumberFormat>();

export const formatPrice = (cents: number, audience: Audience) => {
  const format =
    formats.get(audience.locale) ??
    new Intl.NumberFormat(audience.locale, {
      style: 'currency',
      currency: currencyOfCountry(countryOf(audience)),
      currencyDisplay: 'narrowSymbol',
    });
  formats.set(audience.locale, format);
  return format.format(cents / 100);
};

export const storeResource = (store: Store, audience: Audience, location?: ShopLocation) => {
  const { host, locale } = audience;
  const offer = offerOf(store, locale);
  const shopUrl = storePageOf(store, host, locale);
  return {
    id: String(store.id),
    type: 'stores',
    attributes: {
      name: store.name,
      merchant_id: merchantIdFor(store, audience),
      permalink: null,
      locale,
      slug: store.slug,
      in_store_only: Boolean(store.inStoreOnly),
      shop_url: shopUrl,
      has_locations: Boolean(store.hasLocations),
      offer_text: offer?.text ?? null,
      offer_url: offer ? shopUrl : null,
      offer_terms: offer?.terms ?? null,
      offer_cta_title: offer?.callToAction ?? null,
      offer_teaser: offer?.teaser ?? null,
      offer_starts_at: offer?.startsAt ?? null,
      offer_ends_at: offer?.endsAt ?? null,
      offer_in_store: offer?.isInStore ?? null,
      offer_online: offer?.isOnline ?? null,
      offer_active: offer ? true : null,
      offer_sponsored: offer ? false : null,
      offer_affiliate_network: null,
      offer_coupon_code: offer?.code ?? null,
      offer_min_purchase_threshold: offer?.minimumPurchase ?? null,
      text_blurb: null,
      description: describeStore(store, locale),
      main_image_url: pictureOf(store.id, 'square', host),
      logo_url: wordmarkOf(store, host),
      new_logo_url: logoOf(store, host),
      featured_image_url: pictureOf(store.id, 'wide', host),
      banner_image_url: pictureOf(store.id, 'wide', host),
      coming_soon: false,
      merchant_page: true,
      highlight: null,
      single_use_payment: Boolean(store.isSingleUse),
      tier_level: store.tierLevel ?? null,
      service: store.categories.includes('services'),
      select_locations_only: Boolean(store.selectLocationsOnly),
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
    distance_to_user: distanceText(location.kilometres, audience.locale),
  },
  relationships: { store: { data: { type: 'stores', id: String(location.store.id) } } },
});

export const productResource = (product: Product, audience: Audience) => {
  const { host, locale } = audience;
  const { store, price, originalPrice } = product;
  return {
    id: product.id,
    type: 'products',
    attributes: {
      id: product.id,
      name: productNameOf(product, locale),
      link_to_merchant: productPageOf(product, host, locale),
      merchant_logo_url: logoOf(store, host),
      new_merchant_logo_url: logoOf(store, host),
      price: (price / 100).toFixed(2),
      price_formatted: formatPrice(price, audience),
      price_installment_formatted: formatPrice(
        Math.round(price / instalmentCountOf({ countryCode: countryOf(audience) })),
        audience,
      ),
      original_price: originalPrice ? originalPrice / 100 : null,
      original_price_formatted: originalPrice ? formatPrice(originalPrice, audience) : null,
      in_stock: true,
      store_id: store.id,
      store_name: store.name,
      updated_at: timeFromNow(-1),
      main_image_url: pictureOf(product.id, 'square', host),
      merchant_name: store.name,
      merchant_id: merchantIdFor(store, audience),
      merchant_single_use_payment: Boolean(store.isSingleUse),
      affiliate_network: null,
    },
  };
};
