/*
 * Builds requests to the event back-end, the ad service and the sponsored search hosts, and sends
 * them without a consumer's token. Small functions turn arguments and settings into an address,
 * and the exported endpoints wrap that address in a get or post call and hand it to sendOutside.
 * Ad addresses are joined by hand from ordered pairs, so their values must be encoded beforehand,
 * whereas search addresses leave the encoding to toQuery. Nothing is kept between calls.
 */
import {
  floodlightAppSignUpCountryCode,
  floodlightPurchaseCountryCode,
} from '#/core/analytics/eventTables';
import { settings } from '#/core/config/settings';
import { isIOS } from '#/core/helpers/platform';
import type { AdvertisersAnswer } from '#/features/shopping/ads/types';
import { BARE_GET_CONFIG, handleOutsideResponse } from '../httpFormat';
import { toQuery } from '../urlParts';
import type { UrlValue } from '../urlParts';
import { get, post, send } from './call';
import type { Call, Id } from './call';

/**
 * The spread comes first so that readAnswer replaces any reader the call already carries. It uses
 * send, which gets neither region nor token here.
 */
const sendOutside = <Answer>(call: Call<Answer>) =>
  send({ ...call, readAnswer: handleOutsideResponse });

/**
 * Regions not listed here give undefined, which buildOrvoUrl turns into 'eu'.
 */
const ORVO_REGIONS: Partial<Record<string, string>> = { OCEANIA: 'au', NORTH_AMERICA: 'us' };

/** Address at the event back-end. It follows the build's region, never the consumer's. */
const buildOrvoUrl = (eventPath: string, version = 'v1') => {
  const region = ORVO_REGIONS[settings.defaultRegion] ?? 'eu';
  // Dropping empty parts removes leading, trailing and doubled slashes: '/event' gives "v1//event"
  // and then "v1/event". The host is joined to the region without a separator, so the setting must
  // end in a slash.
  const cleaned = `${version}/${eventPath}`.split('/').filter(Boolean).join('/');
  return `${settings.orvoHost}${region}/${cleaned}`;
};

/**
 * Every field may be missing, since the purchase address puts 0 or an empty value in its place.
 * The items are unknown because they are counted and not read.
 */
interface PurchasedOrder {
  id?: Id;
  orderAmount?: { amount?: Id; currency?: string };
  merchantInfo?: { name?: string | null } | null;
  orderItems?: readonly unknown[] | null;
}

/** The ad service wants its pairs in this order. An empty value stays as an empty pair. */
const floodlightUrl = (pairs: [name: string, value: string | number][]) => {
  const { host, advertiserId } = settings.floodlight;
  // Values are joined as they are, giving for example "src=1234567;type=auuyk0". A value that may
  // hold a semicolon, a space or an equals sign must therefore be encoded by whoever supplies the
  // pair.
  const all = [['src', advertiserId], ...pairs].map(pair => pair.join('='));
  return `${host}/ddm/activity/${all.join(';')}?`;
};

/**
 * An empty id counts as a missing one: both give dc_lat=1 and the text "null", while 'idfa' gives
 * dc_lat=0 and dc_rdid=idfa. The two pairs have to agree, so they are derived from the same test.
 */
const advertisingPairs = (advertisingId: string | null): [string, string | number][] => [
  ['dc_lat', advertisingId ? 0 : 1],
  ['dc_rdid', encodeURIComponent(String(advertisingId || null))],
  ['tag_for_child_directed_treatment', 0],
];

/**
 * The category is fixed first, which leaves a function of country and advertising id. Login shares
 * the sign-up table of countries; a country without an entry gives an empty type, not the word
 * "undefined".
 */
const appEventUrl = (category: string) => (countryCode: string, advertisingId: string | null) =>
  floodlightUrl([
    ['type', floodlightAppSignUpCountryCode[countryCode] ?? ''],
    ['cat', category],
    ...advertisingPairs(advertisingId),
    ['tfua', ''],
    ['npa', ''],
    ['ord', 1],
    ['num', 1],
  ]);

const floodlightAppSignUpEndpoint = appEventUrl('flood004');
const floodlightAppLoginEndpoint = appEventUrl('flood009');

/**
 * The pairs about the order sit between the category and the advertising pairs. An amount that is
 * missing, empty or 0 becomes cost=0, and the shop name is encoded here because floodlightUrl does
 * not do it: 'Bread & Co' becomes Bread%20%26%20Co.
 */
const floodlightPurchaseEndpoint = (
  countryCode: string,
  advertisingId: string | null,
  order: PurchasedOrder,
) =>
  floodlightUrl([
    ['type', floodlightPurchaseCountryCode[countryCode] ?? ''],
    ['cat', 'flood00'],
    ['qty', 1],
    ['cost', order.orderAmount?.amount || 0],
    ['u1', ''],
    ['u4', order.orderAmount?.currency || 0],
    ['u5', encodeURIComponent(order.merchantInfo?.name ?? '')],
    ['u6', order.orderItems?.length ?? 0],
    ...advertisingPairs(advertisingId),
    ['tfua', 0],
    ['npa', ''],
    ['ord', order.id ?? 0],
  ]);

/**
 * The fixed configuration keeps the request free of headers, so the address is all that the ad
 * service is told.
 */
const ping = (url: string) =>
  sendOutside(get(url, { fixedConfig: BARE_GET_CONFIG, timeout: 'wholeAnswer' }));

/**
 * A list of pairs, not an object, because the order of the parameters is part of the expected
 * address.
 */
type Pairs = [name: string, value: UrlValue][];

const sponsoredSearchEndpoint = (
  query: string,
  resultCount: number,
  subId: string,
  userAgent: string,
  referrer: string,
) => {
  const { host, partner } = settings.sponsoredSearch;
  const pairs: Pairs = [
    ['partner', partner],
    ['qt', query],
    ['sub1', subId],
    ['ua', userAgent],
    ['rfr', referrer],
    ['results-ps', resultCount],
  ];
  // The ampersand right after the question mark and the closing version are written by hand around
  // the encoded pairs. Callers pass raw text, as text already encoded would be encoded twice.
  return `${host}/is?&${toQuery(pairs)}&v=1.0`;
};

const sponsoredBiddingSearchEndpoint = (
  query: string,
  resultCount: number,
  subId: string,
  userAgent: string,
  referrer: string,
  placementId: Id,
) => {
  const pairs: Pairs = [
    ['query', query],
    ['partner', settings.sponsoredSearch.partner],
    ['sub1', subId],
    ['ua', userAgent],
    ['rfr', referrer],
    ['results-ps', resultCount],
    ['placementId', placementId],
  ];
  // This host setting must end in a slash, unlike the sponsored search host above, which is
  // followed by one in the template.
  return `${settings.affiliateHost}sponsoredsearch?${toQuery(pairs)}`;
};

const sponsoredProductSearchEndpoint = (keyword: string, resultCount: number, placementId: Id) => {
  const { host, apiKey, publisherId } = settings.connexity;
  const pairs: Pairs = [
    ['apiKey', apiKey],
    ['publisherId', publisherId],
    ['placementId', placementId],
    ['keyword', keyword],
    ['offersOnly', true],
    ['results', resultCount],
    ['format', 'json'],
  ];
  return `${host}/services/catalog/v1/api/product?&${toQuery(pairs)}`;
};

/** Services outside the company. None is sent an access token. */
export const outsideEndpoints = {
  // The empty outer call does nothing but return the sender. isIOS picks the keys for the ids,
  // whatever the platform argument says. The parameters in snake case double as keys of the body,
  // so renaming one changes what is sent.
  doPostPaidChannelEvent:
    () =>
    (
      advertisingId: string | null,
      deviceId: string,
      click_id: string | null,
      user_id: string,
      ip: string,
      platform: string,
      device: string,
      os_name: string,
      os_version: string,
      event_time: string,
    ) =>
      sendOutside(
        post(buildOrvoUrl('event'), {
          event: 'USER_DEVICE_TRACKING',
          ...(isIOS ? { IDFA: advertisingId, IDFV: deviceId } : { AAID: advertisingId }),
          click_id,
          user_id,
          ip,
          platform,
          device,
          os_name,
          os_version,
          event_time,
        }),
      ),

  floodlightAppSignUp: (countryCode: string, advertisingId: string | null) =>
    ping(floodlightAppSignUpEndpoint(countryCode, advertisingId)),
  floodlightAppLogin: (countryCode: string, advertisingId: string | null) =>
    ping(floodlightAppLoginEndpoint(countryCode, advertisingId)),
  floodlightPurchase: (countryCode: string, advertisingId: string | null, order: PurchasedOrder) =>
    ping(floodlightPurchaseEndpoint(countryCode, advertisingId, order)),

  // Taking the parameter types from the address builder keeps both signatures in step: an argument
  // added there is required here too.
  doSponsoredSearchRequest: (...args: Parameters<typeof sponsoredSearchEndpoint>) =>
    sendOutside(get(sponsoredSearchEndpoint(...args))),
  doSponsoredBiddingSearchRequest: (...args: Parameters<typeof sponsoredBiddingSearchEndpoint>) =>
    sendOutside(get(sponsoredBiddingSearchEndpoint(...args))),
  // Asked without the consumer's opt-in, so it is told nothing of the device or the consumer.
  doSponsoredProductSearchRequest: (...args: Parameters<typeof sponsoredProductSearchEndpoint>) =>
    sendOutside(get(sponsoredProductSearchEndpoint(...args), { fixedConfig: BARE_GET_CONFIG })),
  doSponsoredSearchAdvertiserRequest: () =>
    sendOutside(get<AdvertisersAnswer>(`${settings.affiliateHost}sponsoredsearch/advertisers`)),
};
