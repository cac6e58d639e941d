import { useEffect } from 'react';

import { settings } from '#/core/config/settings';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBottomTooltip } from '#/core/sharedComponents/panels/LMBottomTooltip';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';

interface Props {
  /** The tip was used or closed. */
  onCardCTAPress: () => void;
  logCardEvent: (eventName: string) => void;
}

export const InStoreLMCardTooltip = ({ onCardCTAPress, logCardEvent }: Props) => {
  const activeLMCardName = useAppSelector(getActiveLumoraCardName);
  const logShown = useEffectEvent(() => logCardEvent('Displayed - Card Introduction Toast'));
  useEffect(() => {
    logShown();
  }, []);

  const openCardTab = () => {
    onCardCTAPress();
    logCardEvent('Clicked - Card Introduction Toast Learn more');
    NavigationService.navigate('walletTab');
  };
  const close = () => {
    onCardCTAPress();
    logCardEvent('Dismissed - Card Introduction Toast');
  };

  return (
    <LMBottomTooltip
      routeToHover="walletTab"
      color={palette.black}
      title={t('POS.card.lumoraCard.launchToast.title', { appName: settings.appName })}
      text={t('POS.card.lumoraCard.launchToast.text', { activeLMCardName })}
      showButton
      buttonText={t('stores.featuresStores.shopNow')}
      onButtonPress={openCardTab}
      showCloseButton
      onClosePress={close}
    />
  );
};
