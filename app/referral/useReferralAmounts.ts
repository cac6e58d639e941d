import { getCountryCode } from '../consumer/selectors';
import * as fields from '../featureFlags/fieldSelectors';
import { formatNumberAsMoney } from '../i18n/money';
import { useAppSelector } from '../state/hooks';

const times = (value?: number, count?: number) =>
  value === undefined || count === undefined ? undefined : value * count;

/** What the programme pays, as its texts take it. */
export const useReferralAmounts = () => {
  const country = useAppSelector(getCountryCode);
  const advocateValue = useAppSelector(fields.getReferDynamicPromoAdvocateValue);
  const friendValue = useAppSelector(fields.getReferDynamicPromoFriendValue);
  const friendCondition = useAppSelector(fields.getReferDynamicPromoFriendCondition);
  const limit = useAppSelector(fields.getReferLimitCount);
  const promoIndate = useAppSelector(fields.getReferDynamicIndateValue);
  const toMoney = (value?: number) => formatNumberAsMoney(value, country, true) ?? '';
  return {
    advocatePromo: toMoney(advocateValue),
    advocatePromoTotal: toMoney(times(advocateValue, limit)),
    friendPromo: toMoney(friendValue),
    friendCondition: toMoney(friendCondition),
    limit,
    promoIndate,
  };
};

export type ReferralAmounts = ReturnType<typeof useReferralAmounts>;
