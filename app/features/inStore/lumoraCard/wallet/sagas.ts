import { fork, takeLeading } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import * as actions from '../actions';
import {
  doAddLumoraCardToWalletCancelled,
  doAddLumoraCardToWalletFailure,
  doAddLumoraCardToWalletSuccess,
} from './afterAdding';
import { doShowDeactivatedCardURL, doShowWalletToPayInStore } from './payInStore';
import * as relay from './provisioning';
import { doCardProvisionScan, doIDVerification, doVerifyLumoraCardSMSCode } from './scanAndSmsCode';

/** From the first check to the card in the wallet, in the order of the steps; then paying with it. */
export function* watchWallet(): Saga {
  yield* takeLeading(actions.CARD_PROVISION_SCAN_REQUEST, untilSignOut(doCardProvisionScan));
  yield* takeLeading(actions.ID_VERIFICATION_REQUEST, untilSignOut(doIDVerification));
  yield* takeLeading(actions.VERIFY_LUMORA_CARD_SMS_CODE_REQUEST, doVerifyLumoraCardSMSCode);

  yield* takeLeading(
    [actions.ADD_LUMORA_CARD_TO_WALLET_REQUEST, actions.SET_UP_LUMORA_CARD_ON_PHONE],
    relay.doAddLumoraCardToWallet,
  );
  yield* fork(relay.watchLumoraCardApplePayData);
  yield* takeLeading(
    actions.GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_REQUEST,
    relay.doGetLumoraCardEncryptedApplePayData,
  );
  yield* takeLeading(
    actions.GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_REQUEST,
    relay.doGetLumoraCardEncryptedGooglePayData,
  );
  yield* takeLeading(
    actions.GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_REQUEST,
    relay.doGetLumoraCardEncryptedSamsungPayData,
  );
  yield* takeLeading(
    [
      actions.GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_SUCCESS,
      actions.GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_SUCCESS,
      actions.GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_SUCCESS,
    ],
    untilSignOut(relay.doSubmitLumoraCardEncryptedPlatformData),
  );
  yield* takeLeading(
    [
      actions.GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE,
      actions.GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE,
      actions.GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_FAILURE,
    ],
    relay.doHandleLumoraCardGetEncryptedPlatformDataError,
  );
  yield* takeLeading(actions.ADD_LUMORA_CARD_TO_WALLET_SUCCESS, doAddLumoraCardToWalletSuccess);
  yield* takeLeading(actions.ADD_LUMORA_CARD_TO_WALLET_FAILURE, doAddLumoraCardToWalletFailure);
  yield* takeLeading(actions.ADD_LUMORA_CARD_TO_WALLET_CANCELLED, doAddLumoraCardToWalletCancelled);

  yield* takeLeading(actions.SHOW_WALLET_TO_PAY_IN_STORE, untilSignOut(doShowWalletToPayInStore));
  yield* takeLeading(actions.SHOW_DEACTIVATED_LUMORA_CARD, doShowDeactivatedCardURL);
}
