import type { CountryCode, Region } from '#/core/constants/regions';
import type { AccountStatus } from './constants';

export type PreferredPaymentMethod =
  | 'CREDIT_CARD'
  | 'APPLE_PAY'
  | 'ACH_BANK_ACCOUNT'
  | 'TINDLE_PAY';

export interface ConsumerAddress {
  line1?: string | null;
  line2?: string | null;
  suburb?: string | null;
  state?: string | null;
  postcode?: string | null;
  countryCode?: CountryCode | null;
}

export interface ConsumerNames {
  givenNames?: string;
  otherGivenNames?: string;
  surname?: string;
}

/** As held: a consumer without a profile has an empty one. */
export interface ConsumerProfile {
  name?: ConsumerNames;
  dob?: Date;
  address?: ConsumerAddress;
}

/** As the back-end sends it: the date of birth is still text. */
export interface ConsumerProfileRecord extends Omit<ConsumerProfile, 'dob'> {
  dob?: string;
}

export interface FrozenStatus {
  accountFrozen: boolean | null;
  selfExclusion: boolean | null;
  selfExclusionReason: string | null;
}

interface FrequentFlyerRecord {
  memberId: string;
  surname: string;
  linkedAt?: string;
}

export interface ConsumerRecord {
  id: string;
  email: string;
  mobileNumber: string;
  profileConfirmed: boolean;
  profile?: ConsumerProfileRecord | null;
  countryCode: CountryCode;
  preferredPaymentMethod: PreferredPaymentMethod;
  posCardEligible: boolean;
  accountStatus: AccountStatus;
  posBarcodeEligible?: boolean | null;
  orderHistoryPresent: boolean;
  frozenStatus: FrozenStatus;
  qantasFrequentFlyer?: FrequentFlyerRecord | null;
}

export interface DeactivationEligibility {
  eligible: boolean | null;
  nonZeroBalanceOrders: boolean | null;
  pendingOrders: boolean | null;
}

export interface HeldError {
  errorKey: string | null;
  errorMessage: string | null;
}

/** The calls that the communication preferences come from. */
export type PreferenceSource = 'channels' | 'inbox' | 'ads';

export interface MarketingSubscription extends Partial<HeldError> {
  emailOptin: boolean;
  pushNotificationOptin: boolean;
  inboxOptin: boolean;
  personalizedAdsOptin: boolean;
}

export type SubscriptionStatus = 'SUBSCRIBED' | 'UNSUBSCRIBED' | 'UNDECIDED';

export interface SubscriptionsAnswer {
  status?: SubscriptionStatus;
  email?: SubscriptionStatus;
  pushNotification?: SubscriptionStatus;
}

export interface InboxPreferenceAnswer {
  optIn: boolean;
}

export interface PersonalizedAdsAnswer {
  personalizedAds: SubscriptionStatus;
}

/** One merchant, where the coupon is for no other. The back-end may send an empty record for none. */
interface CouponMerchant {
  id?: number;
  name?: string;
  /** May lack its scheme. */
  logoUrl?: string | null;
}

export interface PromoWalletCoupon {
  country: string;
  /** A percentage, unless the type is "AMOUNT". */
  discount: { type: string; discount: number | string };
  conditions: {
    minimumOrderAmount: number | string;
    allowedMerchant?: CouponMerchant | null;
    /** "ONLINE", and another for stores. */
    allowedChannels: string[];
  };
  /** Both in seconds. */
  startTime?: number;
  endTime?: number;
  /** These two may hold HTML, and a link. */
  termsAndConditions?: string | null;
  termsAndConditionsLink?: string | null;
  campaignGroups?: string[];
  /** Of the loyalty program. */
  nuvra?: boolean;
  values?: unknown;
}

export interface PromoWalletAnswer {
  coupons: PromoWalletCoupon[];
}

export interface PromoWallet extends Partial<HeldError> {
  viewedInSession: boolean;
  isFetching: boolean;
  coupons: PromoWalletCoupon[] | null;
}

export interface ConsumerSession {
  id: string;
  type: string;
  device: string;
  location?: string;
  browser: string;
  lastLoginAt: string;
}

export interface ConsumerTag {
  key: string;
  value: string;
}

/** A tag is read as key and value, but written as name and data. */
export interface ConsumerTagPayload {
  name: string;
  data: string;
}

export interface DeliveryAddress {
  id: number | string;
  name: string;
  phoneNumber: string;
  preferred: boolean;
  address1?: string | null;
  address2?: string | null;
  suburb?: string | null;
  state?: string | null;
  postcode?: string | null;
  countryCode?: CountryCode | null;
}

export interface DeliveryAddressDraft {
  name: string;
  phoneNumber: string;
  preferred: boolean;
  address: ConsumerAddress;
}

export type VerificationStep =
  | 'ChangeEmail-VerifySms'
  | 'ChangeEmail-ResendSms'
  | 'ChangeEmail-SetNewEmail'
  | 'ChangeEmail-VerifyNewEmail'
  | 'ChangeMobile-VerifyEmail'
  | 'ChangeMobile-ResendEmail'
  | 'ChangeMobile-SetNewMobile'
  | 'ChangeMobile-VerifyNewMobile';

/** A change of e-mail or mobile number that was begun. */
export interface VerificationWorkflow {
  id: string;
}

export interface ConsumerState extends HeldError {
  accountStatus: AccountStatus | null;
  id: string | null;
  profile: ConsumerProfile | null;
  profileConfirmed: boolean;
  email: string | null;
  mobileNumber: string | null;
  isFetching: boolean;
  isPosting: boolean;
  countryCode: CountryCode | null;
  region: Region | null;
  newEmail: string | null;
  newMobile: string | null;
  workflowId: string | null;
  verificationCode: string | null;
  verificationStep: VerificationStep | null;
  updateFinished: boolean;
  isSubscribed: boolean;
  /** Before the flips that the back-end has yet to answer: there may be several to one request. */
  wasSubscribed?: boolean;
  marketingSubscription: MarketingSubscription;
  /** Their last load failed. */
  unloadedPreferences: PreferenceSource[];
  preferredPaymentMethod: PreferredPaymentMethod;
  lumoraCardEligible: boolean;
  sessions: ConsumerSession[];
  orderHistoryPresent: boolean;
  isBarcodeEligible: boolean;
  deliveryAddresses: DeliveryAddress[];
  promoWallet: PromoWallet;
  frozenStatus: FrozenStatus;
  deactivationEligibility: DeactivationEligibility;
  /** Survives the clearing of errors that follows every navigation. */
  persistedError: HeldError;
  tags: { data: ConsumerTag[] | null; error: unknown };
}
