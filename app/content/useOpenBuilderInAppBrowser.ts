/*
 * Gives a content block its press handler. If the block names a store or product that isn't in the
 * state yet, the press starts a fetch and is remembered in a ref; when fetching ends, an effect
 * finishes the press with the record that has arrived. Opening logs the click events and then
 * picks the store browser, the product browser or the plain one.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { randomUUID } from '../../platform/randomUUID';
import { analyticsEventNames } from '../analytics/eventNames';
import { amplitudeClient, type EventProperties } from '../analytics/facade';
import { getCountryCode } from '../consumer/selectors';
import { isValidURL, sanitizeUrl } from '../links/addresses/urlText';
import { openProductInBrowser, openStoreInBrowser } from '../links/itemOpeners';
import { openBuilderInBrowser } from '../links/openUrl';
import { listProducts } from '../products/actions';
import { getProductById } from '../products/selectors';
import { useAppDispatch, useAppSelector } from '../state/hooks';
import { fetchStore } from '../storefronts/actions';
import { getIsFetchingStore } from '../storefronts/selectors';
import { getStoreById } from '../stores/selectors';

export interface BlockLink {
  /** "store" and "product" name a record by `linkObjectId`; anything else is a plain link. */
  linkType?: string;
  linkObjectId?: string;
}

interface Options extends BlockLink {
  /** Where the block sits. */
  context: string;
  /**
   * Logged when the link opens, not at the press, so a press that has to fetch first logs it
   * afterwards.
   */
  eventName: string;
  eventProps: EventProperties;
  url?: string;
  pageTitle?: string;
}

/** A press fetches the block's store or product where it is missing, and then opens the link. */
export const useOpenBuilderInAppBrowser = (options: Options) => {
  const { context, linkType, linkObjectId = '', url = '', pageTitle } = options;
  const dispatch = useAppDispatch();
  // The link type decides which lookup runs, so product and store are never both set.
  const product = useAppSelector(state =>
    linkType === 'product' ? getProductById(state, linkObjectId) : undefined,
  );
  const store = useAppSelector(state =>
    linkType === 'store' ? getStoreById(state, linkObjectId) : undefined,
  );
  const country = useAppSelector(getCountryCode);
  const isFetching = useAppSelector(
    state => getIsFetchingStore(state) || state.products.isFetchingProducts,
  );
  // A ref, because remembering a press needs no new render.
  const isWaiting = useRef(false);

  const open = () => {
    // Cleared first, so that the end of a later fetch doesn't open the link a second time.
    isWaiting.current = false;
    // One id goes into both the click event and the browser call, which lets the two be matched.
    const sessionId = randomUUID();
    const click = { pageTitle, context, iab_token: sessionId };
    amplitudeClient.logEventWithProps(options.eventName, options.eventProps);
    if (store) {
      amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_STORE_CLICK, {
        ...click,
        shopUrl: url,
        merchantName: store.name,
        merchantId: store.merchantId,
        storeId: linkObjectId,
        openedWithInAppBrowser: true,
        isSingleUseCardStore: store.isSingleUseCardStore,
        type: 'tile',
        paid: Boolean(store.offerUrl && store.affiliateNetwork),
      });
      // The single-use-card browser takes any address that it is given.
      const storeUrl = sanitizeUrl(url);
      // A store whose link isn't a valid address falls through to the plain browser below, as
      // there is no product then.
      if (isValidURL(storeUrl)) {
        return openStoreInBrowser({ ...store, storeUrl }, false, undefined, false, sessionId);
      }
    }
    // Also the way out when a fetch brought no record: the link still opens, just without the
    // click details.
    if (!product) return openBuilderInBrowser({ url });
    amplitudeClient.logEventWithProps('ShopDirectory - Product - Click', {
      ...click,
      merchantName: product.merchantName,
      merchantId: product.merchantId,
      productId: product.id,
      productName: product.name,
      productPrice: product.price,
      linkToMerchant: product.productUrl,
      isSingleUseCardStore: product.isSingleUseCardStore,
      country,
      paid: Boolean(product.affiliateNetwork),
    });
    return openProductInBrowser(product, false, undefined, sessionId);
  };

  // An effect event sees the latest render, so open finds the record just fetched rather than the
  // one missing at the press.
  const openIfWaiting = useEffectEvent(() => isWaiting.current && open());
  useEffect(() => {
    // This also runs on mount, where nothing is waiting and so nothing opens.
    if (!isFetching) openIfWaiting();
  }, [isFetching]);

  const onPress = () => {
    // Set before the dispatch, so the mark is there whenever the fetch ends.
    isWaiting.current = true;
    if (linkType === 'product' && !product) dispatch(listProducts([linkObjectId]));
    else if (linkType === 'store' && !store && linkObjectId) dispatch(fetchStore(linkObjectId));
    else open();
  };
  return { onPress };
};
