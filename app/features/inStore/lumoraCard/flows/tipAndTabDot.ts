import AsyncStorage from '@react-native-async-storage/async-storage';

import {
  HAS_SHOWN_CARD_CTA_PROMPT,
  HAS_SHOWN_INSTORE_SOFT_NOTIFICATION,
  HAS_SHOWN_INSTORE_TOOL_TIP,
} from '#/core/constants/storageKeys';
import {
  getCardLinkedOffersEnabled,
  getIsDirectToWalletEnabled,
} from '#/core/featureFlags/selectors';
import { writeMark } from '#/core/helpers/marks';
import { action } from '#/core/state/actions';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  addNotificationItem,
  removeChannelNotifications,
} from '#/features/account/notices/actions';
import { HIDE_INSTORE_TOOL_TIP, SHOW_INSTORE_TOOL_TIP } from '../actions';

const wasShown = async (key: string) => Boolean(await AsyncStorage.getItem(key));
const markAsShown = (key: string) => AsyncStorage.setItem(key, 'true');

export function* doShouldShowInStoretip(): Saga {
  // Whoever is here has found what the tip over the shop's feed points to.
  yield* call(writeMark, HAS_SHOWN_CARD_CTA_PROMPT);
  if (yield* select(getIsDirectToWalletEnabled)) return;
  const showInStoreToolTip = !(yield* call(wasShown, HAS_SHOWN_INSTORE_TOOL_TIP));
  yield* put(action(SHOW_INSTORE_TOOL_TIP, { showInStoreToolTip }));
}

export function* doHideOrderInfotip(): Saga {
  yield* put(action(HIDE_INSTORE_TOOL_TIP));
  yield* call(markAsShown, HAS_SHOWN_INSTORE_TOOL_TIP);
}

/** The dot on the card's tab. */
export function* doShowInStoreSoftNotification(): Saga {
  if (yield* call(wasShown, HAS_SHOWN_INSTORE_SOFT_NOTIFICATION)) return;
  if (yield* select(getCardLinkedOffersEnabled))
    yield* put(addNotificationItem({ channel: 'in-store' }));
}

export function* doHideInStoreSoftNotification(): Saga {
  yield* put(removeChannelNotifications('in-store'));
  yield* call(markAsShown, HAS_SHOWN_INSTORE_SOFT_NOTIFICATION);
}
