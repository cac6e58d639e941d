/*
 * Describes what the membership calls answer, what the store keeps and what is known of an
 * applicant. Answers that can carry a new status share one base, and the state extends the full
 * status answer, so its fields lie at the top level of the state. Many fields are both optional
 * and nullable, so readers must handle an absent value as well as null.
 */
import type { CountryCode } from '#/core/constants/regions';
import type { MoneyText } from '#/core/i18n/money';
import type { ConsumerNames } from '#/features/account/consumer/types';
import type { MEMBERSHIP_FAILURE_CODES } from './constants';

/**
 * A union of the object's values, not of its keys: constants { A: 'x', B: 'y' } would give 'x' |
 * 'y'.
 */
export type MembershipFailureCode =
  (typeof MEMBERSHIP_FAILURE_CODES)[keyof typeof MEMBERSHIP_FAILURE_CODES];

export interface MembershipBenefit {
  title: string;
  description: string;
  comingSoon?: boolean;
}

export interface MembershipPlan {
  name: string;
  title: string;
  description?: string;
  /** In the back-end's words, for display. */
  price: string;
  priceValue: MoneyText;
  benefits: MembershipBenefit[];
  /**
   * Steers the join button: idv is looked at before creditCheck, and with both false the purchase
   * opens directly.
   */
  requiredSignupSteps: { idv: boolean; creditCheck: boolean };
}

/** What most calls answer. */
export interface StatusChangeAnswer {
  /**
   * The sign-up routing takes null as "not known yet" and fetches the status.
   */
  status?: string | null;
}

export interface MembershipStatusResponse extends StatusChangeAnswer {
  /** Only the first is ever offered. */
  eligiblePlans?: MembershipPlan[];
  enrolledPlan?: MembershipPlan | null;
  nextDueDate?: string | null;
  validUntil?: string | null;
  subscribedOn?: string | null;
  cancelledOn?: string | null;
  reeligibleDate?: string | null;
}

export interface MembershipInvoiceRecord {
  invoiceId: string;
  /** A value of `InvoiceStatus`. */
  status: string;
  datePaid?: string | null;
  dateDue?: string | null;
  billingPeriodStartDate?: string | null;
  billingPeriodEndDate?: string | null;
  amountDueMoney?: MoneyText | null;
  paymentMethod?: { brand: string; truncatedNumber: string } | null;
  pdfUrl: string;
}

export interface CheckoutUrlAnswer extends StatusChangeAnswer {
  /**
   * May be absent or null even when a status comes along, so check it before opening.
   */
  billingCheckoutFormUrl?: string | null;
}

export interface CancellationAnswer extends StatusChangeAnswer {
  validUntil?: string | null;
}

export interface InvoicesAnswer {
  invoices?: MembershipInvoiceRecord[];
}

export interface PageAnswer {
  url?: string | null;
}

export interface MembershipState extends MembershipStatusResponse {
  /**
   * The only required field; the rest may be missing until an answer brings them.
   */
  isInWaitlist: boolean;
  billingCheckoutFormUrl?: string | null;
  invoices?: MembershipInvoiceRecord[];
}

/** Who applies, for the credit check. It must reach no log. */
export interface MembershipApplicantDetails {
  /**
   * The three names share the type of the consumer's surname, so they allow the same missing
   * values as it does.
   */
  name: { [Name in 'givenName' | 'otherGivenName' | 'surname']: ConsumerNames['surname'] };
  address: {
    line1?: string | null;
    /**
     * Unlike the other parts of the address, this must be a string even when there is no second
     * line.
     */
    line2: string;
    suburb?: string | null;
    state?: string | null;
    postCode?: string | null;
  };
  dob: string;
  mobilePhone: string;
  countryCode: CountryCode;
}

/** For the identity verification. */
export interface MembershipIdentityDetails extends MembershipApplicantDetails {
  /**
   * This type carries the applicant's fields as well, so the ban on logging holds for all of it.
   */
  last4Ssn: string;
}
