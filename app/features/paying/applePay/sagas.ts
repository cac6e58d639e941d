/*
 * Connects the wallet's actions to their work: checking the device, opening the wallet app, making
 * the wallet the preferred method and showing the tooltip once. The root saga registers every
 * watcher, including those whose workers live in tokenSagas.ts. Results go back as actions, and
 * the reducer turns some of them into state. Native calls go through ApplePayBridge, and the
 * device check and the tooltip first make sure that the platform is iOS.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { APPLE_PAY_EVENTS } from '#/core/analytics/eventTables';
import { amplitudeClient } from '#/core/analytics/facade';
import { SHOWED_APPLE_PAY_TOOL_TIP } from '#/core/constants/storageKeys';
import { getIsDirectToWalletEnabled } from '#/core/featureFlags/selectors';
import { isIOS } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { call, delay, put, select, takeLatest, takeLeading } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { isPreferredKind, loadPreferredKind } from '#/features/paying/cards/preferredKind';
import { preferWallet } from '#/features/paying/cards/preferWallet';
import { getIsCreditCardPreferred } from '#/features/paying/cards/selectors';
import { deviceActions } from '#/features/service/device/actions';
import {
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_FAILURE,
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST,
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS,
  EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_REQUEST,
  GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST,
  GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST,
  GET_APPLE_PAY_TOKEN_REQUEST,
  hideApplePayToolTip,
  OPEN_APPLE_PAY_WALLET,
  SET_APPLE_PAY_AVAILABILITY,
  SHOW_APPLE_PAY_TOOL_TIP,
  TRIGGER_SHOW_APPLE_PAY_TOOL_TIP,
  UPDATE_APPLE_PAY_AVAILABILITY,
} from './actions';
import { ApplePayBridge } from './ApplePayBridge';
import {
  APPLE_PAY_AVAILABLE,
  APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD,
  APPLE_PAY_NOT_AVAILABLE,
} from './constants';
import { getIsApplePayStandardPossible, isApplePayFeaturedEnabled } from './selectors';
import {
  doExchangeAppleTokenForPaymentToken,
  doGetApplePayPaymentRouting,
  doGetApplePayPaymentToken,
  doGetApplePayToken,
} from './tokenSagas';
import type { PreferredChange } from './types';

const TOOL_TIP_DURATION = 15_000;

function* doUpdateApplePayAvailability(): Saga {
  // The check of isIOS comes first so that the bridge isn't called on other platforms.
  const canPay = isIOS && (yield* call(ApplePayBridge.canDeviceMakeApplePayPayments));
  const hasCard = isIOS && (yield* call(ApplePayBridge.canDeviceMakeApplePayPaymentsUsingNetworks));
  // A phone that can pay still counts as unavailable while the feature flag is off. For example,
  // canPay true, flag on and hasCard false give "availableNoUsablePaymentMethod"; with the flag
  // off the same phone gives "notAvailable".
  const isPossible = canPay && (yield* select(isApplePayFeaturedEnabled));
  const ifPossible = hasCard ? APPLE_PAY_AVAILABLE : APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD;
  yield* put({
    type: SET_APPLE_PAY_AVAILABILITY,
    applePayAvailability: isPossible ? ifPossible : APPLE_PAY_NOT_AVAILABLE,
  });
}

function* doOpenAppleWallet(): Saga {
  yield* call(ApplePayBridge.openAppleWallet);
  // Falls back when there is no current route or the table has no entry for it, so the press is
  // logged either way.
  const context = APPLE_PAY_EVENTS[NavigationService.currentRoute()?.name ?? ''] ?? '';
  amplitudeClient.logEventWithProps('Pressed Setup Apple Pay', { context });
}

/**
 * Answers true only if the request ended with the success type, which tells the caller whether the
 * change went through.
 */
function* askToPrefer(): Saga<boolean> {
  const { type } = yield* request({
    apiFunction: apiEndpoints.doChangePreferredPaymentMethodAsApplePay,
    successType: CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS,
    failureType: CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_FAILURE,
    changes: ['account', 'preApprovals'],
    readBack: { load: loadPreferredKind, find: isPreferredKind('APPLE_PAY') },
  });
  return type === CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS;
}

/**
 * askToPrefer is handed over uncalled, so that preferWallet decides when to run it.
 */
const doChangePreferredPaymentMethodAsApplePay = (change: PreferredChange) =>
  preferWallet(t('preApprovals.paymentInfo.applePay'), askToPrefer, change);

/**
 * The tooltip is for someone on iOS who prefers a credit card though the wallet could be used as a
 * standard method. A card in the wallet isn't required, as "possible" includes a wallet without
 * one.
 */
const getIsToolTipUseful = (state: RootState) =>
  isIOS &&
  !getIsDirectToWalletEnabled(state) &&
  getIsCreditCardPreferred(state) &&
  getIsApplePayStandardPossible(state);

/** Once for each installation, whoever is signed in. */
function* doShowAppleToolTip(): Saga {
  // The state is read before the storage, and a trigger that isn't useful leaves no mark. The
  // tooltip can therefore still appear later, once the conditions hold.
  if (!(yield* select(getIsToolTipUseful))) return;
  if (yield* call(() => AsyncStorage.getItem(SHOWED_APPLE_PAY_TOOL_TIP))) return;
  yield* put({ type: SHOW_APPLE_PAY_TOOL_TIP });
  try {
    // The mark is written before the wait, so closing the app during the 15 seconds still counts
    // as shown.
    yield* call(() => AsyncStorage.setItem(SHOWED_APPLE_PAY_TOOL_TIP, 'true'));
    yield* delay(TOOL_TIP_DURATION);
  } finally {
    // Runs after the delay, and also if the write fails or the saga is cancelled; otherwise the
    // tooltip would stay on show.
    yield* put(hideApplePayToolTip());
  }
}

/**
 * With takeLatest a newer action cancels the run that is still going, so the last request decides
 * the outcome.
 */
export function* applePayRoot(): Saga {
  yield* takeLatest(GET_APPLE_PAY_TOKEN_REQUEST, doGetApplePayToken);
  yield* takeLatest(GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST, doGetApplePayPaymentToken);
  yield* takeLatest(
    EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_REQUEST,
    doExchangeAppleTokenForPaymentToken,
  );
  // Coming back to the app repeats the check, since a card may have been added or removed in the
  // wallet meanwhile.
  yield* takeLatest(
    [UPDATE_APPLE_PAY_AVAILABILITY, deviceActions.APP_DID_ENTER_FOREGROUND],
    doUpdateApplePayAvailability,
  );
  yield* takeLatest(GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST, doGetApplePayPaymentRouting);
  yield* takeLatest(OPEN_APPLE_PAY_WALLET, doOpenAppleWallet);
  yield* takeLatest(
    CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST,
    doChangePreferredPaymentMethodAsApplePay,
  );
  // A second trigger must not cut short the run that is to hide the tooltip.
  yield* takeLeading(TRIGGER_SHOW_APPLE_PAY_TOOL_TIP, doShowAppleToolTip);
}
