import type { CountryCode } from '#/core/constants/regions';
import { getCurrencySymbol } from '#/core/i18n/money';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import {
  getIsSixtyDayQuestEnabled,
  getLoyaltyStatusCreationDate,
  getSixtyDayQuestLastEntryDate,
  getSixtyDayQuestStartDate,
} from '../selectors';
import { getIsOptedInSixtyDayQuest, getSweepsOptInDate } from '../sweepstakes/selectors';
import { getAchievementsList } from './achievements';
import {
  getHasNotifyByDatePassed,
  getHasQuestEndDatePassed,
  getIsUserEligibleForQuest,
  getQuestEndDate,
  getQuestTimeLeftText,
} from './dates';
import { getCompletedAchievementCount, getQuestComplete } from './selectors';

/** Where a consumer stands in their first sixty days. */
export const useQuest = (country: CountryCode) => {
  const start = useAppSelector(getLoyaltyStatusCreationDate);
  const firstDay = useAppSelector(getSixtyDayQuestStartDate);
  const lastDay = useAppSelector(getSixtyDayQuestLastEntryDate);
  const entryDate = useAppSelector(getSweepsOptInDate);
  const isComplete = useAppSelector(getQuestComplete);
  const end = getQuestEndDate(start);
  return {
    isEnabled: useAppSelector(getIsSixtyDayQuestEnabled),
    isEligible: getIsUserEligibleForQuest(start, firstDay, lastDay),
    hasEntered: useAppSelector(getIsOptedInSixtyDayQuest),
    /** The winners have been told. */
    isOver: getHasNotifyByDatePassed(entryDate),
    end,
    hasEnded: getHasQuestEndDatePassed(end),
    timeLeft: getQuestTimeLeftText(start),
    isComplete,
    completed: useAppSelector(getCompletedAchievementCount),
    total: getAchievementsList(country).length,
    currency: getCurrencySymbol(country),
    barColor: isComplete ? palette.primary : palette.accessory2,
  };
};

export type Quest = ReturnType<typeof useQuest>;
