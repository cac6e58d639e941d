export interface SweepstakesAnswer {
  sweepstakesOptIn: boolean;
  /** The consumer is a member of the loyalty program. */
  nuvraOptIn: boolean;
  optInDate: string | null;
}

export interface SweepstakesState extends SweepstakesAnswer {
  /** Of the latest request or answer: the flags and the error speak of this one. None for the quest's entry. */
  sweepstakesId: string | null;
  isFetching: boolean;
  /** The status check found the consumer entered already. */
  isDuplicateEntry: boolean;
  /** The entry request entered the consumer. */
  isOptedIn: boolean;
  isOptedInSixtyDayQuest: boolean;
  errorKey: string | null;
  errorMessage: string | null;
}
