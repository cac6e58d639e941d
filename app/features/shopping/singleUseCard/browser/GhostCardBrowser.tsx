import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { analyticsTracker } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { reloadAfterShopping } from '#/features/paying/orders/state/loadingActions';
import {
  GuestInAppBrowserBottomSheetV2,
  type GuestSheetHandle,
} from '#/features/rewards/loyalty/inAppBrowser/GuestInAppBrowserBottomSheetV2';
import { getIsGuest } from '#/features/service/device/selectors';
import { BrowserProgressBar } from '#/features/shopping/inAppBrowser/chrome/BrowserProgressBar';
import { dismissKeyboard } from '#/features/shopping/inAppBrowser/page/dismissKeyboard';
import { renderPageError } from '#/features/shopping/inAppBrowser/page/renderPageError';
import type { FormFillHandle } from '#/platform/pages/formFillView.types';
import { FillrWebView } from '../formFill/FillrWebView';
import { containsCreditCardFields } from '../formFill/ghostCardFillrUtils';
import type { GhostCardBrowserParams, SingleUseCardTokens } from '../types';
import { useConfigSingleUseCard } from '../useConfigSingleUseCard';
import { useGhostCardAnalyticsLogger } from '../useGhostCardAnalyticsLogger';
import { CardOptions } from './CardOptions';
import { GhostCardBrowserBuyButton } from './controls/GhostCardBrowserBuyButton';
import { GhostCardBrowserOptionsButton } from './controls/GhostCardBrowserOptionsButton';
import { GhostCardCheckoutTipBottomSheet } from './controls/GhostCardCheckoutTipBottomSheet';
import { GhostCardSuccessToast } from './controls/GhostCardSuccessToast';
import { GhostCardBottomBar } from './GhostCardBottomBar';
import { GhostCardBrowserHeader } from './GhostCardBrowserHeader';
import { GhostCardHelpBottomSheet } from './help/GhostCardHelpBottomSheet';
import { useCardFill } from './useCardFill';
import { useCart } from './useCart';
import { useCartNotices } from './useCartNotices';
import { useMerchantPage } from './useMerchantPage';

const Visit = (params: GhostCardBrowserParams) => {
  const { merchant, tokens, virtualCard, virtualCardAmount } = params;
  const liveAmount = virtualCard ? virtualCardAmount : undefined;
  const dispatch = useAppDispatch();
  const isGuest = useAppSelector(getIsGuest);
  const view = useRef<FormFillHandle>(null);
  const helpSheet = useRef<SheetHandle>(null);
  const tipSheet = useRef<SheetHandle>(null);
  const optionsSheet = useRef<SheetHandle>(null);
  const guestSheet = useRef<GuestSheetHandle>(null);

  const { merchantLimit, useConsumerNameAsCardHolderName: usesOwnName } =
    useConfigSingleUseCard(merchant);
  const logEvent = useGhostCardAnalyticsLogger({
    merchant,
    transactionToken: tokens?.token,
    orderAmount: virtualCardAmount,
  });
  const { paymentForm, cardSites, ...page } = useMerchantPage(params, view);
  const { lastSeenCart, suggestedCardAmount, ...cart } = useCart(params, logEvent);
  const { apply, panel } = useCardFill({
    view,
    virtualCard,
    usesOwnName,
    paymentForm,
    cardSites,
    logEvent,
  });
  // Without a form there is nothing to pay here: a checkout on another site leads back to the shop.
  const obstacle =
    cardSites.obstacle === 'otherSite' && !paymentForm ? undefined : cardSites.obstacle;
  // The card is bound to the site of the page that it is bought on.
  const canBuy = Boolean(paymentForm) && cardSites.isSure;
  useCartNotices({ merchant, cart: lastSeenCart, paymentForm, logEvent });

  useEffect(() => {
    analyticsTracker.trackEvent('single_use_payment_view_store', { merchantName: merchant.name });
  }, [merchant]);
  // As the browser closes.
  useEffect(() => () => void dispatch(reloadAfterShopping()), [dispatch]);

  const onFormDetected = (fields: string[]) => {
    if (!containsCreditCardFields(fields)) return;
    page.markPaymentForm();
    logEvent('Viewed Payment Option in Cart');
  };

  const openAmountScreen = (existingCheckout?: SingleUseCardTokens) =>
    NavigationService.navigate('ghostCardPurchaseAmountScreen', {
      merchant,
      lastSeenCart,
      merchantLimit,
      scrapedDetail: cart.getScrapedDetail(),
      existingCheckout,
    });

  const buy = () => {
    dismissKeyboard(view);
    cardSites.bindCard();
    page.doLoginCookieCheck();
    openAmountScreen();
    logEvent('BNPL with Lumora Click');
    analyticsTracker.trackEvent('single_use_payment_view_purchase_amount', {
      merchantName: merchant.name,
    });
  };
  const showTip = () => {
    tipSheet.current?.expand();
    logEvent('Disabled BNPL with Lumora Click');
  };
  const showOptions = () => {
    dismissKeyboard(view);
    optionsSheet.current?.expand();
    logEvent('Payment Options Click');
  };
  const showHelp = () => {
    dismissKeyboard(view);
    helpSheet.current?.expand();
    logEvent('How it Works Click');
  };

  return (
    <View style={[s.flx_i, s.bg_white]} testID="ghostCardBrowser">
      <SafeAreaView style={s.flx_i} edges={['top', 'bottom']}>
        <GhostCardBrowserHeader
          merchant={merchant}
          hasCard={Boolean(virtualCard)}
          view={view}
          page={page.header}
        />
        <BrowserProgressBar {...page.progressBar} />
        <FillrWebView
          {...page.events}
          ref={view}
          source={{ uri: merchant.url }}
          proxyCheckUrl={merchant.config?.proxyCheckUrl}
          allowsBackForwardNavigationGestures
          renderError={renderPageError}
          onFormDetected={onFormDetected}
          onCartDetected={cart.onCartDetected}
          onValuesCaptured={cart.onValuesCaptured}
        />
        <GhostCardBottomBar
          isGuest={isGuest}
          isOnPaymentPage={Boolean(paymentForm)}
          onGuestInfoPress={() => guestSheet.current?.expand()}
          onInfoPress={showHelp}
        >
          {liveAmount ? (
            <GhostCardBrowserOptionsButton
              virtualCardAmount={liveAmount}
              suggestedCardAmount={suggestedCardAmount}
              onPress={showOptions}
            />
          ) : (
            <GhostCardBrowserBuyButton active={canBuy} onPress={canBuy ? buy : showTip} />
          )}
        </GhostCardBottomBar>
      </SafeAreaView>
      {liveAmount ? (
        <GhostCardSuccessToast
          {...panel}
          merchantName={merchant.name}
          virtualCardAmount={liveAmount}
          messageI18nId={
            obstacle
              ? `ghostCard.browser.toast.success.${obstacle}`
              : params.customSuccessMessageI18nId
          }
          messageParams={params.customSuccessMessageParams}
        />
      ) : null}
      <GhostCardHelpBottomSheet ref={helpSheet} merchant={merchant} />
      <GhostCardCheckoutTipBottomSheet ref={tipSheet} merchant={merchant} />
      {liveAmount ? (
        <CardOptions
          params={params}
          virtualCardAmount={liveAmount}
          suggestedCardAmount={suggestedCardAmount}
          sheet={optionsSheet}
          logEvent={logEvent}
          apply={apply}
          openAmountScreen={openAmountScreen}
        />
      ) : null}
      {isGuest ? <GuestInAppBrowserBottomSheetV2 ref={guestSheet} /> : null}
    </View>
  );
};

/** A store that is opened while the browser is in the stack returns to it, and begins another visit. */
export const GhostCardBrowser = (params: GhostCardBrowserParams) => (
  <Visit key={`${params.merchant.url} ${params.sessionId}`} {...params} />
);
