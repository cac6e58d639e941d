/*
 * Draws a horizontally scrolling bar of loyalty points with a label and a tick for each marker, a
 * fill up to the current points and a bubble with their number. Markers and the bar's span come
 * from progressMarkers, and one scale turns points into widths for everything placed along the
 * bar. The same scroll function runs on layout and from the button at the end, which takes the
 * consumer back to the starting position.
 */
import { useMemo, useRef } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { RoundedLeftArrowIcon } from '#/core/icons/RoundedLeftArrowIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getCurrentAndEarnedTierIsLastTier, getIsUserInLastTier } from '../selectors';
import { getMarkers, getSpan, type Progress, type ProgressBarMarker } from './progressMarkers';
import { VerticalDashedLine } from './VerticalDashedLine';

const BAR_HEIGHT = 32;
const BORDER = 1;
const INSET = 3;
/**
 * What is left of the bar inside the inset on both sides: 32 - 2 * 3 = 26.
 */
const FILL_HEIGHT = BAR_HEIGHT - 2 * INSET;
const REM = sizes.pa3;
const LABEL_WIDTH = 160;

/** From here on the bar starts scrolled, so that the last points earned stay in sight. */
const SCROLLED_FROM = 60;
/**
 * Counted in points, not pixels: how much of the bar before the current points stays visible.
 */
const POINTS_IN_SIGHT = 30;

/**
 * The one scale of the bar: 100 points lie 250 from its start. Labels, ticks, fill and scroll
 * offset go through it, and would drift apart if one of them did not.
 */
const setWidthFromPoints = (points: number) => points * 2.5;

/**
 * Half the label's width is taken off to centre it on its marker: at 100 points, left is 250 - 80
 * = 170.
 */
const Label = ({ points, label }: ProgressBarMarker) => (
  <LMText
    maxFontSizeMultiplier={1}
    numberOfLines={1}
    style={[s.f8, s.tc, styles.label, { left: setWidthFromPoints(points) - LABEL_WIDTH / 2 }]}
  >
    {label}
  </LMText>
);

/**
 * An achieved marker loses its dashed line and gets a dot in the primary color, which shows on the
 * black fill. At exactly the current points the dot is left out, as the bubble ends there.
 */
const Indicator = ({
  points,
  achieved,
  currentPoints,
}: ProgressBarMarker & { currentPoints: number }) => (
  <View style={[s.absolute, s.top_0, { left: setWidthFromPoints(points) }]}>
    <VerticalDashedLine height={BAR_HEIGHT / 2} style={achieved && s.o_0} />
    {points === currentPoints ? null : (
      <View style={[styles.dot, achieved ? s.bg_primary : s.bg_black]} />
    )}
  </View>
);

/**
 * Takes the same width as the fill, so the bubble sits at the fill's end from 20 points on and is
 * centred in it below that. The small dot beside the number appears from 11 points.
 */
const PointsBubble = ({ currentPoints, width }: { currentPoints: number; width: number }) => (
  <View style={[styles.fill, currentPoints < 20 ? s.aic : s.aife, { width }]}>
    <View style={[s.flx_row, s.aic, s.jcc, s.bg_black, styles.bubble]}>
      <LMText maxFontSizeMultiplier={1} style={[s.f8, s.primary]}>
        {currentPoints}
      </LMText>
      {currentPoints > 10 ? <View style={[s.bg_primary, styles.bubbleDot]} /> : null}
    </View>
  </View>
);

/** Ends the bar for whoever has scrolled all the way. */
const StopperAndArrowButton = ({ onPress }: { onPress: () => void }) => (
  <View style={[s.flx_row, s.aic, s.bg_primary, s.ph3, styles.stopper]}>
    <LMText
      I18nId="loyaltyV2.status.progressBar.stopperButtonCopy"
      maxFontSizeMultiplier={1}
      style={[s.f7, s.b, s.mr2]}
    />
    <TouchableOpacity
      accessibilityLabel={t('loyaltyV2.status.progressBar.stopperButtonCopy')}
      accessibilityRole="button"
      onPress={onPress}
    >
      <RoundedLeftArrowIcon backgroundColor={palette.black} lineColor={palette.primary} size={32} />
    </TouchableOpacity>
  </View>
);

/**
 * True when the current and the earned tier are both the last one, or when the consumer is in the
 * last tier with fewer points than it asks for: 250 points against 300, for example. The last
 * element of tiers is taken as the last tier, so their order matters. With no tiers the threshold
 * is 0.
 */
const getIsLastTierHidden =
  ({ currentPoints, tiers }: Progress) =>
  (state: RootState) =>
    getCurrentAndEarnedTierIsLastTier(state) ||
    (getIsUserInLastTier(state) && currentPoints < (tiers.at(-1)?.eligiblePoints ?? 0));

export const LoyaltyProgressBar = ({
  currentPoints = 0,
  tiers = [],
  pointsPerOffer = 0,
}: Partial<Progress>) => {
  const scrollView = useRef<ScrollView>(null);
  const progress = { currentPoints, tiers, pointsPerOffer };
  const isLastTierHidden = useAppSelector(getIsLastTierHidden(progress));
  // The dependencies are the single values because progress is a new object on every render.
  // Markers are keyed by their points further down, so no two may share a value.
  const markers = useMemo(
    () => getMarkers({ currentPoints, tiers, pointsPerOffer }, isLastTierHidden),
    [currentPoints, tiers, pointsPerOffer, isLastTierHidden],
  );
  // Never narrower than it is high, so that zero points still show a round end: 10 points give 25
  // and are raised to 26, 11 points give 27.5.
  const fillWidth = Math.max(setWidthFromPoints(currentPoints), FILL_HEIGHT);

  // At 45 points the bar starts at 0; at 100 it starts at 70 points, an offset of 175.
  const scrollToStartingPoint = () => {
    const start = currentPoints < SCROLLED_FROM ? 0 : currentPoints - POINTS_IN_SIGHT;
    scrollView.current?.scrollTo({ x: setWidthFromPoints(start), animated: true });
  };
  return (
    <ScrollView
      horizontal
      onLayout={scrollToStartingPoint}
      ref={scrollView}
      showsHorizontalScrollIndicator={false}
      testID="loyaltyProgressBar"
    >
      <View aria-hidden style={styles.bar}>
        {markers.map(marker => (
          <Label key={marker.points} {...marker} />
        ))}
        <View
          style={[s.ba, s.b__black, styles.frame, { width: setWidthFromPoints(getSpan(progress)) }]}
        >
          <View style={[s.bg_black, styles.fill, { width: fillWidth }]} />
          {markers.map(marker => (
            <Indicator key={marker.points} {...marker} currentPoints={currentPoints} />
          ))}
          <PointsBubble currentPoints={currentPoints} width={fillWidth} />
        </View>
      </View>
      <StopperAndArrowButton onPress={scrollToStartingPoint} />
      <View style={{ width: 4 * REM }} />
    </ScrollView>
  );
};

/**
 * The frame adds its two borders to the height, which leaves 32 inside for the inset, the fill of
 * 26 and the inset again. The stopper's negative left margin draws it over the end of the bar.
 */
const styles = StyleSheet.create({
  bar: { paddingTop: REM },
  label: { position: 'absolute', top: 0, width: LABEL_WIDTH },
  frame: { height: BAR_HEIGHT + 2 * BORDER, borderRadius: BAR_HEIGHT },
  fill: {
    position: 'absolute',
    top: INSET,
    left: INSET,
    height: FILL_HEIGHT,
    borderRadius: FILL_HEIGHT / 2,
  },
  dot: { width: 4, height: 4, borderRadius: 2, marginTop: -2.5, marginLeft: -2 },
  bubble: {
    height: FILL_HEIGHT,
    minWidth: FILL_HEIGHT,
    paddingHorizontal: 4,
    borderRadius: FILL_HEIGHT / 2,
  },
  bubbleDot: { width: 5, height: 5, borderRadius: 2.5, marginLeft: 4 },
  stopper: {
    height: BAR_HEIGHT + REM,
    marginTop: REM / 2,
    marginLeft: -2 * REM,
    borderLeftWidth: 2,
    borderLeftColor: palette.black,
  },
});
