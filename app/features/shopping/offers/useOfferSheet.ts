import { useEffect, useMemo, useRef, useState } from 'react';

import { analyticsEventNames as events } from '#/core/analytics/eventNames';
import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { getFavorites, getFavoriteStoreWithStoreID } from '#/features/shopping/favorites/selectors';
import type { FeedStoreRecord } from '#/features/shopping/feed/types';
import { getHttpCorrelationId } from '#/features/shopping/search/selectors';
import { fetchStore } from '#/features/shopping/storefronts/actions';
import { getStoreById } from '#/features/shopping/storefronts/selectors';
import { openAffiliateOfferInBrowser } from '#/features/shopping/stores/opening/openShopPages';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { randomUUID } from '#/platform/security/randomUUID';
import { copyText } from '#/platform/system/clipboard';
import { bottomSheetPropConvert } from './bottomSheetPropConvert';
import { shareOffer } from './shareOffer';
import type { OfferOrigin } from './types';

export interface OfferSheetParams extends OfferOrigin {
  store?: StoreRecord | FeedStoreRecord;
  /** False for a store of the feed. */
  fromCategory?: boolean;
  /** A shared link gives these two, as texts. */
  storeId?: string;
  sharing?: boolean | string;
}

const useOffer = ({ store, storeId, sharing, fromCategory = true }: OfferSheetParams) => {
  const dispatch = useAppDispatch();
  const known = useAppSelector(state => (storeId ? getStoreById(state, storeId) : null));
  const isToFetch = !known;
  useEffect(() => {
    if (storeId && isToFetch) dispatch(fetchStore(storeId));
  }, [dispatch, storeId, isToFetch]);
  return useMemo(
    () =>
      sharing ? bottomSheetPropConvert(known, true) : bottomSheetPropConvert(store, fromCategory),
    [sharing, known, store, fromCategory],
  );
};

/** Toasts wait for a log-in, so a guest is told in the sheet itself. */
const useCopyNotice = () => {
  const dispatch = useAppDispatch();
  const isAuthenticated = useAppSelector(getIsAuthenticated);
  const [copyNotice, setCopyNotice] = useState<string>();
  const tell = (type: 'SUCCESS' | 'FAILURE', content: string) =>
    isAuthenticated ? dispatch(showToast({ type, content })) : setCopyNotice(content);
  return { copyNotice, tell };
};

/** What the second design's sheet shows, does and tells. */
export const useOfferSheet = (params: OfferSheetParams) => {
  const offer = useOffer(params);
  const { copyNotice, tell } = useCopyNotice();
  const httpCorrelationID = useAppSelector(getHttpCorrelationId);
  const isFavorite = Boolean(useAppSelector(getFavoriteStoreWithStoreID(offer.storeId)));
  const hasFavorites = useAppSelector(state => Object.keys(getFavorites(state)).length > 0);
  const offerCodeCopied = useRef(false);
  const wasViewed = useRef(false);

  const actionArea = params.sharing ? 'Share Link' : null;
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

  const logView = useEffectEvent(() =>
    log(events.SHOPDIRECTORY_OFFER_HALF_SHEET_VIEWED, { actionArea }),
  );
  useEffect(() => {
    if (wasViewed.current || !offer.storeId || !hasFavorites) return;
    wasViewed.current = true;
    logView();
  }, [offer.storeId, hasFavorites]);

  const copyCode = async () => {
    try {
      await copyText(offer.offerCouponCode ?? '');
    } catch {
      tell('FAILURE', t('errors.default2'));
      return;
    }
    offerCodeCopied.current = true;
    tell('SUCCESS', t('stores.affiliateOffers.codeCopied'));
    log(events.SHOPDIRECTORY_OFFER_CODE_COPIED, { actionArea });
  };
  const openOffer = () => {
    openAffiliateOfferInBrowser(offer, true, undefined, randomUUID());
    log(events.SHOPDIRECTORY_STORE_CLICK, {
      actionArea,
      offerCodeCopied: offerCodeCopied.current,
      offerButton: !params.sharing,
    });
  };
  const share = () => {
    void shareOffer(offer);
    log(events.SHOPDIRECTORY_OFFER_HALF_SHEET_SHARED);
  };
  return { offer, copyCode, copyNotice, openOffer, share };
};
