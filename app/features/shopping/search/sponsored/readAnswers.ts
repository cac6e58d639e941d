/** The ad services are foreign: what can't be drawn and opened is left out. */
import { asText } from '#/core/helpers/foreignValues';
import type { CatalogOffer, SponsoredSearchAd } from './types';

type Fields = Partial<Record<string, unknown>>;

const fieldsOf = (value: unknown): Fields => Object(value);
const recordsIn = (list: unknown) => (Array.isArray(list) ? list.map(fieldsOf) : []);

export const textOf = (value: unknown) => asText(value) ?? '';

const asResults = (echoedQuery: unknown, ads: SponsoredSearchAd[]) => ({
  sponsoredSearchQuery: textOf(echoedQuery),
  sponsoredResults: ads.filter(({ id, clickUrl }) => id && clickUrl),
});

export const readFeedAds = (answer: unknown) =>
  asResults(
    fieldsOf(answer).original_qt,
    recordsIn(fieldsOf(answer).paid_suggestions).map(ad => ({
      id: textOf(ad.adv_id),
      term: textOf(ad.term),
      clickUrl: textOf(ad.click_url),
      imageUrl: textOf(ad.image_url),
      impressionUrl: textOf(ad.impression_url),
    })),
  );

export const readBiddingAds = (answer: unknown) =>
  asResults(
    fieldsOf(answer).originalQt,
    recordsIn(fieldsOf(answer).stores).map(ad => ({
      id: textOf(ad.storeId),
      term: textOf(ad.term),
      clickUrl: textOf(ad.url),
      imageUrl: textOf(ad.imageUrl),
      impressionUrl: textOf(ad.impressionUrl),
      source: textOf(ad.source),
      name: textOf(ad.name),
      merchantId: Number(ad.merchantId) || undefined,
      singleUsePayment: Boolean(ad.singleUsePayment),
    })),
  );

const isOffer = (offer: Fields): offer is Fields & CatalogOffer =>
  [offer.title, fieldsOf(offer.url).value, fieldsOf(offer.price).value].every(
    field => typeof field === 'string',
  ) && Number.isFinite(Number(fieldsOf(offer.price).integral));

export const readCatalogOffers = (answer: unknown): CatalogOffer[] =>
  recordsIn(fieldsOf(fieldsOf(answer).offers).offer).filter(isOffer);
