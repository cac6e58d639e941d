import AsyncStorage from '@react-native-async-storage/async-storage';

import { LUMORA_CARD_DETAILS_KEY } from '#/core/constants/storageKeys';
import { getIsLMCardCacheEnabled } from '#/core/featureFlags/selectors';
import { call, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { captureException } from '#/platform/measuring/crashReporting';
import type { LumoraCardRecord } from '../types';

export function* cacheCard(card?: LumoraCardRecord): Saga {
  if (!card || !(yield* select(getIsLMCardCacheEnabled))) return;
  const entry = JSON.stringify({ ...card, consumerId: yield* select(getConsumerId) });
  yield* call(() => AsyncStorage.setItem(LUMORA_CARD_DETAILS_KEY, entry).catch(captureException));
}

export function* removeCardCache(): Saga {
  if (!(yield* select(getIsLMCardCacheEnabled))) return;
  yield* call(() => AsyncStorage.removeItem(LUMORA_CARD_DETAILS_KEY).catch(captureException));
}

/** The phone has one entry, which counts only for the consumer whose id it carries. */
export function* readCachedCard(): Saga<LumoraCardRecord | undefined> {
  if (!(yield* select(getIsLMCardCacheEnabled))) return undefined;
  try {
    const entry = yield* call(() => AsyncStorage.getItem(LUMORA_CARD_DETAILS_KEY));
    const { consumerId, ...card } = JSON.parse(entry || '{}');
    const isTheirs = consumerId && consumerId === (yield* select(getConsumerId));
    return isTheirs && card.cardType ? card : undefined;
  } catch (error) {
    captureException(error);
    yield* removeCardCache();
    return undefined;
  }
}
