import type { FastifyInstance, FastifyRequest } from 'fastify';

import { notFound } from '../../errors';
import { photoOf } from '../../links';
import { audienceOf } from '../../records/audience';
import { categoryResource, storeResource } from '../../records/directory';
import { findCategory } from '../../state/categories';
import { timeFromNow } from '../../state/dates';
import { TIERS } from '../../state/loyalty';
import { consumerOf } from '../../state/sessions';
import { stores, type Store } from '../../state/stores';

const EVENTS = [
  { id: '1', title: 'Spring at home', slug: 'home', onHome: true },
  { id: '2', title: 'Run further', slug: 'sport', onHome: true },
  { id: '3', title: 'New in beauty', slug: 'beauty', onHome: false },
];

const GIFT_CARDS = ['Harbour cinema', 'Corner bakery', 'Green garden'];

const withOffer = stores.filter(({ offer }) => offer);

/** A store's offer bears the store's id. */
const offerResource = ({ id, offer }: Store) => ({
  id: String(id),
  type: 'offers',
  attributes: {
    store_id: id,
    teaser: `${offer}% off`,
    text: `${offer}% off everything`,
    starts_at: timeFromNow(-10),
    ends_at: timeFromNow(20),
    expired: false,
    terms: 'Not with other offers.',
    coupon_code: `SAVE${offer}`,
    min_purchase_threshold: 50,
  },
});

const giftCards = (request: FastifyRequest) => {
  const { host } = audienceOf(request);
  return {
    data: GIFT_CARDS.map((name, index) => ({
      id: String(index + 1),
      type: 'gift_cards',
      links: { self: `${host}/shop/gift-cards/${index + 1}` },
      attributes: {
        name,
        tier_level: TIERS[index].tierName,
        imageUrl: photoOf(name, host),
        supplier: 'local',
      },
    })),
  };
};

export const directoryOffers = async (server: FastifyInstance) => {
  server.get('/v1/promotional_events', async request => {
    const audience = audienceOf(request);
    const categoryOf = ({ slug }: (typeof EVENTS)[number]) => findCategory(slug)!;
    return {
      data: EVENTS.map(event => ({
        id: event.id,
        type: 'promotional_events',
        attributes: {
          title: event.title,
          url: '',
          mobile_image_url: photoOf(event.title, audience.host),
          display_category_ids: [categoryOf(event).id],
          display_on_home_page: event.onHome,
        },
        relationships: {
          category: { data: { type: 'categories', id: String(categoryOf(event).id) } },
        },
      })),
      included: EVENTS.map(event => categoryResource(categoryOf(event), audience)),
    };
  });

  server.get('/v1/gift_cards', async request => giftCards(request));
  server.get('/v1/gift_cards/personalized', async request => {
    consumerOf(request);
    return giftCards(request);
  });

  server.get('/v1/offers', async request => ({
    data: withOffer.map(offerResource),
    included: withOffer.map(store => storeResource(store, audienceOf(request))),
  }));
  server.get<{ Params: { id: string } }>('/v1/offers/:id', async request => {
    const store = withOffer.find(({ id }) => String(id) === request.params.id);
    if (!store) throw notFound('offer');
    return { data: offerResource(store), included: [storeResource(store, audienceOf(request))] };
  });
};
