import { dayjs } from '#/core/i18n/dayjs';
import { I18n } from '#/core/i18n/I18n';
import type { RootState } from '#/core/state/types';
import { getRegisterProfile } from '#/features/comingIn/register/selectors';
import type { ConsumerAddress } from '../types';

/** The names and the date of birth are those that the profile step accepted last. */
export const getProfileBody = (state: RootState, address: ConsumerAddress) => {
  const { givenNames, surname, otherGivenNames, dob } = getRegisterProfile(state);
  return {
    name: { givenNames, surname, otherGivenNames: otherGivenNames || undefined },
    dob: dob instanceof Date ? dayjs(dob).format('YYYY-MM-DD') : undefined,
    address,
  };
};

export const getNewProfileBody = (state: RootState, address: ConsumerAddress) => {
  const { name, dob } = getProfileBody(state, address);
  const idField = address.countryCode === 'IT' ? 'fiscalCode' : 'nationalId';
  return {
    name,
    dob,
    creditPolicyAgree: false,
    address,
    preferredLocale: I18n.currentLocale(),
    nationality: address.countryCode,
    [idField]: getRegisterProfile(state).nationalId,
  };
};
