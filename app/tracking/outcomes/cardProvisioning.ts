/*
 * Records how adding the Lumora card to a phone's wallet went: the start, the success, and two
 * kinds of failure. Each saga first asks which NFC wallet is the default and puts its name into
 * the event, giving for example 'Started Add LM Card To Apple Pay'. Failures are also reported as
 * exceptions, save for a cancellation by the user.
 */
import { call, select } from 'redux-saga/effects';

import { captureException } from '../../../platform/crashReporting';
import { analyticsEventNames } from '../../analytics/eventNames';
import { analyticsTracker } from '../../analytics/facade';
import { IN_STORE_ADD_CARD_TO_WALLET_USER_CANCEL } from '../../constants/payments';
import { platformName } from '../../helpers/platform';
import { SET_UP_LUMORA_CARD_ON_PHONE } from '../../lumoraCard/actions';
import { GetDefaultNFCPaymentMethod } from '../../lumoraCard/getDefaultNFCPaymentMethod';
import { getLastFour } from '../../lumoraCard/selectors';
import { NFCPaymentMethods } from '../../lumoraCard/types';
import type { AnyAction, Saga } from '../../state/types';
import { cardEvent, metricEvent } from './records';

/**
 * The Record type demands a name for each payment method, so a new one will not compile without
 * it. With None, events read 'Add LM Card To Wallet'.
 */
const NFC_WALLET_EVENT_NAMES: Record<NFCPaymentMethods, string> = {
  [NFCPaymentMethods.ApplePay]: 'Apple Pay',
  [NFCPaymentMethods.GooglePay]: 'Google Pay',
  [NFCPaymentMethods.SamsungPay]: 'Samsung Pay',
  [NFCPaymentMethods.None]: 'Wallet',
};

function* getWalletName(): Saga<string> {
  const wallet: NFCPaymentMethods = yield call(GetDefaultNFCPaymentMethod);
  return NFC_WALLET_EVENT_NAMES[wallet];
}

/**
 * An action without the flag counts as 'Phone'.
 */
const getDeviceType = ({ isCardAddedToWatch }: AnyAction) =>
  isCardAddedToWatch ? 'Watch' : 'Phone';

/**
 * Covers the failure to get the encrypted card data, which is why it has its own metric and error
 * text.
 */
export function* recordLumoraCardPlatformDataFailure(): Saga {
  const wallet: string = yield call(getWalletName);
  metricEvent('metric_initiate_add_card_to_wallet', 'failure');
  yield cardEvent(`Finished Add LM Card To ${wallet}`, { status: 'Failure' });
  captureException(new Error(`FAILED TO GET ENCRYPTED DATA FOR ${wallet}`));
}

export function* recordAddLumoraCardToWalletRequest({ type }: AnyAction): Saga {
  // The set-up action yields two events, the click and then the start; other request types yield
  // the start alone.
  if (type === SET_UP_LUMORA_CARD_ON_PHONE) {
    yield cardEvent(analyticsEventNames.CLICKED_SETUP_CARD_ON_IPHONE);
  }
  yield cardEvent(`Started Add LM Card To ${yield call(getWalletName)}`);
}

export function* recordAddLumoraCardToWalletSuccess(action: AnyAction): Saga {
  const lastFour: string | null = yield select(getLastFour);
  analyticsTracker.trackEvent('card_provision_success', { lastFour, os_name: platformName });
  yield cardEvent(`Finished Add LM Card To ${yield call(getWalletName)}`, {
    status: 'Success',
    provisioned_device_type: getDeviceType(action),
  });
}

export function* recordAddLumoraCardToWalletFailure(action: AnyAction): Saga {
  const reason: string | undefined = action.message;
  // Looked up once, so the event and the exception name the same wallet.
  const wallet: string = yield call(getWalletName);
  yield cardEvent(`Finished Add LM Card To ${wallet}`, {
    status: 'Failure',
    reason,
    provisioned_device_type: getDeviceType(action),
  });
  // A cancellation has already been recorded above as a failure with its reason; only the
  // exception is held back. A missing reason is still reported, with nothing after the wallet's
  // name.
  if (reason !== IN_STORE_ADD_CARD_TO_WALLET_USER_CANCEL) {
    captureException(new Error(`FAILED TO ADD LM CARD TO ${wallet} ${reason ?? ''}`));
  }
}
