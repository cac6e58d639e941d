import { any, boolean, enums, never, nullable, number, optional, string, type } from 'superstruct';

import { VALID_LOCALE_CODES } from '#/core/constants/locales';
import { createCall, createScenario } from '../call';
import { ServerErrorScenario, UnauthorizedErrorScenario } from './sharedScenarios';

const nullableText = nullable(string());
const nullableFlag = nullable(boolean());

/** One store, as the store directory describes it. */
const storeResponseSchema = type({
  id: string(),
  type: enums(['stores']),
  attributes: type({
    name: string(),
    merchant_id: number(),
    permalink: nullableText,
    locale: nullable(enums(VALID_LOCALE_CODES)),
    slug: optional(string()),
    tin_dle_shop_url: optional(nullableText),
    merchant_outbound_url: optional(nullableText),
    in_store_only: optional(boolean()),
    shop_url: string(),
    has_locations: boolean(),
    offer_text: nullableText,
    offer_url: nullableText,
    offer_terms: nullableText,
    offer_cta_title: nullableText,
    offer_teaser: nullableText,
    offer_starts_at: nullableText,
    offer_ends_at: nullableText,
    offer_in_store: nullableFlag,
    offer_online: nullableFlag,
    offer_active: nullableFlag,
    offer_sponsored: nullableFlag,
    offer_affiliate_network: optional(nullableText),
    offer_coupon_code: optional(nullableText),
    offer_min_purchase_threshold: optional(nullable(number())),
    text_blurb: nullableText,
    description: nullableText,
    main_image_url: string(),
    logo_url: string(),
    new_logo_url: string(),
    featured_image_url: nullableText,
    banner_image_url: nullableText,
    coming_soon: boolean(),
    merchant_page: nullableFlag,
    highlight: nullable(any()),
    single_use_payment: boolean(),
    tier_level: nullableText,
    service: optional(boolean()),
    select_locations_only: optional(boolean()),
  }),
  location: optional(never()),
  relationships: optional(any()),
  links: optional(type({ location_url: string(), landing_page_url: string() })),
});

const StoreNotFoundScenario = createScenario({
  name: 'Store not found response',
  schema: any(),
  response: { status: 404, body: {} },
});

const exampleStore = {
  id: '20594',
  type: 'stores',
  attributes: {
    name: 'Example Store',
    merchant_id: 100_101,
    permalink: null,
    locale: 'en-US',
    slug: 'example-store',
    tin_dle_shop_url: 'https://stores.example.com/outbound/20594?publisher=tindle',
    merchant_outbound_url: 'https://affiliate.example.com/click?id=20594',
    in_store_only: false,
    shop_url: 'https://stores.example.com/outbound/20594?publisher=lumora',
    has_locations: true,
    offer_text: '20% off',
    offer_url: 'https://shop.example.com/offer',
    offer_terms: 'While stocks last',
    offer_cta_title: 'SHOP NOW',
    offer_teaser: 'This week only',
    offer_starts_at: '2022-11-15T08:00:57.000Z',
    offer_ends_at: '2030-11-30T08:00:00.000Z',
    offer_in_store: false,
    offer_online: true,
    offer_active: true,
    offer_sponsored: false,
    offer_affiliate_network: null,
    text_blurb: '',
    description: '',
    main_image_url: '//images.example.com/store.png',
    logo_url: '//images.example.com/logo.png',
    new_logo_url: '//images.example.com/new-logo.png',
    featured_image_url: null,
    banner_image_url: null,
    coming_soon: false,
    merchant_page: true,
    highlight: null,
    single_use_payment: false,
    tier_level: null,
    service: false,
    select_locations_only: false,
  },
};

export const getStore = createCall({
  name: 'Get Store',
  method: 'GET',
  url: 'v1/stores/:storeId',
  urlParamSchema: type({ storeId: string() }),
  scenarios: [
    createScenario({
      name: 'Success Response',
      primary: true,
      schema: type({ data: storeResponseSchema }),
      response: { status: 200, body: { data: exampleStore } },
    }),
    StoreNotFoundScenario,
    UnauthorizedErrorScenario,
    ServerErrorScenario,
  ],
});
