import AsyncStorage from '@react-native-async-storage/async-storage';

import { writeMark } from '#/core/helpers/marks';
import { NavigationService } from '#/core/navigation/NavigationService';
import { ask, call, put, select, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getIsPrivacyScreenEnabled } from '#/features/account/consumer/preferenceSelectors';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { startOnboardingPrivacyRoutine } from './actions';

/** Followed by the consumer's id. */
const SHOWN_FOR = '@Lumora:hasShownPrivacyOnboardingFor';

/** Asks about privacy where that is due, and waits for the end of it. */
export function* promptPrivacy(creatingProfile = false): Saga {
  const isEnabled = yield* select(getIsPrivacyScreenEnabled);
  if (!isEnabled) return;
  const { trigger, FULFILL } = startOnboardingPrivacyRoutine;
  yield* ask(trigger({ creatingProfile }), FULFILL);
}

export function* doStartOnboardingPrivacy(): Saga {
  try {
    const consumerId = yield* select(getConsumerId);
    // Without an account there is nobody to ask.
    if (!consumerId) return;
    const key = SHOWN_FOR + consumerId;
    const mark = yield* call(() => AsyncStorage.getItem(key));
    if (mark) return;
    NavigationService.navigate('launch', { screen: 'privacyPrompt' });
    // Before the answer: who leaves the app on the prompt isn't asked again.
    yield* call(writeMark, key);
    yield* takeAnybodys(startOnboardingPrivacyRoutine.SUCCESS);
  } finally {
    // The flow that started the routine waits for its end, whatever that is.
    yield* put(startOnboardingPrivacyRoutine.fulfill());
  }
}
