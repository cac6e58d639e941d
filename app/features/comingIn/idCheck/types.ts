export interface ValidationResult {
  isValid: boolean;
  /** The rule in words. It may come with a valid value too, and is shown only for an invalid one. */
  description?: string;
}

/** Why a check runs. */
export type IdCheckWorkflow =
  | 'POST_LOGIN'
  | 'POST_REGISTER'
  | 'PROFILE'
  | 'FAILED_PREAPPROVAL'
  | 'PRE_BARCODE_CREATION'
  | 'PRE_ADD_CARD_TO_WALLET';

export type IdentityCheckStatus =
  | 'VERIFIED'
  | 'PARTIAL_VERIFIED'
  | 'NOT_VERIFIED'
  | 'FAILED'
  | 'NOT_REQUIRED';

/** The back-end has more values than those that the app tells apart. */
type OpenSet<Known extends string> = Known | (string & {});

type BiometricStatus = OpenSet<'NOT_STARTED' | 'CHECK_SUBMITTED'>;

type VerificationStatus = OpenSet<'VERIFIED' | 'REJECTED'>;

interface IdentityDocument {
  type: OpenSet<'PROFILE' | 'DRIVERS_LICENCE' | 'MEDICARE' | 'PASSPORT'>;
  status: VerificationStatus;
}

export type DocumentKind = 'driverLicence' | 'medicare' | 'passport';

export type AcceptedKind = DocumentKind | 'profile';

interface IdentityCheckMetadata {
  shouldPerformCreditHeaderCheck: boolean;
  numberOfProfileCheckAttemptsLeft: number;
}

export interface IdentitiesAnswer {
  identityCheckStatus: IdentityCheckStatus;
  identityDocuments?: IdentityDocument[] | null;
  identityCheckMetadata?: IdentityCheckMetadata | null;
  creditHeaderCheckEnabled?: boolean;
  biometricCheckEnabled?: boolean;
  biometricCheckProgress?: BiometricStatus | null;
  nzPolicyV2Enabled?: boolean | null;
  usInStoreIDStatus?: OpenSet<'VERIFIED' | 'NOT_VERIFIED'> | null;
}

export interface VerificationAnswer {
  status: VerificationStatus;
}

export interface CreditHeaderAnswer extends VerificationAnswer {
  rejectedCreditBureaus?: string[] | null;
}

export interface ApplicantAnswer {
  applicantId: string;
  sdkToken: string;
}

/** The name of each country by its code. */
export type PassportCountries = Record<string, string>;

/** What the three documents have in common. Their dates are "DD/MM/YYYY". */
interface TypedDocument {
  dob?: string;
  creditPolicyAgree?: boolean;
}

export interface HolderNames {
  givenNames?: string;
  otherGivenNames?: string;
  surname?: string;
}

export interface DriverLicence extends TypedDocument, HolderNames {
  stateCode?: string;
  licenceNumber?: string;
  /** In the Australian states that have one. */
  dlCardNumber?: string;
  /** In New Zealand. */
  versionNumber?: string;
  nzPolicyV2Applied?: boolean;
}

export interface MedicareIdentity extends TypedDocument {
  medicareNumber?: string;
  referenceNumber?: string;
  /** In full, as on the card. */
  name?: string;
  expiryDate?: string;
  colour?: string;
}

export interface PassportIdentity extends TypedDocument, HolderNames {
  passportNumber?: string;
  expiryDate?: string;
  /** The country of issue. */
  countryCode?: string;
  nzPolicyV2Applied?: boolean;
}

export interface IdCheckState {
  isFetching: boolean;
  /** Stays on after a document's or the profile's answer, until the identities are in again. */
  isPosting: boolean;
  identityCheckStatus: IdentityCheckStatus | null;
  identityDocuments: IdentityDocument[] | null;
  currentWorkflow: IdCheckWorkflow | null;
  /** Outlives its workflow. */
  lastWorkflow: IdCheckWorkflow | null;
  errorMessage: string | null;
  errorKey?: string;
  hasPassedIdCheckInCurrentSession: boolean;
  passportCountries: PassportCountries | null;
  passportCountryCode: string;
  softIdCheckAvailable: boolean | null;
  softIdCheckRemaining: boolean | null;
  biometricStatus: BiometricStatus | null;
  biometricEnabled: boolean;
  /** The empty text marks a submit that failed. */
  sdkToken: string | null;
  applicantId: string | null;
  creditHeaderCheckEnabled: boolean;
  identityCheckMetadata: IdentityCheckMetadata | null;
  rejectedBureaus: string[] | null;
  nzPolicyV2Enabled: boolean;
  usInStoreIDStatus: NonNullable<IdentitiesAnswer['usInStoreIDStatus']> | null;
}
