import { getPromoWalletCoupons, getPromoWalletErrorMessage } from '../consumer/selectors';
import type { PromoWalletCoupon } from '../consumer/types';
import { useAppSelector } from '../state/hooks';
import type { RootState } from '../state/types';

type Active = PromoWalletCoupon & { endTime: number };

/** Those that haven't ended, the soonest to end first. */
const getActiveCoupons = (coupons: readonly PromoWalletCoupon[], now = Date.now()) =>
  coupons
    .filter((coupon): coupon is Active => (coupon.endTime ?? 0) > Math.floor(now / 1000))
    .toSorted((one, other) => one.endTime - other.endTime);

export const useActiveCoupons = () => getActiveCoupons(useAppSelector(getPromoWalletCoupons) ?? []);

/** Nothing says then whether there are any. */
export const getHasNeverLoaded = (state: RootState) =>
  !getPromoWalletCoupons(state) && Boolean(getPromoWalletErrorMessage(state));
