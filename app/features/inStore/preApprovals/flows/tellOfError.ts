import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { clearErrors, failureToast } from '#/features/inStore/lumoraCard/errorToasts';
import { handleLumoraCardPreApprovalError } from '../preApprovalsActionErrorMap';
import { remedies } from '../remedies';
import { getPreApprovalError } from '../selectors';
import { preApprovalErrorCta } from './preApprovalErrorCta';

/** Shows the error that the slice holds, or the default one where a failure left none. */
export function* tellOfError({ ctaClearsError = false } = {}): Saga {
  const error = (yield* select(getPreApprovalError)) ?? handleLumoraCardPreApprovalError();
  const onCtaPress = () => {
    if (error.key === 'TOKENIZATION') remedies.paymentList();
    else preApprovalErrorCta(error.key);
    if (ctaClearsError) clearErrors();
  };
  yield* put(failureToast(error.message, error.label, onCtaPress));
}
