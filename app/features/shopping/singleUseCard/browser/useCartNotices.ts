import { useEffect, useRef } from 'react';

import { t } from '#/core/i18n/I18n';
import { removeToast, showToast } from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION } from '#/core/sharedComponents/toast/types';
import { useAppDispatch } from '#/core/state/hooks';
import { isEligibleForCheckout } from '../cartRules';
import type { ScrapedCart } from '../formFill/types';
import type { GhostCardMerchant } from '../merchant';
import type { CardLogger, PaymentFormMark } from './types';

const TOAST_ID = 'ghostCardCartNotDetected';

interface Checkout {
  merchant: GhostCardMerchant;
  cart: ScrapedCart | null;
  paymentForm?: PaymentFormMark;
  logEvent: CardLogger;
}

/** Tells of a payment page that was reached without a cart, and of the cart once it is found. */
export const useCartNotices = ({ merchant, cart, paymentForm, logEvent }: Checkout) => {
  const dispatch = useAppDispatch();
  const isCartMissed = useRef(false);

  useEffect(() => {
    const isEligible = isEligibleForCheckout(cart, merchant.config);
    if (isEligible && isCartMissed.current) {
      isCartMissed.current = false;
      dispatch(removeToast(TOAST_ID));
      const content = t('ghostCard.browser.toast.cartDetectedContinuePurchase');
      dispatch(showToast({ content, type: 'SUCCESS' }));
    }
    if (!isEligible && paymentForm) {
      isCartMissed.current = true;
      logEvent('Cart Not Detected');
      dispatch(
        showToast({
          id: TOAST_ID,
          content: t('ghostCard.browser.toast.cartNotDetected', { merchantName: merchant.name }),
          type: 'FAILURE',
          duration: TOAST_DURATION.INDEFINITE,
          ctaText: t('ghostCard.browser.toast.dismiss'),
        }),
      );
    }
  }, [cart, paymentForm, merchant, logEvent, dispatch]);

  // The next shop may miss its cart too.
  useEffect(() => () => void dispatch(removeToast(TOAST_ID)), [dispatch]);
};
