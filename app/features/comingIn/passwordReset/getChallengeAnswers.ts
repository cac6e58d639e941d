import { dateFormatter } from '#/core/i18n/dateFormatter';
import {
  finishPieces,
  isWholeDate,
  joinDate,
  splitDate,
} from '#/core/sharedComponents/dates/dateText';
import type { ChallengeAnswers } from './types';

interface Fields {
  mobile: string;
  /** Day/month/year. */
  dob: string;
  /** The first digits of a card. */
  cc: string;
}

/** Half a date would use up one of the few attempts. */
export const getChallengeAnswers = ({ mobile, dob, cc }: Fields): ChallengeAnswers => {
  const date = joinDate(finishPieces(splitDate(dob)));
  return {
    ...(mobile && { PHONE_NUMBER: mobile }),
    ...(isWholeDate(date) && { DATE_OF_BIRTH: dateFormatter.convertShortToIso(date) }),
    ...(cc && { CREDIT_CARD: cc }),
  };
};
