/*
 * Turns the consumer's profile and the purchase into the flat map of strings sent with an offer
 * request. The birth date itself is not included, just whether the legal age is reached.
 */
import { environment } from '#/core/config/environment';
import { dayjs } from '#/core/i18n/dayjs';
import type { RootState } from '#/core/state/types';
import { getCountryCode, getEmail, getProfile } from '#/features/account/consumer/selectors';
import type { PostCheckoutPurchase } from './types';

/** The offer service keeps offers of alcohol from who is younger. */
const LEGAL_AGE: Partial<Record<string, number>> = { US: 21, GB: 18 };

/**
 * Counts whole years: someone born on 10 May 2004 is still 20 on 9 May 2025 and 21 a day later.
 * Text must match DD/MM/YYYY strictly, and a missing or unreadable date counts as not reached.
 */
const hasReached = (age: number, dob: Date | string | undefined) => {
  if (!dob) return false;
  const birthday = typeof dob === 'string' ? dayjs(dob, 'DD/MM/YYYY', true) : dayjs(dob);
  return birthday.isValid() && dayjs().diff(birthday, 'year') >= age;
};

/** All that the offer service learns of the consumer. */
export const getOfferAttributes = (
  state: RootState,
  { merchantId, context }: Pick<PostCheckoutPurchase, 'merchantId' | 'context'>,
): Record<string, string> => {
  const profile = getProfile(state);
  // Undefined for a country without an entry, and then the MLDA key is left out instead of being
  // sent as 'false'.
  const legalAge = LEGAL_AGE[getCountryCode(state)];
  return {
    email: getEmail(state) ?? '',
    firstname: profile?.name?.givenNames ?? '',
    ...(merchantId ? { merchantId: String(merchantId) } : undefined),
    sandbox: String(environment.isDev),
    experience: context,
    ...(legalAge ? { MLDA: String(hasReached(legalAge, profile?.dob)) } : undefined),
  };
};
