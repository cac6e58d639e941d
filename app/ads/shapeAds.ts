/*
 * Turns ad decisions into the flat records the app keeps, grouped by slot. Each decision's first
 * content is read field by field through helpers that accept unknown values, so a missing or
 * mistyped text becomes empty or undefined instead of throwing. The banner type then picks the
 * template's own fields, and a creative of no known template falls back to its custom data.
 */
import type { AdDecision, AdDecisions } from '../../platform/adDecisions.types';
import { ADS_BANNER_TYPE } from './constants';
import type { AdEventRecord, AdsBySlot, AdSingleUsePayment } from './types';

// Advertisers fill in the creatives: a field of the wrong type counts as absent.
type Fields = Record<string, unknown>;

/**
 * Arrays pass too, since typeof gives 'object' for them. Null has to be ruled out by hand for the
 * same reason.
 */
const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

const fieldsOf = (value: unknown): Fields => (isRecord(value) ? value : {});

/**
 * Numbers are accepted, so an id of 42 becomes '42' and 0 becomes '0'. Booleans, null and objects
 * give undefined.
 */
const optionalText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

const text = (value: unknown) => optionalText(value) ?? '';

/** The entries of a list that are records; none of anything else. */
export const recordsOf = <Entry>(list: readonly (Entry | null)[] | undefined): Entry[] =>
  Array.isArray(list) ? (list.filter(isRecord) as Entry[]) : [];

const pictureAndLink = (data: Fields) => {
  const base = text(data.ctbgImageUrl);
  const fileName = text(data.ctbgImage);
  // The base may already hold the file name. 'x/' with 'a.png' gives 'x/a.png', and 'x/a.png' with
  // 'a.png' stays as it is. An empty file name is contained in any string, so the base is kept,
  // and an empty base gives no picture even when there is a file name.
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
  disclosureText: optionalText(data.ctdisclosureText) ?? 'Ad',
});

/** Nothing for a creative of no known template. */
const templateFields = (data: Fields, { events }: AdDecision) => {
  // The raw value is compared strictly, so a type that isn't one of these strings ends in the
  // default.
  switch (data.ctbannerType) {
    case ADS_BANNER_TYPE.SHOP_TILE:
      return { imageUrl: '', clickUrl: '', storeId: text(data.ctstoreId) };
    case ADS_BANNER_TYPE.ADMOB:
      return { imageUrl: '', clickUrl: '', unitId: text(data.ctunitId) };
    case ADS_BANNER_TYPE.COUNTDOWN:
      // The end time stays undefined when absent, unlike the texts, which become empty.
      return { ...pictureAndLink(data), endtime: optionalText(data.ctendtime) };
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
      // The events become a map from id to url. If an id comes twice, the later url wins.
      return {
        ...nativeFields(data),
        shoppingBagUrl: text(data.ctshoppingBagUrl),
        videoUrl: text(data.ctcontentUrl),
        events: Object.fromEntries(recordsOf(events).map(({ id, url }) => [id, text(url)])),
      };
    default:
      return undefined;
  }
};

export const shapeAdsResponse = (decision: AdDecision): AdEventRecord => {
  const { adId, creativeId, flightId, campaignId, advertiserId } = decision;
  // A decision without contents gives an empty record here, and the texts below come out empty or
  // undefined.
  const data = fieldsOf(decision.contents?.[0]?.data);
  const custom = fieldsOf(data.customData);
  const common = {
    adId,
    creativeId,
    flightId,
    campaignId,
    advertiserId,
    impressionUrl: optionalText(decision.impressionUrl),
    clickImpressionUrl: optionalText(decision.clickUrl),
    storeId: optionalText(custom.storeId),
    merchantId: optionalText(custom.merchantId),
    singleUsePayment: isRecord(custom.singleUsePayment)
      ? (custom.singleUsePayment as unknown as AdSingleUsePayment)
      : undefined,
    endDate: optionalText(custom.endDate),
  };
  const templated = templateFields(data, decision);
  // The template is spread last, so a shop tile's storeId replaces the one from the custom data.
  if (templated) return { ...common, bannerType: text(data.ctbannerType), ...templated };
  // These fallbacks use || because text() gives '' for an absent value, which ?? would keep.
  return {
    ...common,
    bannerType: text(custom.type) || ADS_BANNER_TYPE.SIMPLE,
    imageUrl: text(data.imageUrl),
    clickUrl: text(custom.cta) || text(decision.clickUrl),
  };
};

/**
 * No decisions give an empty object. A slot whose list is missing stays as a key with an empty
 * list.
 */
export const adsStateFromResponse = (decisions: AdDecisions | undefined): AdsBySlot =>
  Object.fromEntries(
    Object.entries(decisions ?? {}).map(([slot, list]) => [
      slot,
      recordsOf(list).map(shapeAdsResponse),
    ]),
  );
