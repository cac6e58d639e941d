import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { useAppSelector } from '#/core/state/hooks';
import { getOrderItems } from '#/features/paying/orders/selectors';
import type { OrderRecord } from '#/features/paying/orders/types';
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
