/*
 * Loads the consumer and the card configuration, sets up the locale, then the feature flags, and
 * reports PRELOAD_SUCCESS before the features send their own requests. Flags come ahead of the
 * features because those decide by flag whether they are due. Without the essentials it reports
 * PRELOAD_FAILURE and stops there. Most helpers catch their own errors and turn them into actions;
 * what still escapes ends in the catch of doPreload, and the trace is stopped on every way out.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { all, call, put, race, select, spawn, take } from 'redux-saga/effects';

import { captureException } from '../../platform/crashReporting';
import { getDeviceCountry } from '../../platform/deviceCountry';
import { analyticsActions } from '../analytics/actions';
import { analyticsTracker } from '../analytics/facade';
import { SessionNames, startTrace } from '../analytics/tracing';
import { untilSignOut } from '../auth/untilSignOut';
import {
  FETCH_CARDS_CONFIGURATION_FAILURE,
  FETCH_CARDS_CONFIGURATION_SUCCESS,
  fetchCardsConfiguration,
} from '../cards/actions';
import type { CountryCode, Region } from '../constants/regions';
import { FETCH_CONSUMER_FAILURE, FETCH_CONSUMER_SUCCESS, fetchConsumer } from '../consumer/actions';
import {
  getAddress,
  getConsumer,
  getConsumerId,
  getCountryCode,
  getEmail,
  getRegion,
} from '../consumer/selectors';
import { identifyDeviceForErrors, identifyUserForErrors } from '../errors/identifyForErrors';
import { getErrorCode } from '../errors/reportError';
import { loadUserFeatureFlags } from '../featureFlags/sagas';
import { initialiseLocale } from '../i18n/locale';
import { PRELOAD_FAILURE, PRELOAD_SUCCESS } from '../launch/actions';
import { getCurrentLocale, setConsumerId } from '../requests/context';
import { inTime } from '../requests/inTime';
import { guard } from '../state/sagaHelpers';
import type { AnyAction, RootState, Saga } from '../state/types';
import { featureLoads } from './featureLoads';
import { isBuilt } from './featuresToCome';

const IS_NOT_HELD_OUT = '@Lumora:isANonHeldOutUser';

interface Loaded {
  consumer: AnyAction;
  cards: AnyAction;
}

const track = (metric: string) => analyticsTracker.fbTrackEvent('metric_launch_saga', { metric });

/** Listens before it asks: an answer may come at once. */
function* fetchEssentials(): Saga<{ loaded?: Loaded; failure?: AnyAction }> {
  // Both successes are needed for loaded, but the first failure alone decides the race. The result
  // holds just the winner's key: if the consumer arrives and the cards fail, it is { failure } and
  // the consumer's answer is dropped.
  const { answer } = yield all({
    answer: race({
      loaded: all({
        consumer: take(FETCH_CONSUMER_SUCCESS),
        cards: take(FETCH_CARDS_CONFIGURATION_SUCCESS),
      }),
      failure: take([FETCH_CONSUMER_FAILURE, FETCH_CARDS_CONFIGURATION_FAILURE]),
    }),
    cards: put(fetchCardsConfiguration()),
    consumer: put(fetchConsumer()),
  });
  return answer;
}

/** A failure ends the sequence after the login, but not the preload. */
function* i18nSetup(): Saga {
  try {
    const region: Region = yield select(getRegion);
    const countryCode: CountryCode = yield select(getCountryCode);
    yield call(initialiseLocale, region, countryCode);
  } catch (error) {
    captureException(error);
    yield put({ type: PRELOAD_FAILURE, errorMessage: `REGION SETUP FAILED ${String(error)}` });
  }
}

/**
 * Ends in either the success or the failure action, since doPreload waits for one of the two; an
 * error that put neither would leave the preload hanging.
 */
function* getConsumerFeatureFlags(): Saga {
  try {
    const state: RootState = yield select();
    yield call(inTime(loadUserFeatureFlags), {
      user: getConsumer(state),
      address: getAddress(state),
      locale: getCurrentLocale(),
      deviceCountry: getDeviceCountry(),
    });
    yield put({ type: analyticsActions.USER_FEATURE_FLAG_SUCCESS });
  } catch (error) {
    yield put({ type: analyticsActions.USER_FEATURE_FLAG_FAILURE });
    track(`failure_USER FEATURE FLAGS FAILED ${String(error)}`);
    captureException(error);
  }
}

/**
 * Takes the action that brought the consumer. If it has no data, reading profileConfirmed throws
 * and PRELOAD_FAILURE goes out in place of success.
 */
function* profileConfirmSetup({ data }: AnyAction): Saga {
  try {
    yield put({ type: PRELOAD_SUCCESS, profileConfirmed: data.profileConfirmed });
  } catch (error) {
    captureException(error);
    yield put({ type: PRELOAD_FAILURE, errorMessage: `PROFILE SETUP FAILED ${String(error)}` });
  }
}

function* loadLoyaltyGroup(): Saga {
  if (!isBuilt('loyalty')) return;
  const isNotHeldOut: string | null = yield AsyncStorage.getItem(IS_NOT_HELD_OUT);
  // Only the presence of a stored value counts. A missing key gives null and so isHeldOut true,
  // while any non-empty text, even 'false', gives isHeldOut false.
  yield put({ type: 'loyalty/SET_LOYALTY_USER_AS_HELD_OUT', isHeldOut: !isNotHeldOut });
}

function* loadFavorites(): Saga {
  if (!isBuilt('favorites')) return;
  // Waits for the favorites to arrive or fail before the feature loads begin; the notification
  // state is requested without being waited for.
  yield all([
    take(['favorites/FETCH_FAVORITES_SUCCESS', 'favorites/FETCH_FAVORITES_FAILURE']),
    put({ type: 'favorites/FETCH_FAVORITES_REQUEST' }),
    put({ type: 'favorites/LOAD_FAVORITES_NOTIFICATION_STATE' }),
  ]);
}

function* loadFeatures(onRegister?: boolean): Saga {
  yield call(loadLoyaltyGroup);
  yield call(loadFavorites);
  for (const { feature, isDue, action } of featureLoads) {
    // Read anew for each entry, because the actions put before may have changed it. The condition
    // and the action then work from the same state.
    const state: RootState = yield select();
    if (isBuilt(feature) && (!isDue || isDue(state))) yield put(action(state, onRegister));
  }
}

/** Loads what the app can't do without, says whether the profile is confirmed, then lets the features load theirs. */
export function* doPreload({ onRegister }: AnyAction & { onRegister?: boolean }): Saga {
  const trace = startTrace({ name: SessionNames.login.preload });
  try {
    const { loaded, failure }: { loaded?: Loaded; failure?: AnyAction } =
      yield call(fetchEssentials);
    // Runs before the check on loaded, so the locale is set up even when the essentials failed,
    // from whatever region the state holds.
    yield call(i18nSetup);
    if (!loaded) {
      trace.incrementMetric('preload_failure', 1);
      track('failure_preload_in_launch_saga');
      // Names the request that lost the race, so the failure is keyed as consumers or cardConfig.
      const name = failure?.type === FETCH_CONSUMER_FAILURE ? 'consumers' : 'cardConfig';
      yield put({ type: PRELOAD_FAILURE, failure: { [name]: failure } });
      return;
    }
    // The flags stay useful when a newer preload replaces this one.
    yield all([
      take([
        analyticsActions.USER_FEATURE_FLAG_SUCCESS,
        analyticsActions.USER_FEATURE_FLAG_FAILURE,
      ]),
      spawn(guard(untilSignOut(getConsumerFeatureFlags))),
    ]);
    yield call(profileConfirmSetup, loaded.consumer);
    const id: string = yield select(getConsumerId);
    const email: string = yield select(getEmail);
    // The id and email are selected only now, after the consumer has been fetched, and are set
    // before the features send their requests.
    setConsumerId(id);
    identifyUserForErrors(email, id);
    identifyDeviceForErrors();
    yield call(loadFeatures, onRegister);
  } catch (error) {
    const code = getErrorCode(error);
    trace.incrementMetric(code, 1);
    track(`failure_${code}`);
    yield put({ type: PRELOAD_FAILURE, error });
  } finally {
    // Also reached by the early return above and when the saga is cancelled, so no trace stays
    // open.
    trace.stop();
  }
}
