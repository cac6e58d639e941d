import { useEffect, useMemo, useRef, useState } from 'react';

import { cleanUrl } from '#/core/helpers/cleanUrl';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getIsGuest } from '#/features/service/device/selectors';
import {
  clearAddFavoriteFailure,
  removeFavoriteRequest,
  updateShowFavoritesBrowserTooltip,
} from '#/features/shopping/favorites/actions';
import { PRODUCT_FAVORITE } from '#/features/shopping/favorites/constants';
import { getFavoriteByUrl } from '#/features/shopping/favorites/getFavoriteByUrl';
import {
  getAddFavoriteError,
  getFavoriteStoreWithStoreID,
  getIsFetching,
  getShowFavoritesInAppBrowser,
} from '#/features/shopping/favorites/selectors';
import { deleteProductFavoriteRequest } from '#/features/shopping/favorites/wishlists/productFavoriteRequests';
import { PAGE_HTML_REQUEST } from '../page/scripts';
import type { InAppBrowserParams, PageRef } from '../types';
import { dontShowTooltipAgain } from './dontShowTooltipAgain';
import { savePage, saveStore } from './saveFavorite';

/** The first page of a store's visit stands for the store, any other page for a product. */
const useIsStorePage = (url: string, isProduct?: boolean) => {
  const [landingUrl, setLandingUrl] = useState('');
  if (url && !landingUrl) setLandingUrl(url);
  return !isProduct && url !== '' && cleanUrl(url) === cleanUrl(landingUrl);
};

/** The heart of the page at `url`, which is empty while it isn't sure whose page is on show. */
export const useBrowserFavorite = (params: InAppBrowserParams, url: string, view: PageRef) => {
  const { merchantId = 0, isProduct, isFavorited = false } = params;
  const storeId = String(params.storeId ?? '');
  const dispatch = useAppDispatch();
  const isGuest = useAppSelector(getIsGuest);
  const isAllowed = useAppSelector(getShowFavoritesInAppBrowser(merchantId));
  const isFetching = useAppSelector(getIsFetching);
  const error = useAppSelector(getAddFavoriteError);

  const isStorePage = useIsStorePage(url, isProduct);
  const pageFavorite = useAppSelector(useMemo(() => getFavoriteByUrl(url), [url]));
  const storeFavorite = useAppSelector(getFavoriteStoreWithStoreID(storeId));
  const favorite = pageFavorite ?? (isStorePage ? storeFavorite : undefined);

  // An earlier failure would leave every heart hollow.
  useEffect(() => {
    dispatch(clearAddFavoriteFailure());
  }, [dispatch, url]);

  const [savingUrl, setSavingUrl] = useState('');
  if (savingUrl && (favorite || error || savingUrl !== url)) setSavingUrl('');
  // A page saves nothing by posting its HTML unasked.
  const askedUrl = useRef('');

  const onPress = () => {
    dispatch(clearAddFavoriteFailure());
    if (favorite?.type === PRODUCT_FAVORITE && favorite.collectionId) {
      deleteProductFavoriteRequest(favorite, dispatch);
    } else if (favorite) {
      dispatch(removeFavoriteRequest(favorite, true));
    } else if (!savingUrl) {
      setSavingUrl(url);
      askedUrl.current = url;
      view.current?.injectJavaScript(PAGE_HTML_REQUEST);
    }
    dispatch(updateShowFavoritesBrowserTooltip(false));
    void dontShowTooltipAgain();
  };

  const onPageHtml = (html: string) => {
    if (!url || askedUrl.current !== url) return;
    askedUrl.current = '';
    if (isStorePage) saveStore(storeId);
    else void savePage(storeId, url, html);
  };

  return {
    isShown: !isGuest && storeId !== '' && isAllowed,
    heart: {
      favorite: url ? !error && Boolean(favorite ?? savingUrl) : isFavorited,
      disabled: isFetching || !url,
      onPress,
    },
    onPageHtml,
  };
};
