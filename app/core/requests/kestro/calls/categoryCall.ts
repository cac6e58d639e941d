import {
  any,
  array,
  boolean,
  enums,
  literal,
  nullable,
  number,
  optional,
  string,
  type,
} from 'superstruct';

import { createCall, createScenario } from '../call';
import { exampleCategoryAnswer } from './categoryExample';
import { ServerErrorScenario, UnauthorizedErrorScenario } from './sharedScenarios';

/** References of an item to others of one type, which stand in the answer's `included`. */
const zRelationshipSchema = <Type extends string>(itemType: Type) =>
  type({
    data: optional(array(type({ type: literal(itemType), id: string() }))),
    links: optional(type({ related: string(), personalized: optional(string()) })),
    meta: optional(type({ included: boolean() })),
  });

const nullableText = nullable(string());

const categoryResponseSchema = type({
  id: string(),
  type: enums(['categories']),
  attributes: type({
    name: string(),
    slug: string(),
    parent_id: nullable(number()),
    meta_title: nullableText,
    meta_description: nullableText,
    page_title: nullableText,
    page_description: nullableText,
    highlighted: boolean(),
    position: number(),
    pinned: optional(boolean()),
    banner_image_url: nullableText,
    is_collection: boolean(),
    sponsored: boolean(),
  }),
  relationships: type({
    sub_navigation_items: optional(zRelationshipSchema('navigation_items')),
    stores: optional(zRelationshipSchema('stores')),
    top_store_categories: optional(zRelationshipSchema('store_category')),
    top_stores: optional(zRelationshipSchema('stores')),
    featured_stores: optional(zRelationshipSchema('stores')),
    children: optional(zRelationshipSchema('categories')),
    top_products: optional(zRelationshipSchema('products')),
  }),
  links: type({ self: string() }),
});

const CategoryNotFoundScenario = createScenario({
  name: 'Category not found response',
  schema: any(),
  response: { status: 404, body: {} },
});

export const getCategory = createCall({
  name: 'Get Category',
  method: 'GET',
  url: 'v1/categories/:slug',
  urlParamSchema: type({ slug: string() }),
  scenarios: [
    createScenario({
      name: 'Success Response',
      primary: true,
      schema: type({
        data: categoryResponseSchema,
        included: optional(array(categoryResponseSchema)),
      }),
      response: { status: 200, body: exampleCategoryAnswer },
    }),
    CategoryNotFoundScenario,
    UnauthorizedErrorScenario,
    ServerErrorScenario,
  ],
});
