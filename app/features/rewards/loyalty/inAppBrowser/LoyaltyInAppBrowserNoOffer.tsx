/*
 * Tells what a purchase earns in a shop that has no offers. A member sees the points in a tile
 * beside a text, while anyone else sees the logo, an invitation and the controls for joining.
 * Joining dispatches changeEnrollment, and the loyalty status in the store supplies the busy
 * state, the error message and the membership that switches the view.
 */
import { View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { CachedImage } from '#/platform/views/cachedImage';
import { changeEnrollment } from '../actions';
import { FINAL_PAYMENT_POINTS as points } from '../constants';
import { LoyaltyOptInTerms } from '../joining/LoyaltyOptInTerms';
import { useJoinPromptEvent } from '../joining/useJoinPromptEvent';
import { getPurchaseAmountByCountry } from '../offers/offerTexts';
import { getOffers } from '../offers/selectors';
import { OfferButton } from '../offerSheets/OfferButton';
import { OfferError } from '../offerSheets/OfferError';
import { getLoyaltyStatus } from '../selectors';

const tile: ViewStyle = { borderRadius: 12 };
const logo = { width: 99, height: 23 };

/**
 * A component of its own, so that its selectors and its join handler exist only while the user
 * isn't enrolled. It unmounts as soon as isEnrolled turns true.
 */
const JoinPart = () => {
  const dispatch = useAppDispatch();
  const offers = useAppSelector(getOffers);
  const status = useAppSelector(getLoyaltyStatus);
  // Fetching the offers counts as well as fetching the status. The result goes to both useActOnce
  // and the button, so the handler and its look follow the same state.
  const isBusy = offers.isFetching || status.isFetching;
  // The event goes out before the dispatch, so it records the press whether or not the enrolment
  // succeeds.
  const [join] = useActOnce(() => {
    amplitudeClient.logEventWithProps('Loyalty V2 - Join Nuvra Rewards - Pressed', {
      context: 'nuvra-opt-in',
    });
    dispatch(changeEnrollment(true));
  }, isBusy);
  return (
    <>
      <OfferError message={status.errorMessage} />
      <OfferButton
        type="primary"
        label={t('loyaltyV2.inAppBrowser.bottomSheet.notEnrolledTitle')}
        isBusy={isBusy}
        onPress={join}
      />
      <LoyaltyOptInTerms color={palette.gray60} style={s.mt2} />
    </>
  );
};

/** What a purchase earns in a shop without offers. */
export const LoyaltyInAppBrowserNoOffer = () => {
  // This one flag picks the picture, the wording and whether JoinPart is mounted, which keeps the
  // three in step.
  const { isEnrolled } = useAppSelector(getLoyaltyStatus);
  // The amount follows the consumer's country, and both wordings are given it together with the
  // points.
  const purchaseAmount = getPurchaseAmountByCountry(useAppSelector(getCountryCode));
  useJoinPromptEvent({ triggerContext: 'In-app browser V2 offers' });
  return (
    <>
      <View style={[s.flx_row, s.aic, s.pv2]}>
        {isEnrolled ? (
          <View style={[s.bg_black, s.ph3, s.pv2, tile]}>
            <LMText
              I18nId="loyaltyV2.inAppBrowserV2.pointsToEarn"
              interpolationValues={{ points }}
              style={[s.f6, s.b, s.primary]}
            />
          </View>
        ) : (
          <CachedImage
            source={require('../assets/nuvraLogo.png')}
            accessibilityLabel="Nuvra"
            style={logo}
          />
        )}
        <LMMarkupText style={[s.f6, s.flx_i, s.ml3]}>
          {t(
            `loyaltyV2.inAppBrowserV2.bottomSheet.${isEnrolled ? 'doesntMeetPointsThreshold' : 'joinAndEarn'}`,
            { points, purchaseAmount },
          )}
        </LMMarkupText>
      </View>
      {isEnrolled ? null : <JoinPart />}
    </>
  );
};
