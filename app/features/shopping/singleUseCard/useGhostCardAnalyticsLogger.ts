import { useCallback } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import type { MoneyText } from '#/core/i18n/money';
import type { GhostCardMerchant } from './merchant';

interface Subject {
  merchant: GhostCardMerchant;
  transactionToken?: string;
  orderAmount?: MoneyText;
}

/** The logger stays the same function while its subject does, so that effects may depend on it. */
export const useGhostCardAnalyticsLogger = ({
  merchant: { id, name },
  transactionToken,
  orderAmount,
}: Subject) =>
  useCallback(
    (event: string, properties: Record<string, unknown> = {}) =>
      amplitudeClient.logEventWithProps(`Single Use Card - ${event}`, {
        merchantId: id,
        merchantName: name,
        transactionToken: transactionToken ?? null,
        orderAmount: orderAmount ?? null,
        checkoutMode: 'standard',
        ...properties,
      }),
    [id, name, transactionToken, orderAmount],
  );
