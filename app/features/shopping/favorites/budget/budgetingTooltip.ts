import AsyncStorage from '@react-native-async-storage/async-storage';

import { SHOW_BUDGETING_TOOLTIP_TIMES } from '#/core/constants/limits';
import {
  HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP,
  HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES,
} from '#/core/constants/storageKeys';
import { captureException } from '#/platform/measuring/crashReporting';
import { updateShowFavoritesBudgetingTooltip } from '../actions';
import type { Send } from '../wishlists/untilConsumerChanges';

/** The wishlist has slid away by then. */
const REARM_DELAY = 500;

const updateTooltipShownTimes = async () => {
  const stored = await AsyncStorage.getItem(HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES);
  const count = (Number(stored) || 0) + 1;
  await (count >= SHOW_BUDGETING_TOOLTIP_TIMES
    ? AsyncStorage.setItem(HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP, 'true')
    : AsyncStorage.setItem(HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES, String(count)));
};

export const dismissBudgetingTooltip = (dispatch: Send) => {
  dispatch(updateShowFavoritesBudgetingTooltip(false));
  updateTooltipShownTimes().catch(captureException);
};

/** Has the next wishlist show the tooltip again, until it was dismissed often enough. */
export const rearmBudgetingTooltip = (dispatch: Send) => {
  AsyncStorage.getItem(HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP).then(mark => {
    if (!mark) setTimeout(() => dispatch(updateShowFavoritesBudgetingTooltip(true)), REARM_DELAY);
  }, captureException);
};
