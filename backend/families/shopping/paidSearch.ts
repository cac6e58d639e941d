import type { FastifyInstance } from 'fastify';

import { hostOf, logoOf, photoOf } from '../../links';
import { toMoney } from '../../state/money';
import { products } from '../../state/products';
import { stores } from '../../state/stores';

const advertisers = stores.slice(0, 6);

const found = (query = '') =>
  advertisers.filter(({ name, categories }) =>
    `${name} ${categories.join(' ')}`.toLowerCase().includes(query.toLowerCase()),
  );

/** Paid search, outside the company and at the affiliate host. */
export const paidSearch = async (server: FastifyInstance) => {
  server.get<{ Querystring: { qt: string; 'results-ps'?: string } }>(
    '/sponsored-search/is',
    async request => {
      const { qt, 'results-ps': limit = '3' } = request.query;
      const host = hostOf(request);
      return {
        original_qt: qt,
        paid_suggestions: found(qt)
          .slice(0, Number(limit))
          .map(store => ({
            adv_id: store.merchantId,
            term: store.name,
            click_url: `${host}/shop/stores/${store.id}?ad=1`,
            image_url: logoOf(store, host),
            impression_url: `${host}/ads/ddm/activity/${store.id}?ad=1`,
          })),
      };
    },
  );

  server.get<{ Querystring: { query: string } }>('/affiliate/sponsoredsearch', async request => {
    const host = hostOf(request);
    return {
      originalQt: request.query.query,
      stores: found(request.query.query).map(store => ({
        storeId: String(store.id),
        term: store.name,
        url: `${host}/shop/stores/${store.id}?ad=1`,
        imageUrl: logoOf(store, host),
        source: 'local',
        name: store.name,
        merchantId: store.merchantId,
        singleUsePayment: Boolean(store.isSingleUse),
        impressionUrl: `${host}/ads/ddm/activity/${store.id}?ad=1`,
      })),
    };
  });
  server.get('/affiliate/sponsoredsearch/advertisers', async request => {
    const list = advertisers.map(store => ({
      storeId: String(store.id),
      merchantId: store.merchantId,
      isSingleUseCardStore: Boolean(store.isSingleUse),
      name: store.name,
      logo: logoOf(store, hostOf(request)),
    }));
    return {
      storeSearch: list.map(store => ({ ...store, avd_id: String(store.merchantId) })),
      productSearch: list.map(store => ({ ...store, networkMerchantId: String(store.merchantId) })),
    };
  });

  server.get<{ Querystring: { keyword: string; results?: string } }>(
    '/sponsored-products/services/catalog/v1/api/product',
    async request => {
      const { keyword, results = '10' } = request.query;
      const host = hostOf(request);
      const price = (cents: number) => ({
        integral: cents,
        value: `$${toMoney(cents, '').amount}`,
      });
      return {
        offers: {
          offer: products
            .filter(({ name }) => name.toLowerCase().includes(keyword.toLowerCase()))
            .slice(0, Number(results))
            .map(product => ({
              id: product.id,
              title: product.name,
              merchantId: product.store.merchantId,
              images: { image: [{ value: photoOf(product.id, host) }] },
              url: { value: `${host}/shop/products/${product.id}` },
              price: price(product.price),
              originalPrice: price(product.originalPrice ?? product.price),
              stock: 'IN',
            })),
        },
      };
    },
  );
};
