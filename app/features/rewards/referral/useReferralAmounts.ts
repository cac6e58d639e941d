import * as fields from '#/core/featureFlags/fieldSelectors';
import { formatNumberAsMoney } from '#/core/i18n/money';
import { useAppSelector } from '#/core/state/hooks';
import { getCountryCode } from '#/features/account/consumer/selectors';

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
