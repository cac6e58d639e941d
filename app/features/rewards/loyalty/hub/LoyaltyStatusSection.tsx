/*
 * Shows the consumer's points, tier, progress bar and a small table for the current cycle.
 * Everything is read from the loyalty selectors; the one thing sent back is the retry from the
 * error card. Error, loading and loaded views exclude each other, in that order. In the loaded
 * view, being locked swaps the rows of the table, while being locked or not enrolled dims the
 * points and adds a lock.
 */
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LockAltIcon } from '#/core/icons/LockAltIcon';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getLineHeightForFont, s } from '#/core/styles/tachyons';
import * as actions from '../actions';
import {
  getCurrentTierName,
  getCycleProgress,
  getIsLocked,
  getLoyaltyStatus,
  getLoyaltyTiers,
  getNextTier,
  getPointsPerOffer,
} from '../selectors';
import { LoyaltyProgressBar } from './LoyaltyProgressBar';
import { LoyaltyStatusTableRow } from './LoyaltyStatusTableRow';

const toPointsText = (points: number) => t('loyaltyV2.status.points', { points });

const dimmed = { opacity: 0.4 };
/**
 * Shared by the loading view and the real table, so that the box keeps its look when the data
 * arrives.
 */
const table = [s.bg_blackTransparent8, s.br4, s.of_hidden, s.mt3, s.mh3];

/**
 * Takes its heights from the fonts of the loaded view, f1 for the points and the tier and f7 for
 * the rows, and 32 for the bar, which keeps the jump small when the content replaces it.
 */
const StatusLoading = () => {
  const height = getLineHeightForFont('f1');
  return (
    <View aria-busy testID="loyaltyStatusLoading">
      <View style={s.ph3}>
        <LMHorizontalLoader width="70%" height={height} style={s.mb1} />
        <LMHorizontalLoader width="50%" height={height} />
        <LMHorizontalLoader width="100%" height={32} style={[s.mt4, s.br5]} />
      </View>
      <View style={table}>
        {[0, 1, 2].map(row => (
          <View key={row} style={[s.pv2, s.bb, s.b__primary]}>
            <LMHorizontalLoader width="100%" height={getLineHeightForFont('f7')} />
          </View>
        ))}
      </View>
    </View>
  );
};

/**
 * Replaces the progress rows while the program is locked: late payments against the maximum, such
 * as "2 / 3", and the date on which the status expires, shown as the day to earn again.
 */
const LockedRows = () => {
  const { numOfLatePayments, maximumLatePayments } = useAppSelector(getCycleProgress);
  const { statusExpirationDate } = useAppSelector(getLoyaltyStatus);
  return (
    <>
      <LoyaltyStatusTableRow
        label={t('loyaltyV2.status.latePaymentsThisPeriod')}
        value={`${numOfLatePayments} / ${maximumLatePayments}`}
      />
      <LoyaltyStatusTableRow
        label={t('loyaltyV2.status.earnRewardsAgain')}
        value={statusExpirationDate}
      />
    </>
  );
};

/** The tier to keep comes before the one to reach. */
const TierRow = () => {
  const { pointsToKeepCurrTier, pointsToNextTier } = useAppSelector(getCycleProgress);
  const currentTier = useAppSelector(getCurrentTierName);
  const nextTier = useAppSelector(getNextTier)?.tierName;
  // Zero or a missing value falls through to the next tier. With 30 points to keep the current
  // tier and 80 to the next one, just the 30 are shown.
  if (pointsToKeepCurrTier) {
    return (
      <LoyaltyStatusTableRow
        label={t('loyaltyV2.status.pointsToKeepCurrentTier', { tier: currentTier })}
        value={toPointsText(pointsToKeepCurrTier)}
      />
    );
  }
  // No row at all when there is no tier above or no points are left to reach it.
  if (!pointsToNextTier || !nextTier) return null;
  return (
    <LoyaltyStatusTableRow
      label={t('loyaltyV2.status.pointsToNextTier', { tier: nextTier })}
      value={toPointsText(pointsToNextTier)}
    />
  );
};

/**
 * Also used for a consumer who is not enrolled, as long as the program is not locked.
 */
const ProgressRows = () => {
  const { pointsToNextOffer, endDate } = useAppSelector(getCycleProgress);
  return (
    <>
      <LoyaltyStatusTableRow
        label={t('loyaltyV2.status.pointsToNextOffer')}
        value={toPointsText(pointsToNextOffer)}
      />
      <TierRow />
      <LoyaltyStatusTableRow label={t('loyaltyV2.status.lastDayToEarn')} value={endDate} />
    </>
  );
};

/** Where the consumer stands in this cycle of points. */
export const LoyaltyStatusSection = () => {
  const dispatch = useAppDispatch();
  const { isFetching, errorMessage, isEnrolled } = useAppSelector(getLoyaltyStatus);
  const isLocked = useAppSelector(getIsLocked);
  const { currentPoints } = useAppSelector(getCycleProgress);
  const tierName = useAppSelector(getCurrentTierName);
  const tiers = useAppSelector(getLoyaltyTiers);
  const pointsPerOffer = useAppSelector(getPointsPerOffer);

  // Tested before the fetch, so a message that is still set keeps the card up even while a new
  // fetch runs.
  if (errorMessage)
    return <LMDefaultErrorCard onPress={() => dispatch(actions.getLoyaltyStatus())} />;
  if (isFetching) return <StatusLoading />;
  // Dims the points and shows the lock when false. The tier's name follows the enrollment alone,
  // so a locked member sees dimmed points above a tier at full strength.
  const isEarning = isEnrolled && !isLocked;
  return (
    <View testID="loyaltyStatus">
      <View style={[s.flx_row, s.aic, s.ph3]}>
        <LMText style={[s.f1, s.b, !isEarning && dimmed]}>{toPointsText(currentPoints)}</LMText>
        {isEarning ? null : <LockAltIcon size={24} style={s.ml2} />}
      </View>
      <LMText style={[s.f1, s.ph3, s.mb2, !isEnrolled && dimmed]}>{tierName}</LMText>
      <View style={s.pl3}>
        <LoyaltyProgressBar
          currentPoints={currentPoints}
          tiers={tiers}
          pointsPerOffer={pointsPerOffer}
        />
      </View>
      <View style={table}>{isLocked ? <LockedRows /> : <ProgressRows />}</View>
    </View>
  );
};
