import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { useAppDispatch } from '#/core/state/hooks';
import { copyText } from '#/platform/system/clipboard';
import type { LoyaltyOffer } from '../types';

/** Copies a partner's discount code, and says so. */
export const useCopyCouponCode = (offer: LoyaltyOffer, screenContext: string) => {
  const dispatch = useAppDispatch();
  const { offerId, merchantName, couponCode = '' } = offer;
  const copy = async () => {
    try {
      await copyText(couponCode);
    } catch {
      dispatch(showToast({ type: 'FAILURE', content: t('errors.default2') }));
      return;
    }
    const content = t('loyaltyV2.offers.affiliateOffers.codeCopied');
    dispatch(showToast({ type: 'SUCCESS', content }));
    amplitudeClient.logEventWithProps('Loyalty - Affiliate offer - Discount code - Copied', {
      offerId,
      screenContext,
      merchantName,
    });
  };
  return () => void copy();
};
