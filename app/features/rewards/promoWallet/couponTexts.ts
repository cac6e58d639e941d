import { I18n, t } from '#/core/i18n/I18n';
import { getCurrencySymbol } from '#/core/i18n/money';
import type { PromoWalletCoupon } from '#/features/account/consumer/types';
import { formatCouponTime } from './couponTime';

const TEXTS = 'consumer.promoWallet';

export const isCashbackCoupon = ({ campaignGroups }: PromoWalletCoupon) =>
  campaignGroups?.includes('CASHBACK') ?? false;

const composeChannel = ({ conditions: { allowedChannels } }: PromoWalletCoupon) => {
  if (allowedChannels.length === 2) return '';
  return ` ${t(`${TEXTS}.${allowedChannels[0] === 'ONLINE' ? 'online' : 'instore'}`)}`;
};

/** What the texts about a coupon are filled with. */
export const getCouponValues = (coupon: PromoWalletCoupon) => {
  const { country, discount, conditions } = coupon;
  const isAmount = discount.type === 'AMOUNT';
  const symbol = getCurrencySymbol(country) ?? '';
  return {
    currency: isAmount ? symbol : '',
    amountCurrency: symbol,
    discount: discount.discount,
    percentage: isAmount ? '' : '%',
    minimumAmount: conditions.minimumOrderAmount,
    onlineOrInstore: composeChannel(coupon),
  };
};

const getHeadlineNumber = (coupon: PromoWalletCoupon) => {
  const { allowedMerchant, allowedChannels } = coupon.conditions;
  const hasMerchant = Object.keys(allowedMerchant ?? {}).length > 0;
  if (isCashbackCoupon(coupon)) return 4;
  if (allowedChannels.length === 0) return hasMerchant ? 1 : 0;
  return hasMerchant ? 3 : 2;
};

/** The texts part each sign from its number. Italian joins a percentage's. */
const joinPercentage = (text: string) =>
  I18n.currentLocale().startsWith('it') ? text.replace('\u00a0%', '%') : text;

export const composeHeadline = (coupon: PromoWalletCoupon) =>
  joinPercentage(
    t(`${TEXTS}.headlines.${getHeadlineNumber(coupon)}`, {
      ...getCouponValues(coupon),
      merchant: coupon.conditions.allowedMerchant?.name,
    }),
  );

export const composeEndTime = ({ endTime, country }: PromoWalletCoupon) =>
  formatCouponTime(`${TEXTS}.useBy`, country, endTime);

/** Only the United States have terms of their own for redeemed cashback. */
const composeTermsText = (name: string, coupon: PromoWalletCoupon, values: object) =>
  isCashbackCoupon(coupon)
    ? t(`${TEXTS}.${name}InStoreOffer`, { ...values, defaults: [{ scope: `${TEXTS}.${name}` }] })
    : t(`${TEXTS}.${name}`, { ...values });

/** They may hold HTML. */
export const composeTerms = (coupon: PromoWalletCoupon) => {
  const { country, startTime, endTime, termsAndConditions, termsAndConditionsLink } = coupon;
  if (termsAndConditions) return termsAndConditions;
  const terms = composeTermsText('termsAndConditions', coupon, {
    ...getCouponValues(coupon),
    startDate: formatCouponTime(`${TEXTS}.dateFormat`, country, startTime),
    endDate: formatCouponTime(`${TEXTS}.dateFormat`, country, endTime),
  });
  const link = composeTermsText(termsAndConditionsLink ? 'link' : 'nolink', coupon, {
    termsAndConditionsLink,
  });
  return joinPercentage(terms) + link;
};
