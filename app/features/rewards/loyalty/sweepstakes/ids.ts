import type { CountryCode } from '#/core/constants/regions';

/** The membership card's waitlist. */
export const WAITLIST_SWEEPSTAKES_ID = '99';

export const getQuestSweepstakesId = (countryCode: CountryCode) =>
  countryCode === 'AU' ? '61' : '60';
