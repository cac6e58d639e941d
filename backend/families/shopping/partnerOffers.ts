import type { FastifyInstance } from 'fastify';

import { pictureOf, storePageOf } from '../../links';
import { audienceOf } from '../../records/audience';
import { findStoreByMerchant, stores } from '../../shop/stores';
import { inLanguage, type Wording } from '../../shop/wording';

const OFFERS: Record<string, Wording> = {
  'Sunday Linen': [
    '15% off your first set of washed linen',
    '15\u00a0% de réduction sur votre première parure en lin',
    '15% di sconto sul primo completo di lino',
    '15\u00a0% de descuento en tu primer juego de lino',
  ],
  'Quiet Room Audio': [
    'A free travel case with any headphones',
    'Un étui de voyage offert avec tout casque',
    'Custodia da viaggio in regalo con le cuffie',
    'Estuche de viaje de regalo con tus auriculares',
  ],
  'Glow Counter': [
    'Three minis with your next order',
    'Trois miniatures avec votre prochaine commande',
    'Tre minitaglie con il prossimo ordine',
    'Tres minitallas con tu próximo pedido',
  ],
  'Stride Yard': [
    'Free delivery for a whole year',
    'La livraison offerte pendant un an',
    'Consegna gratuita per un anno',
    'Envío gratis durante todo un año',
  ],
};

const ACTION: Wording = ['Get the offer', 'Voir l’offre', 'Scopri l’offerta', 'Ver la oferta'];
const SHOWN = 3;

/** No offer follows a purchase here, so that the sheet's time-out can be seen. */
const WITHOUT_OFFERS = 'Copper Kettle Co';

/** The service whose offers follow a checkout. It never offers the store that was just paid. */
export const partnerOffers = async (server: FastifyInstance) => {
  server.post<{ Params: { locale: string }; Body?: { merchantId?: string } }>(
    '/ad-service/partner-offers/:locale',
    async request => {
      const { host, locale } = audienceOf(request, request.params.locale);
      const paid = findStoreByMerchant(request.body?.merchantId ?? '');
      if (paid?.name === WITHOUT_OFFERS) return { offers: [] };
      const partners = stores.filter(store => store.name in OFFERS && store !== paid);
      return {
        offers: partners.slice(0, SHOWN).map(store => ({
          store: store.name,
          headline: inLanguage(OFFERS[store.name], locale),
          action: inLanguage(ACTION, locale),
          picture: pictureOf(store.id, 'portrait', host),
          url: storePageOf(store, host, locale),
        })),
      };
    },
  );
};
