/*
 * Defines the calls for checking a consumer's identity by profile, licence, Medicare card,
 * passport, biometrics or national id number. The document calls turn form values into request
 * bodies, passing dates through convertShortToIso, while the biometric checks and the national id
 * send the object they are given.
 */
import type { CountryCode } from '../../constants/regions';
import { convertShortToIso } from '../../i18n/dateFormatter';
import { core, get, post } from './call';

/** Dates come from forms, as "DD/MM/YYYY". */
interface Licence {
  givenNames?: string;
  otherGivenNames?: string;
  surname?: string;
  stateCode?: string;
  dob?: string;
  licenceNumber?: string;
  /**
   * Sent only by doCreateLicenceIdentityWithDlCardNumber; licenceBody leaves it out.
   */
  dlCardNumber?: string;
  versionNumber?: string;
  nzPolicyV2Applied?: boolean;
}

/**
 * The body starts as a copy of these fields, and the converted dates and the upper-case colour
 * then overwrite it, so the spread has to come first. A colour of "green" goes out as "GREEN", and
 * a missing one stays undefined.
 */
interface Medicare {
  dob?: string;
  expiryDate?: string;
  colour?: string;
}

/**
 * The number is sent as both passportNumber and number. An empty or missing expiryDate is passed
 * on as it is, without conversion.
 */
interface Passport {
  passportNumber?: string;
  dob?: string;
  expiryDate?: string;
}

/**
 * Shared by both licence calls, so a change here reaches both. It names each field instead of
 * spreading: stateCode becomes state, a missing versionNumber becomes an empty string, and a
 * missing nzPolicyV2Applied becomes false.
 */
const licenceBody = (licence: Licence, countryCode: CountryCode) => ({
  name: {
    givenNames: licence.givenNames,
    otherGivenNames: licence.otherGivenNames,
    surname: licence.surname,
  },
  state: licence.stateCode,
  dob: convertShortToIso(licence.dob),
  licenceNumber: licence.licenceNumber,
  versionNumber: licence.versionNumber || '',
  countryCode,
  nzPolicyV2Applied: Boolean(licence.nzPolicyV2Applied),
});

/**
 * In doVerifyConsumerProfile the flag is sent only when true: true gives a body with
 * nzPolicyV2Applied, while false or nothing gives no body, unlike the licence calls, which state
 * false.
 */
export const identityEndpoints = {
  doFetchConsumerIdentities: core(() => get('consumers/identities')),
  doFetchPassportCountries: core(() => get('consumers/identities/passport/countries')),
  doVerifyConsumerProfile: core((nzPolicyV2Applied?: boolean) =>
    post('consumers/identities/profile', nzPolicyV2Applied ? { nzPolicyV2Applied } : undefined),
  ),
  doVerifyCreditHeader: core(() => post('consumers/identities/profile-credit-header')),
  doCreateLicenceIdentity: core((licence: Licence, countryCode: CountryCode) =>
    post('consumers/identities/drivers-licence', licenceBody(licence, countryCode)),
  ),
  doCreateLicenceIdentityWithDlCardNumber: core((licence: Licence, countryCode: CountryCode) =>
    post('consumers/identities/drivers-licence', {
      ...licenceBody(licence, countryCode),
      dlCardNumber: licence.dlCardNumber,
    }),
  ),
  doCreateMedicareIdentity: core((medicare: Medicare) =>
    post('consumers/identities/medicare', {
      ...medicare,
      dob: convertShortToIso(medicare.dob),
      expiryDate: convertShortToIso(medicare.expiryDate),
      colour: medicare.colour?.toUpperCase(),
    }),
  ),
  doCreatePassportIdentity: core((passport: Passport) =>
    post('consumers/identities/passport', {
      ...passport,
      number: passport.passportNumber,
      dob: convertShortToIso(passport.dob),
      expiryDate: passport.expiryDate
        ? convertShortToIso(passport.expiryDate)
        : passport.expiryDate,
    }),
  ),
  doFetchSdkTokenRequest: core(() => post('consumers/identities/biometric/applicants')),
  doSubmitCheckRequest: core((check: object) =>
    post('consumers/identities/biometric/checks', check),
  ),
  verifyIDV: core((identity: object) => post('consumers/identities/national-id-number', identity)),
};
