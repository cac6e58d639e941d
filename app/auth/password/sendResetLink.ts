/*
 * Requests a password reset link and tells the consumer how it went. The request is boiled down to
 * true or false, which picks both the action and the alert's text.
 */
import { call, put, select } from 'redux-saga/effects';

import { showAlert } from '../../../platform/alert';
import type { Region } from '../../constants/regions';
import { getRegion } from '../../consumer/selectors';
import { t } from '../../i18n/I18n';
import { apiEndpoints } from '../../requests/apiEndpoints';
import type { AnyAction, Saga } from '../../state/types';
import { SEND_RESET_LINK_FAILURE, SEND_RESET_LINK_SUCCESS } from '../actions';

/**
 * Catches whatever is thrown, the region's selection included, so the caller needs no catch and
 * always has an outcome to show.
 */
function* send(request: object): Saga<boolean> {
  try {
    const region: Region = yield select(getRegion);
    yield call(apiEndpoints.doSendResetLinkRequest, request, region);
    return true;
  } catch {
    return false;
  }
}

export function* doSendResetLinkRequest({ request }: AnyAction & { request: object }): Saga {
  const isSent: boolean = yield call(send, request);
  yield put({ type: isSent ? SEND_RESET_LINK_SUCCESS : SEND_RESET_LINK_FAILURE });
  const message = isSent
    ? t('login.passwordResetRequired.success')
    : t('login.passwordResetRequired.defaultError');
  showAlert('', message);
}
