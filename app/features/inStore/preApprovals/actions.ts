import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { PpaDoc } from '#/features/paying/orders/answers';
import type {
  InStorePaymentMethod,
  PreApprovalRecord,
  PreApprovalSummaryAnswer,
  PreApprovalSummaryRecord,
} from './types';

export const GET_CURRENT_PRE_APPROVAL_REQUEST = 'preApprovals/GET_CURRENT_PRE_APPROVAL_REQUEST';
export const GET_CURRENT_PRE_APPROVAL_SUCCESS = 'preApprovals/GET_CURRENT_PRE_APPROVAL_SUCCESS';
export const GET_CURRENT_PRE_APPROVAL_FAILURE = 'preApprovals/GET_CURRENT_PRE_APPROVAL_FAILURE';

/** The whole way to an active pre-approval or, where there is none, to a summary. */
export const INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW = 'INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW';
export const PRE_FETCH_PRE_APPROVAL_SUMMARY_FLOW = 'PRE_FETCH_PRE_APPROVAL_SUMMARY_FLOW';
export const GET_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED = 'GET_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED';

export const INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW =
  'INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW';
export const CREATE_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED =
  'CREATE_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED';
export const CREATE_PRE_APPROVAL_SUMMARY_SUCCESS =
  'preApprovals/CREATE_PRE_APPROVAL_SUMMARY_SUCCESS';
export const CREATE_PRE_APPROVAL_SUMMARY_FAILURE =
  'preApprovals/CREATE_PRE_APPROVAL_SUMMARY_FAILURE';

/** From the pay button on. It succeeds once the method is tokenised, whatever becomes of the request below. */
export const CREATE_PRE_APPROVAL_FLOW_REQUEST = 'preApprovals/CREATE_PRE_APPROVAL_FLOW_REQUEST';
export const CREATE_PRE_APPROVAL_FLOW_SUCCESS = 'preApprovals/CREATE_PRE_APPROVAL_FLOW_SUCCESS';
export const CREATE_PRE_APPROVAL_FLOW_FAILURE = 'preApprovals/CREATE_PRE_APPROVAL_FLOW_FAILURE';
export const CREATE_PRE_APPROVAL_FLOW_CANCELLED = 'preApprovals/CREATE_PRE_APPROVAL_FLOW_CANCELLED';
export const CREATE_PRE_APPROVAL_SUCCESS = 'preApprovals/CREATE_PRE_APPROVAL_SUCCESS';
export const CREATE_PRE_APPROVAL_FAILURE = 'preApprovals/CREATE_PRE_APPROVAL_FAILURE';

export const CANCEL_PRE_APPROVAL_REQUEST = 'preApprovals/CANCEL_PRE_APPROVAL_REQUEST';
/** Around each cancel that is sent, also after a change of the payment method. */
export const INITIATE_CANCEL_PRE_APPROVAL_FLOW = 'INITIATE_CANCEL_PRE_APPROVAL_FLOW';
export const CANCEL_PRE_APPROVAL_FLOW_COMPLETED = 'CANCEL_PRE_APPROVAL_FLOW_COMPLETED';
export const CANCEL_PRE_APPROVAL_SUCCESS = 'preApprovals/CANCEL_PRE_APPROVAL_SUCCESS';
export const CANCEL_PRE_APPROVAL_FAILURE = 'preApprovals/CANCEL_PRE_APPROVAL_FAILURE';

export const COUNTDOWN_PRE_APPROVAL_EXPIRY = 'preApprovals/COUNTDOWN_PRE_APPROVAL_EXPIRY';
export const COUNTDOWN_PRE_APPROVAL_SUMMARY_EXPIRY =
  'preApprovals/COUNTDOWN_PRE_APPROVAL_SUMMARY_EXPIRY';
export const CLEAR_PRE_APPROVAL = 'preApprovals/CLEAR_PRE_APPROVAL';
export const CLEAR_PRE_APPROVAL_ERROR = 'preApprovals/CLEAR_PRE_APPROVAL_ERROR';
export const CLEAR_PRE_APPROVAL_SUMMARY = 'preApprovals/CLEAR_PRE_APPROVAL_SUMMARY';

export const GET_APPROVED_ORDER_PPA_DOC_IDS_SUCCESS =
  'preApprovals/GET_APPROVED_ORDER_PPA_DOC_IDS_SUCCESS';
export const GET_APPROVED_ORDER_PPA_DOC_IDS_FAILURE =
  'preApprovals/GET_APPROVED_ORDER_PPA_DOC_IDS_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [GET_CURRENT_PRE_APPROVAL_REQUEST]: NoFields;
    [GET_CURRENT_PRE_APPROVAL_SUCCESS]: Success<PreApprovalRecord[]>;
    [GET_CURRENT_PRE_APPROVAL_FAILURE]: Failure;
    [INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW]: NoFields;
    [PRE_FETCH_PRE_APPROVAL_SUMMARY_FLOW]: NoFields;
    [GET_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED]: NoFields;
    [INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW]: NoFields;
    [CREATE_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED]: NoFields;
    [CREATE_PRE_APPROVAL_SUMMARY_SUCCESS]: Success<PreApprovalSummaryAnswer>;
    [CREATE_PRE_APPROVAL_SUMMARY_FAILURE]: Failure;
    [CREATE_PRE_APPROVAL_FLOW_REQUEST]: { paymentMethod: InStorePaymentMethod };
    [CREATE_PRE_APPROVAL_FLOW_SUCCESS]: NoFields;
    [CREATE_PRE_APPROVAL_FLOW_FAILURE]: Partial<Failure>;
    [CREATE_PRE_APPROVAL_FLOW_CANCELLED]: NoFields;
    [CREATE_PRE_APPROVAL_SUCCESS]: Success<PreApprovalRecord>;
    [CREATE_PRE_APPROVAL_FAILURE]: Failure;
    [CANCEL_PRE_APPROVAL_REQUEST]: { preApprovalId?: string };
    [INITIATE_CANCEL_PRE_APPROVAL_FLOW]: NoFields;
    [CANCEL_PRE_APPROVAL_FLOW_COMPLETED]: NoFields;
    [CANCEL_PRE_APPROVAL_SUCCESS]: Success & { preApprovalId: string };
    [CANCEL_PRE_APPROVAL_FAILURE]: Failure;
    [COUNTDOWN_PRE_APPROVAL_EXPIRY]: { preApproval: PreApprovalRecord };
    [COUNTDOWN_PRE_APPROVAL_SUMMARY_EXPIRY]: { preApprovalSummary: PreApprovalSummaryRecord };
    [CLEAR_PRE_APPROVAL]: NoFields;
    [CLEAR_PRE_APPROVAL_ERROR]: NoFields;
    [CLEAR_PRE_APPROVAL_SUMMARY]: NoFields;
    [GET_APPROVED_ORDER_PPA_DOC_IDS_SUCCESS]: Success<{ ppaDocs?: PpaDoc[] }>;
    [GET_APPROVED_ORDER_PPA_DOC_IDS_FAILURE]: Failure;
  }
}

export const getCurrentPreApproval = () => action(GET_CURRENT_PRE_APPROVAL_REQUEST);

export const initiateGetPreApprovalSummaryFlow = () =>
  action(INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW);

export const preFetchPreApprovalSummaryFlow = () => action(PRE_FETCH_PRE_APPROVAL_SUMMARY_FLOW);

export const getPreApprovalSummaryFlowCompleted = () =>
  action(GET_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED);

export const initiateCreatePreApprovalSummaryFlow = () =>
  action(INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW);

export const createPreApprovalSummaryFlowCompleted = () =>
  action(CREATE_PRE_APPROVAL_SUMMARY_FLOW_COMPLETED);

export const createPreApproval = (paymentMethod: InStorePaymentMethod) =>
  action(CREATE_PRE_APPROVAL_FLOW_REQUEST, { paymentMethod });

export const createPreApprovalFlowSuccess = () => action(CREATE_PRE_APPROVAL_FLOW_SUCCESS);

export const createPreApprovalFlowFailure = (error?: unknown) =>
  action(CREATE_PRE_APPROVAL_FLOW_FAILURE, { error });

export const createPreApprovalFailure = (error: unknown) =>
  action(CREATE_PRE_APPROVAL_FAILURE, { error });

/** Without an id, the one that is held. */
export const cancelPreApproval = (preApprovalId?: string) =>
  action(CANCEL_PRE_APPROVAL_REQUEST, { preApprovalId });

export const countdownPreApprovalExpiry = (preApproval: PreApprovalRecord) =>
  action(COUNTDOWN_PRE_APPROVAL_EXPIRY, { preApproval });

export const countdownPreApprovalSummaryExpiry = (preApprovalSummary: PreApprovalSummaryRecord) =>
  action(COUNTDOWN_PRE_APPROVAL_SUMMARY_EXPIRY, { preApprovalSummary });

export const clearPreApproval = () => action(CLEAR_PRE_APPROVAL);

export const clearPreApprovalError = () => action(CLEAR_PRE_APPROVAL_ERROR);

export const clearPreApprovalSummary = () => action(CLEAR_PRE_APPROVAL_SUMMARY);
