/*
 * Holds the wording for paying a store with a Single-Use Payment, from the help carousel through
 * to the result of the order. The user reads the help steps, enters an amount, shops in the in-app
 * browser, and may then adjust the amount, cancel the payment, or be told of a decline or a
 * pending order. Instructions that depend on a store's checkout come in amazon, target and default
 * variants, while the remaining text is shared and names the store through a placeholder. Several
 * messages stress that the approved amount must cover shipping and tax, because a charge above it
 * is not approved.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Names in double braces are filled in at display time and must keep their spelling: with appName
 * App, merchantName Store and amount $500, amountTooHigh.merchant reads "App purchases at Store
 * must be under $500." Keep amazon, target and default together in each variant group, even where
 * the texts match, so a store key finds text at every step. Numeric step keys become the strings
 * "1", "2" and "3". Strings with b, ul or li tags need a view that renders markup. The creditZero
 * text leaves out the advice to reduce the order, which credit includes, and availableBalance ends
 * in a space so a figure can follow.
 */
export const ghostCard: LocaleTable = {
  shopHeaderTitle: 'Shop with {{appName}}',
  appOnlyBadge: 'In-App Only',
  help: {
    title: 'Shop with {{appName}} at <b>{{merchantName}}</b>',
    gotItButton: 'Got it',
    moreInformation: 'I want more information',
    carouselSteps: {
      1: {
        default: 'At checkout, tap ‘Buy now. Pay later’',
        amazon:
          'At checkout, add a payment method and select credit or debit then tap ‘Buy now. Pay later’',
        target:
          'At checkout, select ‘Edit payment’ to add a payment card then tap ‘Buy now. Pay later’',
      },
      2: {
        default: 'Confirm your amount (excluding discounts)',
        amazon: 'Confirm your amount (excluding discounts)',
        target: 'Confirm your amount (excluding discounts)',
      },
      3: {
        default: 'Review payment schedule and complete your order',
        amazon: 'Review payment schedule and complete your order',
        target: 'Review payment schedule and complete your order',
      },
    },
    moreInfoSteps: {
      1: {
        title: {
          default: 'Tap ‘Buy now. Pay later’',
          amazon: 'Tap ‘Buy now. Pay later’',
          target: 'Tap ‘Buy now. Pay later’',
        },
        description: {
          default:
            'At checkout, select credit or debit card as the payment method, then tap <b>‘Buy now. Pay later’</b>.',
          amazon:
            '<ul><li>At checkout, tap <b>‘Add a payment method’</b></li><li>Select <b>‘Add a credit or debit card’</b></li><li>Tap <b>‘Buy now. Pay later’</b></li></ul>',
          target:
            '<ul><li>At checkout, tap <b>‘Edit payment’</b></li><li>Select <b>‘Add payment card’</b></li><li>Tap <b>‘Buy now. Pay later’</b></li></ul>',
        },
      },
      2: {
        title: {
          default: 'Confirm your purchase amount',
          amazon: 'Confirm your purchase amount',
          target: 'Confirm your purchase amount',
        },
        description: {
          default:
            "Check that the amount covers your order with shipping and tax, without any discounts. You'll only be charged for what you spend.",
          amazon:
            "Check that the amount covers your order with shipping and tax, without any discounts. You'll only be charged for what you spend.",
          target:
            "Check that the amount covers your order with shipping and tax, without any discounts. You'll only be charged for what you spend.",
        },
      },
      3: {
        title: {
          default: 'Complete your order',
          amazon: 'Complete your order',
          target: 'Complete your order',
        },
        description: {
          default:
            "Review your payment schedule and confirm. We'll fill in the payment details, so all that's left is to place your order.",
          amazon:
            "Review your payment schedule and confirm. We'll fill in the payment details, so all that's left is to place your order.",
          target:
            "Review your payment schedule and confirm. We'll fill in the payment details, so all that's left is to place your order.",
        },
      },
    },
  },
  browser: {
    buyNowPayLaterButton: 'Buy now. Pay later',
    alert: {
      close: {
        title: 'Are you sure you want to leave {{merchantName}}?',
        buttonOk: 'OK',
        buttonCancel: 'Cancel',
      },
    },
    toast: {
      success: {
        title: 'Ready to use at {{merchantName}} in your {{appName}} App',
        description:
          'We’ve pre-filled the {{appName}} payment details for this order. Simply tap the store’s pay button to progress your order.',
        notFilled:
          'This page isn’t secure, so we haven’t filled in your {{appName}} payment details. We’ll fill them in on the store’s secure checkout page.',
        otherSite:
          'This is a different website, so we haven’t filled in your {{appName}} payment details. To pay here, tap ‘Edit’ and apply your card.',
      },
      adjust: {
        success:
          "We've adjusted your purchase amount. Note that your payment schedule will also be adjusted accordingly. You may continue to place your order at {{merchantName}}.",
        warnTooLow:
          "We've adjusted your purchase amount. Note that your payment schedule will also be adjusted accordingly. This is less than the order total we detected, and be aware that if {{merchantName}} charges more than your purchase amount, your order will not be approved.",
      },
      buyNowPayLater: {
        title: {
          amazon: 'Pay with {{appName}}',
          target: 'Pay with {{appName}}',
          default: 'Pay with {{appName}}',
        },
        description: {
          amazon:
            'Tap <b>‘Add a payment method’</b> and select credit or debit card to pay with {{appName}}.',
          target: 'Tap <b>‘Edit payment’</b> and add a payment card to pay with {{appName}}.',
          default: 'At checkout, select credit or debit card, then tap ‘Buy now. Pay later’.',
        },
      },
      retryAttempts: {
        title:
          'Having an issue with the {{appName}} Single-Use Payment? Please report it to our team and try again later.',
        dismiss: 'Report this issue',
      },
      cartNotDetected:
        'We have not detected your cart contents for {{merchantName}}. Please go back to the cart page and wait for the success message.',
      cartDetectedContinuePurchase: 'Cart contents detected! Continue with your purchase.',
      restrictedItems:
        'We can\'t process "{{restrictedItems}}", so your {{appName}} Single-Use Payment has been cancelled. Please remove these products from your cart to try again.',
      updateAmount: "We'll update your purchase amount to {{amount}}",
      dismiss: 'OK, got it',
    },
    editPaymentOptions: {
      heading: 'Your purchase amount',
      detectCardAdjustment:
        'We detected an increased order total in your cart. Your current purchase amount might not be enough to cover it.',
      suggestCardAdjustment: 'Would you like to increase your purchase amount?',
    },
    optionsButtonLabel: 'Edit',
    optionCancel: 'Cancel my Single-Use Payment',
    optionApply: 'Apply my Single-Use Payment card',
    optionDevAdjustAmount: '[DEV] Trigger Insufficient Amount Flow',
    optionUpdateAmount: 'Update amount to {{amount}}',
    optionUpdateCustomAmount: 'Enter a different amount',
    buyNowPayLaterLabel: 'Buy now. Pay later with {{appName}}',
  },
  cancel: {
    title: 'Do you want to cancel your Single-Use Payment?',
    description:
      'If you change your mind or if you want to update the value of your payment - to a higher or lower value simply cancel your payment and create a new one.',
    cancelButton: 'Cancel Single-Use Payment',
    keptCard:
      'Your Single-Use Payment at {{merchantName}} is still active. If you haven’t placed your order, you can cancel it.',
    toast: {
      success: "We've successfully cancelled the Single-Use Payment.",
      error:
        'We were unable to cancel the Single-Use Payment. Your order may already have been processed.',
      dismiss: 'OK, got it',
    },
  },
  portalRedirectWebView: {
    errorTitle: 'Error',
    errorMessage: 'Failed to load',
    cancel: 'Cancel',
    retry: 'Retry',
  },
  createCard: {
    heading: "Let's get started",
    subHeading:
      "You'll only be charged for what you spend. Don't include any discounts, they'll be refunded later.",
    availableBalance: 'Your Available Balance: ',
    shippingAndTaxInstruction: {
      excluded: "Don't forget to include any shipping and tax in this amount",
      included: "We've included shipping and tax in this amount",
    },
    continueButton: 'Continue',
    adjustCardButton: 'Update amount',
    errors: {
      amountTooHigh: {
        creditZero: 'This amount exceeds your available balance.',
        credit: 'This amount exceeds your available balance. Reduce your order amount to continue.',
        merchant: '{{appName}} purchases at {{merchantName}} must be under {{amount}}.',
      },
      amountTooLow: '{{appName}} purchases at {{merchantName}} must be over {{amount}}',
      emptyCartContents: 'We were unable to detect any products in your cart.',
      unsupportedCurrency: 'Your cart currency is not valid for this order.',
      unsupportedPaymentType: 'Payment type not supported for this order.',
      tooManyRequests:
        "You've generated too many Single-Use Payments today. Please try again later.",
      restrictedItems:
        'You have the following restricted products in your cart: "{{restrictedItems}}". Please remove them to continue.',
    },
  },
  adjustCard: {
    heading: 'Update Order Amount',
  },
  insufficientAmount: {
    heading: '{{merchantName}} was unable to charge you',
    subHeading:
      'It looks like the final charge amount is more than the amount you requested from {{appName}}. Please update your requested amount and try again.',
    amountText: 'Your final order amount',
    buttonText: 'Update amount',
    toast: {
      success: 'Your {{appName}} Single-Use Payment for {{merchantName}} has been updated.',
      error: 'Unable to update your {{appName}} Single-Use Payment.',
    },
  },
  consecutiveDecline: {
    heading: '{{merchantName}} purchase declined',
    body: 'Your {{merchantName}} purchase for {{authAmount}} on {{createdDate}} was declined. View our support page in the Help Center to learn more.',
    linkText: 'Visit Help Center',
    defaultMerchantName: 'Single-Use Payment',
  },
  zeroAuthConfirm: {
    heading: '{{merchantName}} order received',
    body: 'Hello, {{appName}} sees a pending {{merchantName}} order. It can take up to 24 hours to show a charge in {{appName}}.',
    linkText: 'I understand',
    defaultMerchantName: 'Single-Use Payment',
  },
  checkoutTip: {
    heading: 'Tap ‘Buy now. Pay later‘ at checkout',
    description: {
      amazon:
        '<ul><li>At checkout, tap <b>‘Add a payment method’</b></li><li>Select <b>‘Add a credit or debit card’</b></li><li>Tap the activated <b>‘Buy now. Pay later’</b> button</li></ul>',
      target:
        '<ul><li>At checkout, tap <b>‘Edit payment’</b></li><li>Select <b>‘Add payment card’</b></li><li>Tap the activated <b>‘Buy now. Pay later’</b> button</li></ul>',
      default:
        'At checkout, just tap ‘<b>Buy now. Pay later</b>‘ after selecting credit or debit card as the payment method.',
    },
    buttonText: 'Got it',
  },
};
