import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useId, useState } from 'react';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { openBuilderInBrowser } from '#/features/service/links/openUrl';
import { listProducts } from '#/features/shopping/products/actions';
import { getIsFetchingProductsById, getProductById } from '#/features/shopping/products/selectors';
import { fetchStore } from '#/features/shopping/storefronts/actions';
import { getIsFetchingStore } from '#/features/shopping/storefronts/selectors';
import {
  openProductInBrowser,
  openStoreInBrowser,
} from '#/features/shopping/stores/opening/openShopPages';
import { getStoreById } from '#/features/shopping/stores/selectors';
import { randomUUID } from '#/platform/security/randomUUID';

export interface BlockLink {
  /** "store" and "product" name a record by `linkObjectId`; anything else is a plain link. */
  linkType?: string;
  linkObjectId?: string;
}

interface Options extends BlockLink {
  /** Where the block sits. */
  context: string;
  eventName: string;
  eventProps: EventProperties;
  url?: string;
  pageTitle?: string;
}

/** The block that was pressed last, while what it opens is being fetched. */
let waitingBlock: string | undefined;

/** A press fetches the block's store or product where it is missing, and then opens the link, unless the screen was left. */
export const useOpenBuilderInAppBrowser = (options: Options) => {
  const { context, linkType, linkObjectId = '', url = '', pageTitle } = options;
  const dispatch = useAppDispatch();
  const product = useAppSelector(state =>
    linkType === 'product' ? getProductById(state, linkObjectId) : undefined,
  );
  const store = useAppSelector(state =>
    linkType === 'store' ? getStoreById(state, linkObjectId) : undefined,
  );
  const country = useAppSelector(getCountryCode);
  const isFetching = useAppSelector(
    state => getIsFetchingStore(state) || getIsFetchingProductsById(state),
  );
  const navigation = use(NavigationContext);
  const id = useId();
  // A fetch can fail before anything is drawn, and then `isFetching` is never seen to change.
  const [fetches, setFetches] = useState(0);

  const open = () => {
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
      return openStoreInBrowser(
        { ...store, storeUrl: url, organicStoreUrl: undefined },
        false,
        undefined,
        false,
        sessionId,
      );
    }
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

  const endWaiting = useEffectEvent(() => {
    if (waitingBlock !== id) return;
    waitingBlock = undefined;
    if (navigation?.isFocused()) open();
  });
  useEffect(() => {
    if (!isFetching) endWaiting();
  }, [isFetching, fetches]);

  const onPress = () => {
    const lacksProduct = linkType === 'product' && !product;
    const lacksRecord = lacksProduct || (linkType === 'store' && !store && linkObjectId !== '');
    waitingBlock = lacksRecord ? id : undefined;
    if (lacksRecord) {
      dispatch(lacksProduct ? listProducts([linkObjectId]) : fetchStore(linkObjectId));
      setFetches(fetches + 1);
    } else {
      open();
    }
  };
  return { onPress };
};
