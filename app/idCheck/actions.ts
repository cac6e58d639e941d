/*
 * Names the actions that start and finish an identity check and ask for a profile to be verified,
 * with creators for the first two.
 */
import { action, type NoFields } from '../state/actions';
import type { IdCheckWorkflow } from './types';

export const START_ID_CHECK_WORKFLOW = 'idCheck/START_ID_CHECK_WORKFLOW';
export const FINISH_ID_CHECK_WORKFLOW = 'idCheck/FINISH_ID_CHECK_WORKFLOW';
export const VERIFY_CONSUMER_PROFILE_REQUEST = 'idCheck/VERIFY_CONSUMER_PROFILE_REQUEST';

/**
 * Merges the fields into the shared ActionFields by type, so a new constant above needs its entry
 * here too.
 */
declare module '../state/actions' {
  interface ActionFields {
    [START_ID_CHECK_WORKFLOW]: { workflowName: IdCheckWorkflow };
    [FINISH_ID_CHECK_WORKFLOW]: NoFields;
    /** With `toHard`, a rejection in Australia leads on to the check by documents. */
    [VERIFY_CONSUMER_PROFILE_REQUEST]: { toHard?: boolean };
  }
}

export const startIdCheckWorkflow = (workflowName: IdCheckWorkflow) =>
  action(START_ID_CHECK_WORKFLOW, { workflowName });

export const finishIdCheckWorkflow = () => action(FINISH_ID_CHECK_WORKFLOW);
