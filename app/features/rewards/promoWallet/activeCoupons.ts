import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import {
  getPromoWalletCoupons,
  getPromoWalletErrorMessage,
} from '#/features/account/consumer/selectors';
import type { PromoWalletCoupon } from '#/features/account/consumer/types';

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
