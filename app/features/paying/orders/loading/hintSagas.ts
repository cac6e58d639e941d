import AsyncStorage from '@react-native-async-storage/async-storage';

import { amplitudeClient } from '#/core/analytics/facade';
import {
  HAS_SHOWN_CHANGE_NEXT_PAYMENT_TOOLTIP,
  PAYMENT_SUMMARY_DISPLAY_PREFERENCE,
  SHOULD_HIDE_VIBILE_LIMIT_INFOTIP,
  SHOULD_SHOW_SLIDER_WIGGLE,
} from '#/core/constants/storageKeys';
import { action, type Action } from '#/core/state/actions';
import { call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { recordError } from '#/platform/measuring/crashLog';
import {
  SET_ORDER_PAYMENTS_PAGE_PREFERENCE,
  type SET_ORDER_PAYMENTS_PAGE_PREFERENCE_ASYNC,
  SET_SHOW_ORDER_INFOTIP,
  setOrderPagePreference,
  SHOW_PAYMENT_RESCEDULE_TOOLTIP,
  SHOW_SLIDER_WIGGLE,
} from '../actions';

// These marks belong to the device: they outlive a sign-out.

// A storage that fails must not keep the orders from loading.
const read = (key: string) => call(() => AsyncStorage.getItem(key).catch(() => null));
const write = (key: string, value: string) =>
  call(() => AsyncStorage.setItem(key, value).catch(recordError));

export function* doShowChangeNextPaymentTooltip(): Saga {
  if (!(yield* read(HAS_SHOWN_CHANGE_NEXT_PAYMENT_TOOLTIP)))
    yield* put(action(SHOW_PAYMENT_RESCEDULE_TOOLTIP));
}

export function* doRecordChangeNextPaymentTooltipShown(): Saga {
  if (!(yield* read(HAS_SHOWN_CHANGE_NEXT_PAYMENT_TOOLTIP)))
    yield* write(HAS_SHOWN_CHANGE_NEXT_PAYMENT_TOOLTIP, 'true');
}

export function* doShowSliderWiggle(): Saga {
  const stored = yield* read(SHOULD_SHOW_SLIDER_WIGGLE);
  if (!stored) yield* write(SHOULD_SHOW_SLIDER_WIGGLE, 'true');
  if (!stored || stored === 'true') yield* put(action(SHOW_SLIDER_WIGGLE));
}

export function* doHideSliderWiggle(): Saga {
  yield* write(SHOULD_SHOW_SLIDER_WIGGLE, 'false');
}

export function* doShouldShowOrderInfotip(): Saga {
  const showOrderInfotip = !(yield* read(SHOULD_HIDE_VIBILE_LIMIT_INFOTIP));
  yield* put(action(SET_SHOW_ORDER_INFOTIP, { showOrderInfotip }));
}

export function* doHideOrderInfotip(): Saga {
  yield* put(action(SET_SHOW_ORDER_INFOTIP, { showOrderInfotip: false }));
  yield* write(SHOULD_HIDE_VIBILE_LIMIT_INFOTIP, 'true');
}

export function* doGetPaymentsPagePreference(): Saga {
  yield* put(setOrderPagePreference(Number(yield* read(PAYMENT_SUMMARY_DISPLAY_PREFERENCE))));
}

export function* doSetPaymentsPagePreference({
  page,
}: Action<typeof SET_ORDER_PAYMENTS_PAGE_PREFERENCE_ASYNC>): Saga {
  const before = Number(yield* read(PAYMENT_SUMMARY_DISPLAY_PREFERENCE));
  yield* write(PAYMENT_SUMMARY_DISPLAY_PREFERENCE, String(page));
  yield* put(action(SET_ORDER_PAYMENTS_PAGE_PREFERENCE, { paymentsPagePreference: page }));
  if (page === before) return;
  amplitudeClient.logEvent(
    page === 0
      ? 'Orders - Limit Transparency - toggled - V2'
      : 'Orders - 15/30/60 breakdown - toggled - V2',
  );
}
