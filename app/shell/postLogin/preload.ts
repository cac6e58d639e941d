import { analyticsActions } from '#/core/analytics/actions';
import { analyticsTracker } from '#/core/analytics/facade';
import { SessionNames, startTrace } from '#/core/analytics/tracing';
import { settings } from '#/core/config/settings';
import { identifyDeviceForErrors, identifyUserForErrors } from '#/core/errors/identifyForErrors';
import { getErrorCode } from '#/core/errors/reportError';
import { loadUserFeatureFlags } from '#/core/featureFlags/sagas';
import { readMark } from '#/core/helpers/marks';
import { initialiseLocale } from '#/core/i18n/locale';
import { getCurrentLocale, setConsumerId } from '#/core/requests/context';
import { inTime } from '#/core/requests/inTime';
import type { Action } from '#/core/state/actions';
import { all, ask, call, put, select, selectState } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import {
  FETCH_CONSUMER_FAILURE,
  FETCH_CONSUMER_SUCCESS,
  fetchConsumer,
} from '#/features/account/consumer/actions';
import {
  getAddress,
  getConsumer,
  getConsumerId,
  getCountryCode,
  getEmail,
  getRegion,
} from '#/features/account/consumer/selectors';
import {
  PRELOAD_FAILURE,
  type PRELOAD_REQUEST,
  PRELOAD_SUCCESS,
} from '#/features/comingIn/launch/actions';
import {
  FETCH_CARDS_CONFIGURATION_FAILURE,
  FETCH_CARDS_CONFIGURATION_SUCCESS,
  fetchCardsConfiguration,
} from '#/features/paying/cards/actions';
import { setLoyaltyUserAsHeldOut } from '#/features/rewards/loyalty/actions';
import { IS_A_NON_HELD_OUT_USER } from '#/features/rewards/loyalty/constants';
import {
  FETCH_FAVORITES_FAILURE,
  FETCH_FAVORITES_SUCCESS,
  fetchFavoritesRequest,
  loadFavoritesNotificationState,
} from '#/features/shopping/favorites/actions';
import { getDeviceCountry } from '#/platform/device/deviceCountry';
import { captureException } from '#/platform/measuring/crashReporting';
import { type FeatureLoad, featureLoads } from './featureLoads';
import { forgetOthersCookies } from './forgetOthersCookies';

const track = (metric: string) => analyticsTracker.fbTrackEvent('metric_launch_saga', { metric });

const fetchEssentials = () =>
  all([
    ask(fetchConsumer(), [FETCH_CONSUMER_SUCCESS, FETCH_CONSUMER_FAILURE]),
    ask(fetchCardsConfiguration(), [
      FETCH_CARDS_CONFIGURATION_SUCCESS,
      FETCH_CARDS_CONFIGURATION_FAILURE,
    ]),
  ]);

/** A failure ends the sequence after the login, but not the preload. */
function* i18nSetup(): Saga {
  try {
    const region = (yield* select(getRegion)) ?? settings.defaultRegion;
    const countryCode = yield* select(getCountryCode);
    yield* call(initialiseLocale, region, countryCode);
  } catch (error) {
    captureException(error);
    yield* put({ type: PRELOAD_FAILURE, errorMessage: `REGION SETUP FAILED ${String(error)}` });
  }
}

function* getConsumerFeatureFlags(): Saga {
  try {
    const state = yield* selectState();
    yield* call(inTime(loadUserFeatureFlags), {
      user: getConsumer(state),
      address: getAddress(state),
      locale: getCurrentLocale(),
      deviceCountry: getDeviceCountry(),
    });
    yield* put({ type: analyticsActions.USER_FEATURE_FLAG_SUCCESS });
  } catch (error) {
    yield* put({ type: analyticsActions.USER_FEATURE_FLAG_FAILURE });
    track(`failure_USER FEATURE FLAGS FAILED ${String(error)}`);
    captureException(error);
  }
}

function* profileConfirmSetup({ data }: Action<typeof FETCH_CONSUMER_SUCCESS>): Saga {
  try {
    yield* put({ type: PRELOAD_SUCCESS, profileConfirmed: data.profileConfirmed });
  } catch (error) {
    captureException(error);
    yield* put({ type: PRELOAD_FAILURE, errorMessage: `PROFILE SETUP FAILED ${String(error)}` });
  }
}

function* loadLoyaltyGroup(): Saga {
  const isNotHeldOut = yield* call(readMark, IS_A_NON_HELD_OUT_USER);
  yield* put(setLoyaltyUserAsHeldOut(!isNotHeldOut));
}

function* loadFavorites(): Saga {
  yield* put(loadFavoritesNotificationState());
  yield* ask(fetchFavoritesRequest(), [FETCH_FAVORITES_SUCCESS, FETCH_FAVORITES_FAILURE]);
}

function* loadFeature({ isDue, action }: FeatureLoad, onRegister?: boolean): Saga {
  const state = yield* selectState();
  if (isDue?.(state) ?? true) yield* put(action(state, onRegister));
}

function* loadFeatures(onRegister?: boolean): Saga {
  yield* call(loadLoyaltyGroup);
  yield* call(guard(inTime(loadFavorites)));
  for (const load of featureLoads) yield* call(guard(loadFeature), load, onRegister);
}

/** Loads what the app can't do without, says whether the profile is confirmed, then lets the features load theirs. */
export function* doPreload({ onRegister }: Action<typeof PRELOAD_REQUEST>): Saga {
  const trace = startTrace({ name: SessionNames.login.preload });
  try {
    const [consumer, cardConfig] = yield* fetchEssentials();
    yield* call(i18nSetup);
    if (
      consumer.type === FETCH_CONSUMER_FAILURE ||
      cardConfig.type === FETCH_CARDS_CONFIGURATION_FAILURE
    ) {
      trace.incrementMetric('preload_failure', 1);
      track('failure_preload_in_launch_saga');
      const failure =
        consumer.type === FETCH_CONSUMER_FAILURE ? { consumers: consumer } : { cardConfig };
      yield* put({ type: PRELOAD_FAILURE, failure });
      return;
    }
    // Before the flags: with them the phone's own cookie is set anew.
    yield* call(guard(forgetOthersCookies));
    yield* call(getConsumerFeatureFlags);
    yield* call(profileConfirmSetup, consumer);
    const id = yield* select(getConsumerId);
    const email = yield* select(getEmail);
    if (id) {
      setConsumerId(id);
      identifyUserForErrors(email ?? '', id);
    }
    identifyDeviceForErrors();
    yield* call(loadFeatures, onRegister);
  } catch (error) {
    const code = getErrorCode(error);
    trace.incrementMetric(code, 1);
    track(`failure_${code}`);
    yield* put({ type: PRELOAD_FAILURE, error });
  } finally {
    trace.stop();
  }
}
