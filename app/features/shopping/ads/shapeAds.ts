/*
 * Turns the ad service's decisions into flat `AdEventRecord`s, grouped by slot. Each decision
 * first yields the ids and counting addresses that ads of every template share, then the fields of
 * its own template. A creative of no known template is read as a plain banner from other fields.
 * The creative's data is treated as unknown until a helper has checked it, and a missing text
 * becomes '' where the record requires one.
 */
import { asId, asText, isRecord, recordsOf } from '#/core/helpers/foreignValues';
import type { AdDecision, AdDecisions } from '#/platform/services/adDecisions.types';
import { ADS_BANNER_TYPE } from './constants';
import type { AdEventRecord, AdsBySlot, AdSingleUsePayment } from './types';

type Fields = Record<string, unknown>;

/**
 * Stands in an empty object for anything that isn't a record, so reading a field from it gives
 * undefined instead of throwing.
 */
const fieldsOf = (value: unknown): Fields => (isRecord(value) ? value : {});

const text = (value: unknown) => asText(value) ?? '';

const singleUsePaymentOf = (store: unknown): AdSingleUsePayment | undefined =>
  isRecord(store)
    ? {
        storeId: asId(store.storeId),
        merchantId: asId(store.merchantId),
        name: asText(store.name),
        logo: asText(store.logo),
      }
    : undefined;

/**
 * The picture's address may come whole or in two parts. 'img/' with 'a.png' gives 'img/a.png',
 * while 'img/a.png' already holds the file name and stays as it is. An empty file name is
 * contained in any text, so the base stays then too. Without a base the result is '', whatever the
 * file name.
 */
const pictureAndLink = (data: Fields) => {
  const base = text(data.ctbgImageUrl);
  const fileName = text(data.ctbgImage);
  return {
    imageUrl: !base || base.includes(fileName) ? base : base + fileName,
    clickUrl: text(data.ctclickUrl),
  };
};

const nativeFields = (data: Fields) => ({
  ...pictureAndLink(data),
  name: text(data.ctbrandName),
  logo: text(data.ctlogo),
  headline: text(data.ctheadline),
  caption: text(data.ctcaption),
  ctaText: text(data.ctaText),
  dealTeaser: text(data.ctdealTeaser),
  dealText: text(data.ctdealText),
  dealUrl: text(data.ctdealUrl),
  dealTerms: text(data.ctdealTerms),
  dealCtaTitle: text(data.ctdealCtaTitle),
  disclosureText: asText(data.ctdisclosureText) ?? 'Ad',
});

/** Nothing for a creative of no known template. */
const templateFields = (data: Fields, { events }: AdDecision) => {
  switch (data.ctbannerType) {
    case ADS_BANNER_TYPE.SHOP_TILE:
      // The record requires both addresses, so they are empty here; what this template brings is
      // the store's id.
      return { imageUrl: '', clickUrl: '', storeId: text(data.ctstoreId) };
    case ADS_BANNER_TYPE.ADMOB:
      return { imageUrl: '', clickUrl: '', unitId: text(data.ctunitId) };
    case ADS_BANNER_TYPE.COUNTDOWN:
      return { ...pictureAndLink(data), endtime: asText(data.ctendtime) };
    case ADS_BANNER_TYPE.SIMPLE:
    case ADS_BANNER_TYPE.LOYALTY:
    case ADS_BANNER_TYPE.LOYALTY_CHALLENGE:
      return pictureAndLink(data);
    case ADS_BANNER_TYPE.NATIVE:
      return {
        ...nativeFields(data),
        ctaTextColor: text(data.ctaTextColor),
        ctaBgColor: text(data.ctaBgColor),
        bgColor: text(data.ctbgColor),
        headlineColor: text(data.ctheadlineColor),
        captionColor: text(data.ctcaptionColor),
      };
    case ADS_BANNER_TYPE.NATIVE_DISPLAY:
      // Video events turn from a list into a lookup by id. If an id comes twice, the later address
      // wins.
      return {
        ...nativeFields(data),
        shoppingBagUrl: text(data.ctshoppingBagUrl),
        videoUrl: text(data.ctcontentUrl),
        events: Object.fromEntries(recordsOf(events).map(({ id, url }) => [text(id), text(url)])),
      };
    default:
      return undefined;
  }
};

export const shapeAdsResponse = (decision: AdDecision): AdEventRecord => {
  const data = fieldsOf(decision.contents?.[0]?.data);
  const custom = fieldsOf(data.customData);
  const common = {
    adId: asId(decision.adId),
    creativeId: asId(decision.creativeId),
    flightId: asId(decision.flightId),
    campaignId: asId(decision.campaignId),
    advertiserId: asId(decision.advertiserId),
    impressionUrl: asText(decision.impressionUrl),
    clickImpressionUrl: asText(decision.clickUrl),
    storeId: asText(custom.storeId),
    merchantId: asText(custom.merchantId),
    singleUsePayment: singleUsePaymentOf(custom.singleUsePayment),
    endDate: asText(custom.endDate),
  };
  const templated = templateFields(data, decision);
  // The template's fields are spread last, so a shop tile's own `storeId` replaces the one from
  // the custom data.
  if (templated) return { ...common, bannerType: text(data.ctbannerType), ...templated };
  // These fallbacks use `||` because `text` gives '' for a missing value, which `??` would keep.
  return {
    ...common,
    bannerType: text(custom.type) || ADS_BANNER_TYPE.SIMPLE,
    imageUrl: text(data.imageUrl),
    clickUrl: text(custom.cta) || text(decision.clickUrl),
  };
};

/**
 * Keeps the slot names as keys and the order of ads within a slot. No decisions at all give an
 * empty object.
 */
export const adsStateFromResponse = (decisions: AdDecisions | undefined): AdsBySlot =>
  Object.fromEntries(
    Object.entries(decisions ?? {}).map(([slot, list]) => [
      slot,
      recordsOf(list).map(shapeAdsResponse),
    ]),
  );
