import type { ActionType, AppAction } from '#/core/state/actions';
import { put, select, takeLatest } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import * as actions from './actions';
import { doConsumerFetchSubscriptionStatus } from './marketingSagas';
import {
  doConsumerFetchInboxToggle,
  doConsumerFetchPersonalizedAdsStatus,
} from './preferenceSagas';
import * as selectors from './selectors';

interface Preference {
  failure: ActionType;
  load: () => Saga;
  isOn: (state: RootState) => boolean;
  clearError?: () => AppAction;
}

const PREFERENCES: Preference[] = [
  {
    failure: actions.TOGGLE_SUBSCRIPTION_FAILURE,
    load: doConsumerFetchSubscriptionStatus,
    isOn: selectors.getIsSubscribed,
    clearError: actions.clearUpdateFinished,
  },
  {
    failure: actions.TOGGLE_SUBSCRIPTION_FAILURE_PUSH_NEW,
    load: doConsumerFetchSubscriptionStatus,
    isOn: selectors.getIsPushNotificationSubscribed,
  },
  {
    failure: actions.TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW,
    load: doConsumerFetchSubscriptionStatus,
    isOn: selectors.getIsEmailSubscribed,
  },
  {
    failure: actions.UPDATE_CONSUMER_INBOX_TOGGLE_FAILURE,
    load: doConsumerFetchInboxToggle,
    isOn: selectors.getInboxOptin,
  },
  {
    failure: actions.UPDATE_CONSUMER_PERSONALIZED_ADS_FAILURE,
    load: doConsumerFetchPersonalizedAdsStatus,
    isOn: selectors.getPersonalizedAdsOptin,
  },
];

function* readBack({
  load,
  isOn,
  clearError = actions.clearConsumerMarketingErrorAction,
}: Preference): Saga {
  const restored = yield* select(isOn);
  yield* put(actions.readBackPreference());
  yield* load();
  const wasTaken = (yield* select(isOn)) !== restored;
  if (wasTaken) yield* put(clearError());
}

/** A change whose answer was lost may have been taken all the same: only the back-end knows. */
export function* watchFailedPreferences(): Saga {
  for (const preference of PREFERENCES) {
    yield* takeLatest(
      preference.failure,
      untilSignOut(() => readBack(preference)),
    );
  }
}
