/*
 * Shows a tooltip at the wallet tab that introduces the card, and reports its display, use and
 * dismissal through the logger that the parent passes. Both ways out call the same parent callback
 * first; the component keeps no visibility state of its own.
 */
import { useEffect } from 'react';

import { settings } from '../../config/settings';
import { useEffectEvent } from '../../helpers/useEffectEvent';
import { t } from '../../i18n/I18n';
import { getActiveLumoraCardName } from '../../membership/activeMemberSelectors';
import { NavigationService } from '../../navigation/NavigationService';
import { LMBottomTooltip } from '../../sharedComponents/panels/LMBottomTooltip';
import { useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';

interface Props {
  /** The tip was used or closed. */
  onCardCTAPress: () => void;
  logCardEvent: (eventName: string) => void;
}

export const InStoreLMCardTooltip = ({ onCardCTAPress, logCardEvent }: Props) => {
  const activeLMCardName = useAppSelector(getActiveLumoraCardName);
  // The effect below runs once per mount, and this wrapper spares it a dependency on logCardEvent.
  // With that dependency, a parent that passes a new function on each render would have the
  // display logged again and again.
  const logShown = useEffectEvent(() => logCardEvent('Displayed - Card Introduction Toast'));
  useEffect(() => {
    logShown();
  }, []);

  // Only this way out navigates; closing leaves the user on the current screen.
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
