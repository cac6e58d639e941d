import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, watchLeaving } from '#/core/navigation/presence';
import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { ReadBack } from '#/core/requests/types';
import { put, select, takeEvery } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';
import * as actions from './actions';
import { getQuestSweepstakesId, WAITLIST_SWEEPSTAKES_ID } from './ids';
import type { SweepstakesAnswer } from './types';

const inviteToProgram = (sweepstakesId: string, { nuvraOptIn }: SweepstakesAnswer) => {
  if (nuvraOptIn || sweepstakesId === WAITLIST_SWEEPSTAKES_ID) return;
  NavigationService.navigate('loyaltyOptInBottomSheet');
};

function* fetchStatus(sweepstakesId: string) {
  const isQuest = sweepstakesId === getQuestSweepstakesId(yield* select(getCountryCode));
  return yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetSweepstakesIdStatusRequest,
    apiArgumentsArray: [sweepstakesId],
    successType: isQuest
      ? actions.QUEST_SWEEPSTAKES_STATUS_SUCCESS
      : actions.GET_SWEEPSTAKES_ID_STATUS_SUCCESS,
    successArgs: { sweepstakesId },
    failureType: actions.GET_SWEEPSTAKES_ID_STATUS_FAILURE,
    failureArgs: { sweepstakesId },
  });
}

const findEntry = (sweepstakesId: string): ReadBack<SweepstakesAnswer> => ({
  load: () => fetchStatus(sweepstakesId),
  find: ({ sweepstakes }) => sweepstakes.sweepstakesOptIn && sweepstakes,
});

function* doGetSweepstakesIdStatus({
  sweepstakesId,
  joinOnSuccess,
}: ReturnType<typeof actions.getSweepstakesIdStatus>): Saga {
  const outcome = yield* fetchStatus(sweepstakesId);
  if (outcome.type !== actions.GET_SWEEPSTAKES_ID_STATUS_SUCCESS) return;
  if (outcome.data.sweepstakesOptIn) inviteToProgram(sweepstakesId, outcome.data);
  else if (joinOnSuccess) yield* put(actions.sweepstakesOptIn(sweepstakesId));
}

function* doSweepstakesOptIn({ sweepstakesId }: ReturnType<typeof actions.sweepstakesOptIn>): Saga {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doSweepstakesOptInRequest,
    apiArgumentsArray: [sweepstakesId],
    successType: actions.SWEEPSTAKES_OPT_IN_SUCCESS,
    successArgs: { sweepstakesId },
    failureType: actions.SWEEPSTAKES_OPT_IN_FAILURE,
    failureArgs: { sweepstakesId },
    readBack: findEntry(sweepstakesId),
  });
  if (outcome.type === actions.SWEEPSTAKES_OPT_IN_SUCCESS) {
    inviteToProgram(sweepstakesId, outcome.data);
  }
}

function* doSixtyDayQuestSweepsOptInAndNavigate(): Saga {
  const hasLeft = watchLeaving();
  const sweepstakesId = getQuestSweepstakesId(yield* select(getCountryCode));
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doSweepstakesOptInRequest,
    apiArgumentsArray: [sweepstakesId],
    successType: actions.SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_SUCCESS,
    failureType: actions.SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_FAILURE,
    readBack: findEntry(sweepstakesId),
  });
  if (outcome.type === actions.SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_SUCCESS && !hasLeft()) {
    NavigationService.navigate('questSuccessScreen');
    closeScreens('firstSixtyDaysQuestScreen');
  }
}

export function* sweepstakesRoot(): Saga {
  yield* takeEvery(actions.GET_SWEEPSTAKES_ID_STATUS_REQUEST, doGetSweepstakesIdStatus);
  yield* takeEvery(actions.SWEEPSTAKES_OPT_IN_REQUEST, doSweepstakesOptIn);
  yield* takeEvery(
    actions.SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_REQUEST,
    doSixtyDayQuestSweepsOptInAndNavigate,
  );
}
