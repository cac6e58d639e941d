import AsyncStorage from '@react-native-async-storage/async-storage';
import { eventChannel } from 'redux-saga';

import { RAKUTEN_CLICK_ID_KEY } from '#/core/constants/storageKeys';
import { call, takeEveryFrom } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { attribution } from '#/platform/measuring/attribution';
import type { AttributionEvent } from '#/platform/measuring/attribution.types';
import { recordError } from '#/platform/measuring/crashLog';
import { BRANCH_DEEPLINK_OPEN } from '../actions';
import { logDeeplinkAmplitude } from '../linkEvents';
import { handleUrlEvent } from './handleUrlEvent';

type Params = Record<string, unknown>;

const isRakutenEvent = (params: Params) => params.$3p === 'a_rakuten_marketing';

const getClickIdFromEvent = (params: Params) => params['~click_id'] as string | number | undefined;

/** Purchases that follow are told to the partner that sent the consumer. */
const saveRakutenClickId = (params: Params) => {
  const clickId = getClickIdFromEvent(params);
  if (!isRakutenEvent(params) || !clickId) return;
  AsyncStorage.setItem(RAKUTEN_CLICK_ID_KEY, String(clickId)).catch(recordError);
};

const getBranchDeeplinkUrl = (params: Params): string | undefined => {
  if (params['+non_branch_link'] || !params['+clicked_branch_link']) return undefined;
  const url = params.$deeplink_path || params.$canonical_url;
  return typeof url === 'string' ? url : undefined;
};

function* handleBranchEvent(event: AttributionEvent): Saga {
  const { error, params } = event;
  if (error || !params || !Object.keys(params).length) {
    logDeeplinkAmplitude(false, BRANCH_DEEPLINK_OPEN, undefined, { error: event });
    return;
  }
  saveRakutenClickId(params);
  const url = getBranchDeeplinkUrl(params);
  if (!url) return;
  yield* call(handleUrlEvent, {
    url,
    amplitudeEventTag: BRANCH_DEEPLINK_OPEN,
    amplitudeProperties: { deeplink: url, ...event },
  });
}

export function* branchSagas(): Saga {
  const events = eventChannel<AttributionEvent>(emit => attribution.onEvent(emit));
  yield* takeEveryFrom(events, handleBranchEvent);
}
