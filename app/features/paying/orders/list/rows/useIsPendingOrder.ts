import { getGhostCardMerchantConfigs } from '#/core/featureFlags/fieldSelectors';
import { useAppSelector } from '#/core/state/hooks';
import { isGhostCardOrder, isGhostCardPendingOrder } from '../../orderHelpers';
import type { OrderRecord } from '../../types';

export const useIsPendingOrder = (order: OrderRecord | undefined) =>
  useAppSelector(
    state =>
      isGhostCardOrder(order) && isGhostCardPendingOrder(order, getGhostCardMerchantConfigs(state)),
  );
