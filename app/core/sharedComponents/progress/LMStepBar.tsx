import { useEffect, useState } from 'react';
import { Animated, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

interface Props {
  totalSteps: number;
  currentStep: number;
  backgroundColor?: string;
  progressColor?: string;
  title?: string;
}

const line: ViewStyle = {
  borderBottomWidth: 4,
  borderBottomLeftRadius: 2,
  borderBottomRightRadius: 2,
};

/** The share of steps done, from 0 to 1. */
export const getStepShare = (currentStep: number, totalSteps: number) => {
  const share = currentStep / totalSteps;
  return Number.isNaN(share) ? 1 : Math.max(Math.min(share, 1), 0);
};

export const LMStepBar = ({
  totalSteps,
  currentStep,
  backgroundColor = palette.lightGray,
  progressColor = palette.black,
  title,
}: Props) => {
  const [filled] = useState(() => new Animated.Value(0));
  const share = getStepShare(currentStep, totalSteps);
  useEffect(() => {
    const motion = Animated.timing(filled, {
      toValue: share,
      duration: 200,
      useNativeDriver: false,
    });
    motion.start();
    return () => motion.stop();
  }, [filled, share]);

  const width = filled.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={t('sharedComponents.step', { currentStep, totalSteps })}
      aria-valuemin={0}
      aria-valuemax={1}
      aria-valuenow={share}
    >
      {title ? <LMText style={[s.f5, s.b]}>{title}</LMText> : null}
      <View style={[line, { borderBottomColor: backgroundColor }]} />
      <Animated.View
        style={[
          s.absolute,
          s.bottom_0,
          s.left_0,
          line,
          { width, borderBottomColor: progressColor },
        ]}
      />
    </View>
  );
};
