import { useEffect } from 'react';

import { triggerHapticFeedback } from '#/core/helpers/haptics';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { queueSnackBar } from '#/core/sharedComponents/snackBar/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { updateShowInAppBrowserOfferToast } from '../actions';
import { LOYALTY_SNACKBAR_DURATION } from '../constants';
import { getIsAlreadyActive } from '../offers/offerRules';
import { getIsLoyaltyEnabled, getShowInAppBrowserOfferToast } from '../selectors';
import type { LoyaltyOffer } from '../types';

/** Says, once a phone, that the checkout applies a claimed offer by itself. */
export const useOfferAppliedNotice = (shopOffer: LoyaltyOffer | null) => {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(getIsLoyaltyEnabled);
  const isDue = useAppSelector(getShowInAppBrowserOfferToast);
  const isApplied = getIsAlreadyActive(shopOffer) && !shopOffer?.isAffiliateOffer;
  const tell = useEffectEvent(() => {
    triggerHapticFeedback();
    dispatch(
      queueSnackBar({
        headline: t('loyaltyV2.inAppBrowser.snackBarSuccessHeadline'),
        message: t('loyaltyV2.inAppBrowser.snackBarSuccessMessage'),
        displayType: 'SUCCESS',
        duration: LOYALTY_SNACKBAR_DURATION,
        channel: 'loyalty',
      }),
    );
    dispatch(updateShowInAppBrowserOfferToast(false));
  });
  useEffect(() => {
    if (isOn && isApplied && isDue) tell();
  }, [isOn, isApplied, isDue]);
};
