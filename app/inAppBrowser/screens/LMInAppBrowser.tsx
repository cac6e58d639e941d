/*
 * Shows a web page with a header, a progress bar and, unless hidden, a bottom bar. useVisit holds
 * the logic and returns ready props for each part, which Visit only spreads and lays out. The
 * extras for stores, namely the snack bars and the loyalty sheet, appear only with a storeId.
 * LMInAppBrowser keys Visit by address and session, so a change of either mounts it anew with
 * fresh refs and hook state.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { WebView } from '../../../platform/pages/webView';
import { FavoriteHeartButton } from '../../favorites/hearts/FavoriteHeartButton';
import { FillStyle } from '../../favorites/hearts/FillStyle';
import { getShowFavoritesBrowserTooltip } from '../../favorites/selectors';
import type { GuestSheetHandle } from '../../loyalty/inAppBrowser/GuestInAppBrowserBottomSheetV2';
import { StoreLoyaltySheet } from '../../loyalty/inAppBrowser/StoreLoyaltySheet';
import { applicationNameForUserAgent } from '../../requests/headers';
import { SnackBarContainer } from '../../sharedComponents/snackBar/SnackBarContainer';
import { useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';
import { StoreBottomBar } from '../bottomBar/StoreBottomBar';
import { BrowserProgressBar } from '../chrome/BrowserProgressBar';
import { InAppBrowserHeader } from '../chrome/InAppBrowserHeader';
import { FavoritesBrowserTooltip } from '../favorites/FavoritesBrowserTooltip';
import { renderPageError } from '../page/renderPageError';
import type { InAppBrowserParams } from '../types';
import { useVisit } from './useVisit';

/**
 * The key covers only url and sessionId. A change of another param, such as storeId, re-renders
 * the same visit and does not restart it.
 */
const Visit = (params: InAppBrowserParams) => {
  const { url, storeId, hideBrowserMenuAndControls } = params;
  const { view, pageEvents, header, progressBar, favorite } = useVisit(params);
  const hasTooltip = useAppSelector(getShowFavoritesBrowserTooltip);
  // Stays null without a storeId, as the sheet is not mounted then; hence the ?. where it is used.
  const loyaltySheet = useRef<GuestSheetHandle>(null);

  // Is false when the heart is not shown, which React renders as nothing. The tooltip asks for the
  // same isShown, so it never appears without a heart to point at.
  const heart = favorite.isShown && (
    <FavoriteHeartButton
      {...favorite.heart}
      isStoreCardV1Override
      heartColor={palette.black}
      fillStyle={FillStyle.Hollow}
    />
  );

  // Props written after a spread win over those inside it, so pageEvents cannot replace the ref or
  // the source. A storeId that is no number reaches the sheet as 0: '12' gives 12, while 'abc'
  // gives NaN and then 0.
  return (
    <View style={[s.flx_i, s.bg_white]} testID="inAppBrowser">
      <SafeAreaView style={s.flx_i}>
        <InAppBrowserHeader {...header} hideMenuButton={hideBrowserMenuAndControls} />
        <BrowserProgressBar {...progressBar} />
        <View style={s.flx_i}>
          <WebView
            {...pageEvents}
            ref={view}
            source={{ uri: url }}
            applicationNameForUserAgent={applicationNameForUserAgent}
            allowsBackForwardNavigationGestures
            renderError={renderPageError}
          />
          {favorite.isShown && hasTooltip ? <FavoritesBrowserTooltip /> : null}
          {storeId ? (
            <>
              <SnackBarContainer channel="wishlist" />
              <SnackBarContainer channel="loyalty" position="top" />
            </>
          ) : null}
        </View>
        {hideBrowserMenuAndControls ? null : (
          <StoreBottomBar
            storeId={storeId}
            heart={heart}
            onLoyaltyPress={() => loyaltySheet.current?.expand()}
          />
        )}
      </SafeAreaView>
      {storeId ? <StoreLoyaltySheet ref={loyaltySheet} shopId={Number(storeId) || 0} /> : null}
    </View>
  );
};

/** A link that is opened while the browser is in the stack returns to it, and begins another visit. */
export const LMInAppBrowser = (params: InAppBrowserParams) => (
  <Visit key={`${params.url} ${params.sessionId}`} {...params} />
);
