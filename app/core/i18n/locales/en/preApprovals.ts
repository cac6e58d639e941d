/*
 * Provides the English wording for paying in-store with a code: estimating a payment plan,
 * choosing a card, creating and showing the barcode, and reporting how the purchase ended. Most
 * groups follow a piece of the interface, while reducer.errors is keyed first by a failure name
 * and then by an error code, so a reader needs both to reach a message. Several entries are
 * fragments rather than sentences and depend on the text placed beside them. Nothing is computed
 * or substituted here; amounts, dates and names arrive through the double-brace tokens.
 */
import type { LocaleTable } from '../LocaleTable';

export const preApprovals: LocaleTable = {
  qrCode: 'QR code',
  inStoreToolTip: {
    title: "When you're ready to pay in-store",
    body: 'Start here to {{authorise}} the {{activeLMCardName}} Card, then tap your phone on the card reader.',
  },
  applePayToolTip: {
    body: 'Change your payment method to use Apple\u00a0Pay for your {{repayment}}s.',
  },
  cardInfo: {
    addCard: 'Add a card',
    addNow: 'Add now',
    changeCard: 'Change card',
    paymentMethod: 'Payment method',
    expiry: 'Expiry',
    expiration: 'Expiration',
  },
  calculatorModal: {
    back: 'Back',
    header: 'Payment Calculator',
    payment: 'How much are you spending?',
    paymentSchedule: 'Payment schedule',
    noPaymentUpFront: 'Nothing to pay today',
    paymentUpFront: 'First payment due today',
  },
  paymentInfo: {
    addCard: 'Add a card for your payments',
    applePay: 'Apple Pay',
    noPaymentDetails: 'No payment details',
  },
  reducer: {
    errors: {
      PRE_APPROVAL_FLOW_FAILURE: {
        chargeback_pending:
          'For security purposes, we have suspended your account. Please contact the {{appName}} Support team on 020 7946 0123 for help to access your account.',
        defaultError: {
          phoneNumber: '020 7946 0123',
        },
      },
      CANCEL_PRE_APPROVAL_FAILURE: {
        invalid_pre_approval_status: "Sorry, we couldn't cancel this pre-approval",
        not_found: "Sorry, we couldn't cancel this pre-approval",
        defaultError: "Sorry, we couldn't process your pre-approval",
      },
      TOKENIZE_CARD_FAILURE: {
        2: 'Sorry there was a problem, please try again.',
        21: 'Your payment details seem to be incorrect.',
        22: 'This card is already associated with an {{appName}} account. Please remove it from any other account and try again.',
        23: 'You have attempted to add this card too many times.',
        41: 'This card has insufficient funds.',
        61: 'Sorry your payment method was not accepted, please try a different payment method.',
        unsupported_card_issuer_bank:
          'Capital One has restricted their credit cards from being used for {{appName}} payments. Please use a different form of payment.',
        unable_to_process_order: 'We’re unable to add this card to your account.',
        add_payment_active_card_limit_exceeded:
          "We're unable to add this card to your account because you have exceeded the number of cards allowed.\n\nPlease remove an existing card and try again.",
        add_payment_inactive_card_limit_exceeded:
          "We're unable to add this card to your account because you have exceeded the number of cards allowed.",
        timeout_error:
          "It seems you're having trouble adding a new card right now. Make sure you're connected to the internet and try again.",
        defaultError: 'Sorry, there was a problem with your card.',
        label: 'Update now',
      },
      'lumoracard/GET_LUMORA_CARD/FAILURE': {
        default: 'We failed to get the {{appName}} Card details. Please try again later.',
      },
      EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE: {
        message: {
          default: 'Uh oh! This transaction has failed. Update the payment method and try again.',
          prepaid:
            'Prepaid cards cannot be used for repayments. Update the payment method and try again.',
          lumora:
            '{{appName}} Card cannot be used for repayments. Update the payment method and try again.',
        },
        label: 'Update now',
      },
    },
  },
  barCode: {
    dueOn: 'Due {{date}}',
    dueToday: 'Due today',
    expiresIn: 'Expires in ',
  },
  button: {
    calculatePayments: 'Calculate payments',
    chooseCard: 'Choose card',
    createBarcode: 'Create barcode',
    loading: 'Loading...',
    orScanQR: 'Or scan the QR code ',
    refreshBarcode: 'Refresh barcode',
  },
  buttons: {
    chooseACard: 'Choose a card',
    chooseAPaymentMethod: 'Choose a payment method',
  },
  container: {
    confirmWith: 'Confirm with {{appName}}',
    firstPaymentOn: 'First payment on {{date}}',
    firstPaymentToday: 'First payment today',
    header: 'MY IN STORE CODE',
  },
  cvvEntry: {
    alert: {
      cvvRequired: 'Security code required',
      enterSelectedBelow: 'Please enter the security code for the selected card below.',
    },
    continue: 'Continue',
    pleaseEnterCvv: 'PLEASE ENTER THE CVV NUMBER FOR THE CARD',
  },
  header: {
    noPreApproval: "You don't have an in-store code yet",
    default: {
      spend: 'Spend ',
      upTo: 'up to',
    },
    status: {
      cancelled: 'This code has been cancelled',
      default: 'Show this code at the checkout',
      used: 'This code has been used',
    },
    loading: 'Loading...',
  },
  inStoreHiw: {
    continue: 'Continue',
    next: 'Next',
    step1Title: 'Create your code',
    step1Text: "Create a barcode in the app when you're ready to pay.",
    step2Title: 'Show it at the checkout',
    step2Text: 'The cashier scans your code, and your purchase is split into 4 payments.',
  },
  link: {
    scan: 'Scan the QR code',
    create: 'Create a barcode',
  },
  redemptionFailureModal: {
    body: "Your purchase didn't go through. Please create a new code and try again.",
    title: 'Something went wrong',
    reason: {
      CARD_NOT_ENABLED: {
        title: "{{cardBrand}} cards can't be used in-store",
        body: 'Please choose a different card and try again.',
        ctaTitle: 'Choose another card',
      },
    },
  },
  redemptionSuccessModal: {
    bodyNPUF:
      "Your {{orderAmount}} purchase at {{merchantName}} went through. There's nothing to pay today.",
    bodyPUF:
      'Your {{orderAmount}} purchase at {{merchantName}} went through. Your next payment is due on {{date}}.',
    ctaTitle: 'View order',
    forOrderAmount: 'for {{orderAmount}}',
    title: 'Success!',
    withMerchantName: ' at {{merchantName}}',
  },
};
