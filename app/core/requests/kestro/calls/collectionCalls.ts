import {
  array,
  boolean,
  enums,
  literal,
  nullable,
  number,
  optional,
  string,
  tuple,
  type,
  union,
} from 'superstruct';

import { createCall, createScenario } from '../call';
import { exampleCollectionAnswer, exampleRecommendedAnswer } from './collectionExamples';
import { ServerErrorScenario, UnauthorizedErrorScenario } from './sharedScenarios';

const references = optional(array(type({ type: string(), id: string() })));

const productCollectionResponseSchema = type({
  id: string(),
  type: string(),
  attributes: type({
    name: string(),
    slug: string(),
    parent_id: nullable(union([number(), string()])),
    position: number(),
    price_range: nullable(string()),
    total_product_count: number(),
    source: nullable(enums(['curated', 'personalized', 'sponsored'])),
    last_updated: nullable(string()),
  }),
  relationships: type({
    children: type({ data: references, meta: optional(type({ included: boolean() })) }),
    top_products: type({ data: references }),
  }),
});

const productResponseSchema = type({
  id: string(),
  type: string(),
  attributes: type({
    id: string(),
    name: string(),
    link_to_merchant: string(),
    merchant_logo_url: string(),
    new_merchant_logo_url: string(),
    price: string(),
    price_formatted: optional(nullable(string())),
    original_price_formatted: nullable(string()),
    in_stock: boolean(),
    store_id: number(),
    updated_at: string(),
    main_image_url: string(),
    merchant_name: string(),
    merchant_id: number(),
    merchant_single_use_payment: optional(boolean()),
    price_installment_formatted: optional(nullable(string())),
    original_price: optional(nullable(number())),
    affiliate_network: optional(nullable(string())),
  }),
});

const includedSchema = optional(
  array(union([productCollectionResponseSchema, productResponseSchema])),
);

const productCollectionBySlugAPIResponse = type({
  data: productCollectionResponseSchema,
  included: includedSchema,
});

const recommendedProductCollectionsAPIResponse = type({
  data: array(productCollectionResponseSchema),
  included: includedSchema,
  meta: type({ total: number() }),
});

export const getCollectionBySlug = createCall({
  name: 'Get a single collection for the given slug',
  method: 'GET',
  url: 'v2/collections/:slug',
  urlParamSchema: type({ slug: string() }),
  scenarios: [
    createScenario({
      name: 'Success Response',
      primary: true,
      schema: productCollectionBySlugAPIResponse,
      response: { status: 200, body: exampleCollectionAnswer },
    }),
    UnauthorizedErrorScenario,
    ServerErrorScenario,
  ],
});

export const getRecommendedCollections = createCall({
  name: 'Get recommended product collections',
  method: 'GET',
  url: 'v2/collections/recommended',
  urlQuerySchema: type({ include: tuple([literal('top_products')]) }),
  scenarios: [
    createScenario({
      name: 'Success Response',
      primary: true,
      schema: recommendedProductCollectionsAPIResponse,
      response: { status: 200, body: exampleRecommendedAnswer },
    }),
    UnauthorizedErrorScenario,
    ServerErrorScenario,
  ],
});
