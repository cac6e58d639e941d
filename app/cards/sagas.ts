import { LUMORA_REQUEST } from '../requests/actionTypes';
import { apiEndpoints } from '../requests/apiEndpoints';
import { request } from '../requests/request';
import { takeLatest } from '../state/effects';
import type { Saga } from '../state/types';
import {
  FETCH_CARDS_CONFIGURATION_FAILURE,
  FETCH_CARDS_CONFIGURATION_REQUEST,
  FETCH_CARDS_CONFIGURATION_SUCCESS,
} from './actions';

export function* doFetchCardsConfiguration(): Saga {
  yield* request({
    type: LUMORA_REQUEST,
    successType: FETCH_CARDS_CONFIGURATION_SUCCESS,
    failureType: FETCH_CARDS_CONFIGURATION_FAILURE,
    apiFunction: apiEndpoints.doFetchCardConfiguration,
    apiArgumentsArray: [],
  });
}

export function* cardsRoot(): Saga {
  yield* takeLatest(FETCH_CARDS_CONFIGURATION_REQUEST, doFetchCardsConfiguration);
}
