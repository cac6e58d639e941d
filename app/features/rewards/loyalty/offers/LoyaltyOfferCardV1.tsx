import { StyleSheet, View } from 'react-native';

import { ArrowRightIcon } from '#/core/icons/ArrowRightIcon';
import { LockAltIcon } from '#/core/icons/LockAltIcon';
import { LMLogo } from '#/core/sharedComponents/logos/LMLogo';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { dropShadowStyle } from '#/core/styles/dropShadowStyle';
import { s } from '#/core/styles/tachyons';
import type { LoyaltyOffer } from '../types';
import { OfferPicture } from './OfferPicture';
import { getIsAlreadyActive } from './offerRules';
import { getOfferHeuristic, getTimeRemainingText } from './offerTexts';
import { OFFER_IMAGE_CARD_HEIGHT, OFFER_IMAGE_CARD_WIDTH } from './sizes';

export interface OfferCardProps {
  offer: LoyaltyOffer;
  isUnlocked: boolean;
  tutorialMode: boolean;
}

const RADIUS = 8;
const LOGO = 36;

export const LoyaltyOfferCardV1 = ({ offer, isUnlocked, tutorialMode }: OfferCardProps) => {
  const end = getIsAlreadyActive(offer) ? offer.expirationDate : offer.endDate;
  const label = getOfferHeuristic(offer.startDate, end);
  const timeText = getTimeRemainingText(end);
  return (
    <View style={{ width: OFFER_IMAGE_CARD_WIDTH }}>
      <View style={[s.bg_gray90, styles.box, isUnlocked && dropShadowStyle]}>
        <OfferPicture url={offer.merchantShopMainImageUrl} borderRadius={RADIUS} />
        {label ? (
          <View style={[s.bg_whiteTransparent90, s.br3, s.ph2, styles.label]}>
            <LMText style={[s.f7, s.b]}>{label}</LMText>
          </View>
        ) : null}
        <View style={[isUnlocked ? s.bg_white : s.bg_gray96, s.jcsb, s.pa2, styles.panel]}>
          <LMText numberOfLines={2} style={[s.f5, s.b]}>
            {offer.headlineShortTitle}
          </LMText>
          <View style={[s.flx_row, s.aic, s.jcsb]}>
            {tutorialMode ? (
              <LMLogo style={styles.brand} />
            ) : (
              <LMStoreLogo imageUri={offer.merchantShopLogoUrl} displayError={false} size={LOGO} />
            )}
            {isUnlocked ? (
              <ArrowRightIcon size={20} />
            ) : (
              <LockAltIcon size={20} testID="cardLockedIcon" />
            )}
          </View>
        </View>
      </View>
      <LMText numberOfLines={1} style={[s.f6, s.b, s.mt2]}>
        {offer.merchantName}
      </LMText>
      {timeText ? <LMText style={[s.f6, s.gray50]}>{timeText}</LMText> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { height: OFFER_IMAGE_CARD_HEIGHT, borderRadius: RADIUS },
  label: { position: 'absolute', top: 8, left: 8, paddingVertical: 2 },
  panel: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: '50%',
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
  },
  brand: { height: 16 },
});
