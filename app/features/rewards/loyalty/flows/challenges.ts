import { amplitudeClient } from '#/core/analytics/facade';
import { triggerHapticFeedback } from '#/core/helpers/haptics';
import { readMark } from '#/core/helpers/marks';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { all, call, put, select, take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getConsumerId } from '#/features/account/consumer/selectors';
import * as actions from '../actions';
import { getChallengePointsReward, getGPCUserWasSuccessful } from '../challenges/team';
import { getGPCHasEnded } from '../challenges/time';
import { HAS_SHOWN_GPC_SUCCESS_SCREEN } from '../constants';
import { getGPCByUuid, getGPCFromInvite } from '../selectors';

export function* doGetLoyaltyGPC(): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetLoyaltyGPCRequest,
    successType: actions.GET_LOYALTY_GPC_SUCCESS,
    failureType: actions.GET_LOYALTY_GPC_FAILURE,
  });
}

/** An inviting team takes the place of the consumer's own challenges, which come back once the invitation is left. */
export function* doGetGPCTeam({
  challengeUuid,
  teamUuid,
}: Action<typeof actions.GET_GPC_TEAM_REQUEST>): Saga {
  const answer = request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetLoyaltyGPCTeamRequest,
    apiArgumentsArray: [challengeUuid, teamUuid],
    successType: actions.GET_GPC_TEAM_SUCCESS,
    failureType: actions.GET_GPC_TEAM_FAILURE,
  });
  yield* all([answer, take(actions.CLEAR_GPC_FROM_INVITE)]);
  // The answer may have come last.
  yield* put(actions.clearGPCFromInvite());
  yield* put(actions.getLoyaltyGPC());
}

export function* doGPCSharedInvite({
  challengeUuid,
  consumerUuid,
}: Action<typeof actions.GPC_SHARED_INVITE_REQUEST>): Saga {
  yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doLoyaltyGPCSharedInviteRequest,
    apiArgumentsArray: [challengeUuid, consumerUuid],
    successType: actions.GPC_SHARED_INVITE_SUCCESS,
    failureType: actions.GPC_SHARED_INVITE_FAILURE,
  });
}

export function* doGPCUserOptIn({
  challengeUuid,
  consumerUuid,
  consumerName,
  teamUuid,
  isInvite = false,
}: Action<typeof actions.GPC_OPT_IN_REQUEST>): Saga {
  const listed = getGPCByUuid(challengeUuid);
  const challenge = (yield* select(getGPCFromInvite)) ?? (yield* select(listed));
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doLoyaltyGPCOptInRequest,
    apiArgumentsArray: [challengeUuid, consumerUuid, consumerName, teamUuid],
    successType: actions.GPC_OPT_IN_SUCCESS,
    failureType: actions.GPC_OPT_IN_FAILURE,
  });
  if (outcome.type === actions.GPC_OPT_IN_FAILURE) return;

  amplitudeClient.logEventWithProps('Loyalty - Group Point Challenge Opt in - Success', {
    challengeId: challengeUuid,
    isInvite,
  });
  if (challenge) {
    triggerHapticFeedback();
    const points = getChallengePointsReward(challenge);
    const content = t('loyaltyV2.gpc.join.successToast', { points });
    yield* put(showToast({ content, type: 'SUCCESS' }));
  }
  // A list that was there before the invite lacks its challenge.
  if (!(yield* select(listed))) yield* put(actions.getLoyaltyGPC());
}

export function* doGoToGPCScreen({
  challenge,
  screenContext,
}: Action<typeof actions.GO_TO_GPC_SCREEN>): Saga {
  const hasShownSuccess = yield* call(readMark, HAS_SHOWN_GPC_SUCCESS_SCREEN);
  const isWon =
    getGPCUserWasSuccessful(yield* select(getConsumerId), challenge) &&
    getGPCHasEnded(challenge.endTime);
  if (isWon && hasShownSuccess !== 'true') {
    yield* put(actions.updateShownGPCSuccessScreen(true));
    NavigationService.navigate('loyaltyGPCSuccessScreen', { challenge, screenContext });
  } else {
    NavigationService.navigate('loyaltyGPCScreen', { gpcId: challenge.uuid, screenContext });
  }
}
