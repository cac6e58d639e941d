import { I18n } from '#/core/i18n/I18n';
import { noteChange } from '#/core/requests/freshness';
import { mobileApiProxyClient as client } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { PRODUCT_FAVORITE } from '../constants';
import { productFavoriteFromResponse } from '../fromResponse';

export type ProductAttributes = Parameters<typeof client.postProductFavorite>[0]['attributes'];

export const fetchWishlists = async () =>
  (await client.getFavoriteProductLists({ locale: I18n.currentLocale() })).data.data;

export const createWishlist = async (name: string) =>
  (await client.postProductWishlist({ name, locale: I18n.currentLocale() })).data;

export const renameWishlist = (listId: string, name: string) =>
  client.patchProductWishlist({ listId, name, locale: I18n.currentLocale() });

const changing = <Answer>(sent: Promise<Answer>) => sent.finally(() => noteChange('favorites'));

export const deleteWishlist = (listId: string) =>
  changing(client.deleteProductWishlist({ listId, locale: I18n.currentLocale() }));

const productIn = <Attributes>(listId: string, attributes: Attributes) =>
  ({ listId, locale: I18n.currentLocale(), type: PRODUCT_FAVORITE, attributes }) as const;

export const addToWishlist = async (listId: string, attributes: ProductAttributes) =>
  productFavoriteFromResponse(
    (await changing(client.postProductFavorite(productIn(listId, attributes)))).data.data,
  );

export const removeFromWishlist = (listId: string, id: string) =>
  changing(client.deleteFavoriteProductFromWishlist(productIn(listId, { id })));
