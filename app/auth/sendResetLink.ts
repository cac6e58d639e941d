/*
 * Asks the server for a password reset link in the consumer's region, then records the outcome in
 * the state and shows it in an alert.
 */
import { call, put, select } from 'redux-saga/effects';

import { showAlert } from '../../platform/alert';
import type { Region } from '../constants/regions';
import { getRegion } from '../consumer/selectors';
import { t } from '../i18n/I18n';
import { apiEndpoints } from '../requests/apiEndpoints';
import type { AnyAction, Saga } from '../shell/types';
import { SEND_RESET_LINK_FAILURE, SEND_RESET_LINK_SUCCESS } from './actions';

export function* doSendResetLinkRequest({ request }: AnyAction & { request: object }): Saga {
  try {
    const region: Region = yield select(getRegion);
    // If this throws, the success steps are skipped and the catch reports the failure; the error
    // itself goes no further.
    yield call(apiEndpoints.doSendResetLinkRequest, request, region);
    yield put({ type: SEND_RESET_LINK_SUCCESS });
    showAlert('', t('login.passwordResetRequired.success'));
  } catch {
    yield put({ type: SEND_RESET_LINK_FAILURE });
    showAlert('', t('login.passwordResetRequired.defaultError'));
  }
}
