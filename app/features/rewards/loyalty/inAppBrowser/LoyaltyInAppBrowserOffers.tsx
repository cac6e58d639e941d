/*
 * Lists a shop's combinable offers as rows between a title and a tip. Each row gets its own offer
 * and the whole list, while errors from the offers and from the enrolment share one line above the
 * rows.
 */
import { View } from 'react-native';

import { StackedIcecreamIcon } from '#/core/icons/StackedIcecreamIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LoyaltyOptInTerms } from '../joining/LoyaltyOptInTerms';
import { getOffers } from '../offers/selectors';
import { OfferError } from '../offerSheets/OfferError';
import { getLoyaltyStatus } from '../selectors';
import { LOYALTY_OFFERS_STATUSES, type LoyaltyOffer } from '../types';
import { BrowserOfferRow } from './BrowserOfferRow';

const GROUP = 'loyaltyV2.stackableOffersSection';

/** The offers of a shop that can be combined. */
export const LoyaltyInAppBrowserOffers = ({ offers }: { offers: readonly LoyaltyOffer[] }) => {
  // An error from the offers takes precedence; the enrolment's message shows only when there is
  // none.
  const { errorMessage } = useAppSelector(getOffers);
  const status = useAppSelector(getLoyaltyStatus);
  // The joining terms appear only for someone not enrolled who has at least one AVAILABLE offer in
  // the list.
  const canJoin =
    !status.isEnrolled && offers.some(offer => offer.status === LOYALTY_OFFERS_STATUSES.AVAILABLE);
  // The title reads the merchant's name from the first offer, which would throw on an empty list.
  // The check follows the hooks to keep their order stable.
  if (offers.length === 0) return null;
  return (
    <>
      <LMText
        I18nId={`${GROUP}.bottomSheetTitle`}
        interpolationValues={{ offerCount: offers.length, merchantName: offers[0].merchantName }}
        style={[s.f4, s.b]}
      />
      <LMText I18nId={`${GROUP}.bottomSheetSubtitle`} style={[s.f6, s.mt1, s.mb2]} />
      <OfferError message={errorMessage || status.errorMessage} />
      {offers.map((offer, index) => (
        // Coupons have no id of their own.
        <BrowserOfferRow key={`${offer.offerId} ${index}`} offer={offer} offers={offers} />
      ))}
      <View style={[s.flx_row, s.aic, s.bg_gray96, s.br4, s.pa3, s.mt2]}>
        <StackedIcecreamIcon style={{ width: 32 }} />
        <View style={[s.flx_i, s.ml3]}>
          <LMText I18nId={`${GROUP}.proTip`} style={[s.f7, s.b]} />
          <LMText I18nId={`${GROUP}.proTipDetails`} style={s.f7} />
        </View>
      </View>
      {canJoin ? <LoyaltyOptInTerms color={palette.gray60} style={s.mt2} /> : null}
    </>
  );
};
