import AsyncStorage from '@react-native-async-storage/async-storage';

import { analyticsActions } from '#/core/analytics/actions';
import { SessionNames, startTrace } from '#/core/analytics/tracing';
import { environment } from '#/core/config/environment';
import { settings } from '#/core/config/settings';
import { FEATURE_FLAG_OVERRIDE_STORAGE_KEY } from '#/core/constants/storageKeys';
import { FETCH_TIMEOUT, timeout } from '#/core/requests/timeout';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getIsDeviceContactlessCompatible } from '#/features/service/device/selectors';
import { captureException } from '#/platform/measuring/crashReporting';
import { flagClient } from '#/platform/services/flagClient';
import { setFlagDebugOverrideEnabled, setFlags } from './actions';
import type { FlagOverride } from './types';
import {
  type AnonymousUser,
  type FlagUserContext,
  getAnonymousContext,
  getSignedInContext,
  type SignedInUser,
} from './userContext';

/**
 * Milliseconds, just before the callers give up: on a slow network a new consumer has no flags until the answer. Where
 * the service is blocked, its client may never answer, but still holds the last flags.
 */
const SERVICE_TIMEOUT = FETCH_TIMEOUT - 1000;

const report = (error: unknown, message: string) => captureException(error, { extra: { message } });

const getClientConfig = () => ({
  mobileKey: environment.isDev
    ? settings.launchDarklyDevelopmentKey
    : settings.launchDarklyProductionKey,
  stream: false,
  offline: false,
});

const identify = async (user: FlagUserContext) => {
  const { identify: name } = SessionNames.featureFlags;
  const trace = startTrace({ name, tags: { anonymous: user.anonymous } });
  try {
    await flagClient.identify(user);
  } catch (error) {
    report(error, 'identity - Retrieves flags from the user error');
  }
  trace.stop();
};

/** A client that fails to start may still hold flags, so neither failure ends the load. */
const configure = async (user: FlagUserContext) => {
  const { configure: name } = SessionNames.featureFlags;
  const trace = startTrace({ name, tags: { anonymous: user.anonymous } });
  try {
    await flagClient.configure(getClientConfig(), user);
  } catch (error) {
    report(error, 'configure - Initialize the SDK error');
    await identify(user);
  }
  trace.stop();
};

/** Those that a developer has stored on the device, then those of the build, which win. */
function* putOverrides(): Saga {
  try {
    const stored = yield* call(() => AsyncStorage.getItem(FEATURE_FLAG_OVERRIDE_STORAGE_KEY));
    const sources = [stored ? JSON.parse(stored) : {}, environment.featureFlagOverrides];
    for (const overrides of sources) {
      for (const [flag, value] of Object.entries(overrides)) {
        yield* put(setFlagDebugOverrideEnabled(flag, value as FlagOverride));
      }
    }
  } catch {
    // Developers' conveniences: the flags themselves matter more.
  }
}

function* loadFeatureFlags(user: FlagUserContext): Saga {
  const trace = startTrace({ name: SessionNames.featureFlags.load });
  yield* call(() => timeout(configure(user), SERVICE_TIMEOUT).catch(() => {}));
  const flags = yield* call(flagClient.allFlags);
  yield* call(putOverrides);
  trace.stop();
  yield* put(setFlags(flags));
  if (environment.isDev) yield* put({ type: analyticsActions.USER_FEATURE_FLAG_SUCCESS });
}

export function* loadAnonymousFeatureFlags(user: AnonymousUser): Saga {
  const isContactless = yield* select(getIsDeviceContactlessCompatible);
  yield* call(loadFeatureFlags, getAnonymousContext(user, isContactless));
}

export function* loadUserFeatureFlags(user: SignedInUser): Saga {
  const isContactless = yield* select(getIsDeviceContactlessCompatible);
  yield* call(loadFeatureFlags, getSignedInContext(user, isContactless));
}
