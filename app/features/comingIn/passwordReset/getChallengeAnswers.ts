import { dateFormatter } from '#/core/i18n/dateFormatter';
import { isWholeDate } from '#/core/sharedComponents/dates/dateText';
import type { ChallengeAnswers } from './types';

interface Fields {
  mobile: string;
  /** Day/month/year. */
  dob: string;
  /** The first digits of a card. */
  cc: string;
}

/** Half a date would use up one of the few attempts. */
export const getChallengeAnswers = ({ mobile, dob, cc }: Fields): ChallengeAnswers => ({
  ...(mobile && { PHONE_NUMBER: mobile }),
  ...(isWholeDate(dob) && { DATE_OF_BIRTH: dateFormatter.convertShortToIso(dob) }),
  ...(cc && { CREDIT_CARD: cc }),
});
