import { StyleSheet, View } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { LockAltIcon } from '#/core/icons/LockAltIcon';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { formatOfferEnd } from '#/features/shopping/offers/offerEnd';
import { LOYALTY_OFFERS_STATUSES, type LoyaltyOffer } from '../types';
import type { OfferCardProps } from './LoyaltyOfferCardV1';
import { OfferPicture } from './OfferPicture';
import { getIsAlreadyActive } from './offerRules';
import { getOfferChipText, getOfferHeuristic, getTimeRemainingText } from './offerTexts';
import { OFFER_IMAGE_CARD_HEIGHT_REDESIGN, OFFER_IMAGE_CARD_WIDTH } from './sizes';

const { EXPIRED, REDEEMED } = LOYALTY_OFFERS_STATUSES;
const RADIUS = 12;
const BADGE = 36;

const OfferTime = ({ offer }: { offer: LoyaltyOffer }) => {
  const end = getIsAlreadyActive(offer) ? offer.expirationDate : offer.endDate;
  const label = getOfferHeuristic(offer.startDate, end, true);
  return (
    <LMText style={s.f7}>
      {label ? <LMText style={[s.f7, s.b]}>{`${label}\u00A0`}</LMText> : null}
      {getTimeRemainingText(end)}
    </LMText>
  );
};

const PastTime = ({ offer }: { offer: LoyaltyOffer }) => {
  const { status, redemptionDate, expirationDate } = offer;
  const outcome = t(`loyaltyV2.activeOffersScreen.${status === EXPIRED ? 'expired' : 'redeemed'}`);
  const date = (status === REDEEMED && redemptionDate) || expirationDate;
  return <LMText style={s.f7}>{`${outcome} ${formatOfferEnd(dayjs(date))}`}</LMText>;
};

const Chip = ({ offer }: { offer: LoyaltyOffer }) => (
  <View style={[offer.isAffiliateOffer ? s.bg_gray96 : s.bg_black, s.br4, s.ph2, styles.chip]}>
    <LMText numberOfLines={1} style={[s.f7, s.b, !offer.isAffiliateOffer && s.primary]}>
      {getOfferChipText(offer)}
    </LMText>
  </View>
);

export const LoyaltyOfferCardV2 = ({ offer, isUnlocked, tutorialMode }: OfferCardProps) => {
  const isPast = offer.status === EXPIRED || offer.status === REDEEMED;
  const isOpen = isUnlocked || getIsAlreadyActive(offer);
  return (
    <View
      // Else Android fades each part by itself, and the picture shows through the words.
      needsOffscreenAlphaCompositing={isPast}
      style={[s.bg_gray90, styles.box, isOpen && styles.raised, isPast && styles.past]}
    >
      <OfferPicture url={offer.merchantShopMainImageUrl} borderRadius={RADIUS} />
      <Chip offer={offer} />
      <View style={[isOpen && !isPast ? s.bg_white : s.bg_gray96, s.ph2, s.pb2, styles.panel]}>
        {tutorialMode ? null : (
          <View style={[s.bg_white, s.aic, s.jcc, styles.badge]}>
            <LMStoreLogo imageUri={offer.merchantShopLogoUrl} displayError={false} size={28} />
          </View>
        )}
        <LMText numberOfLines={1} style={[s.f7, s.gray50]}>
          {offer.merchantName}
        </LMText>
        <LMText numberOfLines={2} style={[s.f6, s.b, s.flx_i]}>
          {offer.headlineShortTitle}
        </LMText>
        <View style={[s.flx_row, s.aife, s.jcsb]}>
          <View style={s.flx_i}>
            {isPast ? <PastTime offer={offer} /> : <OfferTime offer={offer} />}
          </View>
          {isOpen ? null : <LockAltIcon size={18} testID="cardLockedIcon" />}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    width: OFFER_IMAGE_CARD_WIDTH,
    height: OFFER_IMAGE_CARD_HEIGHT_REDESIGN,
    borderRadius: RADIUS,
  },
  raised: {
    shadowColor: isIOS ? palette.blackTransparent20 : palette.blackTransparent60,
    shadowOffset: { width: 0, height: 8 },
    shadowOpacity: 0.4,
    shadowRadius: 14,
    elevation: 4,
  },
  // Android's shadow would show through as well.
  past: { opacity: 0.65, elevation: 0 },
  chip: { position: 'absolute', top: 8, left: 8, maxWidth: '90%', paddingVertical: 2 },
  // Larger words make it taller.
  panel: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    minHeight: '50%',
    paddingTop: BADGE / 2,
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
  },
  badge: {
    position: 'absolute',
    top: -BADGE * 0.6,
    left: 8,
    width: BADGE,
    height: BADGE,
    borderRadius: 8,
  },
});
