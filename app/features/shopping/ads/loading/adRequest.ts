import { settings } from '#/core/config/settings';
import { getAdsRelevancyScoreEnabled } from '#/core/featureFlags/selectors';
import { getCountryCode } from '#/core/requests/context';
import { timeout } from '#/core/requests/timeout';
import { call, put, select, selectState, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { addBreadcrumb } from '#/platform/measuring/crashReporting';
import type {
  AdClient,
  AdDecisionResponse,
  AdPlacement,
  RelevancyOverrides,
} from '#/platform/services/adDecisions.types';
import {
  FETCH_ADS_RELEVANCY_SCORE_FAILURE,
  FETCH_ADS_RELEVANCY_SCORE_SUCCESS,
  setADClient,
} from '../actions';
import { getADClient, getAdsRelevancyScore, isPersonalizedAdsOptinForUK } from '../selectors';
import { createAdClient } from './createAdClient';

function* configure(): Saga<AdClient> {
  const client = createAdClient({
    host: settings.adServiceHost,
    networkId: Number(settings.kevelNetworkId),
    siteId: Number(settings.kevelSiteId),
    logger: message => addBreadcrumb({ category: 'ads', message }),
  });
  yield* put(setADClient(client));
  return client;
}

function* fetchADClient(): Saga<AdClient> {
  return (yield* select(getADClient)) ?? (yield* configure());
}

/** Waits for scores that are on their way. */
export function* getOverrides(): Saga<RelevancyOverrides | null> {
  if (!(yield* select(getAdsRelevancyScoreEnabled))) return null;
  if ((yield* select(getAdsRelevancyScore)).isFetching) {
    yield* takeAnybodys([FETCH_ADS_RELEVANCY_SCORE_SUCCESS, FETCH_ADS_RELEVANCY_SCORE_FAILURE]);
  }
  const { scores } = yield* select(getAdsRelevancyScore);
  const flights = Object.entries(scores).map(([id, relevancyScore]) => [id, { relevancyScore }]);
  return { flights: Object.fromEntries(flights) };
}

export function* getResponse(placements: AdPlacement[]): Saga<AdDecisionResponse> {
  const client = yield* fetchADClient();
  const state = yield* selectState();
  const request = {
    placements,
    user: { key: getConsumerId(state) || undefined },
    ...(getCountryCode() === 'GB' && { consent: { gdpr: isPersonalizedAdsOptinForUK(state) } }),
  };
  return yield* call(() => timeout(client.getDecisions(request)));
}
