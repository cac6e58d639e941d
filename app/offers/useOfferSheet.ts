/*
 * Turns the parameters of an offer sheet into the offer to show and the handlers for its buttons,
 * and reports views and presses to analytics. The offer comes from the store passed in or, for a
 * shared link, from the state, where it may first have to be fetched. The reports share one set of
 * properties, built by log from the current render. Two refs remember, without causing a render,
 * whether the view was reported and whether the code was copied.
 */
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';

import { copyText } from '../../platform/clipboard';
import { randomUUID } from '../../platform/randomUUID';
import { analyticsEventNames as events } from '../analytics/eventNames';
import { amplitudeClient, type EventProperties } from '../analytics/facade';
import { getFavorites, getFavoriteStoreWithStoreID } from '../favorites/selectors';
import type { FeedStoreRecord } from '../feed/types';
import { ownEntry } from '../helpers/ownEntry';
import { t } from '../i18n/I18n';
import { openAffiliateOfferInBrowser } from '../links/itemOpeners';
import { getHttpCorrelationId } from '../search/selectors';
import { showToast } from '../sharedComponents/toast/actions';
import { useAppDispatch, useAppSelector } from '../state/hooks';
import { fetchStore } from '../storefronts/actions';
import { getStoreItems } from '../stores/selectors';
import type { StoreRecord } from '../stores/types';
import { bottomSheetPropConvert } from './bottomSheetPropConvert';
import { shareOffer } from './shareOffer';
import type { OfferOrigin } from './types';

export interface OfferSheetParams extends OfferOrigin {
  store?: StoreRecord | FeedStoreRecord;
  /** False for a store of the feed. */
  fromCategory?: boolean;
  /** A shared link gives these two, as texts. */
  storeId?: string;
  /**
   * Tested for truthiness, so the text 'true' from a link works like the boolean.
   */
  sharing?: boolean | string;
}

/**
 * Picks the source of the offer. A shared one ignores store and fromCategory and is converted as a
 * category store.
 */
const useOffer = ({ store, storeId, sharing, fromCategory = true }: OfferSheetParams) => {
  const dispatch = useAppDispatch();
  const known = useAppSelector(state =>
    storeId ? ownEntry(getStoreItems(state), storeId) : undefined,
  );
  const isToFetch = !known;
  useEffect(() => {
    // Once the store is in the state, isToFetch turns false and the effect has nothing left to do.
    // If it never arrives, the dependencies stay the same and the fetch is not repeated.
    if (storeId && isToFetch) dispatch(fetchStore(storeId));
  }, [dispatch, storeId, isToFetch]);
  // Keeps the same offer object between renders until one of its sources changes.
  return useMemo(
    () =>
      sharing ? bottomSheetPropConvert(known, true) : bottomSheetPropConvert(store, fromCategory),
    [sharing, known, store, fromCategory],
  );
};

/** What the second design's sheet shows, does and tells. */
export const useOfferSheet = (params: OfferSheetParams) => {
  const dispatch = useAppDispatch();
  const offer = useOffer(params);
  const httpCorrelationID = useAppSelector(getHttpCorrelationId);
  const isFavorite = Boolean(useAppSelector(getFavoriteStoreWithStoreID(offer.storeId)));
  const hasFavorites = useAppSelector(state => Object.keys(getFavorites(state)).length > 0);
  // A ref, so openOffer reads the value as it is at the press, even if no render followed the
  // copying.
  const offerCodeCopied = useRef(false);
  const wasViewed = useRef(false);

  const actionArea = params.sharing ? 'Share Link' : null;
  // Extra properties are spread last, so a caller can override a shared one.
  const log = (name: string, extra?: EventProperties) =>
    amplitudeClient.logEventWithProps(name, {
      categoryName: params.categoryName,
      context: params.context,
      hasOffer: Boolean(offer.offerText || offer.offerUrl),
      httpCorrelationID,
      isFavorite,
      inStoreOnly: offer.offerInStore,
      isSingleUseCardStore: offer.isSUPStore,
      merchantId: offer.merchantId,
      merchantName: offer.merchantName,
      openedWithInAppBrowser: params.openedWithInAppBrowser,
      position: params.position,
      paid: Boolean(offer.affiliateNetwork),
      adNetwork: offer.affiliateNetwork,
      shopUrl: offer.storeUrl,
      hasOfferCode: Boolean(offer.offerCouponCode),
      offerCode: offer.offerCouponCode,
      ...extra,
    });

  // An effect event sees the latest offer and favorites without being a dependency, so a change in
  // the reported properties does not run the effect again.
  const logView = useEffectEvent(() =>
    log(events.SHOPDIRECTORY_OFFER_HALF_SHEET_VIEWED, { actionArea }),
  );
  useEffect(() => {
    // For a shared link the store id can arrive renders later, so the effect waits for it and for
    // the favorites. The isFavorite property is looked up by that id.
    if (wasViewed.current || !offer.storeId || !hasFavorites) return;
    // Stays set while the sheet is mounted, so favorites that are emptied and filled again cause
    // no second report.
    wasViewed.current = true;
    logView();
  }, [offer.storeId, hasFavorites]);

  const copyCode = async () => {
    // Covers the copying alone. On failure the return skips the mark, the success toast and the
    // report, so a code counts as copied only when it was.
    try {
      await copyText(offer.offerCouponCode ?? '');
    } catch {
      dispatch(showToast({ type: 'FAILURE', content: t('errors.default2') }));
      return;
    }
    offerCodeCopied.current = true;
    dispatch(showToast({ type: 'SUCCESS', content: t('stores.affiliateOffers.codeCopied') }));
    log(events.SHOPDIRECTORY_OFFER_CODE_COPIED, { actionArea });
  };
  const openOffer = () => {
    // Each press passes a fresh id.
    openAffiliateOfferInBrowser(offer, true, undefined, randomUUID());
    log(events.SHOPDIRECTORY_STORE_CLICK, {
      actionArea,
      offerCodeCopied: offerCodeCopied.current,
      offerButton: !params.sharing,
    });
  };
  const share = () => {
    // Not awaited, so the event below reports the press on share and not a finished share.
    void shareOffer(offer);
    log(events.SHOPDIRECTORY_OFFER_HALF_SHEET_SHARED);
  };
  return { offer, copyCode, openOffer, share };
};
