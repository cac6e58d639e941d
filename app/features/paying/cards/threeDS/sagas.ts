import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getActiveRouteName } from '#/core/navigation/routeState';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { type Action, action } from '#/core/state/actions';
import { put, select, takeLatest } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import * as actions from '../actions';
import { completeCheckedCard } from '../addition/completeCheckedCard';
import { logCardAddition } from '../addition/logCardAddition';
import { tellOfUnseenFailure } from '../addition/tellOfUnseenFailure';
import { get3DSOriginPath } from '../selectors';
import type { CardRecord } from '../types';
import { closeChallenge, finalise3DS } from './finalise3DS';

function* doThreeDSInit({
  traceId,
  saveCard,
  workflow,
}: Action<typeof actions.THREEDS_INIT_REQUEST>): Saga {
  yield* request({
    successType: actions.THREEDS_INIT_REQUEST_SUCCESS,
    failureType: actions.THREEDS_INIT_REQUEST_FAILURE,
    apiFunction: apiEndpoints.do3DSAuthInit,
    apiArgumentsArray: [traceId, saveCard, workflow],
  });
}

function* doThreeDSFinalise({
  traceId,
  threeDSId,
  workflow,
}: Action<typeof actions.THREEDS_FINALISE_REQUEST>): Saga {
  yield* request({
    successType: actions.THREEDS_FINALISE_REQUEST_SUCCESS,
    failureType: actions.THREEDS_FINALISE_REQUEST_FAILURE,
    apiFunction: apiEndpoints.do3DSAuthFinalise,
    apiArgumentsArray: [traceId, threeDSId, workflow],
  });
}

function* doUserCancel3DS(): Saga {
  const origin = yield* select(get3DSOriginPath);
  if (origin) yield* put(action(`${origin}_USER_CANCEL_3DS`));
  closeChallenge();
  if (origin === 'PROFILE') yield* tellOfUnseenFailure();
}

type Completion = Action<
  typeof actions.PROFILE_USER_COMPLETE_3DS | typeof actions.REGISTRATION_USER_COMPLETE_3DS
>;

function* addChallengedCard({
  traceId,
  originalAction,
  workflow,
}: Completion): Saga<CardRecord | undefined> {
  if (!(yield* finalise3DS(traceId, workflow))) return undefined;
  const card = yield* completeCheckedCard(traceId, originalAction);
  closeChallenge();
  amplitudeClient.logEventWithProps('New Card Added 3DS Passed', { cardAdd: Boolean(card) });
  return card;
}

function* doPaymentAddCardUserComplete3DS(completion: Completion): Saga {
  const { type, originalAction: cardParams, callback } = completion;
  const routeName = getActiveRouteName(NavigationService.state());
  const card = yield* inTurn('payments', addChallengedCard(completion));
  if (!card) {
    if (type === actions.PROFILE_USER_COMPLETE_3DS) yield* tellOfUnseenFailure();
    return;
  }
  yield* put(actions.resetNewCard());
  callback?.(card);
  logCardAddition('Added Payment Method', cardParams, routeName);
}

export function* watchThreeDS(): Saga {
  yield* takeLatest(actions.THREEDS_INIT_REQUEST, doThreeDSInit);
  yield* takeLatest(actions.THREEDS_FINALISE_REQUEST, doThreeDSFinalise);
  yield* takeLatest(actions.THREEDS_USER_CANCEL, doUserCancel3DS);
  yield* takeLatest(actions.PROFILE_USER_COMPLETE_3DS, doPaymentAddCardUserComplete3DS);
  yield* takeLatest(actions.REGISTRATION_USER_COMPLETE_3DS, doPaymentAddCardUserComplete3DS);
}
