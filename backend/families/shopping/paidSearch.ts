import type { FastifyInstance, FastifyRequest } from 'fastify';

import { hostOf, logoOf, photoOf, productPageOf, storePageOf } from '../../links';
import { queryOf } from '../../records/audience';
import { failIfAsked } from '../../shop/failures';
import { GOODS } from '../../shop/goods';
import { type Product, products } from '../../shop/products';
import { matcher } from '../../shop/search';
import { type Store, stores } from '../../shop/stores';
import { toMoney } from '../../state/money';

const advertisers = stores.filter(({ inStoreOnly }, index) => !inStoreOnly && index % 3 !== 1);

/** The ad networks know a merchant by a number of their own. */
const networkIdOf = (store: Store) => store.merchantId + 700_000;

const matches = (query: string, keywords: string[]) => matcher(query)(keywords.join(' '));

const searchOf = (request: FastifyRequest, queryKey: string, limitKey: string) => {
  const { [queryKey]: text = '', [limitKey]: limit = '3' } = queryOf(request);
  const query = String(text);
  failIfAsked('ads', query);
  return { query, limit: Number(limit), host: hostOf(request) };
};

const storeAdsFor = (request: FastifyRequest, queryKey: string) => {
  const { query, limit, host } = searchOf(request, queryKey, 'results-ps');
  const ads = advertisers
    .filter(({ name, categories, goods }) =>
      matches(query, [name, ...categories, ...goods.flatMap(kind => GOODS[kind].name)]),
    )
    .slice(0, limit)
    .map(store => ({
      store,
      url: storePageOf(store, host),
      imageUrl: logoOf(store, host),
      impressionUrl: `${host}/sponsored-search/impressions?store=${store.id}`,
    }));
  return { query, ads };
};

const priceOf = (cents: number) => ({ integral: cents, value: `$${toMoney(cents, '').amount}` });

const offerOf = (product: Product, host: string) => ({
  id: product.id,
  title: product.name,
  merchantId: networkIdOf(product.store),
  images: { image: [{ value: photoOf(product.id, host) }] },
  url: { value: productPageOf(product, host) },
  price: priceOf(product.price),
  originalPrice: priceOf(product.originalPrice ?? product.price),
  stock: 'IN',
});

/** Paid search, outside the company and at the affiliate host. */
export const paidSearch = async (server: FastifyInstance) => {
  server.get('/sponsored-search/is', async request => {
    const { query, ads } = storeAdsFor(request, 'qt');
    return {
      original_qt: query,
      paid_suggestions: ads.map(({ store, url, imageUrl, impressionUrl }) => ({
        adv_id: networkIdOf(store),
        term: store.name,
        click_url: url,
        image_url: imageUrl,
        impression_url: impressionUrl,
      })),
    };
  });
  server.get('/sponsored-search/impressions', async (_request, reply) => reply.code(204).send());

  server.get('/affiliate/sponsoredsearch', async request => {
    const { query, ads } = storeAdsFor(request, 'query');
    return {
      originalQt: query,
      stores: ads.map(({ store, ...addresses }) => ({
        ...addresses,
        storeId: String(store.id),
        term: store.name,
        source: 'local',
        name: store.name,
        merchantId: store.merchantId,
        singleUsePayment: Boolean(store.isSingleUse),
      })),
    };
  });

  server.get('/affiliate/sponsoredsearch/advertisers', async request => {
    const list = advertisers.map(store => ({
      networkMerchantId: String(networkIdOf(store)),
      storeId: store.id,
      merchantId: store.merchantId,
      singleUsePayment: Boolean(store.isSingleUse),
      name: store.name,
      logo: logoOf(store, hostOf(request)),
    }));
    return { storeSearch: list, productSearch: list };
  });

  server.get('/sponsored-products/services/catalog/v1/api/product', async request => {
    const { query, limit, host } = searchOf(request, 'keyword', 'results');
    const found = products.filter(
      ({ name, store }) => advertisers.includes(store) && matches(query, [name, store.name]),
    );
    // From the far end: what pays for its place is not what the search shows first anyway.
    const offer = found.toReversed().slice(0, limit);
    return { offers: { offer: offer.map(product => offerOf(product, host)) } };
  });
};
