import { QUEUE_TOAST } from '#/core/sharedComponents/toast/actions';
import type { ToastMessage } from '#/core/sharedComponents/toast/types';
import { GET_MEMBERSHIP_STATUS_SUCCESS } from '#/features/rewards/membership/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import type { RunningApp } from './startApp';

export const GET_CARD = 'GET consumers/pos-card';

export const toastsOf = ({ actions }: RunningApp) =>
  actions.filter(({ type }) => type === QUEUE_TOAST).map(({ message }) => message as ToastMessage);

export const countOf = ({ actions }: RunningApp, type: string) =>
  actions.filter(action => action.type === type).length;

export const crashReports = () =>
  recordedCalls('crashReporting').filter(({ operation }) => operation === 'captureException');

/** Counts only with the flag "membership-enabled". */
export const membershipIs = (status: string) => ({
  type: GET_MEMBERSHIP_STATUS_SUCCESS,
  data: { status },
});

/** What the card's screens would still show a loader for. */
export const pending = (app: RunningApp) =>
  Object.entries(app.getState().loading).filter(
    ([name, stage]) =>
      stage === 'PENDING' && /LUMORA_CARD|PROVISION|ID_VERIFICATION|MEMBERSHIP_STATUS/.test(name),
  );
