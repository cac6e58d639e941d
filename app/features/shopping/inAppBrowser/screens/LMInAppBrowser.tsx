import { useRef, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { applicationNameForUserAgent } from '#/core/requests/headers';
import { SnackBarContainer } from '#/core/sharedComponents/snackBar/SnackBarContainer';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { GuestSheetHandle } from '#/features/rewards/loyalty/inAppBrowser/GuestInAppBrowserBottomSheetV2';
import { StoreLoyaltySheet } from '#/features/rewards/loyalty/inAppBrowser/StoreLoyaltySheet';
import { FavoriteHeartButton } from '#/features/shopping/favorites/hearts/FavoriteHeartButton';
import { FillStyle } from '#/features/shopping/favorites/hearts/FillStyle';
import {
  getIsIntroTipDue,
  getShowFavoritesBrowserTooltip,
} from '#/features/shopping/favorites/selectors';
import { WebView } from '#/platform/pages/webView';
import { StoreBottomBar } from '../bottomBar/StoreBottomBar';
import { BrowserProgressBar } from '../chrome/BrowserProgressBar';
import { InAppBrowserHeader } from '../chrome/InAppBrowserHeader';
import { BROWSER_HEADER_HEIGHT } from '../constants';
import { FavoritesBrowserTooltip } from '../favorites/FavoritesBrowserTooltip';
import { renderPageError } from '../page/renderPageError';
import type { InAppBrowserParams } from '../types';
import { useInAppBrowser } from './useInAppBrowser';

const Visit = (params: InAppBrowserParams) => {
  const { url, storeId, hideBrowserMenuAndControls } = params;
  const { view, pageEvents, header, progressBar, favorite } = useInAppBrowser(params);
  const isTipDue = useAppSelector(
    state => getShowFavoritesBrowserTooltip(state) && !getIsIntroTipDue(state),
  );
  const [isScrolled, setIsScrolled] = useState(false);
  const hasTip = favorite.isShown && isTipDue && !isScrolled;
  const { top } = useSafeAreaInsets();
  const loyaltySheet = useRef<GuestSheetHandle>(null);

  const heart = favorite.isShown && (
    <FavoriteHeartButton
      {...favorite.heart}
      isStoreCardV1Override
      heartColor={palette.black}
      fillStyle={FillStyle.Hollow}
    />
  );

  return (
    <View style={[s.flx_i, s.bg_white]} testID="inAppBrowser">
      <SafeAreaView style={s.flx_i}>
        <InAppBrowserHeader {...header} hideMenuButton={hideBrowserMenuAndControls} />
        <BrowserProgressBar {...progressBar} />
        <View style={s.flx_i}>
          <WebView
            {...pageEvents}
            ref={view}
            onScroll={hasTip ? () => setIsScrolled(true) : undefined}
            source={{ uri: url }}
            applicationNameForUserAgent={applicationNameForUserAgent}
            allowsBackForwardNavigationGestures
            renderError={renderPageError}
          />
          {hasTip ? <FavoritesBrowserTooltip /> : null}
          {storeId ? <SnackBarContainer channel="wishlist" /> : null}
        </View>
        {hideBrowserMenuAndControls ? null : (
          <StoreBottomBar
            storeId={storeId}
            heart={heart}
            onLoyaltyPress={() => loyaltySheet.current?.expand()}
          />
        )}
      </SafeAreaView>
      {storeId ? (
        <>
          <StoreLoyaltySheet ref={loyaltySheet} shopId={Number(storeId) || 0} />
          {/* Over the sheet's shade: an offer is claimed there. */}
          <SnackBarContainer
            channel="loyalty"
            containerStyle={{ top: top + BROWSER_HEADER_HEIGHT }}
            position="top"
          />
        </>
      ) : null}
    </View>
  );
};

/** A link that is opened while the browser is in the stack returns to it, and begins another visit. */
export const LMInAppBrowser = (params: InAppBrowserParams) => (
  <Visit key={`${params.url} ${params.sessionId}`} {...params} />
);
