import { useMemo, useState } from 'react';

import { useAppSelector } from '../../state/hooks';
import {
  getInAppBrowserOfferByShopId,
  getInAppBrowserStackableOffers,
  getOffers,
  getPrioritizedNuvraOffer,
} from '../offers/selectors';
import { getLoyaltyStatus } from '../selectors';

/** The first offer that holds at a shop. */
export const useShopOffer = (shopId: number) =>
  useAppSelector(useMemo(() => getInAppBrowserOfferByShopId(shopId), [shopId]));

export const useStackableOffers = (shopId: number) =>
  useAppSelector(useMemo(() => getInAppBrowserStackableOffers(shopId), [shopId]));

const useKept = <Value>(value: Value, isKept: boolean) => {
  const [kept, setKept] = useState(value);
  if (!isKept && kept !== value) setKept(value);
  return isKept ? kept : value;
};

/**
 * What the sheet of a shop can show. A failed claim or join empties the lists; here they stay, so that the consumer
 * reads why and can try again.
 */
export const useShopOffers = (shopId: number) => {
  const hasFailed = useAppSelector(
    state => !!(getOffers(state).errorKey || getLoyaltyStatus(state).errorKey),
  );
  const shopOffer = useKept(useShopOffer(shopId), hasFailed);
  const prioritizedOffer = useKept(
    useAppSelector(useMemo(() => getPrioritizedNuvraOffer(shopId), [shopId])),
    hasFailed,
  );
  const stackableOffers = useKept(useStackableOffers(shopOffer?.merchantShopId ?? 0), hasFailed);
  return { shopOffer, prioritizedOffer, stackableOffers };
};
