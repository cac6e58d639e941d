import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { verifyLicence, verifyMedicare, verifyPassport } from '../actions';
import { getPassportConfig } from '../getPassportConfig';
import { getPassportCountryCode } from '../selectors';
import type { DocumentKind, DriverLicence, MedicareIdentity, PassportIdentity } from '../types';
import { expiryOf } from './medicareCard';

export interface DocumentRecords {
  driverLicence: DriverLicence;
  medicareIdentity: MedicareIdentity;
  passportIdentity: PassportIdentity;
}

const creditPolicyAgree = false;

/** Sends the record of one kind, without what its form no longer shows. */
export const useVerifyDocument = (records: DocumentRecords) => {
  const dispatch = useAppDispatch();
  const countryCode = useAppSelector(getCountryCode);
  const countryOfIssue = useAppSelector(getPassportCountryCode);
  const { driverLicence, medicareIdentity, passportIdentity } = records;

  return (kind: DocumentKind) => {
    if (kind === 'driverLicence') {
      dispatch(verifyLicence({ ...driverLicence, creditPolicyAgree }, countryCode));
    } else if (kind === 'medicare') {
      const expiryDate = expiryOf(medicareIdentity);
      dispatch(verifyMedicare({ ...medicareIdentity, expiryDate, creditPolicyAgree }));
    } else {
      const passport = { ...passportIdentity, countryCode: countryOfIssue, creditPolicyAgree };
      if (!getPassportConfig(countryOfIssue).showExpiryDate) delete passport.expiryDate;
      dispatch(verifyPassport(passport));
    }
  };
};
