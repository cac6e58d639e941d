import { GO_BACK } from '#/core/navigation/actions';
import { put, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { VERIFY_CONSUMER_ADDRESS_SUCCESS } from '#/features/account/consumer/actions';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import * as actions from './actions';
import * as documents from './documentSagas';
import { doCancelIdCheckWorkflow, finishWhenScreensAreLeft } from './leavingSagas';
import {
  doFinishAddressVerification,
  doVerifyConsumerProfile,
  doVerifyCreditHeader,
} from './profileSagas';
import { doShowIdCheckResultOrFinish, startIdCheckWorkflow } from './workflowSagas';

function* doStartIdCheckFromProfile(): Saga {
  yield* put(actions.startIdCheckWorkflow('PROFILE'));
}

function* doStartIdCheckFromFailedPreApproval(): Saga {
  yield* put(actions.startIdCheckWorkflow('FAILED_PREAPPROVAL'));
}

export function* idCheckRoot(): Saga {
  yield* takeLatest(actions.START_ID_CHECK_WORKFLOW, finishWhenScreensAreLeft);
  yield* takeLatest(actions.START_ID_CHECK_WORKFLOW, startIdCheckWorkflow);
  yield* takeLatest(actions.START_ID_CHECK_FROM_PROFILE, doStartIdCheckFromProfile);
  yield* takeLatest(
    actions.START_ID_CHECK_FROM_FAILED_PREAPPROVAL,
    doStartIdCheckFromFailedPreApproval,
  );
  yield* takeLatest(actions.SHOW_ID_CHECK_RESULT_OR_FINISH, doShowIdCheckResultOrFinish);
  yield* takeLatest(GO_BACK, doCancelIdCheckWorkflow);

  yield* takeLatest(actions.VERIFY_CONSUMER_PROFILE_REQUEST, untilSignOut(doVerifyConsumerProfile));
  yield* takeLatest(VERIFY_CONSUMER_ADDRESS_SUCCESS, doFinishAddressVerification);
  yield* takeLatest(actions.CREDIT_HEADER_REQUEST, doVerifyCreditHeader);

  yield* takeLatest(actions.VERIFY_LICENCE_REQUEST, documents.doVerifyLicence);
  yield* takeLatest(actions.VERIFY_MEDICARE_REQUEST, documents.doVerifyMedicare);
  yield* takeLatest(actions.VERIFY_PASSPORT_REQUEST, documents.doVerifyPassport);
  yield* takeLatest(documents.DOCUMENT_OUTCOMES, untilSignOut(documents.doHandleVerifyResponse));
  yield* takeLatest(actions.FETCH_SDK_TOKEN_REQUEST, documents.doFetchSdkToken);
  yield* takeLatest(actions.SUBMIT_CHECK_REQUEST, documents.doSubmitCheck);
  yield* takeLatest(actions.FETCH_PASSPORT_COUNTRIES_REQUEST, documents.fetchPassportCountries);
  yield* takeLatest(actions.SELECT_PASSPORT_COUNTRY_REQUEST, documents.selectPassportCountry);
}
