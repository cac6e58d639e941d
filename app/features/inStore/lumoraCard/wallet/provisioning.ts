/** The relay that adds the card: the wallet's ids go to the back-end, and its answer to the wallet. */
import { eventChannel } from 'redux-saga';

import { settings } from '#/core/config/settings';
import { isIOS } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { removeAllToasts } from '#/core/sharedComponents/toast/actions';
import { type Action, action } from '#/core/state/actions';
import { call, put, select, takeEveryFrom } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import { applePayCardDataEmitter } from '#/platform/paying/phoneWallets';
import type { ApplePayCardDataEvent } from '#/platform/paying/phoneWallets.types';
import * as actions from '../actions';
import { failureToast } from '../errorToasts';
import { getLastFour } from '../selectors';
import type { EncryptedPlatformData } from '../types';
import { GetLumoraCardPlatformData, SubmitLumoraCardPlatformData } from './walletBridge';

export function* doAddLumoraCardToWallet(): Saga {
  // The lasting notice of a failure before would stand over the success.
  yield* put(removeAllToasts());
  yield* call(GetLumoraCardPlatformData, {
    cardholderName: settings.appName.toUpperCase(),
    primaryAccountSuffix: yield* select(getLastFour),
  });
}

const lumoraCardApplePayDataChannel = () =>
  eventChannel<ApplePayCardDataEvent>(emit => {
    const listener = applePayCardDataEmitter.addListener('ApplePayCardData', event => {
      if (event) emit(event);
    });
    return () => listener.remove();
  });

export function* watchLumoraCardApplePayData(): Saga {
  yield* takeEveryFrom(
    lumoraCardApplePayDataChannel(),
    function* ask([nonce, signature, certificates]) {
      yield* put(
        actions.getLumoraCardEncryptedApplePayData({
          nonce,
          'nonce-signature': signature,
          certificates,
        }),
      );
    },
  );
}

export function* doGetLumoraCardEncryptedApplePayData({
  cardData,
}: Action<typeof actions.GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_REQUEST>): Saga {
  yield* request({
    apiFunction: apiEndpoints.doGetLumoraCardApplePayData,
    apiArgumentsArray: [cardData],
    successType: actions.GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_SUCCESS,
    failureType: actions.GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE,
  });
}

export function* doGetLumoraCardEncryptedGooglePayData({
  cardData,
}: Action<typeof actions.GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_REQUEST>): Saga {
  yield* request({
    apiFunction: apiEndpoints.doGetLumoraCardGooglePayData,
    apiArgumentsArray: [cardData],
    successType: actions.GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_SUCCESS,
    failureType: actions.GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE,
  });
}

export function* doGetLumoraCardEncryptedSamsungPayData({
  cardData,
}: Action<typeof actions.GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_REQUEST>): Saga {
  yield* request({
    apiFunction: apiEndpoints.doGetLumoraCardSamsungPayData,
    apiArgumentsArray: [cardData],
    successType: actions.GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_SUCCESS,
    failureType: actions.GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_FAILURE,
  });
}

export function* doSubmitLumoraCardEncryptedPlatformData({
  data,
}: {
  data: EncryptedPlatformData | null;
}): Saga {
  if (data)
    yield* call(SubmitLumoraCardPlatformData, data, isIOS ? yield* select(getLastFour) : null);
  else yield* put(action(actions.ADD_LUMORA_CARD_TO_WALLET_CANCELLED));
}

export function* doHandleLumoraCardGetEncryptedPlatformDataError(): Saga {
  // A sign-out fails the request too.
  if (!(yield* select(getIsAuthenticated))) return;
  const names = { activeLMCardName: yield* select(getActiveLumoraCardName) };
  yield* put(
    failureToast(
      t('POS.card.lumoraCard.sagas.doHandleLumoraCardGetEncryptedPlatformDataError.text', names),
      t('POS.card.lumoraCard.sagas.doHandleLumoraCardGetEncryptedPlatformDataError.label'),
    ),
  );
  yield* put(action(actions.ADD_LUMORA_CARD_TO_WALLET_CANCELLED));
}
