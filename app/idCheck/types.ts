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
