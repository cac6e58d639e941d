/*
 * Keeps a consumer's favourite shops and wishlists of products, and shapes them into the records
 * the app reads. The handlers find the consumer from the session, then read or change the held
 * favourites, and changes are made by assigning to those objects directly. Only ids and a few
 * details are stored with a favourite; names, prices and pictures are looked up again from the
 * shop data whenever a record is built. Adding goes through one function, whether or not a list is
 * named.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { ApiError } from '../../errors';
import { logoOf, photoOf, productPageOf } from '../../links';
import { audienceOf } from '../../records/audience';
import { countryOf, formatPrice, storeResource, type Audience } from '../../records/directory';
import { findProduct, productNameOf } from '../../shop/products';
import { findStore } from '../../shop/stores';
import type { Consumer } from '../../state/consumers';
import { timeFromNow } from '../../state/dates';
import { currencyOfCountry } from '../../state/money';
import { consumerOf } from '../../state/sessions';
import {
  addProduct,
  addShop,
  favouritesOf,
  findWishlist,
  newWishlist,
  STUCK_SHOP_ID,
  type FavouriteProduct,
  type Wishlist,
} from '../../state/shopping/favourites';

interface ByList {
  Params: { listId: string };
}

interface Favourite {
  type: 'SHOP' | 'PRODUCT';
  locale: string;
  attributes: { id?: string | number; shopId?: string | number; url?: string };
}

/** Words are in the language of the call, prices in the money of who asks. */
const audienceFor = (request: FastifyRequest, { countryCode }: Consumer) => {
  // Only the writes with a favourite in the body bring their own locale; without one, audienceOf
  // decides from the request alone.
  const { locale } = audienceOf(request, (request.body as Favourite | undefined)?.locale);
  // The language part is joined to the consumer's country: a call in "fr-FR" by a consumer in ES
  // gives "fr-ES", so French words with the prices of Spain.
  return audienceOf(request, `${locale.slice(0, 2)}-${countryCode}`);
};

const outOfOrder = () => new ApiError(500, 'internal_error');

/**
 * The name "fail" stages a server error. Callers run this before they store the name, so a failed
 * call leaves the lists unchanged.
 */
const listNameOf = ({ name }: { name: string }) => {
  if (name === 'fail') throw outOfOrder();
  return name;
};

/**
 * The keys stay present with null values, so a price has the same shape whether it is known or
 * not.
 */
const NO_PRICE = { amount: null, currencyCode: null, formattedPrice: null };

/**
 * Prices are held in cents, so 1250 gives an amount of 12.5. Zero counts as no price, just like
 * null or undefined.
 */
const priceOf = (cents: number | null | undefined, audience: Audience) =>
  cents
    ? {
        amount: cents / 100,
        currencyCode: currencyOfCountry(countryOf(audience)),
        formattedPrice: formatPrice(cents, audience),
      }
    : NO_PRICE;

const productRecord = (
  collectionId: string,
  { id, createdAt, url, shopId }: FavouriteProduct,
  audience: Audience,
) => {
  const { host } = audience;
  const product = findProduct(id);
  // A favourite may point to a product the catalogue doesn't know, for instance one saved by its
  // url. The store then comes from the shop id saved with it, and what can't be looked up is null
  // in the record.
  const store = product?.store ?? findStore(shopId ?? '');
  return {
    createdAt,
    type: 'PRODUCT',
    collectionId,
    entity: {
      id,
      name: product ? productNameOf(product, audience.locale) : null,
      url: url ?? productPageOf({ id }, host),
      imageUrl: product ? photoOf(id, host) : null,
      price: priceOf(product?.price, audience),
      originalPrice: priceOf(product?.originalPrice, audience),
      merchantId: store ? String(store.merchantId) : null,
      shopName: store?.name ?? null,
      shopId: store ? String(store.id) : null,
      shopImageUrl: store ? photoOf(store.id, host) : null,
      shopLogoUrl: store ? logoOf(store, host) : null,
      availability: product ? 'IN_STOCK' : null,
      affiliateNetwork: null,
    },
  };
};

/**
 * Gives a list of one record or none, so that callers can use flatMap and a shop whose store is
 * gone simply drops out.
 */
const shopRecord = (id: string, createdAt: string, audience: Audience) => {
  const store = findStore(id);
  if (!store) return [];
  const { attributes } = storeResource(store, audience);
  // The offer is an object only if there is an offer text; otherwise the empty value of that text
  // is passed on as it is.
  const entity = {
    id,
    url: attributes.shop_url,
    name: store.name,
    imageUrl: attributes.main_image_url,
    merchantId: store.merchantId,
    permalink: null,
    hasLocations: attributes.has_locations,
    locationsUrl: null,
    offer: attributes.offer_text && {
      text: attributes.offer_text,
      url: attributes.offer_url,
      terms: attributes.offer_terms,
      ctaTitle: attributes.offer_cta_title,
      teaser: attributes.offer_teaser,
      starts_at: attributes.offer_starts_at,
      ends_at: attributes.offer_ends_at,
      active: true,
    },
    textBlurb: null,
    description: attributes.description,
    logoUrl: attributes.new_logo_url,
    banner_image_url: attributes.banner_image_url,
    merchantPage: true,
    highlight: null,
    singleUsePayment: attributes.single_use_payment,
  };
  return [{ createdAt, type: 'SHOP', entity }];
};

/**
 * The list without a name is the default one. The total is summed in cents and divided once at the
 * end, which avoids rounding errors from adding fractions: 1999 and 501 give 25. Products that
 * can't be found or have no price count as zero.
 */
const listRecord = ({ products, ...list }: Wishlist) => ({
  ...list,
  isDefault: list.name === null,
  count: products.length,
  totalPrice: products.reduce((sum, { id }) => sum + (findProduct(id)?.price ?? 0), 0) / 100,
});

const addFavourite = (consumer: Consumer, request: FastifyRequest, list?: string) => {
  const { type, attributes } = request.body as Favourite;
  // Ids may arrive as numbers or as text and are stored as text, so that later comparisons hold. A
  // missing id stays undefined, as String would turn it into the word "undefined".
  const id = attributes.id === undefined ? undefined : String(attributes.id);
  if (type === 'SHOP') {
    // A shop must exist to be added. A product is not checked against the catalogue here, because
    // its record can be built without it.
    if (!id || !findStore(id)) throw new ApiError(422, 'invalid_object');
    // The first entry is there, since the store was found just above.
    return shopRecord(id, addShop(consumer, id).createdAt, audienceFor(request, consumer))[0];
  }
  // Any type other than SHOP is handled as a product. Without a list id, the wishlist is looked up
  // just as the plain delete route does it.
  const wishlist = findWishlist(consumer, list);
  const favourite = addProduct(consumer, wishlist, {
    id,
    url: attributes.url,
    shopId: attributes.shopId === undefined ? undefined : String(attributes.shopId),
  });
  return productRecord(wishlist.id, favourite, audienceFor(request, consumer));
};

/**
 * This changes the wishlist passed in. The update time moves even if the product was not in the
 * list, and no error is raised then.
 */
const removeProduct = (wishlist: Wishlist, id: string) => {
  wishlist.products = wishlist.products.filter(product => product.id !== id);
  wishlist.updatedAt = timeFromNow(0);
};

export const favourites = async (server: FastifyInstance) => {
  const favourite = '/favorite/v1/favorite';
  const collection = '/favorite/v1/collection';

  server.get(favourite, async request => {
    const consumer = consumerOf(request);
    const audience = audienceFor(request, consumer);
    const { shops, wishlists } = favouritesOf(consumer);
    // A product held in two wishlists appears twice, told apart by its collectionId.
    return {
      data: [
        ...shops.flatMap(({ id, createdAt }) => shopRecord(id, createdAt, audience)),
        ...wishlists.flatMap(({ id, products }) =>
          products.map(product => productRecord(id, product, audience)),
        ),
      ],
    };
  });
  server.post(favourite, async request => ({ data: addFavourite(consumerOf(request), request) }));
  server.delete<{ Body: Favourite }>(favourite, async request => {
    const consumer = consumerOf(request);
    // The assignment to shops below relies on this being the consumer's held object and not a
    // copy.
    const held = favouritesOf(consumer);
    const id = String(request.body.attributes.id);
    // Named lists keep theirs: the app moves a product by adding it to one and then calling this.
    if (request.body.type === 'PRODUCT') removeProduct(findWishlist(consumer), id);
    else if (id === STUCK_SHOP_ID) throw outOfOrder();
    else held.shops = held.shops.filter(shop => shop.id !== id);
    return {};
  });

  server.get(collection, async request => {
    const consumer = consumerOf(request);
    // A consumer with this behaviour can't load the overview of lists, though the other routes
    // here don't look at it.
    if (consumer.behaviour === 'consent-unavailable') throw outOfOrder();
    return { data: favouritesOf(consumer).wishlists.map(listRecord) };
  });
  server.post<{ Body: { name: string } }>(collection, async request => {
    const wishlist = newWishlist(listNameOf(request.body));
    favouritesOf(consumerOf(request)).wishlists.push(wishlist);
    return listRecord(wishlist);
  });
  server.patch<ByList & { Body: { name: string } }>(`${collection}/:listId`, async request => {
    const wishlist = findWishlist(consumerOf(request), request.params.listId);
    // The name is checked before it is assigned, so a refused name leaves both the old name and
    // the update time in place.
    wishlist.name = listNameOf(request.body);
    wishlist.updatedAt = timeFromNow(0);
    return listRecord(wishlist);
  });
  server.delete<ByList>(`${collection}/:listId`, async request => {
    const consumer = consumerOf(request);
    const wishlist = findWishlist(consumer, request.params.listId);
    const held = favouritesOf(consumer);
    // The list is matched as an object, not by id. The default list, whose name is null, survives
    // the filter, and the caller still gets the usual empty answer.
    held.wishlists = held.wishlists.filter(list => list !== wishlist || list.name === null);
    return {};
  });

  server.get<ByList>(`${collection}/:listId/favorite`, async request => {
    const consumer = consumerOf(request);
    const { id, products } = findWishlist(consumer, request.params.listId);
    const audience = audienceFor(request, consumer);
    return { data: products.map(product => productRecord(id, product, audience)) };
  });
  server.post<ByList>(`${collection}/:listId/favorite`, async request => ({
    data: addFavourite(consumerOf(request), request, request.params.listId),
  }));
  server.delete<ByList & { Body: Favourite }>(
    `${collection}/:listId/favorite`,
    async (request, reply) => {
      const wishlist = findWishlist(consumerOf(request), request.params.listId);
      // The product leaves this list alone; copies in other lists stay. The id is made text to
      // match the stored ones.
      removeProduct(wishlist, String(request.body.attributes.id));
      // Fastify sends a string as it stands, so it is turned into JSON by hand; without that, the
      // body would lack its quotes and not parse as JSON.
      return reply.type('application/json').send(JSON.stringify('Successfully deleted favorite'));
    },
  );
};
