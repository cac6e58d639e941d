import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION } from '#/core/sharedComponents/toast/types';
import type { Action } from '#/core/state/actions';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { tellOf } from '#/features/paying/orders/tellOf';
import { getLoyaltyStatus, getOffers, type SHOW_LOYALTY_TOAST_ON_ORDER_PAYMENT } from '../actions';
import {
  getCurrentTierName,
  getIsEnrolled,
  getLoyaltyTiers,
  getLoyaltyV2FeaturedOffersEnabled,
} from '../selectors';
import type { LoyaltyToastInfo } from '../types';

interface Content {
  message: string;
  ctaText?: string;
  onCtaPress?: () => void;
}

const GROUP = 'loyaltyV2.paymentSuccessToast';

const getLoyaltyPaymentSuccessToast = (
  { toastType, pointsEarned }: LoyaltyToastInfo,
  tier: string,
  isEnrolled: boolean,
): Content => {
  if (toastType === 'offer') {
    return {
      message: t(`${GROUP}.offer.message`),
      ctaText: t(`${GROUP}.offer.cta`),
      onCtaPress: () => NavigationService.navigate('loyalty', { scrollTo: 'offers' }),
    };
  }
  if (toastType === 'tier') {
    return {
      message: t(`${GROUP}.tier.message`, { tier }),
      ctaText: t(`${GROUP}.tier.cta`),
      onCtaPress: () => NavigationService.navigate('loyaltyTierUnlockedBottomSheet'),
    };
  }
  if (toastType === 'points' && pointsEarned) {
    const kind = isEnrolled ? 'points' : 'pointsNonMember';
    return {
      message: t(`${GROUP}.${kind}.message`, { points: pointsEarned }),
      ctaText: t(`${GROUP}.${kind}.cta`),
      onCtaPress: () => NavigationService.navigate('loyalty'),
    };
  }
  return { message: t('orders.toast.paymentSuccess') };
};

const invitation = () => ({
  ctaText: t(`${GROUP}.joinCta`),
  onCtaPress: () =>
    NavigationService.navigate('loyaltyOptInBottomSheet', {
      logParams: { currentScreen: 'Payment Screen', triggerContext: 'Payment success toast' },
    }),
});

export function* doShowLoyaltyToastOnOrderPayment({
  toastInfo = {},
  showConfetti,
  orderId,
}: Action<typeof SHOW_LOYALTY_TOAST_ON_ORDER_PAYMENT>): Saga {
  const tiers = yield* select(getLoyaltyTiers);
  const isEnrolled = yield* select(getIsEnrolled);
  const earned = tiers.find(({ tierId }) => tierId === toastInfo.tierEarned);
  const tier = earned?.tierName ?? (yield* select(getCurrentTierName));
  const { message, ...cta } = getLoyaltyPaymentSuccessToast(toastInfo, tier, isEnrolled);
  const content = orderId === undefined ? message : yield* tellOf(orderId, message);
  // The toast leads to the new points, the new tier and the new offer.
  yield* put(getLoyaltyStatus());
  yield* put(getOffers(yield* select(getLoyaltyV2FeaturedOffersEnabled), 'payment'));
  yield* put(
    showToast({
      content,
      type: 'SUCCESS',
      duration: TOAST_DURATION.LONG,
      showConfetti,
      ...(isEnrolled ? cta : invitation()),
    }),
  );
}
