/*
 * Lists the shop's promotional events as JSON:API resources and draws their banners. The list
 * turns each event into a resource for the caller's audience and adds the categories they point
 * to. The pictures come from a second plugin, whose route must match the mobile_image_url written
 * in the resource.
 */
import type { FastifyInstance } from 'fastify';

import { notFound } from '../../errors';
import { audienceOf } from '../../records/audience';
import { categoryResource } from '../../records/categories';
import { type Audience, countryOf } from '../../records/directory';
import { findCategory } from '../../shop/categories';
import { drawPromoEvent, PROMO_EVENTS, type PromoEvent } from '../../shop/promoEvents';
import { inLanguage } from '../../shop/wording';
import { brandOf } from '../../state/brands';

export const eventResource = (event: PromoEvent, audience: Audience) => {
  const { host, locale } = audience;
  // The exclamation mark relies on each event's slug being a known category; an event with another
  // slug would make the whole list fail.
  const { id } = findCategory(event.slug)!;
  const site = `https://${brandOf(countryOf(audience)).toLowerCase()}.example`;
  // A title may be broken over two lines for the banner, and here that break becomes a space.
  // Events without a path get no link.
  return {
    id: String(event.id),
    type: 'promotional_events',
    attributes: {
      title: inLanguage(event.title, locale).replace('\n', ' '),
      url: event.path ? `${site}/${locale}/${event.path}` : '',
      mobile_image_url: `${host}/promo-events/${locale}/${event.id}.svg`,
      display_category_ids: [id],
      display_on_home_page: Boolean(event.isOnHome),
    },
    relationships: { category: { data: { type: 'categories', id: String(id) } } },
  };
};

/** The shop's own banners. */
export const promoEvents = async (server: FastifyInstance) => {
  server.get('/v1/promotional_events', async request => {
    const audience = audienceOf(request);
    // Events may share a category, and JSON:API wants each included resource just once.
    const slugs = [...new Set(PROMO_EVENTS.map(({ slug }) => slug))];
    return {
      data: PROMO_EVENTS.map(event => eventResource(event, audience)),
      included: slugs.map(slug => categoryResource(findCategory(slug)!, audience)),
    };
  });
};

export const promoEventPictures = async (server: FastifyInstance) => {
  server.get<{ Params: { locale: string; id: string } }>(
    '/promo-events/:locale/:id.svg',
    async ({ params }, reply) => {
      const drawn = drawPromoEvent(params.id, params.locale);
      if (!drawn) throw notFound('event');
      return reply.type('image/svg+xml').header('cache-control', 'max-age=600').send(drawn);
    },
  );
};
