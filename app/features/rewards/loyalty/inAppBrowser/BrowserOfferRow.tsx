import { Pressable, View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { withColon } from '#/core/i18n/withColon';
import { NuvraIcon } from '#/core/icons/NuvraIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { getIsAlreadyActive, getIsWelcomeOffer } from '../offers/offerRules';
import { getTimeRemainingText } from '../offers/offerTexts';
import type { LoyaltyOffer } from '../types';
import { BrowserOfferRowButton } from './BrowserOfferRowButton';

interface Props {
  offer: LoyaltyOffer;
  /** All of the list. */
  offers: readonly LoyaltyOffer[];
}

const TILE = 48;
const tile: ViewStyle = { width: TILE, height: TILE, borderRadius: 12 };
const fade = ({ pressed }: { pressed: boolean }) => [
  s.flx_row,
  s.aic,
  s.flx_i,
  { opacity: pressed ? 0.2 : 1 },
];

const getOfferTypeTitle = ({ isAffiliateOffer, couponCode }: LoyaltyOffer) => {
  if (!isAffiliateOffer) return t('loyaltyV2.offers.nuvraOffer');
  return couponCode ? t('loyaltyV2.offers.discountCode') : t('loyaltyV2.offers.discount');
};

/** One of several offers that can be combined. */
export const BrowserOfferRow = ({ offer, offers }: Props) => {
  const { headlineTitle, headlineText, description, couponCode } = offer;
  const { merchantShopId, merchantName, merchantShopLogoUrl } = offer;
  const timeText = getTimeRemainingText(
    getIsAlreadyActive(offer) ? offer.expirationDate : offer.endDate,
  );
  const open = () => {
    if (offer.isAffiliateOffer) {
      amplitudeClient.logEventWithProps(
        'Loyalty - Affiliate offer - in-app browser bottom sheet - Opened',
        { offers, merchantShopId, merchantName },
      );
    }
    NavigationService.navigate('loyaltyInAppBrowserOfferBottomSheetV2', { offer });
  };
  return (
    <View style={[s.flx_row, s.aic, s.pv2]}>
      <Pressable accessibilityRole="button" onPress={open} style={fade}>
        <View style={[s.bg_gray96, s.aic, s.jcc, s.of_hidden, s.mr3, tile]}>
          {getIsWelcomeOffer(offer) ? (
            <NuvraIcon size={TILE} />
          ) : (
            <LMStoreLogo
              imageUri={merchantShopLogoUrl}
              storeName={merchantName}
              displayError={false}
              size={0.75 * TILE}
            />
          )}
        </View>
        <View style={s.flx_i}>
          <LMText style={[s.f7, s.gray50]}>{getOfferTypeTitle(offer)}</LMText>
          <LMText style={[s.f6, s.b]}>
            {headlineTitle && headlineText ? headlineTitle : description}
          </LMText>
          {couponCode ? (
            <LMText
              style={s.f7}
            >{`${withColon(t('loyaltyV2.offers.discountCode'))} ${couponCode}`}</LMText>
          ) : null}
        </View>
      </Pressable>
      <View style={[s.aife, s.ml2]}>
        {timeText ? <LMText style={[s.f7, s.gray50, s.mb1]}>{timeText}</LMText> : null}
        <BrowserOfferRowButton offer={offer} />
      </View>
    </View>
  );
};
