import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { amplitudeClient } from '../../analytics/facade';
import { getOrderItems } from '../../orders/selectors';
import type { OrderRecord } from '../../orders/types';
import { useAppSelector } from '../../state/hooks';
import type { Quest } from './useQuest';

/** How an order is paid, and where it goes, is nobody else's business. */
const PRIVATE_FIELDS: (keyof OrderRecord)[] = ['orderPayment', 'shippingAddress'];

const withoutPrivateFields = (key: string, value: unknown) =>
  PRIVATE_FIELDS.some(field => field === key) ? undefined : value;

/** Reports that the card is on show, and gives what reports a press on it. */
export const useQuestCardEvents = (
  context: 'shop' | 'profile',
  isShown: boolean,
  { completed, timeLeft }: Quest,
) => {
  const orders = useAppSelector(getOrderItems);
  useFocusEffect(
    useCallback(() => {
      if (!isShown) return;
      amplitudeClient.logEventWithProps('First 60D quest - card module - Viewed', { context });
    }, [context, isShown]),
  );
  return () =>
    amplitudeClient.logEventWithProps('First 60D quest - card module - Pressed', {
      context,
      completedAchievementCount: completed,
      orderKeys: Object.keys(orders),
      ordersStringified: JSON.stringify(orders, withoutPrivateFields),
      timeLeft,
    });
};
