import type { ComponentType } from 'react';

import { CashbackStarIcon } from '#/core/icons/CashbackStarIcon';
import { LumoraMarkIcon } from '#/core/icons/LumoraMarkIcon';
import { NuvraIcon } from '#/core/icons/NuvraIcon';
import type { PromoWalletCoupon } from '#/features/account/consumer/types';
import { isCashbackCoupon } from './couponTexts';

interface CouponImage {
  Drawing: ComponentType<{ size: number }>;
  /** How much of its tile it takes. */
  share: number;
}

const CashbackImage = ({ size }: { size: number }) => <CashbackStarIcon style={{ width: size }} />;

export const getCouponImageSource = (coupon: PromoWalletCoupon): CouponImage => {
  if (isCashbackCoupon(coupon)) return { Drawing: CashbackImage, share: 0.8 };
  if (coupon.nuvra) return { Drawing: NuvraIcon, share: 0.8 };
  return { Drawing: LumoraMarkIcon, share: 0.5 };
};
