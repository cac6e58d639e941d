import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { LoyaltyStatusTableRow } from '../hub/LoyaltyStatusTableRow';
import { VerticalDashedLine } from '../hub/VerticalDashedLine';
import { getProgressSample } from './progressSamples';

/** One point is as wide as a unit of the layout. */
const POINTS = 100;
const BAR_HEIGHT = Math.max(sizes.ma4, 30);
const MARKER_WIDTH = sizes.w4;
const DOT = 5;

const BarDot = ({ isBlack = false }: { isBlack?: boolean }) => (
  <View style={[isBlack ? s.bg_black : s.bg_primary, styles.dot]} />
);

interface MilestoneProps {
  points: number;
  label: string;
  maxWidth: number;
}

/** One that lies beyond the bar stands at its end. */
const NextMilestone = ({ points, label, maxWidth }: MilestoneProps) => (
  <View
    style={[
      s.aife,
      styles.milestone,
      { left: Math.min(points, maxWidth - sizes.pr3) - MARKER_WIDTH },
    ]}
  >
    <LMText maxFontSizeMultiplier={1} numberOfLines={1} style={[s.f8, s.mb1]}>
      {label}
    </LMText>
    <VerticalDashedLine height={BAR_HEIGHT / 2} />
    <View style={styles.foot}>
      <BarDot isBlack />
    </View>
  </View>
);

const toPointsText = (points: number) => t('loyaltyV2.status.points', { points });

/** A made-up consumer's way to the next offer and tier. */
export const ProgressPage = () => {
  const sample = getProgressSample(useAppSelector(getCountryCode));
  const { pointsToNextOffer, nextTier, pointsToNextTier, tierLabelId } = sample;
  const maxWidth = useWindowDimensions().width - sizes.pa3;
  return (
    <View>
      <View aria-hidden style={styles.barArea}>
        <View style={[s.b__black, styles.bar]}>
          <View style={[s.flx_row, s.aic, s.jcfe, s.bg_black, s.h_100, s.ph2, styles.fill]}>
            <LMText maxFontSizeMultiplier={1} style={[s.f7, s.primary, s.mr2]}>
              {POINTS}
            </LMText>
            <BarDot />
          </View>
        </View>
        <NextMilestone
          label={t('loyaltyV2.hubTutorial.progress.offer')}
          maxWidth={maxWidth}
          points={POINTS + pointsToNextOffer}
        />
        <NextMilestone
          label={t(tierLabelId)}
          maxWidth={maxWidth}
          points={POINTS + pointsToNextTier}
        />
      </View>
      <View style={[s.bg_blackTransparent8, s.br4, s.of_hidden, s.ma3]}>
        <LoyaltyStatusTableRow
          label={t('loyaltyV2.status.pointsToNextOffer')}
          value={toPointsText(pointsToNextOffer)}
        />
        <LoyaltyStatusTableRow
          label={t('loyaltyV2.status.pointsToNextTier', { tier: nextTier })}
          value={toPointsText(pointsToNextTier)}
        />
        <LoyaltyStatusTableRow
          isLast
          label={t('loyaltyV2.status.lastDayToEarn')}
          value={t('loyaltyV2.hubTutorial.progress.lastDayToEarnDate', { year: dayjs().year() })}
        />
      </View>
    </View>
  );
};

const LABEL_ROOM = 24;

const styles = StyleSheet.create({
  barArea: { marginLeft: sizes.pa3, paddingTop: LABEL_ROOM },
  bar: {
    height: BAR_HEIGHT,
    padding: 2,
    borderWidth: 1,
    borderRightWidth: 0,
    borderTopLeftRadius: BAR_HEIGHT / 2,
    borderBottomLeftRadius: BAR_HEIGHT / 2,
  },
  fill: { width: POINTS, borderRadius: BAR_HEIGHT / 2 },
  milestone: { position: 'absolute', bottom: BAR_HEIGHT / 2, width: MARKER_WIDTH },
  foot: { position: 'absolute', right: -DOT / 2, bottom: -DOT / 2 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
});
