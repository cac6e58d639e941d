import { t } from '#/core/i18n/I18n';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import type { Action } from '#/core/state/actions';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getRegion } from '#/features/account/consumer/selectors';
import { showAlert } from '#/platform/system/alert';
import {
  SEND_RESET_LINK_REQUEST,
  SEND_RESET_LINK_FAILURE,
  SEND_RESET_LINK_SUCCESS,
} from '../actions';
import type { ResetLinkRequest } from '../types';

function* send(request: ResetLinkRequest): Saga<boolean> {
  try {
    const region = yield* select(getRegion);
    yield* call(apiEndpoints.doSendResetLinkRequest, request, region);
    return true;
  } catch {
    return false;
  }
}

export function* doSendResetLinkRequest({ request }: Action<typeof SEND_RESET_LINK_REQUEST>): Saga {
  const isSent = yield* call(send, request);
  yield* put({ type: isSent ? SEND_RESET_LINK_SUCCESS : SEND_RESET_LINK_FAILURE });
  const message = isSent
    ? t('login.passwordResetRequired.success')
    : t('login.passwordResetRequired.defaultError');
  showAlert('', message);
}
