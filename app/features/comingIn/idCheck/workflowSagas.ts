import AsyncStorage from '@react-native-async-storage/async-storage';

import { ID_CHECK_POST_LOGIN_COUNT } from '#/core/constants/storageKeys';
import { getUKIdRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { removeMark } from '#/core/helpers/marks';
import {
  showBiometricCheck,
  showBiometricCheckV2,
  showIdCheckAu,
  showIdCheckModal,
} from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens } from '#/core/navigation/presence';
import { call, put, select, selectState, spawn } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getCountryCode, getIsProfileConfirmed } from '#/features/account/consumer/selectors';
import {
  finishIdCheckWorkflow,
  SHOW_ID_CHECK_RESULT_OR_FINISH,
  VERIFY_CONSUMER_PROFILE_REQUEST,
} from './actions';
import { fetchConsumerIdentities } from './fetchConsumerIdentities';
import * as selectors from './selectors';

/** On one phone, between two sign-ups. */
const MOST_POST_LOGIN_CHECKS = 3;

/** Gives false in a country without a check. */
function* beginCheckOfCountry(): Saga<boolean> {
  const state = yield* selectState();
  const hasSoftCheck = selectors.getSoftIdCheckAvailable(state);
  const softCheck = () => put({ type: VERIFY_CONSUMER_PROFILE_REQUEST });

  switch (getCountryCode(state)) {
    case 'AU':
      if (hasSoftCheck) yield* softCheck();
      else NavigationService.dispatch(showIdCheckAu());
      return true;
    case 'NZ':
      if (hasSoftCheck && selectors.getNzPolicyV2Enabled(state)) yield* softCheck();
      else NavigationService.dispatch(showIdCheckModal());
      return true;
    case 'GB':
      if (selectors.getIsIdFailed(state)) NavigationService.dispatch(showIdCheckModal());
      else yield* hasSoftCheck ? softCheck() : put({ type: SHOW_ID_CHECK_RESULT_OR_FINISH });
      return true;
    default:
      return false;
  }
}

const readCount = async () => Number(await AsyncStorage.getItem(ID_CHECK_POST_LOGIN_COUNT)) || 0;

function* storeCount(count: number): Saga {
  yield* call(() => AsyncStorage.setItem(ID_CHECK_POST_LOGIN_COUNT, String(count)));
}

function* beginCheckIfDue(): Saga<boolean> {
  const workflow = yield* select(selectors.getCurrentWorkflow);
  const isPostLogin = workflow === 'POST_LOGIN';
  if (isPostLogin && !(yield* select(getIsProfileConfirmed))) return false;
  if (!(yield* fetchConsumerIdentities())) return false;

  const count = yield* call(readCount);
  if (isPostLogin && count >= MOST_POST_LOGIN_CHECKS) return false;
  if (workflow === 'POST_REGISTER') {
    yield* call(removeMark, ID_CHECK_POST_LOGIN_COUNT);
  }
  if (!(yield* select(selectors.getShouldShowIdCheck))) return false;
  if (!(yield* beginCheckOfCountry())) return false;
  if (isPostLogin) yield* spawn(storeCount, count + 1);
  return true;
}

export function* startIdCheckWorkflow(): Saga {
  try {
    if (!(yield* beginCheckIfDue())) yield* put(finishIdCheckWorkflow());
  } catch (error) {
    yield* put(finishIdCheckWorkflow());
    throw error;
  }
}

/** What is left to do in the United Kingdom. */
export function* doShowIdCheckResultOrFinish(): Saga {
  const state = yield* selectState();
  if (selectors.getIsIdStatusFinal(state)) {
    // After corrected details: closing the result must not lead back to the scan.
    closeScreens('idCheckBiometricV2');
    NavigationService.dispatch(showIdCheckModal());
  } else if (
    selectors.getIsBiometricPending(state) ||
    selectors.getIsBiometricOpen(state) ||
    selectors.getSoftIdCheckRemaining(state)
  ) {
    const isRedesigned = getUKIdRegistrationRedesignV1Enabled(state);
    NavigationService.dispatch(isRedesigned ? showBiometricCheckV2() : showBiometricCheck());
  } else {
    yield* put(finishIdCheckWorkflow());
  }
}
