import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';
import { WINDOW_WIDTH } from '../giftCards/sizes';
import { getIsAlreadyActive } from '../offers/offerRules';
import { getTimeRemainingText } from '../offers/offerTexts';
import type { LoyaltyOffer } from '../types';

export type InStoreContext = 'in-store' | 'in-store-merchant';

interface Props {
  offer: LoyaltyOffer;
  screenContext: InStoreContext;
  availableOffersCurrentCycle: number;
}

/** An offer that can be used in a shop, with the way to claim it or to pay. */
export const LoyaltyOfferCarouselCard = ({
  offer,
  screenContext,
  availableOffersCurrentCycle,
}: Props) => {
  const { offerId, merchantIds, merchantShopId, merchantName, description } = offer;
  const isAlreadyActive = getIsAlreadyActive(offer);
  const timeText = getTimeRemainingText(isAlreadyActive ? offer.expirationDate : offer.endDate);

  const openOffer = () =>
    NavigationService.navigate('loyaltyOfferBottomSheet', {
      offerId,
      availableOffersCurrentCycle,
      screenContext,
      isAlreadyActive,
    });
  const pressCard = () => {
    amplitudeClient.logEventWithProps('Loyalty - Available offer card - Pressed', {
      screenContext,
      offerId,
      merchantId: merchantIds.at(0) ?? 0,
      merchantShopId,
    });
    openOffer();
  };
  const pay = () => NavigationService.navigate('lumoraCardInStoreCheckout');

  return (
    <View style={[s.flx_row, s.aic, s.bg_white, s.br4, s.pa3, styles.card]}>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={pressCard}
        style={[s.flx_row, s.aic, s.flx_i]}
      >
        <View style={[s.bg_gray94, s.br3, s.pa2, s.mr3]}>
          <LMStoreLogo imageUri={offer.merchantShopLogoUrl} storeName={merchantName} size={40} />
        </View>
        <View style={[s.flx_i, s.mr2]}>
          {timeText ? <LMText style={[s.f7, s.gray50]}>{timeText}</LMText> : null}
          <LMText numberOfLines={2} style={[s.f6, s.b]}>
            {description}
          </LMText>
        </View>
      </TouchableOpacity>
      <LMButton
        small
        semiRounded
        type={isAlreadyActive ? 'transparent-dark' : 'primary'}
        I18nId={`loyaltyV2.offers.${isAlreadyActive ? 'buttonActivated' : 'buttonText'}`}
        onPress={isAlreadyActive ? pay : openOffer}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    width: WINDOW_WIDTH - sizes.pa4,
    boxShadow: '0 2px 8px rgba(23, 23, 23, 0.12)',
  },
});
