import { analyticsEventNames as events } from '#/core/analytics/eventNames';
import {
  CREATE_MEMBERSHIP_REQUEST,
  createMembershipRequest,
} from '#/features/rewards/membership/actions';
import { CHECK_IDV_REQUEST, checkIDVRequest } from './actions';
import type { IDVContext } from './types';

const MEMBERSHIP = {
  params: { isLoadingAction: CREATE_MEMBERSHIP_REQUEST, idvContext: 'MEMBERSHIP' },
  verify: createMembershipRequest,
  descriptionId: 'idv.idvConfirmInfo.descriptionMembership',
  events: {
    change: events.MEMBERSHIP_IDV_CHANGE_DETAILS_INITIATED,
    askForChange: events.MEMBERSHIP_IDV_CHANGE_DETAILS_CONTINUE_CLICK,
    whyThis: events.MEMBERSHIP_IDV_WHY_THIS_CLICK,
    verify: events.MEMBERSHIP_VERIFY_IDENTITY_CLICK,
    tryAgain: events.MEMBERSHIP_IDV_FAILED_TRY_AGAIN_CLICK,
  },
} as const;

const IN_STORE = {
  params: { isLoadingAction: CHECK_IDV_REQUEST, idvContext: 'IN-STORE' },
  verify: checkIDVRequest,
  descriptionId: 'idv.idvConfirmInfo.description',
  events: {
    change: events.INSTORE_IDV_CHANGE_DETAILS_INITIATED,
    askForChange: events.INSTORE_IDV_CHANGE_DETAILS_CONTINUE_CLICK,
    whyThis: events.INSTORE_IDV_WHY_THIS_CLICK,
    verify: events.INSTORE_VERIFY_IDENTITY_CLICK,
    tryAgain: events.INSTORE_IDV_FAILED_TRY_AGAIN_CLICK,
  },
} as const;

/** What the screens do differently in each context. `params` open the confirm screen for it. */
export const contextOf = (idvContext?: IDVContext) =>
  idvContext === 'MEMBERSHIP' ? MEMBERSHIP : IN_STORE;
