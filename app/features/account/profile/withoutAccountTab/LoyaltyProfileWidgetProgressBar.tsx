import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import {
  getCurrentPoints,
  getIsLoyaltyEnabled,
  getLoyaltyStatus,
  getNextTier,
} from '#/features/rewards/loyalty/selectors';

const HEIGHT = 30;
/** Less of the way leaves the label no room at the end of the fill. */
const LABEL_FROM = 0.11;

/** The way to the next tier. */
export const LoyaltyProfileWidgetProgressBar = ({ onPress }: { onPress: () => void }) => {
  const isEnabled = useAppSelector(getIsLoyaltyEnabled);
  const { isFetching, errorMessage } = useAppSelector(getLoyaltyStatus);
  const currentPoints = useAppSelector(getCurrentPoints);
  const goal = useAppSelector(getNextTier)?.eligiblePoints;
  const [maxWidth, setMaxWidth] = useState(0);
  if (!isEnabled || errorMessage) return null;
  if (isFetching) {
    return (
      <View style={[s.ba, s.b__gray80, styles.track]}>
        <LMHorizontalLoader width="100%" height={HEIGHT} style={s.br5} />
      </View>
    );
  }
  const share = goal ? currentPoints / goal : 0;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[s.ba, s.b__gray80, styles.track]}
    >
      <View onLayout={({ nativeEvent }) => setMaxWidth(nativeEvent.layout.width)}>
        <View
          style={[
            s.bg_primary,
            s.jcc,
            s.ph2,
            share < LABEL_FROM ? s.aic : s.aife,
            styles.fill,
            { width: Math.min(share * maxWidth, maxWidth) },
          ]}
          testID="loyaltyProgressFill"
        >
          <LMText maxFontSizeMultiplier={1} style={[s.f7, s.b]}>
            {currentPoints}
          </LMText>
        </View>
        {goal ? (
          <LMText maxFontSizeMultiplier={1} style={[s.f7, s.gray50, styles.goal]}>
            {goal}
          </LMText>
        ) : null}
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  track: { padding: 2, borderRadius: HEIGHT },
  fill: { height: HEIGHT, minWidth: HEIGHT, borderRadius: HEIGHT / 2 },
  goal: { position: 'absolute', right: 5, top: 0, lineHeight: HEIGHT },
});
