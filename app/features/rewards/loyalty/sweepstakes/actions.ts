import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { SweepstakesAnswer } from './types';

export const GET_SWEEPSTAKES_ID_STATUS_REQUEST = 'sweepstakes/GET_SWEEPSTAKES_ID_STATUS_REQUEST';
export const GET_SWEEPSTAKES_ID_STATUS_SUCCESS = 'sweepstakes/GET_SWEEPSTAKES_ID_STATUS_SUCCESS';
export const GET_SWEEPSTAKES_ID_STATUS_FAILURE = 'sweepstakes/GET_SWEEPSTAKES_ID_STATUS_FAILURE';
export const QUEST_SWEEPSTAKES_STATUS_SUCCESS = 'sweepstakes/QUEST_SWEEPSTAKES_STATUS_SUCCESS';
export const SWEEPSTAKES_OPT_IN_REQUEST = 'sweepstakes/SWEEPSTAKES_OPT_IN_REQUEST';
export const SWEEPSTAKES_OPT_IN_SUCCESS = 'sweepstakes/SWEEPSTAKES_OPT_IN_SUCCESS';
export const SWEEPSTAKES_OPT_IN_FAILURE = 'sweepstakes/SWEEPSTAKES_OPT_IN_FAILURE';
export const SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_REQUEST =
  'sweepstakes/SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_REQUEST';
export const SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_SUCCESS =
  'sweepstakes/SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_SUCCESS';
export const SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_FAILURE =
  'sweepstakes/SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_FAILURE';

type WithId = { sweepstakesId: string };

declare module '#/core/state/actions' {
  interface ActionFields {
    [GET_SWEEPSTAKES_ID_STATUS_REQUEST]: WithId & { joinOnSuccess: boolean };
    [GET_SWEEPSTAKES_ID_STATUS_SUCCESS]: WithId & Success<SweepstakesAnswer>;
    [GET_SWEEPSTAKES_ID_STATUS_FAILURE]: WithId & Failure;
    [QUEST_SWEEPSTAKES_STATUS_SUCCESS]: WithId & Success<SweepstakesAnswer>;
    [SWEEPSTAKES_OPT_IN_REQUEST]: WithId;
    [SWEEPSTAKES_OPT_IN_SUCCESS]: WithId & Success<SweepstakesAnswer>;
    [SWEEPSTAKES_OPT_IN_FAILURE]: WithId & Failure;
    [SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_REQUEST]: NoFields;
    [SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_SUCCESS]: Success<SweepstakesAnswer>;
    [SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_FAILURE]: Failure;
  }
}

export const getSweepstakesIdStatus = (sweepstakesId: string, joinOnSuccess = true) =>
  action(GET_SWEEPSTAKES_ID_STATUS_REQUEST, { sweepstakesId, joinOnSuccess });

export const sweepstakesOptIn = (sweepstakesId: string) =>
  action(SWEEPSTAKES_OPT_IN_REQUEST, { sweepstakesId });

/** Enters the quest's own sweepstakes. */
export const getSixtyDayQuestSweepstakesOptIn = () =>
  action(SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_REQUEST);
