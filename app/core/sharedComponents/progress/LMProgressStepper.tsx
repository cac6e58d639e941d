import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  totalSteps: number;
  /** Counted from 0. */
  currentStep: number;
  color?: string;
}

interface MarkerProps {
  isCurrent: boolean;
  isFirst: boolean;
  color: string;
}

const Marker = ({ isCurrent, isFirst, color }: MarkerProps) => {
  const [current] = useState(() => new Animated.Value(isCurrent ? 1 : 0));
  useEffect(() => {
    const motion = Animated.timing(current, {
      toValue: isCurrent ? 1 : 0,
      duration: 200,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    motion.start();
    return () => motion.stop();
  }, [current, isCurrent]);

  const width = current.interpolate({ inputRange: [0, 1], outputRange: [sizes.ma1, sizes.ma3] });
  return (
    <Animated.View
      style={[
        isFirst ? s.mh2 : s.mr2,
        { width, height: sizes.ma1, borderRadius: sizes.ma1 / 2, backgroundColor: color },
      ]}
    />
  );
};

/** Markers for the caller's row: a pill for the current step, dots for the others. */
export const LMProgressStepper = ({ totalSteps, currentStep, color = palette.black }: Props) =>
  Array.from({ length: totalSteps }, (_, step) => (
    <Marker key={step} isCurrent={step === currentStep} isFirst={step === 0} color={color} />
  ));
