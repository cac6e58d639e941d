import type { RootState } from '#/core/state/types';

export const getSweepstakesId = (state: RootState) => state.sweepstakes.sweepstakesId;
export const getIsFetching = (state: RootState) => state.sweepstakes.isFetching;
export const getErrorMessage = (state: RootState) => state.sweepstakes.errorMessage;
export const getIsDuplicateEntry = (state: RootState) => state.sweepstakes.isDuplicateEntry;
export const getIsOptedIn = (state: RootState) => state.sweepstakes.isOptedIn;
export const getIsOptedInSixtyDayQuest = (state: RootState) =>
  state.sweepstakes.isOptedInSixtyDayQuest;
export const getSweepsOptInDate = (state: RootState) => state.sweepstakes.optInDate;
