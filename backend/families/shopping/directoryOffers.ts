/*
 * Serves the offers of stores and the gift cards that loyalty tiers unlock. Offers have no records
 * of their own here: they are built from the stores that have one, picked once at load, and are
 * sent along with those stores. The offers list has two forms, one for everyone and one for the
 * rewards program, which is limited to its partners and shows one of them as ended. Both gift card
 * routes give the same answer.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { notFound } from '../../errors';
import { storePageOf } from '../../links';
import { audienceOf } from '../../records/audience';
import { storeResource, type Audience } from '../../records/directory';
import { offerOf } from '../../shop/offers';
import { giftCardOf } from '../../shop/site/bag';
import { stores, type Store } from '../../shop/stores';
import { timeFromNow } from '../../state/dates';
import { TIERS } from '../../state/rewards/loyalty';
import { consumerOf } from '../../state/sessions';

/** The shops whose gift cards each tier unlocks. */
const GIFT_CARDS: Partial<Record<string, string[]>> = {
  Gold: [
    'Early Crow',
    'Blue Door Books',
    'Little Acorns',
    'Copper Kettle Co',
    'Stride Yard',
    'Paws & Purr',
    'Olive & Oat',
    'Glow Counter',
    'Fern & Thread',
    'Tiny Tumble',
  ],
  Platinum: ['Sunday Linen', 'Trail & Tarn', 'Velo Vita', 'Quiet Room Audio', 'Marlow Sofas'],
};

/**
 * Offer records may be built only for stores that pass this filter, and the handlers below take
 * theirs from this list.
 */
const withOffer = stores.filter(({ offer }) => offer);

/** Whose discounts the rewards program shows. One of its own offers holds at the first and the third. */
const PARTNERS = ['Fern & Thread', 'Bright & Bare', 'Blue Door Books', 'Quiet Room Audio'];
const FORMER_PARTNER = 'Tidewater Swim';
/**
 * Partners are matched by exact store name, so renaming a store in the shop data silently drops it
 * from the program.
 */
const isPartner = ({ name }: Store) => name === FORMER_PARTNER || PARTNERS.includes(name);

/** A store's offer bears the store's id. */
export const offerResource = (store: Store, { host, locale }: Audience) => {
  // The assertion holds only for a store that has an offer. A caller from elsewhere must check
  // that first, or reading the teaser below fails.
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

/**
 * Cards come in the order of TIERS, and within a tier in the order of stores, not in the order of
 * the names above. A tier without an entry in GIFT_CARDS adds nothing, because the optional call
 * gives undefined and the filter drops the store.
 */
const giftCards = (request: FastifyRequest) => {
  const audience = audienceOf(request);
  return {
    data: TIERS.flatMap(({ tierName }) =>
      stores
        .filter(({ name }) => GIFT_CARDS[tierName]?.includes(name))
        .map(store => {
          const { url, imageUrl } = giftCardOf(store, audience);
          return {
            id: String(store.id),
            type: 'gift_cards',
            links: { self: url },
            attributes: { name: store.name, tier_level: tierName, imageUrl, supplier: 'local' },
          };
        }),
    ),
  };
};

export const directoryOffers = async (server: FastifyInstance) => {
  server.get('/v1/gift_cards', async request => giftCards(request));
  server.get('/v1/gift_cards/personalized', async request => {
    // The result is dropped, as the cards do not depend on the consumer; the call is made only for
    // its own effect.
    consumerOf(request);
    return giftCards(request);
  });

  server.get<{ Querystring: { nuvra_exclusive?: string } }>('/v1/offers', async request => {
    const audience = audienceOf(request);
    const isForProgram = request.query.nuvra_exclusive === 'true';
    const shown = isForProgram ? withOffer.filter(isPartner) : withOffer;
    // Worked out anew for each request, so the end date moves along with the clock and does not
    // age.
    const past = { expired: true, ends_at: timeFromNow(-4) };
    return {
      data: shown.map(store => {
        const { attributes, ...rest } = offerResource(store, audience);
        // The former partner counts as ended in the program's list alone. The plain list and the
        // route for a single offer show the same offer with expired set to false.
        const hasEnded = isForProgram && store.name === FORMER_PARTNER;
        // Order matters in this spread: past comes last so that its expired and ends_at replace
        // those of the offer.
        return { ...rest, attributes: hasEnded ? { ...attributes, ...past } : attributes };
      }),
      included: shown.map(store => {
        const { attributes, ...rest } = storeResource(store, audience);
        // The program draws logos on small tiles.
        const logo_url = attributes[isForProgram ? 'new_logo_url' : 'logo_url'];
        return { ...rest, attributes: { ...attributes, logo_url } };
      }),
    };
  });
  server.get<{ Params: { id: string } }>('/v1/offers/:id', async request => {
    // A store without an offer gives the same 404 as an unknown id, since only stores with offers
    // are searched. The comparison is by text, so "07" does not find store 7.
    const store = withOffer.find(({ id }) => String(id) === request.params.id);
    if (!store) throw notFound('offer');
    const audience = audienceOf(request);
    return { data: offerResource(store, audience), included: [storeResource(store, audience)] };
  });
};
