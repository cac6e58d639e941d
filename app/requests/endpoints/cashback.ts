import type { PromoWalletAnswer } from '../../consumer/types';
import { getCurrentLocale } from '../context';
import { path } from '../urlParts';
import { core, get, post } from './call';
import type { Id } from './call';

/** Cashback on card-linked offers, and the consumer's promotions. */
export const cashbackEndpoints = {
  doGetCardOffersByLocation: core((latitude: number, longitude: number, radius: number) =>
    get(
      path`card-linked-offers/locations?latitude=${latitude}&longitude=${longitude}&radius=${radius}`,
    ),
  ),
  doGetCashbackOffer: core((merchantId: Id, offerId: Id) =>
    get(path`card-linked-offers/merchants/${merchantId}/offers/${offerId}`),
  ),
  doGetCashbackStatusRequest: core(() => get('card-linked-offers/opt-in')),
  doCashbackOptInRequest: core(() => post('card-linked-offers/opt-in', { enrolled: true })),
  doCashbackOptOutRequest: core(() => post('card-linked-offers/opt-in', { enrolled: false })),
  doGetCashbackBalances: core(() => get('card-linked-offers/cashback-balance')),
  doGetCashbackCampaigns: core(() => get('card-linked-offers/campaigns')),
  doRedeemCashbackCampaign: core((campaignId: Id) =>
    post('card-linked-offers/campaigns/redeem', { campaignId }),
  ),
  doActivateOffer: core((merchantId: Id, offerId: Id) =>
    post('card-linked-offers/offers/activate', { merchantId, offerId }),
  ),
  doFetchConsumerPromoWalletRequest: core((_promoCode?: string) =>
    get<PromoWalletAnswer>(path`promotion/coupons?locale=${getCurrentLocale()}`),
  ),
  doCheckActivePromotions: core(() => get('promotion/latest-assigned')),
};
