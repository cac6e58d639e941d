import {
  any,
  array,
  boolean,
  literal,
  nullable,
  number,
  optional,
  string,
  type,
  union,
} from 'superstruct';

import { createCall, createScenario } from '../call';
import { UnauthorizedErrorScenario } from './sharedScenarios';

const nullableText = nullable(string());

export const productWishlistSchema = type({
  id: string(),
  /** The default list has no name. */
  name: nullableText,
  totalPrice: number(),
  count: number(),
  isDefault: boolean(),
  createdAt: string(),
  updatedAt: string(),
});

const priceSchema = type({
  amount: nullable(number()),
  currencyCode: optional(nullableText),
  formattedPrice: nullableText,
});

const favoriteProductEntitySchema = type({
  id: string(),
  name: nullableText,
  url: string(),
  imageUrl: nullableText,
  price: priceSchema,
  originalPrice: priceSchema,
  merchantId: nullableText,
  shopName: nullableText,
  shopId: nullableText,
  shopImageUrl: nullableText,
  shopLogoUrl: nullableText,
  availability: nullableText,
  affiliateNetwork: nullableText,
});

export const favoriteProductSchema = type({
  createdAt: string(),
  type: literal('PRODUCT'),
  collectionId: string(),
  entity: favoriteProductEntitySchema,
});

const DEFAULT_LIST_ID = '1d0f9f0e-6a0b-4a55-9d3c-0d7a0f6b1a01';

const exampleList = (id: string, name: string | null, count: number, totalPrice: number) => ({
  id,
  name,
  totalPrice,
  count,
  isDefault: name === null,
  createdAt: '2023-05-02T04:11:09.120331Z',
  updatedAt: '2023-05-02T04:11:09.120338Z',
});

const exampleFavourite = (index: number) => ({
  createdAt: '2023-05-02T04:11:09.120Z',
  type: 'PRODUCT',
  collectionId: DEFAULT_LIST_ID,
  entity: {
    id: `0f${index}e1d2c3b4a5968778695a4b3c2d1e0`,
    name: `Product ${index}`,
    url: `https://shop.example.com/products/${index}`,
    imageUrl: `https://images.example.com/products/${index}.png`,
    price: { amount: 20 * index, currencyCode: 'AUD', formattedPrice: `$${20 * index}.00` },
    originalPrice: { amount: null, currencyCode: null, formattedPrice: null },
    merchantId: '1001',
    shopName: 'Example Store',
    shopId: '20594',
    shopImageUrl: '//images.example.com/store.png',
    shopLogoUrl: '//images.example.com/logo.png',
    availability: index === 1 ? 'IN_STOCK' : null,
    affiliateNetwork: null,
  },
});

/** The answer to a new list and to a new name. */
const listScenarios = [
  createScenario({
    name: 'Success Response',
    primary: true,
    schema: productWishlistSchema,
    response: {
      status: 200,
      body: exampleList('1d0f9f0e-6a0b-4a55-9d3c-0d7a0f6b1a02', 'Summer', 0, 0),
    },
  }),
  UnauthorizedErrorScenario,
];

const listIdParam = type({ listId: string() });
const localeQuery = type({ locale: string() });

export const getFavoriteProductLists = createCall({
  name: 'Get Favourite Product Wishlists',
  method: 'GET',
  url: 'favorite/v1/collection',
  urlQuerySchema: localeQuery,
  scenarios: [
    createScenario({
      name: 'Success Response',
      primary: true,
      schema: type({ data: array(productWishlistSchema) }),
      response: {
        status: 200,
        body: {
          data: [
            exampleList(DEFAULT_LIST_ID, null, 26, 819.16),
            exampleList('1d0f9f0e-6a0b-4a55-9d3c-0d7a0f6b1a02', 'Summer', 0, 0),
            exampleList('1d0f9f0e-6a0b-4a55-9d3c-0d7a0f6b1a03', 'Gifts', 1, 20),
          ],
        },
      },
    }),
    UnauthorizedErrorScenario,
  ],
});

export const postProductWishlist = createCall({
  name: 'Post Product Wishlist',
  method: 'POST',
  url: 'favorite/v1/collection',
  requestSchema: type({ name: string(), locale: string() }),
  scenarios: listScenarios,
});

export const patchProductWishlist = createCall({
  name: 'Patch Product Wishlist',
  method: 'PATCH',
  url: 'favorite/v1/collection/:listId',
  urlParamSchema: listIdParam,
  requestSchema: type({ name: string(), locale: string() }),
  scenarios: listScenarios,
});

export const deleteProductWishlist = createCall({
  name: 'Delete Product Wishlist',
  method: 'DELETE',
  url: 'favorite/v1/collection/:listId',
  urlParamSchema: listIdParam,
  requestSchema: localeQuery,
  scenarios: [
    createScenario({
      name: 'Success Response',
      primary: true,
      schema: any(),
      response: { status: 200, body: {} },
    }),
    UnauthorizedErrorScenario,
  ],
});

export const getFavoriteProductWishlistItems = createCall({
  name: 'Get Favourite Product Wishlist',
  method: 'GET',
  url: 'favorite/v1/collection/:listId/favorite',
  urlParamSchema: listIdParam,
  urlQuerySchema: localeQuery,
  scenarios: [
    createScenario({
      name: 'Success Response',
      primary: true,
      schema: type({ data: array(favoriteProductSchema) }),
      response: { body: { data: [1, 2, 3].map(exampleFavourite) } },
    }),
    UnauthorizedErrorScenario,
  ],
});

export const postProductFavorite = createCall({
  name: 'Post Product Favourites',
  method: 'POST',
  url: 'favorite/v1/collection/:listId/favorite',
  urlParamSchema: listIdParam,
  requestSchema: type({
    type: literal('PRODUCT'),
    locale: string(),
    /** `id` for a product of the shop directory, the others for a page met in the in-app browser. */
    attributes: type({
      id: optional(string()),
      shopId: optional(union([string(), number()])),
      url: optional(string()),
      html: optional(string()),
    }),
  }),
  scenarios: [
    createScenario({
      name: 'Success Response',
      primary: true,
      schema: type({ data: favoriteProductSchema }),
      response: { status: 200, body: { data: exampleFavourite(1) } },
    }),
    UnauthorizedErrorScenario,
    createScenario({
      name: 'Error Response - Favorites Limit Reached',
      schema: type({
        metadata: type({ limit: nullable(number()) }),
        id: literal('MAX_NUM_FAVORITES'),
        message: literal('Maximum number of favorites reached.'),
      }),
      response: {
        status: 409,
        body: {
          metadata: { limit: 200 },
          id: 'MAX_NUM_FAVORITES',
          message: 'Maximum number of favorites reached.',
        },
      },
    }),
  ],
});

export const deleteFavoriteProductFromWishlist = createCall({
  name: 'Delete Favourite Product From Wishlist',
  method: 'DELETE',
  url: 'favorite/v1/collection/:listId/favorite',
  urlParamSchema: listIdParam,
  requestSchema: type({
    type: literal('PRODUCT'),
    locale: string(),
    attributes: type({ id: string() }),
  }),
  scenarios: [
    createScenario({
      name: 'Success Response',
      primary: true,
      schema: string(),
      response: { status: 200, body: 'Successfully deleted favorite' },
    }),
    UnauthorizedErrorScenario,
  ],
});
