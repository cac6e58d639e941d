import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { t } from '#/core/i18n/I18n';
import type { ProgressProps } from './types';

const DELAY = 500;
const DURATION = 700;
/** Of an order whose instalments aren't known yet. */
const USUAL_PAYMENTS = 4;

/** From 0 to 1. */
const shareOf = ({ paymentsMade, requiredPayments, orderPaid }: ProgressProps) => {
  const target = orderPaid ? requiredPayments : Math.min(paymentsMade, requiredPayments);
  return target / (requiredPayments > 0 ? requiredPayments : USUAL_PAYMENTS);
};

/** The share of a bar that is filled. It starts empty, and moves on from where it is. */
export const useProgress = (props: ProgressProps) => {
  const target = shareOf(props);
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const filling = Animated.timing(progress, {
      toValue: target,
      delay: DELAY,
      duration: DURATION,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    filling.start();
    return () => filling.stop();
  }, [progress, target]);

  const spoken = {
    accessible: true,
    accessibilityRole: 'progressbar',
    accessibilityLabel: t('orders.orderDetails.paid'),
    'aria-valuemin': 0,
    'aria-valuemax': 100,
    'aria-valuenow': Math.round(target * 100),
  } as const;
  return {
    width: progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }),
    spoken,
  };
};
