import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { LMProgressBar } from '#/core/sharedComponents/progress/LMProgressBar';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  title: string;
  subtitle: string;
  /** Drawn before the texts. */
  leftChild?: ReactNode;
  progress: number;
  total: number;
  timeLeft: string;
  onPress?: () => void;
  barColor?: string;
}

/** How much is done of what has to be done in time. */
export const ChallengeProgressCard = ({
  title,
  subtitle,
  leftChild,
  progress,
  total,
  timeLeft,
  onPress,
  barColor = palette.primary,
}: Props) => (
  <TouchableOpacity
    accessibilityRole={onPress ? 'button' : undefined}
    disabled={!onPress}
    onPress={onPress}
    style={s.mv2}
    testID="challengeProgressCard"
  >
    <View style={[s.bg_white, s.br4, s.mh3, s.pa3, styles.card]}>
      <View style={[s.flx_row, s.aic, s.mb2]}>
        {leftChild}
        <View style={[s.flx_i, s.ml2]}>
          <LMText style={[s.f6, s.b]}>{title}</LMText>
          <View style={[s.flx_row, s.jcsb, s.mt1]}>
            <LMText style={[s.f6, s.gray40, s.flx_i]}>{subtitle}</LMText>
            <LMText style={[s.f6, s.gray40, s.ml2]}>{timeLeft}</LMText>
          </View>
        </View>
      </View>
      <LMProgressBar
        accessibilityLabel={title}
        barColor={barColor}
        height={0.4 * sizes.h1}
        max={total}
        now={progress}
      />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: {
    paddingBottom: sizes.f3,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 13,
    elevation: 4,
  },
});
