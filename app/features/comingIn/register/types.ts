import type { CountryCode } from '#/core/constants/regions';

export interface AccountDetails {
  email: string;
  password: string;
  /** As typed, without the dialling code. */
  mobile: string;
  countryCode: CountryCode;
}

/** As the profile forms hold them. */
export interface ProfileDetails {
  givenNames?: string;
  otherGivenNames?: string;
  surname?: string;
  /** "DD/MM/YYYY". */
  dob?: string;
  nationalId?: string | null;
  /** The details are corrected after an identity check. */
  isUpdating?: boolean;
}

export interface RegisterSlice {
  /** The registration or its SMS code is being sent. */
  isFetching: boolean;
  /** A new SMS code is being asked for. */
  isPosting: boolean;
  /** A text until it is given. */
  dob: string | Date;
  /** The legal text names the credit reporting policy. */
  crpEnabled: boolean;
  /** Of the redesigned flow: 1 account, 2 SMS code, 3 profile. */
  registrationStep: number;
  isSubscribed: boolean;
  nationalId?: string;
  mobile?: string | null;
  registrationId?: string;
  givenNames?: string;
  otherGivenNames?: string;
  surname?: string;
  errorKey?: string | null;
  errorMessage?: string | null;
  successNotice?: string;
}
