import { logoOf, pictureOf, storePageOf, wordmarkOf } from '../links';
import { type Audience, storeResource } from '../records/directory';
import { inLanguage } from '../shop/wording';
import { AD_TYPE, BANNER_UNIT } from './adTypes';
import { type Campaign, callToAction, disclosure } from './campaigns';
import { coloursOf, DARK } from './colours';
import { posterOf, videoUrlOf } from './video';

const HOUR = 3_600_000;

/** The sale ends on the hour, eight to nine hours from now. */
const saleEnd = () => new Date((Math.floor(Date.now() / HOUR) + 9) * HOUR).toISOString();

const appLink = (path: string, { locale }: Audience) => `https://lumora.example/${locale}/${path}`;

const nativeFields = ({ store, headline, caption, toStorefront }: Campaign, audience: Audience) => {
  const { host, locale } = audience;
  const { attributes } = storeResource(store, audience);
  return {
    ctbrandName: store.name,
    ctheadline: inLanguage(headline, locale),
    ctcaption: caption && inLanguage(caption, locale),
    ctaText: callToAction(locale),
    ctdisclosureText: disclosure(locale),
    ctclickUrl: toStorefront
      ? appLink(`storefronts/${store.id}`, audience)
      : storePageOf(store, host, locale),
    ctdealTeaser: attributes.offer_teaser,
    ctdealText: attributes.offer_text,
    ctdealUrl: attributes.offer_url,
    ctdealTerms: attributes.offer_terms,
    ctdealCtaTitle: attributes.offer_cta_title,
  };
};

const templateFields = (campaign: Campaign, audience: Audience) => {
  const { id, kind, store, collection, adType } = campaign;
  const { host, locale } = audience;
  const collectionLink = collection && appLink(`collections/${collection}`, audience);
  switch (kind) {
    case 'admob':
      return { ctunitId: BANNER_UNIT };
    case 'native':
      return {
        ...nativeFields(campaign, audience),
        ctlogo: wordmarkOf(store, host),
        ctbgImageUrl: pictureOf(store.id, 'square', host),
        ctbgColor: coloursOf(store).glow,
        ctheadlineColor: DARK,
        ctcaptionColor: '#474c57',
        ctaBgColor: DARK,
        ctaTextColor: '#ffffff',
      };
    case 'nativeDisplay':
      return {
        ...nativeFields(campaign, audience),
        ctlogo: logoOf(store, host),
        ctshoppingBagUrl: collectionLink,
        ...(adType === AD_TYPE.video
          ? { ctbgImageUrl: posterOf(host), ctcontentUrl: videoUrlOf(host) }
          : { ctbgImageUrl: pictureOf(store.id, 'wide', host) }),
      };
    default:
      return {
        ctbgImageUrl: `${host}/ad-service/creatives/${locale}/`,
        ctbgImage: `${id}.svg`,
        ctclickUrl: collectionLink ?? storePageOf(store, host, locale),
        ...(kind === 'countdown' && { ctendtime: saleEnd() }),
      };
  }
};

/** A campaign's template, filled in. */
export const creativeOf = (campaign: Campaign, audience: Audience) => ({
  ctbannerType: campaign.kind,
  customData: { storeId: String(campaign.store.id), merchantId: String(campaign.store.merchantId) },
  ...templateFields(campaign, audience),
});
