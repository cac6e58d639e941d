import { asApiError } from '#/core/errors/asApiError';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { watchLeaving } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { FORCE_LOCAL_RINDALE } from '#/core/requests/servers';
import { shieldHelper } from '#/core/requests/shieldHelper';
import { removeAllToasts } from '#/core/sharedComponents/toast/actions';
import { type Action, action } from '#/core/state/actions';
import { call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { leaveToShop } from '#/features/comingIn/idv/leaveToShop';
import * as actions from '../actions';
import { PRETENDED_WALLET_TOKEN } from '../constants';
import { failureToast, tryLaterToast } from '../errorToasts';

const PROVISIONING_DECLINED = 412;
const TOO_MANY_ATTEMPTS = 429;

function* requestScan() {
  try {
    return yield* request({
      apiFunction: apiEndpoints.doCardProvisionScanRequest,
      apiArgumentsArray: [yield* call(shieldHelper.getHeaders)],
      successType: actions.CARD_PROVISION_SCAN_SUCCESS,
      failureType: actions.CARD_PROVISION_SCAN_FAILURE,
    });
  } catch (error) {
    // No fraud headers, so no request: the screen still waits for an outcome.
    const failure = action(actions.CARD_PROVISION_SCAN_FAILURE, { error });
    yield* put(failure);
    return failure;
  }
}

/** The back-end decides whether this consumer may put the card on this phone. */
export function* doCardProvisionScan(): Saga {
  const hasLeft = watchLeaving();
  // The lasting notice of an earlier try would pass for the outcome of this one.
  yield* put(removeAllToasts());
  const outcome = yield* requestScan();
  if (hasLeft()) return;
  const data = outcome.type === actions.CARD_PROVISION_SCAN_SUCCESS ? outcome.data : undefined;
  if (data?.provisionResult === 'OK') {
    yield* put(actions.identityVerificationRequest());
  } else if (data?.provisionResult === 'CARD_SCAN') {
    NavigationService.navigate('cardScan', {
      data,
      isCardProvision: true,
      logPrams: {
        currentScreen: 'POS Card - Add To Wallet',
        triggerContext: 'Add to wallet press',
      },
    });
  } else if (
    outcome.type === actions.CARD_PROVISION_SCAN_SUCCESS ||
    asApiError(outcome.error).error === PROVISIONING_DECLINED
  ) {
    NavigationService.navigate('cardProvisionScanFailure');
  } else {
    yield* put(tryLaterToast(leaveToShop));
  }
}

/** Has a code sent by SMS, for the first time or again. */
export function* doIDVerification(): Saga {
  const hasLeft = watchLeaving();
  const outcome = yield* request({
    apiFunction: apiEndpoints.doInitiateIDVerificationRequest,
    successType: actions.ID_VERIFICATION_SUCCESS,
    failureType: actions.ID_VERIFICATION_FAILURE,
  });
  if (hasLeft()) return;
  if (outcome.type === actions.ID_VERIFICATION_SUCCESS) {
    NavigationService.navigate('lumoraCardSMSVerification');
  } else if (asApiError(outcome.error).error === TOO_MANY_ATTEMPTS) {
    yield* put(
      failureToast(
        t('POS.card.lumoraCard.sagas.doIDVerification.text'),
        t('POS.card.lumoraCard.sagas.doIDVerification.label'),
        leaveToShop,
      ),
    );
  } else {
    yield* put(tryLaterToast(leaveToShop));
  }
}

/** A refusal is shown by the screen, from the slice. */
export function* doVerifyLumoraCardSMSCode({
  code,
}: Action<typeof actions.VERIFY_LUMORA_CARD_SMS_CODE_REQUEST>): Saga {
  const { type } = yield* request({
    apiFunction: apiEndpoints.doVerifyLumoraCardSMSCodeRequest,
    apiArgumentsArray: [code],
    successType: actions.VERIFY_LUMORA_CARD_SMS_CODE_SUCCESS,
    failureType: actions.VERIFY_LUMORA_CARD_SMS_CODE_FAILURE,
  });
  if (type === actions.VERIFY_LUMORA_CARD_SMS_CODE_FAILURE) return;
  yield* put(
    FORCE_LOCAL_RINDALE
      ? action(actions.ADD_LUMORA_CARD_TO_WALLET_SUCCESS, {
          isCardAddedToWatch: false,
          walletToken: PRETENDED_WALLET_TOKEN,
        })
      : actions.addLumoraCardToWallet(),
  );
}
