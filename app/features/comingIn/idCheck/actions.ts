import type { CountryCode } from '#/core/constants/regions';
import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type {
  ApplicantAnswer,
  CreditHeaderAnswer,
  DriverLicence,
  IdCheckWorkflow,
  IdentitiesAnswer,
  MedicareIdentity,
  PassportCountries,
  PassportIdentity,
  VerificationAnswer,
} from './types';

export const START_ID_CHECK_WORKFLOW = 'idCheck/START_ID_CHECK_WORKFLOW';
export const FINISH_ID_CHECK_WORKFLOW = 'idCheck/FINISH_ID_CHECK_WORKFLOW';
export const CLEAR_LAST_ID_CHECK_WORKFLOW = 'idCheck/CLEAR_LAST_ID_CHECK_WORKFLOW';
export const START_ID_CHECK_FROM_PROFILE = 'idCheck/START_ID_CHECK_FROM_PROFILE';
export const START_ID_CHECK_FROM_FAILED_PREAPPROVAL =
  'idCheck/START_ID_CHECK_FROM_FAILED_PREAPPROVAL';
export const SHOW_ID_CHECK_RESULT_OR_FINISH = 'idCheck/SHOW_ID_CHECK_RESULT_OR_FINISH';
export const SOFT_ID_CHECK_UNAVAILABLE = 'idCheck/SOFT_ID_CHECK_UNAVAILABLE';
export const FETCH_CONSUMER_IDENTITIES_REQUEST = 'idCheck/FETCH_CONSUMER_IDENTITIES_REQUEST';
export const FETCH_CONSUMER_IDENTITIES_SUCCESS = 'idCheck/FETCH_CONSUMER_IDENTITIES_SUCCESS';
export const FETCH_CONSUMER_IDENTITIES_FAILURE = 'idCheck/FETCH_CONSUMER_IDENTITIES_FAILURE';
export const VERIFY_CONSUMER_PROFILE_REQUEST = 'idCheck/VERIFY_CONSUMER_PROFILE_REQUEST';
export const VERIFY_CONSUMER_PROFILE_SUCCESS = 'idCheck/VERIFY_CONSUMER_PROFILE_SUCCESS';
export const VERIFY_CONSUMER_PROFILE_FAILURE = 'idCheck/VERIFY_CONSUMER_PROFILE_FAILURE';
export const CREDIT_HEADER_REQUEST = 'idCheck/CREDIT_HEADER_REQUEST';
export const CREDIT_HEADER_SUCCESS = 'idCheck/CREDIT_HEADER_SUCCESS';
export const CREDIT_HEADER_FAILURE = 'idCheck/CREDIT_HEADER_FAILURE';
export const CREDIT_HEADER_CLEAR = 'idCheck/CREDIT_HEADER_CLEAR';
export const VERIFY_LICENCE_REQUEST = 'idCheck/VERIFY_LICENCE_REQUEST';
export const VERIFY_LICENCE_SUCCESS = 'idCheck/VERIFY_LICENCE_SUCCESS';
export const VERIFY_LICENCE_FAILURE = 'idCheck/VERIFY_LICENCE_FAILURE';
export const VERIFY_MEDICARE_REQUEST = 'idCheck/VERIFY_MEDICARE_REQUEST';
export const VERIFY_MEDICARE_SUCCESS = 'idCheck/VERIFY_MEDICARE_SUCCESS';
export const VERIFY_MEDICARE_FAILURE = 'idCheck/VERIFY_MEDICARE_FAILURE';
export const VERIFY_PASSPORT_REQUEST = 'idCheck/VERIFY_PASSPORT_REQUEST';
export const VERIFY_PASSPORT_SUCCESS = 'idCheck/VERIFY_PASSPORT_SUCCESS';
export const VERIFY_PASSPORT_FAILURE = 'idCheck/VERIFY_PASSPORT_FAILURE';
export const FETCH_PASSPORT_COUNTRIES_REQUEST = 'idCheck/FETCH_PASSPORT_COUNTRIES_REQUEST';
export const FETCH_PASSPORT_COUNTRIES_SUCCESS = 'idCheck/FETCH_PASSPORT_COUNTRIES_SUCCESS';
export const FETCH_PASSPORT_COUNTRIES_FAILURE = 'idCheck/FETCH_PASSPORT_COUNTRIES_FAILURE';
export const SELECT_PASSPORT_COUNTRY_REQUEST = 'idCheck/SELECT_PASSPORT_COUNTRY_REQUEST';
export const SELECT_PASSPORT_COUNTRY_SUCCESS = 'idCheck/SELECT_PASSPORT_COUNTRY_SUCCESS';
export const SELECT_PASSPORT_COUNTRY_FAILURE = 'idCheck/SELECT_PASSPORT_COUNTRY_FAILURE';
export const FETCH_SDK_TOKEN_REQUEST = 'idCheck/FETCH_SDK_TOKEN_REQUEST';
export const FETCH_SDK_TOKEN_SUCCESS = 'idCheck/FETCH_SDK_TOKEN_SUCCESS';
export const FETCH_SDK_TOKEN_FAILURE = 'idCheck/FETCH_SDK_TOKEN_FAILURE';
export const RESET_SDK_TOKEN = 'idCheck/RESET_SDK_TOKEN';
export const SUBMIT_CHECK_REQUEST = 'idCheck/SUBMIT_CHECK_REQUEST';
export const SUBMIT_CHECK_SUCCESS = 'idCheck/SUBMIT_CHECK_SUCCESS';
export const SUBMIT_CHECK_FAILURE = 'idCheck/SUBMIT_CHECK_FAILURE';

/** A document was looked at, whatever the verdict. */
export const ID_SUCCESS_TYPES = [
  VERIFY_LICENCE_SUCCESS,
  VERIFY_MEDICARE_SUCCESS,
  VERIFY_PASSPORT_SUCCESS,
] as const;

declare module '#/core/state/actions' {
  interface ActionFields {
    [START_ID_CHECK_WORKFLOW]: { workflowName: IdCheckWorkflow };
    [FINISH_ID_CHECK_WORKFLOW]: NoFields;
    [CLEAR_LAST_ID_CHECK_WORKFLOW]: NoFields;
    [START_ID_CHECK_FROM_PROFILE]: NoFields;
    [START_ID_CHECK_FROM_FAILED_PREAPPROVAL]: NoFields;
    [SHOW_ID_CHECK_RESULT_OR_FINISH]: NoFields;
    [SOFT_ID_CHECK_UNAVAILABLE]: NoFields;
    [FETCH_CONSUMER_IDENTITIES_REQUEST]: NoFields;
    [FETCH_CONSUMER_IDENTITIES_SUCCESS]: Success<IdentitiesAnswer>;
    [FETCH_CONSUMER_IDENTITIES_FAILURE]: Failure;
    /** With `toHard`, a rejection in Australia leads on to the check by documents. */
    [VERIFY_CONSUMER_PROFILE_REQUEST]: { toHard?: boolean };
    [VERIFY_CONSUMER_PROFILE_SUCCESS]: Success<VerificationAnswer>;
    [VERIFY_CONSUMER_PROFILE_FAILURE]: Failure;
    [CREDIT_HEADER_REQUEST]: NoFields;
    [CREDIT_HEADER_SUCCESS]: Success<CreditHeaderAnswer>;
    [CREDIT_HEADER_FAILURE]: Failure;
    [CREDIT_HEADER_CLEAR]: NoFields;
    [VERIFY_LICENCE_REQUEST]: { driverLicence: DriverLicence; countryCode: CountryCode };
    [VERIFY_LICENCE_SUCCESS]: Success<VerificationAnswer>;
    [VERIFY_LICENCE_FAILURE]: Failure;
    [VERIFY_MEDICARE_REQUEST]: { medicareIdentity: MedicareIdentity };
    [VERIFY_MEDICARE_SUCCESS]: Success<VerificationAnswer>;
    [VERIFY_MEDICARE_FAILURE]: Failure;
    [VERIFY_PASSPORT_REQUEST]: { passportIdentity: PassportIdentity };
    [VERIFY_PASSPORT_SUCCESS]: Success<VerificationAnswer>;
    [VERIFY_PASSPORT_FAILURE]: Failure;
    [FETCH_PASSPORT_COUNTRIES_REQUEST]: NoFields;
    [FETCH_PASSPORT_COUNTRIES_SUCCESS]: Success<PassportCountries | null>;
    [FETCH_PASSPORT_COUNTRIES_FAILURE]: Failure;
    [SELECT_PASSPORT_COUNTRY_REQUEST]: { countryCode: string };
    [SELECT_PASSPORT_COUNTRY_SUCCESS]: { countryCode: string };
    [SELECT_PASSPORT_COUNTRY_FAILURE]: NoFields;
    [FETCH_SDK_TOKEN_REQUEST]: NoFields;
    [FETCH_SDK_TOKEN_SUCCESS]: Success<ApplicantAnswer>;
    [FETCH_SDK_TOKEN_FAILURE]: Failure;
    [RESET_SDK_TOKEN]: NoFields;
    [SUBMIT_CHECK_REQUEST]: { applicantId: string | null };
    [SUBMIT_CHECK_SUCCESS]: Success;
    [SUBMIT_CHECK_FAILURE]: Failure;
  }
}

export const startIdCheckWorkflow = (workflowName: IdCheckWorkflow) =>
  action(START_ID_CHECK_WORKFLOW, { workflowName });

export const finishIdCheckWorkflow = () => action(FINISH_ID_CHECK_WORKFLOW);

export const startIdCheckFromProfile = () => action(START_ID_CHECK_FROM_PROFILE);

export const startIdCheckFromFailedPreApproval = () =>
  action(START_ID_CHECK_FROM_FAILED_PREAPPROVAL);

export const verifyCreditHeader = () => action(CREDIT_HEADER_REQUEST);

export const clearCreditHeader = () => action(CREDIT_HEADER_CLEAR);

/** `countryCode` is the consumer's. */
export const verifyLicence = (driverLicence: DriverLicence, countryCode: CountryCode) =>
  action(VERIFY_LICENCE_REQUEST, { driverLicence, countryCode });

export const verifyMedicare = (medicareIdentity: MedicareIdentity) =>
  action(VERIFY_MEDICARE_REQUEST, { medicareIdentity });

export const verifyPassport = (passportIdentity: PassportIdentity) =>
  action(VERIFY_PASSPORT_REQUEST, { passportIdentity });

export const fetchPassportCountries = () => action(FETCH_PASSPORT_COUNTRIES_REQUEST);

export const selectPassportCountry = (countryCode: string) =>
  action(SELECT_PASSPORT_COUNTRY_REQUEST, { countryCode });
