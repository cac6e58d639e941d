import AsyncStorage from '@react-native-async-storage/async-storage';
import { all, put, takeLatest } from 'redux-saga/effects';

import { USER_EMAIL_SET } from '../auth/actions';
import { COMPLETE_CARD_ADD_SUCCESS } from '../cards/actions';
import { LAST_USER_EMAIL } from '../constants/storageKeys';
import { LUMORA_REQUEST } from '../requests/actionTypes';
import { apiEndpoints } from '../requests/apiEndpoints';
import { guard } from '../shell/sagaHelpers';
import type { AnyAction, Saga } from '../shell/types';
import { FETCH_CONSUMER_FAILURE, FETCH_CONSUMER_REQUEST, FETCH_CONSUMER_SUCCESS } from './actions';
import type { ConsumerRecord } from './types';

export function* doConsumerFetch(): Saga {
  yield put({
    type: LUMORA_REQUEST,
    successType: FETCH_CONSUMER_SUCCESS,
    failureType: FETCH_CONSUMER_FAILURE,
    apiFunction: apiEndpoints.doFetchConsumerRequest,
    apiArgumentsArray: [],
  });
}

/** The log-in screens of the next start offer this e-mail. */
export function* doConsumerDataUpdate({
  data: { email },
}: AnyAction & { data: ConsumerRecord }): Saga {
  yield AsyncStorage.setItem(LAST_USER_EMAIL, email);
  yield put({ type: USER_EMAIL_SET, userEmail: email });
}

export function* consumerRoot(): Saga {
  yield all([
    takeLatest([FETCH_CONSUMER_REQUEST, COMPLETE_CARD_ADD_SUCCESS], guard(doConsumerFetch)),
    takeLatest(FETCH_CONSUMER_SUCCESS, guard(doConsumerDataUpdate)),
  ]);
}
