import AsyncStorage from '@react-native-async-storage/async-storage';

import { PIN_CODE_ENABLED_FOR } from '../../constants/storageKeys';
import { action } from '../../state/actions';
import { call, put, select } from '../../state/effects';
import type { Saga } from '../../state/types';
import { PIN_CODE_SET } from '../actions';
import { getPinCodeEnabledForUser } from '../selectors';

/**
 * A PIN's owner is known by e-mail. Left with the old one, it would still open the account while the
 * settings show it off. Call this before the consumer's e-mail changes.
 */
export function* movePinToEmail(newEmail: string): Saga {
  if (!(yield* select(getPinCodeEnabledForUser))) return;
  yield* put(action(PIN_CODE_SET, { pinCodeEnabledFor: newEmail }));
  yield* call(() => AsyncStorage.setItem(PIN_CODE_ENABLED_FOR, newEmail));
}
