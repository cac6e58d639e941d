import { useEffect } from 'react';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBottomTooltip } from '#/core/sharedComponents/panels/LMBottomTooltip';
import { useAppDispatch } from '#/core/state/hooks';
import { hidePromoTooltip } from '#/features/rewards/promoEvents/actions';
import type { AssignedPromotion } from '#/features/rewards/promoEvents/types';

interface Props {
  inStorePromo?: AssignedPromotion | null;
}

export const InStorePromoTooltip = ({ inStorePromo }: Props) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!inStorePromo) return;
    const { promoType, title } = inStorePromo;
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
