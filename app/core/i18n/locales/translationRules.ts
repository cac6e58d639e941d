/** Ids that only the regional English tables hold. Screens read them for the consumers of those countries. */
export const REGIONAL_IDS = [
  'POS.card.addToWallet.directToWallet.termsAndConditions',
  'POS.card.lumoraCard.educationCardInStore.termsLinkText',
  'POS.card.lumoraCard.educationCardInStore.termsText',
  'POS.card.lumoraCard.paymentSuccess.tAndCs',
  'POS.card.lumoraCard.paymentSuccess.tAndCsPpaDoc',
  'POS.card.lumoraCard.pinNativeContainer.termsAndConditions',
  'cashback.howItWorks.receive.p1',
  'cashback.offerDetail.cumulativeVisit',
  'cashback.offerDetail.description',
  'cashback.offerDetail.inStoreOnly',
  'cashback.offerDetail.maximumReward',
  'cashback.offerDetail.merchantTermsAndConditions',
  'cashback.offerDetail.multiVisit',
  'cashback.optIn.modal.termsAndConditions',
  'cashback.optIn.modal.termsAndConditionsTitle',
  'cashback.optOut.bottomSheet.longDescription',
  'cashback.optOut.confirmed.description',
  'cashback.optOut.confirmed.longDescription',
  'cashback.settings.optedInDescription',
  'consumer.promoWallet.linkInStoreOffer',
  'consumer.promoWallet.nolinkInStoreOffer',
  'consumer.promoWallet.termsAndConditionsInStoreOffer',
  'consumer.reducer.consumer/CREATE_PROFILE_FAILURE.postcode_invalid_US',
  'consumer.reducer.consumer/CREATE_PROFILE_FAILURE.postcode_invalid_US_territory',
  'consumer.reducer.consumer/UPDATE_CONSUMER_ADDRESS_FAILURE.postcode_invalid_US',
  'consumer.reducer.consumer/UPDATE_CONSUMER_ADDRESS_FAILURE.postcode_invalid_US_territory',
  'idv.idvError.membership.cta',
  'loyaltyV2.gpc.howItWorks.fifth',
  'loyaltyV2.gpc.howItWorks.fourth',
  'lumoraCard.howItWorks.termsAndConditions',
  'lumoraCard.howItWorks.where.p3-active-member',
  'membership.cancellation.lockout',
  'membership.confirmPurchase.termsAndConditions',
  'membership.confirmation.termsAndConditions',
  'membership.signUp.faqs.answer1',
  'membership.signUp.faqs.answer2',
  'membership.signUp.faqs.answer3',
  'myLumora.unregulatedCreditNote',
  'orders.partialPayment',
  'referralToFriendV2.unregulatedCreditNoteHtml',
  'referralToFriendV2.unregulatedCreditNotePlain',
];

/** Values that only regional English texts take. */
export const REGIONAL_VALUES = [
  'accountDisclosureLink',
  'buttonName',
  'cancelledDate',
  'cardAgreementLink',
  'installmentAgreement',
  'minimumVisits',
  'optedIn',
  'paymentAuthorisationLink',
  'paymentAuthorization',
  'reeligibleDate',
  'startDate',
];

/** Ids and groups that the code reads and no consumer of another language meets, each with its reason. */
export const NEVER_TRANSLATED = [
  // Only addresses in the United States have them.
  'statesNamesByCode.US',
  // Only Australia and New Zealand ask for the numbers of documents.
  'helper.validationHelper.validAusLicence',
  'helper.validationHelper.validAusLicenceCardNumber',
  'helper.validationHelper.validNZLicence',
  'helper.validationHelper.validNZLicenceVersion',
  'helper.validationHelper.validationDescription',
  // Only Australia, New Zealand and the United Kingdom have this check.
  'idCheck',
  // The verification by the last four digits is for the United States.
  'idv',
  // Only the United States and Australia have the membership card.
  'membership',
  'POS.card.addCardForMembershipError',
  // The quest is for Australia, New Zealand, the United Kingdom and the United States.
  'loyaltyV2.firstSixtyDays',
  // Only members in the United States read these.
  'POS.card.inStore.disclaimer',
  'lumoraCard.howItWorks.disputes',
  // The frequent-flyer program is Australia's.
  'consumer.flight',
];

/** How far a translated table may differ from the English one. An entry names an id, or a group with all below it. */
interface TranslationRules {
  /** Top-level groups that the table must hold whole. */
  owed: 'all' | string[];
  /** What it may leave to its fallbacks all the same. */
  optional?: string[];
  /** What it must leave to its fallbacks. */
  absent?: string[];
  /** Ids that no English table holds. */
  own?: string[];
  /** Texts that may be blank where the English ones aren't. */
  blank?: string[];
  /** Texts that may leave out a value. */
  fewerValues?: string[];
}

const FIRST_GROUPS = [
  'appName',
  'repayment',
  'authorise',
  'emptyList',
  'errors',
  'hiw',
  'launch',
  'address',
  'auth',
  'categories',
  'linkedAccounts',
  'locations',
  'purchaseAgreement',
  'orders',
];

export const TRANSLATION_RULES: Record<string, TranslationRules> = {
  fr: {
    owed: FIRST_GROUPS,
    own: [
      'orders.ordersManagement.tabTitle3',
      'orders.recurringPaymentsDetails.contactMerchantToCancelNotice',
      'POS.card.addCardSuccess.footerText',
      'POS.card.addCardSuccess.footerTextExperiment',
    ],
    blank: ['launch.taglines.1.2'],
  },
  'fr-CA': {
    owed: FIRST_GROUPS,
    absent: [
      // Only the United Kingdom shows it.
      'launch.taglines.onboardingTaC',
      // Recurring payments aren't offered in Canada.
      'orders.recurringPaymentsDetails.previousOrdersHeader',
    ],
    own: [
      'orders.ordersManagement.tabTitle3',
      'orders.recurringPaymentsDetails.previousPaymentsHeader',
    ],
    blank: ['launch.taglines.1.2'],
  },
  it: {
    owed: FIRST_GROUPS,
    own: [
      'orders.ordersManagement.tabTitle3',
      'orders.recurringPaymentsDetails.contactMerchantToCancelNotice',
      'orders.errorMessage.noOrders',
      'orders.errorMessage.cancelBtn',
      'orders.errorMessage.cancelBottomSheet',
      'orders.errorMessage.cancelToast',
    ],
    blank: ['launch.taglines.1.2'],
  },
  es: {
    owed: 'all',
    absent: [
      'statesNamesByCode.US',
      'idv',
      'loyaltyV2.firstSixtyDays',
      'membership.confirmPurchase.subtitle',
      'membership.management.disclaimer',
      'membership.upgrade.disclaimer',
      'membership.welcome.disclaimer',
      'membership.billingPending.disclaimer',
      'POS.card.inStore.disclaimer',
      'idCheck.auCreditHeader.hardIdFooterDriverLicense1',
      'lumoraCard.howItWorks.termsAndConditions',
      'myLumora.unregulatedCreditNote',
      'POS.card.lumoraCard.educationCardInStore.termsLinkText',
      'POS.card.lumoraCard.educationCardInStore.termsText',
      'POS.card.lumoraCard.pinNativeContainer.termsAndConditions',
      'referralToFriendV2.unregulatedCreditNoteHtml',
      'referralToFriendV2.unregulatedCreditNotePlain',
    ],
    blank: ['launch.taglines.1.2', 'cashback.howItWorks'],
    fewerValues: [
      'loyaltyV2.gpc.terms',
      'loyaltyV2.gpc.howItWorks.first',
      'ghostCard.browser.toast.updateAmount',
      'ghostCard.browser.optionUpdateAmount',
      'membership.confirmation.description',
      'membership.cancellation.benefit1',
      'cashback.redeemPromotion.promoDescription',
    ],
  },
};
