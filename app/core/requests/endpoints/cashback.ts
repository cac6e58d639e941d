import type { PromoWalletAnswer } from '#/features/account/consumer/types';
import type {
  CashbackBalances,
  CashbackCampaign,
  CashbackOffer,
  CashbackOfferLocation,
  CashbackStatusRecord,
} from '#/features/rewards/cashback/types';
import type { ActivePromotionsAnswer } from '#/features/rewards/promoEvents/types';
import { getCurrentLocale } from '../context';
import { path } from '../urlParts';
import { core, get, getList, post } from './call';
import type { Id } from './call';

/** Cashback on card-linked offers, and the consumer's promotions. */
export const cashbackEndpoints = {
  doGetCardOffersByLocation: core((latitude: number, longitude: number, radius: number) =>
    getList<CashbackOfferLocation[] | null>(
      path`card-linked-offers/locations?latitude=${latitude}&longitude=${longitude}&radius=${radius}`,
    ),
  ),
  doGetCashbackOffer: core((merchantId: Id, offerId: Id) =>
    get<CashbackOffer | null>(path`card-linked-offers/merchants/${merchantId}/offers/${offerId}`),
  ),
  doGetCashbackStatusRequest: core(() => get<CashbackStatusRecord>('card-linked-offers/opt-in')),
  doCashbackOptInRequest: core(() =>
    post<CashbackStatusRecord>('card-linked-offers/opt-in', { enrolled: true }),
  ),
  doCashbackOptOutRequest: core(() =>
    post<CashbackStatusRecord>('card-linked-offers/opt-in', { enrolled: false }),
  ),
  doGetCashbackBalances: core(() =>
    get<CashbackBalances | null>('card-linked-offers/cashback-balance'),
  ),
  doGetCashbackCampaigns: core(() =>
    getList<CashbackCampaign[] | null>('card-linked-offers/campaigns'),
  ),
  doRedeemCashbackCampaign: core((campaignId: Id) =>
    post('card-linked-offers/campaigns/redeem', { campaignId }),
  ),
  doActivateOffer: core((merchantId: Id, offerId: Id) =>
    post<CashbackOffer | null>('card-linked-offers/offers/activate', { merchantId, offerId }),
  ),
  doFetchConsumerPromoWalletRequest: core((_promoCode?: string) =>
    get<PromoWalletAnswer>(path`promotion/coupons?locale=${getCurrentLocale()}`),
  ),
  doCheckActivePromotions: core(() => get<ActivePromotionsAnswer>('promotion/latest-assigned')),
};
