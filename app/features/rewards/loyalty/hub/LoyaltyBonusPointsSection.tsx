/*
 * Draws the black block of the hub that lists ways to earn bonus points, with the cycle's total
 * underneath. The section reads the loyalty status from the store and shows an error card, the
 * rows or, during a fetch, just its header. Rows come from a selector and are filtered by the
 * challenges flag; a press leads a consumer who has not enrolled to the opt-in sheet and an
 * enrolled one to the row's link. The retry on the error card dispatches the status action, and
 * the outcome comes back through the same selector.
 */
import { type LayoutChangeEvent, StyleSheet, TouchableOpacity, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { CheckIcon } from '#/core/icons/CheckIcon';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { useCarbonOffsetPendingOrderPost } from '#/features/rewards/carbonOffset/useCarbonOffsetPendingOrderPost';
import { openLinkingURL } from '#/features/service/links/openUrl';
import * as actions from '../actions';
import { LoyaltySectionHeader } from '../offers/LoyaltySectionHeader';
import {
  getCycleProgress,
  getGPCFilteredBonusPoints,
  getIsEnrolled,
  getLoyaltyStatus,
  getLoyaltyV2PointChallengesEnabled,
} from '../selectors';
import type { LoyaltyBonusPoint } from '../types';

/**
 * Sizes both the check icon and the empty circle, so that titles line up whether or not the points
 * are acquired.
 */
const MARK = 20;

const BonusPointRow = ({ title, points, acquired, actionLink }: LoyaltyBonusPoint) => {
  const isEnrolled = useAppSelector(getIsEnrolled);

  const handleBonusPointRowPress = () => {
    // The row is disabled without a link as well. The check here also narrows actionLink for the
    // calls below.
    if (!actionLink) return;
    // Without enrollment the opt-in sheet takes the place of the link, and the pressed event is
    // not logged.
    if (!isEnrolled) {
      NavigationService.navigate('loyaltyOptInBottomSheet', {
        logParams: { currentScreen: 'Hub', triggerContext: 'Bonus Point' },
      });
      return;
    }
    amplitudeClient.logEventWithProps('Loyalty - Bonus Point - Pressed', {
      title,
      URL: actionLink,
    });
    openLinkingURL({ url: actionLink, navigationParams: { backTitle: t('loyaltyV2.title') } });
  };
  return (
    <TouchableOpacity
      accessibilityRole={actionLink ? 'button' : undefined}
      disabled={!actionLink}
      onPress={handleBonusPointRowPress}
      style={[s.flx_row, s.aic, s.pv3, s.mh3, s.bb, s.b__gray40]}
    >
      <LMText style={[s.f3, s.b, s.white, styles.points]}>{points}</LMText>
      {acquired ? (
        <CheckIcon color={palette.white} checkColor={palette.black} size={MARK} />
      ) : (
        <View style={[s.ba, s.b__white, styles.circle]} />
      )}
      <LMText numberOfLines={3} style={[s.f6, s.white, s.flx_i, s.mh3]}>
        {title}
      </LMText>
      {actionLink ? <ChevronIconThin color={palette.white} size={16} /> : null}
    </TouchableOpacity>
  );
};

/**
 * Challenges drop out while their flag is off; other rows stay. The total is read from the cycle
 * progress and not summed from the rows, so hiding a challenge leaves it unchanged. Titles serve
 * as keys and must differ from row to row.
 */
const Rows = () => {
  const bonusPoints = useAppSelector(getGPCFilteredBonusPoints());
  const hasChallenges = useAppSelector(getLoyaltyV2PointChallengesEnabled);
  const { totalBonusPoints } = useAppSelector(getCycleProgress);
  return (
    <>
      {bonusPoints
        .filter(({ isChallenge }) => !isChallenge || hasChallenges)
        .map(item => (
          <BonusPointRow key={item.title} {...item} />
        ))}
      <LMText style={[s.f3, s.b, s.white, s.ma3]}>
        {`${totalBonusPoints} ${t('loyaltyV2.bonusPoints.totalBonusPoints')}`}
      </LMText>
    </>
  );
};

interface Props {
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** More ways to earn points in this cycle. Its black reaches up under the content above. */
export const LoyaltyBonusPointsSection = ({ onLayout }: Props) => {
  useCarbonOffsetPendingOrderPost();
  const dispatch = useAppDispatch();
  // An error counts for more than a fetch: with both set, the card shows. The rows wait until
  // neither is set.
  const { isFetching, errorMessage } = useAppSelector(getLoyaltyStatus);
  return (
    <View onLayout={onLayout} style={[s.bg_black, s.pb4, styles.block]} testID="loyaltyBonusPoints">
      <LoyaltySectionHeader
        fontColor={palette.white}
        subTitle={t('loyaltyV2.bonusPoints.subTitle')}
        title={t('loyaltyV2.bonusPoints.title')}
      />
      {errorMessage ? (
        <LMDefaultErrorCard onDarkBackground onPress={() => dispatch(actions.getLoyaltyStatus())} />
      ) : null}
      {isFetching || errorMessage ? null : <Rows />}
    </View>
  );
};

/**
 * In block, the top margin pulls the black up by 50 and the padding gives those 50 back plus 24,
 * so the header starts 24 below where the block would have begun (-50 + 74).
 */
const styles = StyleSheet.create({
  block: { marginTop: -50, paddingTop: 50 + 24 },
  points: { minWidth: 60 },
  circle: { width: MARK, height: MARK, borderRadius: MARK / 2 },
});
