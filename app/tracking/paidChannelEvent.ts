import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';
import { all, call, put, take } from 'redux-saga/effects';

import { analyticsActions } from '../analytics/actions';
import { getIdfaFromDevice, getUniqueId } from '../config/deviceFacts';
import { PAID_CHANNEL_EVENT_TRACKING, RAKUTEN_CLICK_ID_KEY } from '../constants/storageKeys';
import { platformName } from '../helpers/platform';
import { hash } from '../helpers/strings';
import { EXTERNAL_REQUEST } from '../requests/actionTypes';
import { apiEndpoints } from '../requests/apiEndpoints';
import { getConnection, getConsumerId, getDeviceInfo } from '../requests/context';
import type { AnyAction, Saga } from '../state/types';

const { POST_PAID_CHANNEL_EVENT_SUCCESS, POST_PAID_CHANNEL_EVENT_FAILED } = analyticsActions;

/** Tells the event back-end, once for each consumer on a device, who came by which advertisement. */
export function* doPostPaidChannelEvent(): Saga {
  const advertisingId: string | null = yield call(getIdfaFromDevice);
  const uniqueId = getUniqueId();
  const consumerId = getConsumerId();
  const reported: string | null = yield AsyncStorage.getItem(PAID_CHANNEL_EVENT_TRACKING);
  const clickId: string | null = yield AsyncStorage.getItem(RAKUTEN_CLICK_ID_KEY);

  const pairing = String(hash(`${advertisingId ?? ''}${uniqueId}${consumerId}`));
  if (reported === pairing) return;

  const { outcome }: { outcome: AnyAction } = yield all({
    outcome: take([POST_PAID_CHANNEL_EVENT_SUCCESS, POST_PAID_CHANNEL_EVENT_FAILED]),
    request: put({
      type: EXTERNAL_REQUEST,
      successType: POST_PAID_CHANNEL_EVENT_SUCCESS,
      failureType: POST_PAID_CHANNEL_EVENT_FAILED,
      apiFunction: apiEndpoints.doPostPaidChannelEvent(),
      apiArgumentsArray: [
        advertisingId,
        uniqueId,
        clickId,
        consumerId,
        getConnection()?.ipAddress ?? '',
        platformName,
        getDeviceInfo()?.deviceName ?? '',
        platformName,
        String(Platform.Version ?? ''),
        String(Date.now()),
      ],
    }),
  });
  if (outcome.type === POST_PAID_CHANNEL_EVENT_SUCCESS) {
    yield AsyncStorage.setItem(PAID_CHANNEL_EVENT_TRACKING, pairing);
  }
}
