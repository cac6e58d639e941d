/*
 * Reports the device, the consumer and a stored click id to the event back-end, and remembers in
 * storage what was reported so that later runs can stop early. The identifiers are gathered first,
 * reduced to one hash and compared with the stored one; the request follows only if they differ.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';

import { analyticsActions } from '#/core/analytics/actions';
import { getIdfaFromDevice, getUniqueId } from '#/core/config/deviceFacts';
import { PAID_CHANNEL_EVENT_TRACKING, RAKUTEN_CLICK_ID_KEY } from '#/core/constants/storageKeys';
import { platformName } from '#/core/helpers/platform';
import { hash } from '#/core/helpers/strings';
import { EXTERNAL_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { getConnection, getConsumerId, getDeviceInfo } from '#/core/requests/context';
import { request } from '#/core/requests/request';
import { call } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';

const { POST_PAID_CHANNEL_EVENT_SUCCESS, POST_PAID_CHANNEL_EVENT_FAILED } = analyticsActions;

/** Tells the event back-end, once for each consumer on a device, who came by which advertisement. */
export function* doPostPaidChannelEvent(): Saga {
  const advertisingId = yield* call(getIdfaFromDevice);
  const uniqueId = getUniqueId();
  const consumerId = getConsumerId();
  const reported = yield* call(() => AsyncStorage.getItem(PAID_CHANNEL_EVENT_TRACKING));
  const clickId = yield* call(() => AsyncStorage.getItem(RAKUTEN_CLICK_ID_KEY));

  // A missing advertising id counts as empty text. A change of any of the ids gives a new hash and
  // so a new report; a new click id alone does not.
  const pairing = String(hash(`${advertisingId ?? ''}${uniqueId}${consumerId}`));
  if (reported === pairing) return;

  // The arguments are passed by position, so their order must match what the endpoint's function
  // expects.
  const outcome = yield* request({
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
  });
  // Storing the hash only after a success lets a failed report be tried again on the next request.
  if (outcome.type === POST_PAID_CHANNEL_EVENT_SUCCESS) {
    yield* call(() => AsyncStorage.setItem(PAID_CHANNEL_EVENT_TRACKING, pairing));
  }
}
