import { AD_TYPE, ZONE } from './adTypes';

const unit = (divName: string, zone: number, adTypes: number[], lazyLoading: boolean) => ({
  component: 'AdUnit',
  data: { divName, zoneIds: [zone], count: 5, adTypes, lazyLoading },
});

/** The ads' places in a consumer's feed, from top to bottom. The app draws either the unit or the banner of a place. */
export const FEED_ADS = {
  top: [unit('shop_ad_slot1', ZONE.top, [AD_TYPE.banner], false), { component: 'AdBanner' }],
  spotlight: [
    unit('shop_ad_slot2', ZONE.spotlight, [AD_TYPE.spotlight, AD_TYPE.video], false),
    { component: 'AdBanner1' },
  ],
  network: [{ component: 'AdmobBanner' }],
  lower: [unit('shop_ad_slot5', ZONE.lower, [AD_TYPE.spotlight], true)],
  end: [unit('shop_ad_slot4', ZONE.end, [AD_TYPE.unit], true)],
};
