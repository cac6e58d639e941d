import type { ConsumerProfile } from '../../consumer/types';
import { dateFormatter } from '../../i18n/dateFormatter';

/** As a form holds them: all texts. */
export const detailsOfProfile = (profile?: ConsumerProfile | null) => ({
  givenNames: profile?.name?.givenNames ?? '',
  otherGivenNames: profile?.name?.otherGivenNames ?? '',
  surname: profile?.name?.surname ?? '',
  dob: dateFormatter.convertUnixToShort(profile?.dob),
});
