/*
 * Turns the values of the identity forms into requests and wraps them in core, so each member
 * takes token and region first. Both licence members share one body builder; the Medicare and
 * passport members copy the form and overwrite the fields that need another format. The remaining
 * members send what they are given, or nothing.
 */
import type { CountryCode } from '#/core/constants/regions';
import { convertShortToIso } from '#/core/i18n/dateFormatter';
import type {
  ApplicantAnswer,
  CreditHeaderAnswer,
  DriverLicence,
  IdentitiesAnswer,
  MedicareIdentity,
  PassportCountries,
  PassportIdentity,
  VerificationAnswer,
} from '#/features/comingIn/idCheck/types';
import { core, get, post } from './call';

/**
 * The common part of both licence requests. Fields are picked one by one, so anything else on the
 * licence, such as dlCardNumber, stays behind unless the caller adds it. A missing version number
 * is sent as an empty string and a missing policy flag as false, never as undefined.
 */
const licenceBody = (licence: DriverLicence, countryCode: CountryCode) => ({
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
 * In the Medicare and passport bodies the spread must come first, or the raw form values would
 * replace the converted ones. The passport number goes out twice, as passportNumber and as number.
 * An empty or missing passport expiry skips the conversion and is sent as it is. In the profile
 * check a false policy flag means no body at all, whereas a licence sends the false.
 */
export const identityEndpoints = {
  doFetchConsumerIdentities: core(() => get<IdentitiesAnswer>('consumers/identities')),
  doFetchPassportCountries: core(() =>
    get<PassportCountries | null>('consumers/identities/passport/countries'),
  ),
  doVerifyConsumerProfile: core((nzPolicyV2Applied?: boolean) =>
    post<VerificationAnswer>(
      'consumers/identities/profile',
      nzPolicyV2Applied ? { nzPolicyV2Applied } : undefined,
    ),
  ),
  doVerifyCreditHeader: core(() =>
    post<CreditHeaderAnswer>('consumers/identities/profile-credit-header'),
  ),
  doCreateLicenceIdentity: core((licence: DriverLicence, countryCode: CountryCode) =>
    post<VerificationAnswer>(
      'consumers/identities/drivers-licence',
      licenceBody(licence, countryCode),
    ),
  ),
  doCreateLicenceIdentityWithDlCardNumber: core(
    (licence: DriverLicence, countryCode: CountryCode) =>
      post<VerificationAnswer>('consumers/identities/drivers-licence', {
        ...licenceBody(licence, countryCode),
        dlCardNumber: licence.dlCardNumber,
      }),
  ),
  doCreateMedicareIdentity: core((medicare: MedicareIdentity) =>
    post<VerificationAnswer>('consumers/identities/medicare', {
      ...medicare,
      dob: convertShortToIso(medicare.dob),
      expiryDate: convertShortToIso(medicare.expiryDate),
      colour: medicare.colour?.toUpperCase(),
    }),
  ),
  doCreatePassportIdentity: core((passport: PassportIdentity) =>
    post<VerificationAnswer>('consumers/identities/passport', {
      ...passport,
      number: passport.passportNumber,
      dob: convertShortToIso(passport.dob),
      expiryDate: passport.expiryDate
        ? convertShortToIso(passport.expiryDate)
        : passport.expiryDate,
    }),
  ),
  doFetchSdkTokenRequest: core(() =>
    post<ApplicantAnswer>('consumers/identities/biometric/applicants'),
  ),
  doSubmitCheckRequest: core((check: object) =>
    post('consumers/identities/biometric/checks', check),
  ),
  verifyIDV: core((identity: object) =>
    post<VerificationAnswer>('consumers/identities/national-id-number', identity),
  ),
};
