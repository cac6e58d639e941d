/*
 * Makes a key pair for the consumer and posts its public half, unless a mark in AsyncStorage says
 * that this was done. The mark is written only after the server has accepted the key, so a failed
 * run is repeated at the next call. Errors are reported and never reach the caller.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { writeDown } from '#/core/errors/writeDown';
import { isIOS } from '#/core/helpers/platform';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { call, delay, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getConsumerId } from '#/features/account/consumer/selectors';
import {
  POST_PUBLIC_KEY_FAILURE,
  POST_PUBLIC_KEY_SUCCESS,
} from '#/features/comingIn/launch/actions';
import { captureException } from '#/platform/measuring/crashReporting';
import { generateKey } from '#/platform/security/encryption';
import { keyForMobileKeypair, keyForSyncedMobilePublicKey } from '../pinKeyNames';
import { toPublicJwk } from './toPublicJwk';

const RETRY_TIMES = 3;
export const RETRY_DELAY = 10_000;

/** Gives null when the device can't make a key. */
const getPublicKey = async (consumerId: string): Promise<string | null> => {
  try {
    const key = await generateKey(keyForMobileKeypair(consumerId));
    // On iOS the result is sent as it is; elsewhere it is the text of a JSON Web Key with private
    // members, which must not leave the device.
    return isIOS ? key : toPublicJwk(key);
  } catch (error) {
    captureException(error);
    return null;
  }
};

function* postAppPublicKey(publicKey: string): Saga {
  // Attempts start after about 0, 10 and 20 seconds. The delay follows the last refusal too, so
  // the throw comes after about 30.
  for (let attempt = 0; attempt < RETRY_TIMES; attempt += 1) {
    const { type } = yield* request({
      successType: POST_PUBLIC_KEY_SUCCESS,
      failureType: POST_PUBLIC_KEY_FAILURE,
      apiFunction: apiEndpoints.doPostAppPublicKey,
      apiArgumentsArray: [new TextEncoder().encode(publicKey)],
    });
    if (type === POST_PUBLIC_KEY_SUCCESS) return;
    yield* delay(RETRY_DELAY);
  }
  throw new Error('failed to post app public key');
}

/** Card PINs are encrypted with a key pair of this device. Its public half goes to the server once for each consumer. */
export function* doGenerateKeysAndSyncWithServer(): Saga {
  const consumerId = yield* select(getConsumerId);
  if (!consumerId) return;
  const mark = keyForSyncedMobilePublicKey(consumerId);
  const isSynced = yield* call(() => AsyncStorage.getItem(mark));
  if (isSynced) return;
  try {
    const publicKey = yield* call(getPublicKey, consumerId);
    // The reason has been reported by getPublicKey already.
    if (!publicKey) return;
    yield* call(postAppPublicKey, publicKey);
    // Written any earlier, the mark would stop all later tries after a failed post.
    yield* call(() => AsyncStorage.setItem(mark, 'true'));
  } catch (error) {
    captureException(
      new Error(
        `Failed to post app public key after ${RETRY_TIMES} times retry ${writeDown(error)}`,
      ),
    );
  }
}
