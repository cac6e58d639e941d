import type { FastifyInstance, FastifyRequest } from 'fastify';

import { notFound } from '../../errors';
import { pictureOf, storePageOf } from '../../links';
import { audienceOf } from '../../records/audience';
import { categoryResource } from '../../records/categories';
import { storeResource, type Audience } from '../../records/directory';
import { findCategory } from '../../shop/categories';
import { offerOf } from '../../shop/offers';
import { stores, type Store } from '../../shop/stores';
import { inLanguage, type Wording } from '../../shop/wording';
import { TIERS } from '../../state/loyalty';
import { consumerOf } from '../../state/sessions';

const EVENTS: { id: string; title: Wording; slug: string; onHome: boolean }[] = [
  {
    id: '1',
    title: [
      'A fresh start at home',
      'Du neuf à la maison',
      'Aria nuova in casa',
      'Renueva tu casa',
    ],
    slug: 'home',
    onHome: true,
  },
  {
    id: '2',
    title: ['Run further', 'Courez plus loin', 'Corri più lontano', 'Corre más lejos'],
    slug: 'sport',
    onHome: true,
  },
  {
    id: '3',
    title: ['New in beauty', 'Nouveautés beauté', 'Novità di bellezza', 'Novedades de belleza'],
    slug: 'beauty',
    onHome: false,
  },
];

const GIFT_CARDS = ['Harbour cinema', 'Corner bakery', 'Green garden'];

const withOffer = stores.filter(({ offer }) => offer);

/** A store's offer bears the store's id. */
const offerResource = (store: Store, { host, locale }: Audience) => {
  const offer = offerOf(store, locale)!;
  return {
    id: String(store.id),
    type: 'offers',
    attributes: {
      store_id: store.id,
      teaser: offer.teaser,
      text: offer.text,
      amount: String(offer.percent),
      exclusive: Boolean(store.isSingleUse),
      in_store: offer.isInStore,
      online: offer.isOnline,
      url: storePageOf(store, host, locale),
      starts_at: offer.startsAt,
      ends_at: offer.endsAt,
      expired: false,
      terms: offer.terms,
      coupon_code: offer.code,
      min_purchase_threshold: offer.minimumPurchase,
    },
  };
};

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
        imageUrl: pictureOf('gifts', 'square', host),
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
          title: inLanguage(event.title, audience.locale),
          url: '',
          mobile_image_url: pictureOf(event.slug, 'wide', audience.host),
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
    data: withOffer.map(store => offerResource(store, audienceOf(request))),
    included: withOffer.map(store => storeResource(store, audienceOf(request))),
  }));
  server.get<{ Params: { id: string } }>('/v1/offers/:id', async request => {
    const store = withOffer.find(({ id }) => String(id) === request.params.id);
    if (!store) throw notFound('offer');
    const audience = audienceOf(request);
    return { data: offerResource(store, audience), included: [storeResource(store, audience)] };
  });
};
