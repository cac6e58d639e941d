import AsyncStorage from '@react-native-async-storage/async-storage';

import { NavigationService } from '#/core/navigation/NavigationService';
import type { Action, ActionType } from '#/core/state/actions';
import { call, put, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { POST_AUTH_NON_CRITICAL_FAILED } from '#/features/comingIn/launch/actions';
import { setSplashScreen } from '#/features/service/device/actions';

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
  return yield* takeAnybodys(outcomes);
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
