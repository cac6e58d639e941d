import { useEffect, useMemo, useState } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import * as actions from '../actions';
import {
  getInAppBrowserOfferByShopId,
  getInAppBrowserStackableOffers,
  getNuvraAffiliateOffers,
  getOffers,
  getPrioritizedNuvraOffer,
} from '../offers/selectors';
import { getLoyaltyStatus, getLoyaltyV2FeaturedOffersEnabled } from '../selectors';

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

/** What failed before this shop was opened, such as a claim in another one, would hide its offers. */
const useFreshOffers = () => {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(getLoyaltyV2FeaturedOffersEnabled);
  const haveOffersFailed = useAppSelector(state => !!getOffers(state).errorKey);
  const hasStatusFailed = useAppSelector(state => !!getLoyaltyStatus(state).errorKey);
  const haveDiscountsFailed = useAppSelector(state => !!getNuvraAffiliateOffers(state).errorKey);
  const reload = useEffectEvent(() => {
    if (isOn && hasStatusFailed) dispatch(actions.getLoyaltyStatus());
    if (isOn && haveOffersFailed) dispatch(actions.getOffers(true));
    if (haveDiscountsFailed) dispatch(actions.getNuvraAffiliateOffers(true));
  });
  useEffect(() => reload(), []);
  return haveOffersFailed || hasStatusFailed;
};

/**
 * What the sheet of a shop can show. A failed claim or join empties the lists; here they stay, so that the consumer
 * reads why and can try again.
 */
export const useShopOffers = (shopId: number) => {
  const hasFailed = useFreshOffers();
  const shopOffer = useKept(useShopOffer(shopId), hasFailed);
  const prioritizedOffer = useKept(
    useAppSelector(useMemo(() => getPrioritizedNuvraOffer(shopId), [shopId])),
    hasFailed,
  );
  const stackableOffers = useKept(useStackableOffers(shopOffer?.merchantShopId ?? 0), hasFailed);
  return { shopOffer, prioritizedOffer, stackableOffers };
};
