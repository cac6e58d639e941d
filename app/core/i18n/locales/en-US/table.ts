import type { LocaleTable } from '../LocaleTable';

export const table: LocaleTable = {
  repayment: 'installment',
  authorise: 'authorize',
  launch: {
    taglines: {
      2: 'Add favorites and create wishlists',
    },
  },
  orders: {
    reportProblem: {
      alibabaBody1: 'Alibaba handles problems with its orders directly. To make an inquiry, visit ',
      customDecline: 'Please contact {{merchantName}} directly about your inquiry',
    },
    refunds: {
      orphan: {
        refund: {
          subtitle:
            'You have a few incomplete refund requests on your account. Select the one you want to finalize.',
        },
        success: {
          intro: 'Thanks for finalizing the refund for your {{orderName}} order.',
        },
      },
    },
    partialPayment:
      "Want to make an early payment on your order?\nWe'll apply the amount to the next installment on the order - easy.",
    orderDetails: {
      ppaAgreement: {
        header: 'Installment Agreement',
        installment_agreement: 'View Installment Agreement',
        fetchError: "Sorry, we couldn't retrieve your installment agreement.",
      },
    },
    orderHeader: {
      infoTip:
        'This is your pay in 4 pre-approved to spend amount. It goes up as you pay off your orders.',
    },
  },
  myLumora: {
    payin4AvailableToSpend: 'Pay in 4 Pre-approved to spend',
    availableToSpend: 'Pre-approved to spend',
  },
  creditLimit: {
    disclaimer: {
      payin4Title: 'Pay in 4 Pre-approved to spend',
      title: 'Pre-approved to spend',
      text: "This is the estimated amount you can spend with your account, including any potential tips that you may add to your purchase if tipping is available. It isn't guaranteed, and some retailers may set their own limits.",
      howReasonDescription:
        'We take a few factors into consideration when determining your pre-approved to spend amount:',
      payin4HowReasonDescription:
        'We take a few factors into consideration when determining your pay in 4 pre-approved to spend amount:',
    },
  },
  POS: {
    card: {
      lumoraCard: {
        setupComplete: {
          phone: {
            title: 'Your Card is ready to use!',
          },
        },
        educationCardBenefits: {
          personalisedRecommendations: 'Get personalized recommendations',
        },
        availToSpend: {
          text: 'Pre-approved to spend in-store',
          consumerLendingText: 'Pay in 4 pre-approved to spend',
          consumerLendingD2WText: 'Pay in 4 pre-approved, <a>see Agreement</a>',
          directToWalletText: 'Pre-approved, see <a>Agreement</a>',
        },
        paymentAndTerms: {
          tAndCs: {
            lmCard:
              "By clicking “{{buttonText}}”, you agree to the <a href='{{cardAgreementLink}}'>Card Agreement</a> and the <a href='{{paymentAuthorization}}'>Payment Authorization</a>. Each time you tap your phone at a payment terminal to use the {{activeLMCardName}} Card is your electronic signature accepting the <a href='{{installmentAgreement}}'>Installment Agreement</a>. The final purchase amount determines your down payment and other payments, and a fee of up to $8 may apply to a missed payment.",
            crestCard:
              "The {{activeLMCardName}} Card is issued by Sutton Bank, Member FDIC, pursuant to a license from Visa U.S.A. Inc., and the installment plans under the {{appName}} {{membershipName}} Card Program are issued by First Electronic Bank, Member FDIC. By clicking “{{buttonText}}”, you agree to the <a href='{{cardAgreementLink}}'>Card Agreement</a> and the <a href='{{paymentAuthorization}}'>Payment Authorization</a>. Each time you tap your phone at a payment terminal to use the {{activeLMCardName}} Card is your electronic signature accepting the <a href='{{installmentAgreement}}'>Installment Agreement</a>. The final purchase amount determines your down payment and other payments, and a fee of up to $8 may apply to a missed payment.",
          },
        },
        paymentSuccess: {
          tAndCs:
            "We've emailed you a copy of your final payment schedule. Late fees of up to $8 may apply. Check your email for your installment agreement.",
          tAndCsPpaDoc:
            "We've emailed you a copy of your final payment schedule. Late fees of up to $8 may apply. See your <a href='{{termsAndConditionLink}}'>installment agreement</a> for details.",
        },
      },
      addToWallet: {
        directToWallet: {
          termsAndConditions:
            "The {{activeLMCardName}} Card is issued by Sutton Bank, Member FDIC, pursuant to a license from Visa U.S.A. Inc. By clicking “{{buttonName}}”, you agree to the <a href='{{cardAgreementLink}}'>{{appName}} Card Agreement</a> and the <a href='{{paymentAuthorisationLink}}'>Payment Authorization</a>. Each time you tap your phone to use the card is your electronic signature accepting the {{appName}} Installment Agreement of that purchase. A copy is available in the app.",
        },
      },
    },
  },
  cards: {
    applePayPaymentSheetAuth: 'AUTHORIZATION FOR 4 PAYMENTS.',
  },
  consumer: {
    alignPayDay: {
      confirm: {
        description1:
          'Only payments on your future orders will align to this day. This will not apply to active orders or Montiva.',
      },
      drawer: {
        content:
          ' As a Platinum benefit, you can now you select a day of the week (Mon-Fri) to pay all your future orders.  This will not apply to active orders or montiva.',
      },
    },
    profileTab: {
      favs: 'Favorites',
    },
    promoWallet: {
      useBy: 'Use by {{month}} {{date}}, {{year}} {{time}} {{timezone}}',
      dateFormat: '{{month}} {{date}}, {{year}} {{time}} {{timezone}}',
      termsAndConditions:
        "This promotional credit gives {{currency}}{{discount}}{{percentage}} off one{{onlineOrInstore}} {{appName}} order of {{amountCurrency}}{{minimumAmount}}+ and is valid from {{startDate}} to {{endDate}}. {{appName}} applies the credit to your total purchase value, which reduces your four payments equally. It's deducted automatically at checkout and can be redeemed in a single transaction only. It doesn't apply to pre-order items or cross-border transactions. For a subscription, it only applies to the first purchase. {{appName}} may cancel or change this promotion at any time.",
      termsAndConditionsInStoreOffer:
        "Get {{currency}}{{discount}}{{percentage}} off (redemption amount) when you spend {{amountCurrency}}{{minimumAmount}} or more. In-store earnings that you convert into a redemption amount must be spent within 3 months of the conversion. Your {{appName}} account must not be closed or suspended. Single use only. It can't be combined with any other offer, or used for pre-order items, cross-border transactions or non pay-in-4 installment transactions. It must be used in one transaction, isn't transferable, can't be redeemed for cash and isn't refundable.",
      linkInStoreOffer:
        " <a href='{{termsAndConditionsLink}}'>See here</a> for complete {{appName}} in-store offer and in-store earnings terms and conditions.",
      nolinkInStoreOffer:
        ' <a href="https://www.lumora.example/en-US/in-store-offer-terms">See here</a> for complete {{appName}} in-store offer and in-store earnings terms and conditions.',
    },
    reducer: {
      'consumer/UPDATE_CONSUMER_ADDRESS_FAILURE': {
        postcode_invalid_US: 'Please enter a valid zip code.',
        postcode_invalid_US_territory: 'Sorry, {{appName}} is not available in US Territories.',
      },
      'consumer/CREATE_PROFILE_FAILURE': {
        postcode_invalid_US: 'Please enter a valid zip code.',
        postcode_invalid_US_territory: 'Sorry, {{appName}} is not available in US Territories.',
      },
    },
  },
  preApprovals: {
    applePayToolTip: {
      body: 'Change your payment method to use Apple\u00a0Pay for your installments.',
    },
    reducer: {
      errors: {
        PRE_APPROVAL_FLOW_FAILURE: {
          chargeback_pending:
            'For security purposes, we have suspended your account. Please contact the {{appName}} Support team on 855-555-0123 for help to access your account.',
          defaultError: {
            phoneNumber: '855-555-0123',
          },
        },
      },
    },
  },
  inAppBrowser: {
    availableToSpend: {
      text: 'Pre-approved to spend',
      payin4Text: 'Pay in 4 Pre-approved to spend',
    },
  },
  favorites: {
    title: 'Favorites',
    wishlists: {
      defaultProductListName: 'My Favorites',
      favoriteStoreAdded: 'Favorite store added',
      favoriteProductAdded: 'Favorite product added',
      shopFavorites: 'Shop favorites',
      introTooltipCopy:
        'Now you can create lists for your favorite products. Explore them later by tapping on the heart icon above.',
      errors: {
        maxFavoritesReached: 'You have reached the maximum number of favorites.',
        generic: 'It seems you might not be able to favorite a product or store at this time.',
      },
    },
    empty: {
      title: 'No favorites yet',
      subTitleProducts: 'Save your favorite products and find them here later.',
      subTitleStores: 'Save your favorite stores and find them here later.',
    },
    toast: {
      title: 'Favorite added',
      'copy-1': 'Find your favorite later under ',
      'copy-2-bold': 'Favorites',
    },
    browserToast: {
      title: 'Favorite added',
      'copy-1': 'Find your favorite later under ',
      'copy-2-bold': 'Favorites',
    },
    browserTooltip: {
      title: 'Tap the heart on any product to add it to your favorites',
    },
    budgeting: {
      title: 'Plan your budget',
      ctaTitle: 'Plan budget',
      itemsSelected: 'items selected',
    },
    budgetingTooltip: {
      title:
        'Plan a budget for your favorite things by selecting items and exploring possible payment schedules.',
    },
    budgetingPlanModal: {
      title: 'Plan your budget',
      totalAmount: 'Total list amount',
      availableToSpend: 'Available to spend:',
      payin4AvailableToSpend: 'Pay in 4 Available to spend:',
      currentlyOwe: 'You currently owe:',
      possiblePaymentSchedule: 'Possible payment schedule',
      makePayment: 'Make payment',
    },
    error: {
      maxReached: 'You can only favorite {{limit}} products or stores at a time',
      unableToAdd: "Sorry, we couldn't add this to your favorites.\nPlease try again later.",
    },
    labels: {
      heart: 'Favorite',
    },
  },
  membership: {
    signUp: {
      faqs: {
        question1: 'What is the {{appName}} {{membershipName}} Card Program?',
        answer1:
          '<p>With the {{appName}} {{membershipName}} Card Program, you can pay in 4 interest-free installments anywhere you can pay with {{platform}} Pay.</p><p>The {{appName}} {{membershipName}} Card is issued by Sutton Bank, Member FDIC, pursuant to a license from Visa U.S.A. Inc., and the installment plans under the {{appName}} {{membershipName}} Card Program are issued by First Electronic Bank, Member FDIC.</p><p>Visa® is a registered trademark of Visa U.S.A. Inc. All other trademarks and service marks belong to their respective owners.</p>',
        answer2:
          "<p>You can use it at nearly any merchant that accepts {{platform}} Pay, for US purchases only.</p><p>*Certain merchant or product based exclusions apply.</p><p><a href='#'>See where I can use the {{appName}} {{membershipName}} Card</a></p>",
        answer3:
          '<p>Your spend amount is an estimate, not a committed credit line. Each use of the card is evaluated as a new BNPL loan.</p>',
      },
    },
    confirmPurchase: {
      subtitle: '{{appName}} Card Program {{price}}',
      description:
        'Your {{appName}} {{membershipName}} Card Program renews automatically every month. You can cancel anytime. ',
      termsAndConditions:
        "By continuing, you agree to the <a href='{{accountDisclosureLink}}'>Program Opening Disclosure</a>, the <a href='{{cardAgreementLink}}'>Card Agreement</a> and the <a href='{{termsAndConditionsLink}}'>Terms of Service</a>, and to a charge of {{price}} today and every month until you cancel. You can cancel in My {{appName}} before your renewal date. The Program isn't transferable, and renewals aren't refundable. With a free trial, you won't be charged today, but your account only opens once the fee is preauthorized today. The {{appName}} {{membershipName}} Card is issued by Sutton Bank, Member FDIC, pursuant to a license from Visa U.S.A. Inc., and the installment plans under the {{appName}} {{membershipName}} Card Program are issued by First Electronic Bank, Member FDIC.",
      cta: 'Continue application',
    },
    confirmation: {
      cta: 'Submit application',
      termsAndConditions:
        "The {{appName}} {{membershipName}} Card is issued by Sutton Bank, Member FDIC, pursuant to a license from Visa U.S.A. Inc., and the installment plans under the {{appName}} {{membershipName}} Card Program are issued by First Electronic Bank, Member FDIC. By clicking “{{buttonText}}”, you agree to the <a href='{{cardAgreementLink}}'>Card Agreement</a> and the <a href='{{paymentAuthorisationLink}}'>Payment Authorization</a>. Each time you tap your phone to use the card is your electronic signature accepting the {{appName}} {{repayment}} Agreement. A copy is available in the app.",
    },
    management: {
      subTitle:
        'Use the {{appName}} {{membershipName}} Card to tap and pay anywhere {{walletName}} is accepted.',
      statusMessage: {
        active: '{{appName}} {{membershipName}} Card Program renews {{date}} for {{price}}',
        pendingCancellation: '{{appName}} {{membershipName}} Card Program ends {{date}}',
        userCancelled: '{{appName}} {{membershipName}} Card Program is cancelled',
        paymentOverdue:
          'Pay your balance now to keep using the {{appName}} {{membershipName}} Card Program',
      },
    },
    upgrade: {
      button: 'Shop now',
    },
    welcome: {
      button: 'Shop now',
    },
    cancellation: {
      title: 'Are you sure you want to cancel the {{appName}} {{membershipName}} Card Program?',
    },
    cancelled: {
      subTitle:
        'You’ve cancelled your {{appName}} {{membershipName}} Card Program, which will <b>end on {{endDate}}.</b>',
    },
    billingPending: {
      description:
        'Hold tight while we process your {{appName}} {{membershipName}} Card Program payment. This can take up to several seconds...',
    },
  },
  idv: {
    idvConfirmInfo: {
      description:
        'We will assess your eligibility for {{appName}} Card from information you provide',
      descriptionMembership:
        'We will assess your eligibility for {{appName}} {{membershipName}} Card Program from information you provide',
      disclaimer:
        "The {{appName}} {{membershipName}} Card is issued by Sutton Bank, Member FDIC, pursuant to a license from Visa U.S.A. Inc., and the installment plans under the Lumora Crest Card Program are issued by First Electronic Bank, Member FDIC. I have read and agree to the <a href='{{eSignConsentLink}}'>E-Sign Consent</a>, the <a href='{{privacyPolicyLink}}'>{{appName}} Privacy Policy</a>, the <a href='{{firstElectronicBankPrivacyPolicyLink}}'>First Electronic Bank Privacy Policy</a>, the <a href='{{termsOfServiceLink}}'>Terms of Service</a> and the <a href='{{solicitationDisclosureLink}}'>{{appName}} {{membershipName}} Card Program Opening Disclosure</a>. A valid debit or credit card, an accessible credit report and acceptance of the final terms are required. By pressing “{{buttonText}}”, I authorize {{appName}} and First Electronic Bank to obtain my consumer report as stated in the <a href='{{creditReportAuthorisationLink}}'>Credit Report Authorization</a>.",
    },
    idvError: {
      membership: {
        description:
          "You can't continue with the {{appName}} {{membershipName}} Card Program right now. We'll let you know when you can try again.",
      },
    },
  },
  cashback: {
    offerDetail: {
      description:
        'Offer automatically applied at checkout. Earnings received in 24-48hrs+ and can be applied to future {{appName}} purchases.',
      inStoreOnly: 'In-store offer',
      maximumReward: 'Earn up to {{amount}} back (per transaction)',
    },
    howItWorks: {
      receive: {
        p1: 'Your earnings will arrive 24-48hrs+ after your transaction.',
      },
    },
    optIn: {
      modal: {
        termsAndConditions: "See <a href='#'>terms and conditions</a> for more information.",
      },
    },
    optOut: {
      bottomSheet: {
        longDescription:
          "If you opt out, you won't receive any more {{appName}} in-store offers and can't earn from any new ones. You'll forfeit any earnings that you haven't redeemed, and they can't be recovered, even if you opt back in.",
      },
      confirmed: {
        description:
          "You won't receive any more {{appName}} in-store offers, and you've forfeited any earnings that you hadn't redeemed.",
        longDescription:
          "You won't receive or be able to earn from any more {{appName}} in-store offers. Any earnings that you hadn't redeemed are forfeited and can't be recovered, even if you opt back in. Amounts you've already redeemed can be used until they expire, as long as your account is active. You can opt back in at any time.",
      },
    },
    settings: {
      optedInDescription:
        "You're currently receiving {{appName}} in-store offers.\n\nIf you opt out, you'll stop receiving them and can't earn from any new ones. You'll forfeit any earnings that you haven't redeemed, and they can't be recovered, even if you opt back in. Amounts you've already redeemed stay available in your account until they expire, as long as it is active.",
      optedOutDescription:
        'Shop in-store offers at participating merchants then apply your earnings to future {{appName}} purchases, online or in-store!',
    },
  },
  dateFormat: {
    numeric: 'MM/DD/YYYY',
    noYear: 'MMMM Do',
    noYearShort: 'MMM Do',
    short: 'MMM DD, YYYY',
    shortNoYear: 'MMM DD',
    long: 'MMMM DD YYYY',
    default: 'MMMM DD, YYYY',
  },
  guest: {
    card: {
      description: 'Shop at your favorite stores near you and pay with the {{appName}} Card.',
    },
    whatIsLumora: {
      description: 'Get up to $1000 to spend on your favorite brands.',
    },
  },
  helpSupport: {
    title: 'Help center',
    cta: 'Help center',
  },
  productCollection: {
    updatedBadge: 'Updated',
  },
};
