/*
 * Puts an offer's coupon code on the clipboard when the returned handler runs, then tells the
 * consumer with a toast. A failed copy ends in the failure toast and skips the analytics event, so
 * that event counts successful copies alone.
 */
import { copyText } from '../../../platform/system/clipboard';
import { amplitudeClient } from '../../analytics/facade';
import { t } from '../../i18n/I18n';
import { showToast } from '../../sharedComponents/toast/actions';
import { useAppDispatch } from '../../state/hooks';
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
  // Drops the promise so that a press handler gets nothing back; a failed copy is already caught
  // inside.
  return () => void copy();
};
