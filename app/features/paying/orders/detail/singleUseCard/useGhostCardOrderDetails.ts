import { useEffect, useState } from 'react';

import { settings } from '#/core/config/settings';
import { getGhostCardMerchantConfigs } from '#/core/featureFlags/fieldSelectors';
import type { BodyOf } from '#/core/requests/kestro/call';
import type { configSingleUseCard } from '#/core/requests/kestro/calls/singleUseCardCalls';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { useAppSelector } from '#/core/state/hooks';
import { isValidURL } from '#/features/service/links/addresses/urlText';
import { recordError } from '#/platform/measuring/crashLog';
import { openURL } from '#/platform/system/linking';
import { hasGhostCardTransactionDetails } from '../../orderHelpers';
import type { OrderRecord } from '../../types';
import type { GhostCardOrderDetails } from './types';

interface Held {
  /** The order's. */
  id?: OrderRecord['id'];
  details?: GhostCardOrderDetails;
  url?: string;
}

const handleGhostCardConfigsResponse = async (
  order: OrderRecord,
  config: BodyOf<typeof configSingleUseCard>,
): Promise<Held | undefined> => {
  if (!config.showTransactionCardDetailsInApp) return undefined;
  const { data } = await mobileApiProxyClient.getSingleUseCardOrderDetails({
    orderId: String(order.id),
  });
  return { details: data, url: config.merchantTransactionsUrl };
};

const load = async (order: OrderRecord) => {
  const { data } = await mobileApiProxyClient.configSingleUseCard({
    shopDirectoryMerchantId: String(order.merchantInfo.id),
    shopDirectoryId: settings.ghostCardShopDirectoryId,
  });
  return handleGhostCardConfigsResponse(order, data);
};

const openOutside = (url: string) => () => {
  openURL(url).catch(recordError);
};

/** What was bought with the order's single-use card, loaded anew with the order. A load that fails takes nothing away. */
export const useGhostCardOrderDetails = (order?: OrderRecord) => {
  const hasDetails = useAppSelector(state =>
    hasGhostCardTransactionDetails(order, getGhostCardMerchantConfigs(state)),
  );
  const [held, setHeld] = useState<Held>({});
  // The screen may go on to another order.
  const { details, url }: Held = held.id === order?.id ? held : {};

  useEffect(() => {
    if (!order || !hasDetails) return undefined;
    const { id } = order;
    let isLatest = true;
    load(order).then(
      loaded => isLatest && setHeld({ ...loaded, id }),
      () => isLatest && setHeld(before => (before.id === id ? before : { id })),
    );
    return () => {
      isLatest = false;
    };
  }, [order, hasDetails]);

  return {
    isLoading: hasDetails && held.id !== order?.id,
    details,
    // The address is the merchant's: only a web page may open.
    viewInStore: isValidURL(url) ? openOutside(url) : undefined,
  };
};
