/*
 * Works out which store a storefront page shows and what led the user there. Params may come from
 * the app as records or from a link as texts, so they are checked before use. The store is then
 * taken from the params or the state and joined with its favourite, and the visit gathers the
 * analytics that the page's events carry. Both results are memoised for the components that
 * receive them.
 */
import { useMemo } from 'react';

import { isRecord } from '#/core/helpers/foreignValues';
import { useAppSelector } from '#/core/state/hooks';
import type { AdEventRecord } from '#/features/shopping/ads/types';
import { getFavoriteStoreWithStoreID } from '#/features/shopping/favorites/selectors';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { getStoreById } from '../selectors';
import { EMAIL_CONTEXT } from '../storefrontAnalytics';
import type { StorefrontAnalytics, StorefrontStore, StorefrontVisit } from '../types';

export interface StorefrontParams {
  store?: StoreRecord;
  storeId?: string;
  adEvent?: AdEventRecord;
  analytics?: StorefrontAnalytics;
  /** A link gives a text. */
  sharing?: boolean | string;
  source?: unknown;
}

/** A link may put a text in any param. */
const asRecord = <Fields>(param: Fields): Fields | undefined =>
  isRecord(param) ? param : undefined;

/** The store on show, with its favourite, and what led to it. */
export const useVisit = (params: StorefrontParams) => {
  const given = asRecord(params.store);
  const adEvent = asRecord(params.adEvent);
  const incoming = asRecord(params.analytics);
  const { source } = params;
  // Accepts true and "true". Plain truthiness would also take the text "false" as a share.
  const sharing = String(params.sharing) === 'true';
  const storeId = given?.id ?? params.storeId ?? '';

  // A record passed in wins over the state. With only an id this is undefined until the store has
  // been loaded.
  const known = useAppSelector(state => given ?? getStoreById(state, storeId));
  const favorite = useAppSelector(getFavoriteStoreWithStoreID(storeId));
  const store = useMemo(
    (): StorefrontStore | undefined => (known ? { ...known, favorite } : undefined),
    [known, favorite],
  );

  const merchantId = known?.merchantId;
  const merchantName = known?.name;
  // The order of the fields matters: incoming analytics overwrite the defaults above them, but
  // never context. An incoming context "ad" and position 2 become originalContext "ad" and
  // originalPosition 2, beside context "storefront". The dependencies name the merchant's fields
  // and not the store, so a changed favourite leaves the visit as it is.
  const visit = useMemo(
    (): StorefrontVisit => ({
      adEvent,
      sharing,
      source,
      analytics: {
        originalContext: source ? EMAIL_CONTEXT : incoming?.context,
        originalPosition: incoming?.position,
        originalAdPosition: incoming?.adsPosition,
        merchantId,
        merchantName,
        ...incoming,
        context: 'storefront',
      },
    }),
    [adEvent, sharing, source, incoming, merchantId, merchantName],
  );
  return { storeId, store, visit };
};
