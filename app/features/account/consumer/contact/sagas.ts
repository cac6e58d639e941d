/*
 * Carries a change of e-mail or mobile number from its start to the stored result. A start request
 * opens the code screen, after which each code is sent as the step that the consumer slice is at.
 * An accepted step moves the slice forward; a step that just hands over the new detail is then
 * sent without waiting for the user, and when no step is left the change is finished. Requests
 * take time and the slice can change under them, so the sagas compare the workflow id afterwards
 * and finish with the values they sent.
 */
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, isOnShow, returnTo } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { shieldHelper } from '#/core/requests/shieldHelper';
import { queueSnackBar } from '#/core/sharedComponents/snackBar/actions';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { ask, call, fork, put, select, spawn } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import { marketing } from '#/platform/measuring/marketing';
import * as actions from '../actions';
import { doConsumerFetch } from '../doConsumerFetch';
import { rememberEmail } from '../rememberEmail';
import { getConsumer, getVerificationStep } from '../selectors';
import type { ConsumerState } from '../types';
import { getNextStep, isResendStep, sendsNewDetail } from '../verificationSteps';
import { moveQuickLogins } from './moveQuickLogins';

const CODE_SCREEN = 'updateVerificationStepV2';

const forgetError = () => put(actions.persistConsumerError(null, null));

/**
 * Passes on just the shield headers; the new address waits in the slice until a later step sends
 * it. An error kept from an earlier attempt is cleared first.
 */
export function* doConsumerEmailUpdateStart(): Saga {
  yield* forgetError();
  const { type } = yield* request({
    successType: actions.START_UPDATE_EMAIL_SUCCESS,
    failureType: actions.START_UPDATE_EMAIL_FAILURE,
    apiFunction: apiEndpoints.doUpdateConsumerEmailStart,
    apiArgumentsArray: [yield* call(shieldHelper.getHeaders)],
  });
  // The user may have left the form while the request ran, and must not be pulled to the code
  // screen then.
  if (type === actions.START_UPDATE_EMAIL_SUCCESS && isOnShow('updateEmailV2')) {
    NavigationService.navigate(CODE_SCREEN);
  }
}

export function* doConsumerMobileUpdateStart(): Saga {
  yield* forgetError();
  const { type } = yield* request({
    successType: actions.START_UPDATE_MOBILE_SUCCESS,
    failureType: actions.START_UPDATE_MOBILE_FAILURE,
    apiFunction: apiEndpoints.doUpdateConsumerMobileStart,
    apiArgumentsArray: [yield* call(shieldHelper.getHeaders)],
  });
  if (type === actions.START_UPDATE_MOBILE_SUCCESS && isOnShow('updateMobileV2')) {
    NavigationService.navigate(CODE_SCREEN);
  }
}

/** The slice may still hold the other detail, unverified, from a change that was given up. */
function* finish({ verificationStep, email, newEmail, newMobile }: ConsumerState): Saga {
  // Taken from the step that was sent, because the slice has moved past its last step by now.
  const isEmail = verificationStep === 'ChangeEmail-VerifyNewEmail';
  if (isEmail && newEmail) {
    yield* put(actions.finishVerification(newEmail, null));
    marketing.updateEmail(newEmail);
    // Spawned, so that a failure while remembering the address can't undo or hold up a change that
    // the back-end has accepted.
    yield* spawn(rememberEmail, newEmail);
    // Here email is still the old address, from before the change, which is how the quick logins
    // are found.
    if (email) yield* spawn(untilSignOut(moveQuickLogins), email, newEmail);
  } else {
    yield* put(actions.finishVerification(null, newMobile));
    // The typed number may lack its country code, so the record is fetched for the stored form.
    yield* fork(doConsumerFetch);
  }
  yield* forgetError();
  returnTo('updateProfile', CODE_SCREEN, isEmail ? 'updateEmailV2' : 'updateMobileV2');
  const content = isEmail
    ? t('consumer.deliveryAddress.updateEmail.finished')
    : t('consumer.deliveryAddress.updateMobile.updated');
  yield* put(showToast({ content, type: 'SUCCESS' }));
}

/** The record has its own spelling of the e-mail, and the number behind its country's code. */
const isStored = (state: RootState, { verificationStep, newEmail, newMobile }: ConsumerState) => {
  // For 07700900777 the leading zero goes, and 7700900777 is the end of the stored 447700900777.
  // An empty number is ruled out first, since any string ends with an empty one.
  const { email, mobileNumber } = getConsumer(state);
  return verificationStep === 'ChangeEmail-VerifyNewEmail'
    ? email?.toLowerCase() === newEmail?.trim().toLowerCase()
    : !!newMobile && !!mobileNumber?.endsWith(newMobile.replace(/^0/, ''));
};

/** Sends the step that the slice is at, and tells whether it was accepted. */
export function* doConsumerVerificationStep(): Saga<boolean> {
  // A snapshot: the comparison with the record and the finish use what was sent, even if the user
  // has typed something else since.
  const sent = yield* select(getConsumer);
  const { workflowId, verificationStep, verificationCode, newEmail, newMobile } = sent;
  const { type } = yield* request({
    successType: actions.VERIFICATION_STEP_SUCCESS,
    failureType: actions.VERIFICATION_STEP_FAILURE,
    apiFunction: apiEndpoints.doUpdateConsumerVerificationStep,
    apiArgumentsArray: [{ workflowId, verificationStep, verificationCode, newEmail, newMobile }],
    changes: 'account',
    readBack: getNextStep(verificationStep)
      ? undefined
      : {
          // Just the last step has this. If its answer is lost, the record is fetched and compared
          // with the sent detail, so an accepted change isn't reported as failed.
          load: () => ask(actions.fetchConsumer(), actions.FETCH_CONSUMER_SUCCESS),
          find: state => isStored(state, sent),
        },
  });
  const now = yield* select(getConsumer);
  // Another change has been started meanwhile.
  if (now.workflowId !== workflowId) return false;

  if (type === actions.VERIFICATION_STEP_FAILURE) {
    // After these failures the code screen closes, so the error is persisted first to outlast it.
    // A wrong code at another step leaves the screen open for a new try.
    if (sendsNewDetail(verificationStep) || verificationStep === 'ChangeEmail-VerifyNewEmail') {
      yield* put(actions.persistConsumerError(now.errorKey, now.errorMessage));
      closeScreens(CODE_SCREEN);
    }
    // Else the next code would be sent as a request for a new one.
    if (isResendStep(verificationStep)) yield* put(actions.stepForward(verificationStep));
    return false;
  }

  yield* put(actions.stepForward(verificationStep));
  // Read after the step forward, so this is the step to come. After a right first code it is the
  // one that sends the new detail, which needs no input and goes out at once.
  const nextStep = yield* select(getVerificationStep);
  if (sendsNewDetail(nextStep)) yield* doConsumerVerificationStep();
  else if (!nextStep) yield* finish(sent);
  return true;
}

export function* doVerifyResend({
  verificationStep,
}: Action<typeof actions.RESEND_VERIFICATION_CODE>): Saga {
  // Reducers run before sagas, so the slice has already taken in the request for a new code. The
  // step in the action merely picks the notice, which appears only if the request was accepted.
  if (!(yield* doConsumerVerificationStep())) return;
  const message =
    verificationStep === 'ChangeEmail-VerifySms'
      ? t('register.reducer.RESEND_VERIFY_SUCCESS.successNoticeV2')
      : t('consumer.selectors.verificationStepLabels.resendEmailCode.success');
  yield* put(queueSnackBar({ displayType: 'DEFAULT', message }));
}
