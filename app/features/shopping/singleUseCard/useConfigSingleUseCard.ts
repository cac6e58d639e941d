import { useEffect, useMemo, useState } from 'react';

import { settings } from '#/core/config/settings';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { MAX_PURCHASE_AMOUNT, MIN_PURCHASE_AMOUNT } from './constants';
import { recordErrorToSentry } from './errors';
import type { GhostCardMerchant } from './merchant';
import type { MerchantLimit } from './types';
import { useGetCurrency } from './useGetCurrency';

interface CardConfig {
  merchantLimit: MerchantLimit;
  useConsumerNameAsCardHolderName: boolean;
}

const fetchConfig = async ({ shopDirectoryMerchantId }: GhostCardMerchant): Promise<CardConfig> => {
  const { data } = await mobileApiProxyClient.configSingleUseCard({
    shopDirectoryMerchantId,
    shopDirectoryId: settings.ghostCardShopDirectoryId,
  });
  return {
    merchantLimit: {
      min: Number(data.minimumAmount.amount),
      max: Number(data.maximumAmount.amount),
      currency: data.minimumAmount.currency,
    },
    useConsumerNameAsCardHolderName: data.useConsumerNameAsCardHolderName ?? false,
  };
};

/** The defaults hold until the merchant's answer has come, and when it fails. */
export const useConfigSingleUseCard = (merchant: GhostCardMerchant): CardConfig => {
  const currency = useGetCurrency()();
  const [answer, setAnswer] = useState<{ merchant: GhostCardMerchant; config: CardConfig }>();

  useEffect(() => {
    let isCurrent = true;
    fetchConfig(merchant).then(
      config => isCurrent && setAnswer({ merchant, config }),
      (error: unknown) => recordErrorToSentry(error, 'config'),
    );
    return () => {
      isCurrent = false;
    };
  }, [merchant]);

  const defaults = useMemo(
    () => ({
      merchantLimit: { min: MIN_PURCHASE_AMOUNT, max: MAX_PURCHASE_AMOUNT, currency },
      useConsumerNameAsCardHolderName: false,
    }),
    [currency],
  );
  return answer?.merchant === merchant ? answer.config : defaults;
};
