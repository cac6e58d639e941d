import AsyncStorage from '@react-native-async-storage/async-storage';

import { recordError } from '../../../platform/crashLog';
import { amplitudeClient } from '../../analytics/facade';
import { action, type Action } from '../../state/actions';
import { call, put } from '../../state/effects';
import type { Saga } from '../../state/types';
import {
  SET_ORDER_PAYMENTS_PAGE_PREFERENCE,
  type SET_ORDER_PAYMENTS_PAGE_PREFERENCE_ASYNC,
  SET_SHOW_ORDER_INFOTIP,
  setOrderPagePreference,
  SHOW_PAYMENT_RESCEDULE_TOOLTIP,
  SHOW_SLIDER_WIGGLE,
} from '../actions';

// These marks belong to the device: they outlive a sign-out.
const SHOW_WIGGLE = '@Lumora:shouldShowSliderWiggle';
const HIDE_INFOTIP = '@Lumora:shouldHideVisibleLimitInfotip';
const TOOLTIP_SHOWN = 'Lumora:hasShownChangeNextPaymentTooltip';
const PAGE_PREFERENCE = '@Lumora:ordersPagePreference';

// A storage that fails must not keep the orders from loading.
const read = (key: string) => call(() => AsyncStorage.getItem(key).catch(() => null));
const write = (key: string, value: string) =>
  call(() => AsyncStorage.setItem(key, value).catch(recordError));

export function* doShowChangeNextPaymentTooltip(): Saga {
  if (!(yield* read(TOOLTIP_SHOWN))) yield* put(action(SHOW_PAYMENT_RESCEDULE_TOOLTIP));
}

export function* doRecordChangeNextPaymentTooltipShown(): Saga {
  if (!(yield* read(TOOLTIP_SHOWN))) yield* write(TOOLTIP_SHOWN, 'true');
}

export function* doShowSliderWiggle(): Saga {
  const stored = yield* read(SHOW_WIGGLE);
  if (!stored) yield* write(SHOW_WIGGLE, 'true');
  if (!stored || stored === 'true') yield* put(action(SHOW_SLIDER_WIGGLE));
}

export function* doHideSliderWiggle(): Saga {
  yield* write(SHOW_WIGGLE, 'false');
}

export function* doShouldShowOrderInfotip(): Saga {
  const showOrderInfotip = !(yield* read(HIDE_INFOTIP));
  yield* put(action(SET_SHOW_ORDER_INFOTIP, { showOrderInfotip }));
}

export function* doHideOrderInfotip(): Saga {
  yield* put(action(SET_SHOW_ORDER_INFOTIP, { showOrderInfotip: false }));
  yield* write(HIDE_INFOTIP, 'true');
}

export function* doGetPaymentsPagePreference(): Saga {
  yield* put(setOrderPagePreference(Number(yield* read(PAGE_PREFERENCE))));
}

export function* doSetPaymentsPagePreference({
  page,
}: Action<typeof SET_ORDER_PAYMENTS_PAGE_PREFERENCE_ASYNC>): Saga {
  const before = Number(yield* read(PAGE_PREFERENCE));
  yield* write(PAGE_PREFERENCE, String(page));
  yield* put(action(SET_ORDER_PAYMENTS_PAGE_PREFERENCE, { paymentsPagePreference: page }));
  if (page === before) return;
  amplitudeClient.logEvent(
    page === 0
      ? 'Orders - Limit Transparency - toggled - V2'
      : 'Orders - 15/30/60 breakdown - toggled - V2',
  );
}
