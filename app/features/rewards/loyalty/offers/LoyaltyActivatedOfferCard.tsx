import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { queueSnackBar } from '#/core/sharedComponents/snackBar/actions';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { openLinkingURL } from '#/features/service/links/openUrl';
import * as actions from '../actions';
import { LOYALTY_SNACKBAR_DURATION } from '../constants';
import { getLoyaltyV2FeaturedOffersEnabled } from '../selectors';
import type { LoyaltyOffer } from '../types';
import { getChannelsText, getTimeRemainingText } from './offerTexts';

interface Props {
  offer: LoyaltyOffer;
  /** In its list, from 0. */
  position: number;
  screenContext: string;
  isEnrolled: boolean;
  availableOffersCurrentCycle: number;
  style?: StyleProp<ViewStyle>;
}

const LOGO = 48;
const topLine: ViewStyle = { columnGap: 8 };
const besideLogo: ViewStyle = { marginLeft: LOGO + 2 * sizes.pa2 + sizes.mr3 };

/** A claimed offer, with the way to its shop. */
export const LoyaltyActivatedOfferCard = ({
  offer,
  position,
  screenContext,
  isEnrolled,
  availableOffersCurrentCycle,
  style,
}: Props) => {
  const dispatch = useAppDispatch();
  const areOffersOn = useAppSelector(getLoyaltyV2FeaturedOffersEnabled);
  const { offerId, merchantName, merchantShopLogoUrl, expirationDate } = offer;

  const log = (what: string) =>
    amplitudeClient.logEventWithProps(`Loyalty - Active offers - ${what} - Pressed`, {
      screenContext,
      offerId,
      position,
      expirationDate,
      activationDate: offer.activatedDate,
    });
  const askToJoin = (triggerContext: string) =>
    NavigationService.navigate('loyaltyOptInBottomSheet', {
      logParams: { currentScreen: screenContext, triggerContext },
    });

  const openOffer = () => {
    log('Offer Card');
    if (!isEnrolled) {
      askToJoin('Active offers - Offer Card');
      return;
    }
    NavigationService.navigate('loyaltyOfferBottomSheet', {
      offerId,
      availableOffersCurrentCycle,
      screenContext,
      isAlreadyActive: true,
    });
  };

  const openShop = () => {
    log('Use Offer button');
    if (!isEnrolled) {
      askToJoin('Active offers section');
      return;
    }
    dispatch(
      queueSnackBar({
        message: t('loyaltyV2.offers.activateOffer.toastMessage', { appName: settings.appName }),
        duration: LOYALTY_SNACKBAR_DURATION,
        channel: 'loyalty',
      }),
    );
    openLinkingURL({
      url: offer.merchantShopUrl,
      merchantId: offer.merchantIds.at(0) ?? 0,
      storeId: offer.merchantShopId,
      storeName: merchantName,
      onBrowserClose: () => dispatch(actions.getOffers(areOffersOn)),
    });
  };

  return (
    <View style={[s.mh3, s.mv2, style]}>
      <TouchableOpacity accessibilityRole="button" onPress={openOffer} style={s.flx_row}>
        {merchantShopLogoUrl ? (
          <View style={[s.bg_gray94, s.br3, s.aic, s.jcc, s.asfs, s.pa2, s.mr3]}>
            <LMStoreLogo imageUri={merchantShopLogoUrl} storeName={merchantName} size={LOGO} />
          </View>
        ) : null}
        <View style={s.flx_i}>
          <View style={[s.flx_row, s.flx_wrap, s.jcsb, topLine]}>
            <LMText style={s.f6}>{getChannelsText(offer.channels)}</LMText>
            <LMText style={[s.f6, s.gray50]}>{getTimeRemainingText(expirationDate)}</LMText>
          </View>
          <LMText numberOfLines={2} style={[s.f5, s.b]}>
            {offer.description}
          </LMText>
        </View>
      </TouchableOpacity>
      <LMButton
        small
        semiRounded
        type="primary-dark"
        I18nId="loyaltyV2.activeOffersSection.offerButton"
        accessibilityLabel={`${t('loyaltyV2.activeOffersSection.offerButton')}, ${offer.description}`}
        onPress={openShop}
        style={[s.asfs, s.mt2, merchantShopLogoUrl ? besideLogo : undefined]}
      />
    </View>
  );
};
