/*
 * Carries the English text for the whole life of a paid card membership: joining, credit and
 * billing checks, approval, wallet setup, day-to-day management, invoices, cancellation and
 * renewal. The groups mirror the states a membership can be in, so choosing a string mostly means
 * first knowing that state. For billing, billingPending covers the wait, billingTimeout a wait
 * that ran long, and billingError a declined payment, while billingNotification reports the result
 * later. Wording often also depends on whether the user already has the basic card, as in
 * confirmation.description and ineligibleForCrestCard. Brand, wallet and date details come in
 * through double-brace slots.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The issuer notice is repeated in management.disclaimer.card, upgrade, welcome and
 * billingPending, so a legal change must be made in all four. Joining management's card and noCard
 * texts gives exactly the upgrade and welcome disclaimer; the trailing space on card keeps the
 * sentences apart. billingTimeout asks the user not to retry before being notified, whereas
 * billingError invites a retry, so swapping them could prompt a second payment attempt. In
 * statusMessage, active needs both date and price, giving for example 'Renews 3 May for $9.99',
 * but pendingCancellation needs date and the two names. The Experian link is '#', so its tap
 * action comes from outside.
 */
export const membership: LocaleTable = {
  card: {
    title: '{{appName}} {{membershipName}} Card',
    description: '{{appName}} it anywhere that accepts {{platform}} Pay.',
    cta: 'Join now',
  },
  signUp: {
    cancelAnytime: 'Cancel anytime.',
    comingSoon: 'Coming soon',
    getStarted: 'Get started',
    faqs: {
      title: 'Common questions',
      question1: 'What is the {{appName}} {{membershipName}} Card?',
      question2: 'Where can I use the {{appName}} {{membershipName}} Card?',
      question3: 'How much can I spend with {{appName}} {{membershipName}} Card?',
    },
  },
  creditFrozen: {
    title: 'Sorry, we can’t continue with your application',
    description: 'There is a freeze or lock on your credit report from Experian.',
    information: {
      title: 'What could have gone wrong?',
      contact: {
        title: 'Contact Experian',
        description:
          "Please contact Experian on <a href='#'>{{phoneNumber}}</a>, request that the freeze be lifted and try again.",
      },
    },
    cta: 'Back to Shop',
  },
  joinNow: {
    title: 'Confirm your details',
    description: 'Please make sure that these details match your government ID.',
    birthDate: 'Date of birth',
    address: 'Residential address',
    terms:
      'By continuing you consent to {{appName}} disclosing my personal information to a credit reporting body and other external agencies to assist in verifying my identity as required by law.',
    cta: 'Continue',
    edit: 'Edit',
  },
  confirmPurchase: {
    title: 'Confirm billing details',
    subtitle: '{{appName}} Card {{price}}',
    description:
      'Your {{appName}} {{membershipName}} Card account renews automatically every month. You can cancel anytime. ',
    cta: 'Confirm',
  },
  confirmation: {
    title: "Great! You've been approved",
    description: {
      card: 'When you tap {{buttonText}}, your existing {{appName}} Card will be replaced in your {{platform}} wallet.',
      noCard:
        'Simply tap {{buttonText}} and add your {{appName}} {{membershipName}} Card to your {{platform}} wallet.',
    },
    cta: 'Continue',
  },
  management: {
    title: '{{appName}} {{membershipName}} Card',
    subTitle: 'Use the {{appName}} {{membershipName}} Card to tap and pay nearly anywhere.',
    howItWorks: 'How it works',
    invoiceHistory: 'Invoice history',
    changePaymentMethod: 'Change payment method',
    cancel: 'Cancel {{appName}} {{membershipName}} Card',
    renew: 'Renew {{appName}} {{membershipName}} Card',
    renewButton: 'Renew',
    completeSetup: {
      pendingConfirmation: {
        title: "You've been approved!",
        cardSetup: {
          description:
            'Now continue to upgrade your existing {{appName}} Card in your {{platform}} wallet.',
        },
        cardNotSetup: {
          description:
            'Simply continue and add your {{appName}} {{membershipName}} Card to your {{platform}} wallet.',
        },
        button: 'Continue',
      },
      cardNotSetup: {
        title: 'Tap and pay anywhere',
        description:
          'Add your {{appName}} {{membershipName}} Card to the wallet to start shopping now',
        button: 'Set up the card',
      },
    },
    statusMessage: {
      active: 'Renews {{date}} for {{price}}',
      pendingCancellation: '{{appName}} {{membershipName}} Card ends {{date}}',
      userCancelled: '{{appName}} {{membershipName}} Card is cancelled',
      paymentOverdue: 'Pay your balance now to keep using the {{appName}} {{membershipName}} Card',
      ctaPayNow: 'Pay now',
      ctaRenew: 'Renew',
    },
    disclaimer: {
      card: 'The {{appName}} {{membershipName}} Card is issued by Sutton Bank, Member FDIC, pursuant to a licence from Visa U.S.A Inc., and the installment plans under the {{appName}} {{membershipName}} Card Program are issued by First Electronic Bank, Member FDIC. ',
      noCard:
        'Visa is a registered trademark of Visa, U.S.A. Inc. All other trademarks and service marks belong to their respective owners.',
    },
  },
  upgrade: {
    title: 'Use {{appName}} anywhere 🎉',
    subTitle:
      'The {{appName}} {{membershipName}} Card has been successfully created. Tap to pay with the {{appName}} {{membershipName}} Card anywhere {{walletName}} is accepted.',
    button: 'Start shopping now',
    message: {
      title: '{{appName}} Card replaced in your wallet',
      subTitle: 'You now tap and pay with the {{appName}} {{membershipName}} Card',
    },
    disclaimer:
      'The {{appName}} {{membershipName}} Card is issued by Sutton Bank, Member FDIC, pursuant to a licence from Visa U.S.A Inc., and the installment plans under the {{appName}} {{membershipName}} Card Program are issued by First Electronic Bank, Member FDIC. Visa is a registered trademark of Visa, U.S.A. Inc. All other trademarks and service marks belong to their respective owners.',
  },
  welcome: {
    title: 'Use {{appName}} anywhere 🎉',
    subTitle:
      'The {{appName}} {{membershipName}} Card has been successfully created. Tap to pay with the {{appName}} {{membershipName}} Card anywhere {{walletName}} is accepted.',
    cardName: 'Card',
    button: 'Start shopping now',
    disclaimer:
      'The {{appName}} {{membershipName}} Card is issued by Sutton Bank, Member FDIC, pursuant to a licence from Visa U.S.A Inc., and the installment plans under the {{appName}} {{membershipName}} Card Program are issued by First Electronic Bank, Member FDIC. Visa is a registered trademark of Visa, U.S.A. Inc. All other trademarks and service marks belong to their respective owners.',
  },
  invoices: {
    title: 'Invoices',
    noInvoices: 'You have no invoices at this time.',
  },
  invoice: {
    title: 'Invoice #{{id}}',
    subTitle: '{{appName}} {{membershipName}} invoice',
    status: 'Status',
    paidOn: 'Paid {{date}}',
    dueOn: 'Due {{date}}',
    invoiceDate: 'Invoice date',
    billingPeriod: 'Billing Period',
    total: 'Total',
    payments: 'Payments',
    downloadPDF: 'Download PDF',
  },
  cancellation: {
    title: 'Are you sure you want to cancel the {{appName}} {{membershipName}} Card?',
    subTitle: "After {{nextDueDate}} you'll lose access to:",
    primaryCTA: 'Cancel anyway',
    secondaryCTA: 'Keep benefits',
    benefit1: 'Using {{appName}} anywhere {{platform}} Pay is accepted',
    success: 'Membership has been cancelled',
  },
  cancelled: {
    title: 'Sorry to see you go',
    subTitle:
      'You’ve cancelled your {{appName}} {{membershipName}} Card, which will <b>end on {{endDate}}.</b>',
    questions: {
      1: {
        question: 'Can I still use {{appName}} in-store?',
        answer:
          'Your {{appName}} {{membershipName}} Card will be downgraded when your billing cycle ends on {{endDate}} and will only work at supported {{appName}} retailers. ',
      },
      2: {
        question: 'How can I rejoin?',
        answer:
          'You can renew your {{appName}} {{membershipName}} Card at any time through the settings page.',
      },
    },
    cta: 'OK, got it',
  },
  error: {
    generic: {
      message: 'An unexpected error occurred. Please try again later.',
      toastCTA: 'Close',
    },
  },
  billingError: {
    title: 'Payment declined, please check card details and retry',
    description: 'We are unable to process your payment with the card details provided.',
    information: {
      title: 'What could have gone wrong?',
      cardDetails: {
        title: 'Valid card details',
        description: 'Check the card you have used is currently valid',
      },
      sufficientFunds: {
        title: 'Sufficient funds',
        description: 'Make sure your chosen card has sufficient funds to process the payment',
      },
    },
    cta: 'Update and try again',
  },
  billingPending: {
    title: 'Processing your payment...',
    description:
      'Hold tight while we process your {{appName}} {{membershipName}} Card payment. This can take up to several seconds...',
    loading: "Please don't close this screen",
    disclaimer:
      'The {{appName}} {{membershipName}} Card is issued by Sutton Bank, Member FDIC, pursuant to a licence from Visa U.S.A Inc., and the installment plans under the {{appName}} {{membershipName}} Card Program are issued by First Electronic Bank, Member FDIC.',
  },
  billingTimeout: {
    title: 'We are still processing your payment',
    description:
      'It is taking a little longer for us to process your payment than we expected. We will send you a notification when we are ready for you to continue.',
    information: 'Please do not try again until we notify you.',
    cta: 'Back to Shop',
  },
  billingNotification: {
    approved: {
      text: 'Your {{appName}} {{membershipName}} Card payment was approved! Tap continue to complete your sign up.',
      label: 'Continue',
    },
    declined: {
      text: 'Your {{appName}} {{membershipName}} Card payment was declined, please check card details and retry',
      label: 'Retry',
    },
  },
  ineligibleForCrestCard: {
    title:
      'Unfortunately, you don’t meet the eligibility criteria to apply for {{appName}} {{membershipName}} Card',
    hasCrestCard: {
      subtitle:
        'You can continue to shop in-store then pay it in 4 - always interest free with the {{appName}} Card.',
      ctaButton: 'OK, got it',
    },
    noCrestCard: {
      subtitle:
        'You can still shop in-store then pay it in 4 - always interest free with the {{appName}} Card.',
      ctaButton: 'Learn more about {{appName}} Card',
    },
  },
};
