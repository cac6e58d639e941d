import AsyncStorage from '@react-native-async-storage/async-storage';

import { SHOW_BUDGETING_TOOLTIP_TIMES } from '#/core/constants/limits';
import {
  HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP,
  HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP,
  HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES,
  HAS_SHOWN_FAVORITES_INTRO_TOOLTIP,
} from '#/core/constants/storageKeys';
import { call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  updateShowFavoritesBrowserTooltip,
  updateShowFavoritesBudgetingTooltip,
  updateShowFavoritesIntroTooltip,
} from './actions';

const read = (key: string) => call(() => AsyncStorage.getItem(key));
const setMark = (key: string) => call(() => AsyncStorage.setItem(key, 'true'));

/** Any stored text is a mark, "false" too. */
export function* doLoadFavoritesNotificationState(): Saga {
  const browserMark = yield* read(HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP);
  const introMark = yield* read(HAS_SHOWN_FAVORITES_INTRO_TOOLTIP);
  const budgetingCount = yield* read(HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES);
  const budgetingMark = yield* read(HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP);

  if (browserMark) yield* put(updateShowFavoritesBrowserTooltip(false));
  if (introMark) yield* put(updateShowFavoritesIntroTooltip(false));
  if (budgetingMark || Number(budgetingCount) >= SHOW_BUDGETING_TOOLTIP_TIMES) {
    yield* put(updateShowFavoritesBudgetingTooltip(false));
    yield* setMark(HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP);
  }
}

export const doMarkIntroTooltip = () => setMark(HAS_SHOWN_FAVORITES_INTRO_TOOLTIP);
