/*
 * Supplies the English text for payment cards and Apple Pay: adding, listing and removing a
 * method, entering a billing address, the 3DS check and the messages for bad input or failed
 * requests. Field errors and request errors are kept apart. The first are chosen by field and by
 * what is wrong with it, the second by the failed action and then an error code. Each action group
 * under errors carries its own defaultError, so a code with no entry can still be answered with
 * wording that suits that action. All of it is constant data, and gaps such as repayment or
 * appName are filled by whoever displays the string.
 */
import type { LocaleTable } from '../LocaleTable';

export const cards: LocaleTable = {
  achPaymentDisableLabel:
    'Some payment methods aren’t supported with {{activeLMCardName}} Card, so we’ve disabled these options.',
  applePayPaymentSheetAuth: 'AUTHORISATION FOR 4 PAYMENTS.',
  applePayPaymentSheetPay: 'PAY {{appName}}',
  applePayPaymentSheetCorporateName: '{{appName}}',
  applePayPaymentSheetId: '{{appName}}',
  applePayPaymentSheetRemaining: '{{amountOfRemainingPayments}}x PAYMENTS OF',
  applePayPaymentSheetNextPaymentDate: '{{appName}} (NEXT PAYMENT ON {{dueDate}})',
  learnApplePayLink: 'Learn more about Apple\u00a0Pay',
  learnApplePayHeader: 'Apple Pay as a repayment method',
  learnApplePayDesc:
    'With Apple Pay, you can use any card in your Apple Wallet to make your {{repayment}} repayments for your {{appName}} purchases.',
  addCard: {
    header: 'Add payment method',
    createCard: 'Save',
    toast: 'Successfully added {{brand}} •••• {{truncatedNumber}}',
  },
  tindlePayListItem: {
    tindlePay: 'Tindle',
    preferredLabel: 'Preferred',
    tindlePayTag: '{{tag}}',
  },
  applePayListItem: {
    applePay: 'Apple\u00a0Pay',
    preferredLabel: 'Preferred',
    disabledLabel:
      'Please note: Apple Pay cannot be the linked payment method for in-store purchases.',
  },
  billingAddressForm: {
    state: 'State',
    county: 'County',
    street: 'Street',
    streetLine2: 'Street line 2',
    addressLine2: 'Address line 2',
    city: 'City',
    suburb: 'Suburb',
    postcode: 'Postcode',
    zipcode: 'Zip code',
  },
  billingAddressContainer: {
    header: 'Change billing address',
    buttonUpdate: 'Continue',
  },
  cardForm: {
    handleScanCard: {
      title: 'Camera required',
      message: 'Camera access is required to scan your card.',
      button: 'Ok',
    },
    readCard: {
      error: 'Card number is empty',
    },
    nameDidChange: {
      error: 'Too many numbers in name field',
    },
    cardNumber: 'Card number',
    scanCard: 'Scan card',
    cardHolderName: 'Cardholder name',
    cardSecurityCode: 'CVV',
    expiry: 'Expiry date',
    txtBillingAddress: 'Billing address',
    txtChange: 'Change',
    preferred: 'Set as preferred for new purchases',
    submit: 'Submit',
  },
  cardListItem: {
    cardDelete: 'Delete',
    cardInteraction: {
      preferred: 'Preferred',
      preferredCard: 'Preferred Card',
    },
    cardCvv: 'CARD SECURITY CODE:',
  },
  threeDS: {
    verifyingTitle: 'Verifying...',
    verifyingText1: 'We are verifying your card details.',
    verifyingText2: "Please don't close this screen.",
    initFailed:
      "Sorry, we're unable to complete this request right now. Please try again at a later time.",
    authenticationCancelled:
      'Authentication cancelled. Please try again, add a different payment method or contact your bank for assistance.',
    authenticationFailed:
      'Authentication failed. Please add a different payment method or contact your bank for assistance.',
    cancel: 'Cancel verification',
  },
  errors: {
    START_CARD_ADD_FAILURE: {
      timeout_error:
        "It seems you're having trouble adding a new card right now. Make sure you're connected to the internet and try again.",
      duplicate_card: 'This card has already been added to your account.',
      defaultError: 'Sorry, there was a problem with your card.',
    },
    TOKENIZE_CARD_FAILURE: {
      card_expiry:
        'This card has expired or is due to expire soon. Please choose another or add a new card.',
      unsupported_card_issuer: 'Card type is not supported.',
      defaultError: 'Sorry, there was a problem with your card.',
    },
    COMPLETE_CARD_ADD_FAILURE: {
      card_expiry:
        'This card has expired or is due to expire soon. Please choose another or add a new card.',
      unsupported_card_issuer: 'Card type is not supported.',
      too_many_requests: 'Too many requests, please try again in a minute',
      unsupported_card_issuer_bank:
        'Capital One has restricted their credit cards from being used for {{appName}} payments. Please use a different form of payment.',
      defaultError: 'Uh-oh, something went wrong with your payment. Please try again.',
    },
    DELETE_CARD_FAILURE: {
      precondition_failed: 'Your card is linked to outstanding orders and cannot be removed',
      defaultError: "Sorry, we couldn't process your request",
    },
  },
  cardValidators: {
    validateCardNumber: {
      empty: 'Card number is required',
      invalid: 'This is not a valid card number',
    },
    validateCardName: {
      empty: 'Cardholder name is required',
      invalid: 'Cardholder name contains invalid characters',
    },
    validateCardExpiry: {
      empty: 'Expiry date is required',
      invalid: 'Expiry date must be in the future',
    },
    validateCardCvv: {
      empty: 'Security code is required',
      amex: 'Security code must be four digits',
      default: 'Security code must be three digits',
    },
    validateBillingAddress: {
      street: 'Address line 1 is required',
      city: 'City is required',
      postcode: 'Postcode is required',
      state: '{{state}} is required',
      invalidStreet: 'Address line 1 contains invalid characters',
      invalidStreet2: 'Address line 2 contains invalid characters',
      invalidCity: 'City contains invalid characters',
    },
  },
  learnApplePayModal: {
    text1:
      'With Apple Pay, you can use any card in your Apple Wallet to pay each {{repayment}} of your {{appName}} purchases.',
    text2: 'To set it up, choose Apple Pay the next time you make a payment.',
  },
  paymentContainer: {
    continue: 'Continue',
    clientSideValidation: 'Please verify the security code for your selected card.',
    wait: 'Please wait...',
    confirm: 'Confirm',
    issueText:
      'This device does not support Apple Pay. Select another payment method if available, or change to a compatible device to use Apple Pay.',
    showAllCards: 'Show all cards',
    paymentMethodsTab: 'Payment methods',
    selectPaymentMethodsTab: 'Select a payment method',
    newCardTab: 'New card',
    newCardTabNew: 'New payment method',
    addPaymentMethod: 'Add this payment method',
    changePaymentMethod: 'Change payment method',
    upcomingPayments: 'For upcoming payments on this order.',
    paymentTitle:
      'Payments will be automatically debited from this card for each {{repayment}} on the due date.',
  },
  paymentList: {
    profile: 'Profile',
    footer: 'Add payment method',
    header: 'Payment methods',
    done: 'DONE',
    edit: 'EDIT',
  },
  validation: {
    errors: {
      cardNumber: {
        empty: 'Card number is required',
        invalid: 'This is not a valid card number',
      },
      cardHolderName: {
        empty: 'Cardholder name is required',
        invalid: 'Cardholder name contains invalid characters',
      },
      expiryDate: {
        empty: 'Expiry date is required',
        invalid: 'Expiry date must be in the future',
      },
      cvv: {
        empty: 'Security code is required',
        lengthFour: 'Security code must be four digits',
        lengthThree: 'Security code must be three digits',
      },
    },
  },
};
