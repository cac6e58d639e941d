import AsyncStorage from '@react-native-async-storage/async-storage';

import { PIN_CODE_ENABLED_FOR } from '#/core/constants/storageKeys';
import { action } from '#/core/state/actions';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { PIN_CODE_SET } from '../actions';
import { getPinCodeEnabledFor } from '../selectors';

/** Left with the old e-mail, the PIN would still open the account while the settings show it off. */
export function* movePinToEmail(oldEmail: string, newEmail: string): Saga {
  if ((yield* select(getPinCodeEnabledFor)) !== oldEmail) return;
  yield* put(action(PIN_CODE_SET, { pinCodeEnabledFor: newEmail }));
  yield* call(() => AsyncStorage.setItem(PIN_CODE_ENABLED_FOR, newEmail));
}
