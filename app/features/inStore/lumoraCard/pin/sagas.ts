/*
 * Runs the setting of a card PIN, from the press on the row to the closing toast. The route is
 * chosen first: the native screen if the flag is on and this phone's key is synced, otherwise the
 * issuer's page, which needs a one-time token. On the native route the typed PIN is encrypted and
 * posted by sendPin; on the web route the page itself takes it. Both end in
 * SET_LUMORA_CARD_PIN_SUCCESS, which closes the screens and tells the user. Failures of the native
 * route pass through the reducer's error, which the toast then reads.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { getUniqueId } from '#/core/config/deviceFacts';
import { getNativePinFlowEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, watchLeaving } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { type Action, action } from '#/core/state/actions';
import { ask, call, put, select, takeLeading } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import * as actions from '../actions';
import { failureToast } from '../errorToasts';
import { removeCardCache } from '../flows/cardCache';
import { quietFetch } from '../flows/getCard';
import { keyForMobileKeypair, keyForSyncedMobilePublicKey } from '../pinKeyNames';
import { getError, getLumoraCardToken } from '../selectors';
import { encryptPin } from './encryptPin';

const NATIVE_SCREEN = 'lumoraCardPinNativeContainer';
const WEB_SCREEN = 'lumoraCardPinWebViewContainer';

/** Whether the back-end has this phone's public key for the consumer. */
const isKeySynced = async (consumerId?: string | null) =>
  Boolean(consumerId && (await AsyncStorage.getItem(keyForSyncedMobilePublicKey(consumerId))));

function* getPinScreenRoute() {
  const isNative =
    (yield* select(getNativePinFlowEnabled)) &&
    (yield* call(isKeySynced, yield* select(getConsumerId)));
  return isNative ? NATIVE_SCREEN : WEB_SCREEN;
}

function* doSetLumoraCardPin(): Saga {
  // Must be made before the first wait, so that a move to another screen during the requests below
  // is noticed.
  const hasLeft = watchLeaving();
  if ((yield* getPinScreenRoute()) === NATIVE_SCREEN) {
    yield* removeCardCache();
    NavigationService.navigate(NATIVE_SCREEN);
    return;
  }

  // A failed fetch doesn't stop the flow: ask resumes on either outcome, and the PIN token is
  // requested all the same.
  if (!(yield* select(getLumoraCardToken))) {
    yield* ask(quietFetch(), [
      actions.getLumoraCardRoutine.SUCCESS,
      actions.getLumoraCardRoutine.FAILURE,
    ]);
  }
  const { type } = yield* ask(actions.getLumoraCardPinToken(), [
    actions.GET_LUMORA_CARD_PIN_TOKEN_SUCCESS,
    actions.GET_LUMORA_CARD_PIN_TOKEN_FAILURE,
  ]);
  // The token may arrive late. If the user has gone elsewhere meanwhile, the page must not open
  // over that screen.
  if (type === actions.GET_LUMORA_CARD_PIN_TOKEN_SUCCESS && !hasLeft())
    NavigationService.navigate(WEB_SCREEN);
}

function* doGetPINToken(): Saga {
  const { type } = yield* request({
    apiFunction: apiEndpoints.doGetPINTokenRequest,
    successType: actions.GET_LUMORA_CARD_PIN_TOKEN_SUCCESS,
    failureType: actions.GET_LUMORA_CARD_PIN_TOKEN_FAILURE,
  });
  if (type === actions.GET_LUMORA_CARD_PIN_TOKEN_SUCCESS) {
    yield* removeCardCache();
    return;
  }
  yield* put(
    failureToast(
      t('POS.card.lumoraCard.reducer.GENERIC_FAILURE'),
      t('POS.card.lumoraCard.error.label'),
    ),
  );
}

/** Tells whether the back-end took the PIN. */
function* sendPin(pin: string): Saga<boolean> {
  const consumerId = yield* select(getConsumerId);
  // The mark is checked again, because it can be gone by the time the PIN is typed. Without it no
  // request is made.
  if (!consumerId || !(yield* call(isKeySynced, consumerId))) return false;
  const key = yield* request({
    apiFunction: apiEndpoints.doGetServerPublicKey,
    successType: actions.LUMORA_CARD_GET_PUBLICKEY_SUCCESS,
    failureType: actions.LUMORA_CARD_GET_PUBLICKEY_FAILURE,
  });
  if (key.type === actions.LUMORA_CARD_GET_PUBLICKEY_FAILURE) return false;

  // The card token may be null here, as the native route doesn't wait for the card. The encryption
  // step replaces it.
  const payload = {
    card_token: yield* select(getLumoraCardToken),
    client_id: getUniqueId(),
    user_token: consumerId,
    pin,
  };
  const alias = keyForMobileKeypair(consumerId);
  // The encryption is finished before the request begins. If the server's key can't be read or the
  // encryption rejects, sendPin throws and nothing is posted.
  const { type } = yield* request({
    apiFunction: apiEndpoints.doPostSetPin,
    apiArgumentsArray: [yield* call(encryptPin, payload, key.data.publicKey, alias), consumerId],
    successType: actions.LUMORA_CARD_POST_PIN_SUCCESS,
    failureType: actions.LUMORA_CARD_POST_PIN_FAILURE,
  });
  return type === actions.LUMORA_CARD_POST_PIN_SUCCESS;
}

function* doSetLumoraCardNativePIN({
  pin,
}: Action<typeof actions.LUMORA_CARD_PIN_SETUP_REQUEST>): Saga {
  // A throw inside sendPin comes out of the guard as a falsy result, so it takes the same failure
  // branch as a refusal.
  if (yield* guard(sendPin)(pin)) {
    yield* put(action(actions.LUMORA_CARD_PIN_SETUP_SUCCESS));
    yield* put(actions.setLumoraCardPinSuccess());
  } else {
    yield* put(action(actions.LUMORA_CARD_PIN_SETUP_FAILURE));
  }
}

function* doShowToastError(): Saga {
  // The reducer sets this error on the same action that starts this saga, and reducers run before
  // sagas, so the message is already there.
  const error = yield* select(getError);
  if (error) yield* put(failureToast(error.message));
}

function* doSetPinSuccess(): Saga {
  // Closes only these two screens; one that was opened over them stays.
  closeScreens(NATIVE_SCREEN, WEB_SCREEN);
  // This is the action that started the saga. It causes no loop, because takeLeading ignores it
  // while this run is still going on.
  yield* put(actions.setLumoraCardPinSuccess());
  const content = t('POS.card.lumoraCard.sagas.pinSetupSuccess.toast');
  yield* put(showToast({ type: 'SUCCESS', content }));
}

/**
 * Leading means that repeated presses are dropped while a run is under way. The first three sagas
 * also end at sign-out; the last two, which report the outcome, are not bound to it.
 */
export function* watchPin(): Saga {
  yield* takeLeading(actions.SET_LUMORA_CARD_PIN, untilSignOut(doSetLumoraCardPin));
  yield* takeLeading(actions.GET_LUMORA_CARD_PIN_TOKEN_REQUEST, untilSignOut(doGetPINToken));
  yield* takeLeading(actions.LUMORA_CARD_PIN_SETUP_REQUEST, untilSignOut(doSetLumoraCardNativePIN));
  yield* takeLeading(actions.LUMORA_CARD_PIN_SETUP_FAILURE, doShowToastError);
  yield* takeLeading(actions.SET_LUMORA_CARD_PIN_SUCCESS, doSetPinSuccess);
}
