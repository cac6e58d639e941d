import { analyticsEventNames } from '#/core/analytics/eventNames';
import { analyticsTracker } from '#/core/analytics/facade';
import { IN_STORE_ADD_CARD_TO_WALLET_USER_CANCEL } from '#/core/constants/payments';
import { platformName } from '#/core/helpers/platform';
import type { Action } from '#/core/state/actions';
import { call, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  type ADD_LUMORA_CARD_TO_WALLET_FAILURE,
  type ADD_LUMORA_CARD_TO_WALLET_REQUEST,
  type ADD_LUMORA_CARD_TO_WALLET_SUCCESS,
  SET_UP_LUMORA_CARD_ON_PHONE,
} from '#/features/inStore/lumoraCard/actions';
import { GetDefaultNFCPaymentMethod } from '#/features/inStore/lumoraCard/getDefaultNFCPaymentMethod';
import { getLastFour } from '#/features/inStore/lumoraCard/selectors';
import { NFCPaymentMethods } from '#/features/inStore/lumoraCard/types';
import { captureException } from '#/platform/measuring/crashReporting';
import { cardEvent, metricEvent } from './records';

const NFC_WALLET_EVENT_NAMES: Record<NFCPaymentMethods, string> = {
  [NFCPaymentMethods.ApplePay]: 'Apple Pay',
  [NFCPaymentMethods.GooglePay]: 'Google Pay',
  [NFCPaymentMethods.SamsungPay]: 'Samsung Pay',
  [NFCPaymentMethods.None]: 'Wallet',
};

function* getWalletName(): Saga<string> {
  const wallet = yield* call(GetDefaultNFCPaymentMethod);
  return NFC_WALLET_EVENT_NAMES[wallet];
}

const getDeviceType = ({ isCardAddedToWatch }: { isCardAddedToWatch?: boolean }) =>
  isCardAddedToWatch ? 'Watch' : 'Phone';

export function* recordLumoraCardPlatformDataFailure(): Saga {
  const wallet = yield* call(getWalletName);
  metricEvent('metric_initiate_add_card_to_wallet', 'failure');
  yield* cardEvent(`Finished Add LM Card To ${wallet}`, { status: 'Failure' });
  captureException(new Error(`FAILED TO GET ENCRYPTED DATA FOR ${wallet}`));
}

export function* recordAddLumoraCardToWalletRequest({
  type,
}: Action<typeof ADD_LUMORA_CARD_TO_WALLET_REQUEST | typeof SET_UP_LUMORA_CARD_ON_PHONE>): Saga {
  if (type === SET_UP_LUMORA_CARD_ON_PHONE) {
    yield* cardEvent(analyticsEventNames.CLICKED_SETUP_CARD_ON_IPHONE);
  }
  yield* cardEvent(`Started Add LM Card To ${yield* call(getWalletName)}`);
}

export function* recordAddLumoraCardToWalletSuccess(
  action: Action<typeof ADD_LUMORA_CARD_TO_WALLET_SUCCESS>,
): Saga {
  const lastFour = yield* select(getLastFour);
  analyticsTracker.trackEvent('card_provision_success', { lastFour, os_name: platformName });
  yield* cardEvent(`Finished Add LM Card To ${yield* call(getWalletName)}`, {
    status: 'Success',
    provisioned_device_type: getDeviceType(action),
  });
}

export function* recordAddLumoraCardToWalletFailure(
  action: Action<typeof ADD_LUMORA_CARD_TO_WALLET_FAILURE>,
): Saga {
  const reason = action.message;
  const wallet = yield* call(getWalletName);
  yield* cardEvent(`Finished Add LM Card To ${wallet}`, {
    status: 'Failure',
    reason,
    provisioned_device_type: getDeviceType(action),
  });
  if (reason !== IN_STORE_ADD_CARD_TO_WALLET_USER_CANCEL) {
    captureException(new Error(`FAILED TO ADD LM CARD TO ${wallet} ${reason ?? ''}`));
  }
}
