/*
 * Draws SVG pictures on request. Routes are made in loops over `OF_A_STORE` and `FRAMES`, so a new
 * entry in either brings its own route. The first kind insists on a known store; the second
 * accepts whatever id it is given.
 */
import type { FastifyInstance, FastifyReply } from 'fastify';

import { notFound } from '../../errors';
import type { PictureShape } from '../../links';
import { findCategory } from '../../shop/categories';
import { collections, findCollection } from '../../shop/collections';
import { drawGiftLogo, drawLogo, drawWordmark } from '../../shop/pictures/logos';
import { drawProduct } from '../../shop/pictures/productPicture';
import { drawScene, FRAMES } from '../../shop/pictures/scene';
import { drawStorefrontTile } from '../../shop/pictures/storefrontTile';
import { findProduct } from '../../shop/products';
import { findStore } from '../../shop/stores';

interface BySubject {
  Params: { id: string };
}

/**
 * The same text gets the same theme each time, as long as the collections stay as they are. `ab`
 * sums to 97 + 98 = 195, which among four collections would pick index 3.
 */
const anyTheme = (text: string) =>
  collections[
    Array.from(text).reduce((sum, sign) => sum + sign.charCodeAt(0), 0) % collections.length
  ];

/**
 * The order of look-ups settles an id that several kinds share: product, store, category, then
 * collection.
 */
const draw = (subject: string, shape: PictureShape) => {
  const product = findProduct(subject);
  if (product) return drawProduct(product, FRAMES[shape].width, FRAMES[shape].height);
  const theme =
    findStore(subject) ?? findCategory(subject) ?? findCollection(subject) ?? anyTheme(subject);
  return drawScene(theme, shape, theme.id);
};

const OF_A_STORE = { logos: drawLogo, wordmarks: drawWordmark, tiles: drawStorefrontTile };

const send = (reply: FastifyReply, picture: string) =>
  reply.type('image/svg+xml').header('cache-control', 'max-age=600').send(picture);

/** Draws what the shops would have photographed. */
export const pictures = async (server: FastifyInstance) => {
  server.get('/pictures/logos/gift.svg', async (_, reply) => send(reply, drawGiftLogo()));
  for (const [folder, drawOne] of Object.entries(OF_A_STORE)) {
    server.get<BySubject>(`/pictures/${folder}/:id.svg`, async ({ params }, reply) => {
      const store = findStore(params.id);
      if (!store) throw notFound('store');
      return send(reply, drawOne(store));
    });
  }
  for (const shape of Object.keys(FRAMES) as PictureShape[]) {
    server.get<BySubject>(`/pictures/${shape}/:id.svg`, async ({ params }, reply) =>
      send(reply, draw(params.id, shape)),
    );
  }
};
