/*
 * Shows the assigned in-store promotion as a tooltip at the wallet tab, and nothing when there is
 * none. A promotion is logged when it appears, the button opens the wallet tab and logs the click,
 * and closing dispatches the action that hides the tooltip.
 */
import { useEffect } from 'react';

import { analyticsEventNames } from '../../analytics/eventNames';
import { amplitudeClient } from '../../analytics/facade';
import { t } from '../../i18n/I18n';
import { NavigationService } from '../../navigation/NavigationService';
import { hidePromoTooltip } from '../../promoEvents/actions';
import type { AssignedPromotion } from '../../promoEvents/types';
import { LMBottomTooltip } from '../../sharedComponents/panels/LMBottomTooltip';
import { useAppDispatch } from '../../state/hooks';

interface Props {
  inStorePromo?: AssignedPromotion | null;
}

export const InStorePromoTooltip = ({ inStorePromo }: Props) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // The effect has to be declared before the early return below, so it makes its own check for a
    // missing promotion.
    if (!inStorePromo) return;
    const { promoType, title } = inStorePromo;
    // The effect depends on the object and not on its content: a new object with the same title is
    // logged as another display.
    amplitudeClient.logEventWithProps(analyticsEventNames.DISPLAY_IN_STORE_PROMO_TOOLTIP, {
      promoType,
      title,
    });
  }, [inStorePromo]);
  if (!inStorePromo) return null;

  const { title, description } = inStorePromo;
  const openCardTab = () => {
    NavigationService.navigate('walletTab');
    amplitudeClient.logEventWithProps(analyticsEventNames.IN_STORE_PROMO_TOOLTIP_CLICK, { title });
  };

  return (
    <LMBottomTooltip
      routeToHover="walletTab"
      title={title}
      text={description}
      showButton
      buttonText={t('stores.featuresStores.getItNow')}
      onButtonPress={openCardTab}
      showCloseButton
      onClosePress={() => dispatch(hidePromoTooltip())}
    />
  );
};
