import AsyncStorage from '@react-native-async-storage/async-storage';
import { all, put, select, take, takeLatest } from 'redux-saga/effects';

import { untilSignOut } from '../auth/untilSignOut';
import { getConsumerId } from '../consumer/selectors';
import { NavigationService } from '../navigation/NavigationService';
import { guard } from '../state/sagaHelpers';
import type { Saga } from '../state/types';
import { startOnboardingPrivacyRoutine } from './actions';

/** Followed by the consumer's id. */
const SHOWN_FOR = '@Lumora:hasShownPrivacyOnboardingFor';

export function* doStartOnboardingPrivacy(): Saga {
  try {
    const consumerId: string = yield select(getConsumerId);
    const key = SHOWN_FOR + consumerId;
    const mark: string | null = yield AsyncStorage.getItem(key);
    if (mark) return;
    NavigationService.navigate('launch', { screen: 'privacyPrompt' });
    // Before the answer: who leaves the app on the prompt isn't asked again.
    yield AsyncStorage.setItem(key, 'true');
    yield take(startOnboardingPrivacyRoutine.SUCCESS);
  } finally {
    // The flow that started the routine waits for its end, whatever that is.
    yield put(startOnboardingPrivacyRoutine.fulfill());
  }
}

export function* onboardingSagas(): Saga {
  yield all([
    takeLatest(
      startOnboardingPrivacyRoutine.TRIGGER,
      guard(untilSignOut(doStartOnboardingPrivacy)),
    ),
  ]);
}
