import { clearError } from '../../errors/actions';
import { put, select } from '../../state/effects';
import { getStore } from '../../state/storeHolder';
import type { Saga } from '../../state/types';
import { handleLumoraCardPreApprovalError } from '../preApprovalsActionErrorMap';
import { failureToast, remedies } from '../remedies';
import { getPreApprovalError } from '../selectors';
import { preApprovalErrorCta } from './preApprovalErrorCta';

/** Shows the error that the slice holds, or the default one where a failure left none. */
export function* tellOfError({ ctaClearsError = false } = {}): Saga {
  const error = (yield* select(getPreApprovalError)) ?? handleLumoraCardPreApprovalError();
  const onCtaPress = () => {
    if (error.key === 'TOKENIZATION') remedies.paymentList();
    else preApprovalErrorCta(error.key);
    if (ctaClearsError) getStore().dispatch(clearError());
  };
  yield* put(failureToast(error, onCtaPress));
}
