import { COOKIES_OWNER } from '#/core/constants/storageKeys';
import { readMark, writeMark } from '#/core/helpers/marks';
import { timeout } from '#/core/requests/timeout';
import { call, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { clearCookies } from '#/platform/pages/cookies';

/**
 * A sign-out clears the web pages' cookies. Where the session ran out while the app was closed, those of the last
 * consumer are still there, with bags and log-ins.
 */
export function* forgetOthersCookies(): Saga {
  const id = yield* select(getConsumerId);
  const owner = yield* call(readMark, COOKIES_OWNER);
  if (!id || id === owner) return;
  if (owner) yield* call(() => timeout(clearCookies()));
  yield* call(writeMark, COOKIES_OWNER, id);
}
