import { dateFormatter } from '#/core/i18n/dateFormatter';
import type { ConsumerProfile } from '#/features/account/consumer/types';

/** As a form holds them: all texts. */
export const detailsOfProfile = (profile?: ConsumerProfile | null) => ({
  givenNames: profile?.name?.givenNames ?? '',
  otherGivenNames: profile?.name?.otherGivenNames ?? '',
  surname: profile?.name?.surname ?? '',
  dob: dateFormatter.convertUnixToShort(profile?.dob),
});
