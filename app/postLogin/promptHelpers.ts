import AsyncStorage from '@react-native-async-storage/async-storage';

import { setSplashScreen } from '../device/actions';
import { POST_AUTH_NON_CRITICAL_FAILED } from '../launch/actions';
import { NavigationService } from '../navigation/NavigationService';
import type { Action, ActionType } from '../state/actions';
import { call, put, take } from '../state/effects';
import type { Saga } from '../state/types';

/** Each prompt is offered once: its mark stays on the device. */
export function* hasMark(mark: string): Saga<boolean> {
  const stored = yield* call(() => AsyncStorage.getItem(mark));
  return Boolean(stored);
}

export const setMark = (mark: string) => AsyncStorage.setItem(mark, 'true');

/** Shows a screen of the launch stack and waits for the first of its outcomes. */
export function* showPrompt<Type extends ActionType>(
  screen: string,
  outcomes: Type[],
  params?: object,
): Saga<Action<Type>> {
  NavigationService.navigate('launch', { screen, params });
  return yield* take(outcomes);
}

/** The privacy cover would hide system dialogs that a prompt opens. */
export function* withoutPrivacyCover<Result>(work: () => Saga<Result>): Saga<Result> {
  yield* put(setSplashScreen(false));
  try {
    return yield* work();
  } finally {
    yield* put(setSplashScreen(true));
  }
}

/** No prompt can stop a login. */
export function* reportPromptFailure(name: string, error: unknown): Saga {
  yield* put({
    type: POST_AUTH_NON_CRITICAL_FAILED,
    errorMessage: `${name} FAILED ${String(error)}`,
  });
}
