/*
 * Supplies the English wording for paying in-store with a card, as one nested constant with no
 * logic of its own. A string is reached by its path of keys, so
 * card.orderDeclined.error.TIMEOUT.label yields 'Try again'. The two large error groups pair a
 * message with a button label under a reason key, and each has a fallback entry: defaultError for
 * pre-approvals, default for declined orders. Strings hold raw {{name}} placeholders, and some
 * hold HTML tags, so the code that displays them has to substitute the values and render the
 * markup.
 */
import type { LocaleTable } from '../LocaleTable';

export const POS: LocaleTable = {
  card: {
    inStore: {
      hiwText:
        "This is {{appName}}'s Card. It's not your card. Each time you {{authorise}} payment with our Card, we pay for the purchase and you repay us in 4 {{repayment}}s. <a href='{{hiwLink}}'>See How it works.</a>",
      noNearbyStore: {
        title: "We're not there yet",
        availability: 'No stores are available near your location right now. ',
        shopOnlineStore: 'Shop online stores',
      },
      merchant: {
        website: 'Website',
        payInstore: 'Pay in-store',
        bookOnline: 'Book online',
        moreLocation: 'More Locations',
        location: 'Location',
        away: 'away',
        ratingAndReviews: 'Rating and reviews',
        rating: '{{rating}} ({{ratingsTotal}} ratings)',
        priceLevel: {
          1: '(Inexpensive)',
          2: '(Moderate)',
          3: '(Expensive)',
          4: '(Very expensive)',
          title: 'Price level',
        },
        phone: 'Phone',
        openingTimes: 'Opening times',
        open: 'Open',
        closed: 'Closed',
        opens: 'Opens',
        closes: 'Closes',
        storeInformation: 'Store information',
        selectLocationsOnly: {
          heading: '{{appName}} available at select locations only',
          title: 'Limited in-store availability',
          description:
            'Paying in-store with {{appName}} is only available at the {{name}} locations shown.',
        },
        offerTileCTA: 'View',
      },
      shop: {
        readyToPayBtn: "I'm ready to pay",
      },
      payButton: {
        text: {
          lumoraCard: 'Pay in-store with {{activeLMCardName}} Card',
          ios: 'Activate the {{activeLMCardName}} Card',
          iOSCardActive: 'Pay in-store now with Apple\u00a0Pay',
        },
      },
      bottomSheetCvv: {
        header: 'We need some more information to verifiy your card to continue with the order',
        title: 'Enter the CVV for your card ',
        button: 'Continue',
        buttonLoading: 'Processing',
      },
      paymentMethod: 'Linked payment method',
      unsupportedApplePay: {
        text: "To continue using {{appName}} in-store with Apple Pay, you'll need to update your repayment method to a debit or credit card.",
        label: 'Update now',
      },
      unsupportedTindlePay: {
        text: "To continue using {{appName}} in-store, you'll need to update your repayment method to a debit or credit card.",
        label: 'Update now',
      },
      unsupportedBankAccount: {
        text: "Checking accounts can't be used with {{activeLMCardName}} Card, so we've switched to your secondary card.",
      },
      checkout: {
        title: 'Pay at the Checkout',
        description: 'Pay in 4 parts. Always interest-free.',
        activePromo: 'Active promotions are automatically applied',
        activePromoView: 'View',
      },
      location: {
        title: 'Shopping near',
        currentLocation: 'Current location',
        locationOff: 'Location access is off',
        turnOnBtn: 'Turn on',
        select: 'Select Location',
        nearby: 'Nearby',
        recentLocations: 'Recent Locations',
        prompt: {
          message: 'Never miss a deal near you by simply always allowing location access',
          button: 'Turn on',
        },
      },
      mapViewBtn: 'Map view',
      renew: {
        title: "You're back!",
        description:
          'You can use {{appName}} anywhere again, and get exclusive {{membershipName}} Card offers.',
      },
      disclaimer:
        'The {{appName}} {{membershipName}} Card is issued by Sutton Bank, Member FDIC, pursuant to a licence from Visa U.S.A. Inc., and the instalment plans under the {{appName}} {{membershipName}} Card Program are issued by First Electronic Bank, Member FDIC.',
    },
    addToWallet: {
      hiwText:
        "This is {{appName}}'s Card. It's not your card. Each time you use it, we pay for the purchase and you repay us in 4 parts. <a href='{{hiwLink}}'>See How it works.</a>",
      title: 'To pay in-store, add the Card to your {{walletName}} Wallet now',
      title_membership: 'Add the card to {{walletName}} Wallet to start shopping',
    },
    preApprovals: {
      error: {
        POS_CARD_PRE_APPROVAL_FLOW_FAILURE: {
          account_frozen: {
            text: 'Your {{appName}} account is currently frozen. Contact us for further assistance.',
            label: 'Contact us',
          },
          card_expiry: {
            text: 'Your payment method has expired, or will expire soon. Please update it and try again.',
            label: 'Update now',
          },
          card_not_enabled: {
            text: 'Your current payment method cannot be used with the {{appName}} Card',
            label: 'Update & try again',
          },
          chargeback_pending: {
            text: 'Your {{appName}} account is on hold while we investigate a chargeback.',
            label: 'Contact us',
          },
          overdue_payments: {
            text: 'You have one or more payments overdue. Make a payment in the Orders tab to continue.',
            label: 'Go to Orders',
          },
          unsupported_card_issuer: {
            text: 'Your current payment method cannot be used with the {{appName}} Card',
            label: 'Update & try again',
          },
          unsupported_card_type: {
            text: 'Your current payment method cannot be used with the {{appName}} Card',
            label: 'Update & try again',
          },
          max_active_orders_reached: {
            text: 'You have too many open orders. Pay one off in the Orders tab to make a new purchase.',
            label: 'Go to Orders',
          },
          timeout_error: {
            text: "Your payment timed out and didn't go through.",
            label: 'Try again',
          },
          rejected_by_fraud: {
            text: 'Shopping in-store with the {{appName}} Card is not available for you at this time.',
            label: 'Visit help center',
          },
          identity_not_verifed: {
            text: 'Identity needs to be verified.',
            label: 'OK, got it',
          },
          invalid_amount: {
            text: "Sorry, you're unable to shop In-Store right now as your {{appName}} balance is too high. Please first make any payments owing then try again.",
            label: 'OK, got it',
          },
          profile_not_confirmed: {
            text: "You haven't confirmed your profile. Please log-out and log back in.",
            label: 'OK, got it',
          },
          excessive_late_fee_amount: {
            text: "We see that you love using {{appName}}, but paid a high amount of late fees in the last year, so we're unable to approve your order right now.",
            label: 'Visit our help centre for hardship assistance',
          },
          excessive_late_fee_number: {
            text: "We see that you love using {{appName}}, but paid many late fees in the last few months. We're unable to approve your order right now.",
            label:
              'Add a debit card to continue shopping or visit our help centre for hardship assistance',
          },
          defaultError: {
            text: 'Something went wrong. Please contact us for assistance.',
            label: 'Contact us',
          },
        },
      },
    },
    orderDeclined: {
      error: {
        MERCHANT_NOT_SUPPORTED: {
          text: '{{activeLMCardName}} Card not accepted at this store.',
          label: 'Find participating stores',
        },
        INSUFFICIENT_FUNDS: {
          text: 'Your payment method has insufficient funds. Please update it and try again.',
          label: 'Update now',
        },
        AMOUNT_GT_OTB: {
          text: "Your order didn't go through. It exceeds your pre-approved spend amount of {{maxOtbAmount}}.",
          label: 'OK, got it',
        },
        AMOUNT_GT_MERCHANT_MAX: {
          text: "Your order didn't go through. {{activeLMCardName}} Card purchases at this store must be under {{maxOrderAmount}}.",
          label: 'OK, got it',
        },
        OTB_EXCEEDED_PAYMENT_REQUIRED: {
          text: 'Your order exceeds your pre-approved spend amount of {{maxOtbAmount}}. Pay off an order to make a new purchase.',
          label: 'Go to Orders',
        },
        OTHER: {
          text: "Something's wrong. Your order didn't go through. Please try again or contact us.",
          label: 'Try again',
        },
        OPEN_TO_BUY_NOT_FOUND: {
          text: "Your order didn't go through. Please {{authorise}} the {{activeLMCardName}} Card and try again.",
          label: '{{authorise}} & try again',
        },
        OPEN_TO_BUY_EXPIRED: {
          text: 'Transaction timed out. Please re-{{authorise}} the {{activeLMCardName}} Card and try again.',
          label: '{{authorise}} now',
        },
        AMOUNT_LT_MINIMUM: {
          text: "Your order didn't go through. {{activeLMCardName}} Card purchases at this store must be over {{minOrderAmount}}.",
          label: 'OK, got it',
        },
        INCORRECT_PIN_ENTERED: {
          text: "Your order didn't go through. Incorrect PIN. Please try again or update your PIN.",
          label: 'Update PIN',
        },
        CONSUMER_APPLE_PAY_NOT_SUPPORTED: {
          text: "To continue using the {{activeLMCardName}} Card with Apple Pay, you'll need to update your repayment method to a debit or credit card.",
          label: 'Update now',
        },
        CONSUMER_TINDLE_PAY_NOT_SUPPORTED: {
          text: "To continue using the {{activeLMCardName}} Card, you'll need to update your repayment method to a debit or credit card.",
          label: 'Update now',
        },
        CONSUMER_FROZEN_REJECTION: {
          text: 'Your {{appName}} account is currently frozen. Contact us for further assistance.',
          label: 'Contact us',
        },
        CONSUMER_CARD_EXPIRY: {
          text: 'Your payment method has expired, or will expire soon. Please update it and try again.',
          label: 'Update now',
        },
        CONSUMER_NO_CARD_ON_FILE: {
          text: 'Payment method not valid. Add or update your current payment method to use {{activeLMCardName}} Card.',
          label: 'Update now',
        },
        CREDIT_CHECK_DECLINE: {
          text: "We're unable to approve your order this time. To learn more, tap to visit our help center.",
          label: 'Visit help center',
        },
        CARD_NOT_ENABLED: {
          text: 'Your current payment method cannot be used with the {{activeLMCardName}} Card.',
          label: 'Update & try again',
        },
        CONSUMER_INVALID_STATUS: {
          text: 'Your {{appName}} account is on hold while we investigate a chargeback.',
          label: 'Contact us',
        },
        OVERDUE_PAYMENTS: {
          text: 'You have one or more payments overdue. Make a payment in the Orders tab to continue.',
          label: 'Go to Orders',
        },
        UNSUPPORTED_CARD_ISSUER: {
          text: 'Your current payment method cannot be used with the {{activeLMCardName}} Card',
          label: 'Update & try again',
        },
        UNSUPPORTED_CARD_TYPE: {
          text: 'Your current payment method cannot be used with the {{activeLMCardName}} Card',
          label: 'Update & try again',
        },
        MAX_ACTIVE_ORDERS_REACHED: {
          text: 'You have too many open orders. Pay one off in the Orders tab to make a new purchase.',
          label: 'Go to Orders',
        },
        TIMEOUT: {
          text: "Your payment timed out and didn't go through.",
          label: 'Try again',
        },
        FRAUD_CHECKER_DECLINE: {
          text: "We're unable to approve your order this time. To learn more, visit our help center.",
          label: 'Visit help center',
        },
        INVALID_AMOUNT: {
          text: "Sorry, you're unable to shop In-Store right now as your {{appName}} balance is too high. Please first make any payments owing then try again.",
          label: 'OK, got it',
        },
        CONSUMER_PROFILE_INCOMPLETE: {
          text: "You haven't confirmed your profile. Please log-out and log back in.",
          label: 'OK, got it',
        },
        EXCESSIVE_LATE_FEE_AMOUNT: {
          text: "We see that you love using {{appName}}, but paid a high amount of late fees in the last year, so we're unable to approve your order right now.",
          label: 'Visit our help centre for hardship assistance',
        },
        EXCESSIVE_LATE_FEE_NUMBER: {
          text: "We see that you love using {{appName}}, but paid many late fees in the last few months. We're unable to approve your order right now.",
          label:
            'Add a debit card to continue shopping or visit our help centre for hardship assistance',
        },
        ORDER_AMOUNT_EXCEEDS_OTB_MINUS_TIP_BUFFER: {
          text: 'Your order didn’t go through as it exceeds your pre-approved spend amount including any potential tips.',
          label: 'OK, got it',
        },
        default: {
          text: "Something's wrong. Your order didn't go through. Please try again or contact us.",
          label: 'Try again',
        },
      },
    },
    lumoraCard: {
      cardScan: {
        label: 'Verify a card for the {{activeLMCardName}} Card',
        title: 'Verify your card',
        title2: 'Verify your payment method',
        text: 'For your account safety, we need to verify the card associated with this purchase. Please scan the card below to continue.',
        text2:
          'For your account safety, we need to verify the preferred payment method. Please scan the card below to continue.',
        text3:
          'For your account safety, we need to verify the card you are trying to add. Please scan the card below to continue.',
        hint: 'We only use these details for verification. Your data is safe and will not be stored or misused.',
        scan: 'Scan card',
        help: 'Need help?',
        declinedHeader: 'We’re unable to activate your {{activeLMCardName}} Card at this time',
        declinedText1: 'Why?',
        declinedText2:
          "We weigh up several factors before activating the {{activeLMCardName}} Card, and {{appName}} can't approve every request.",
        declinedText3: 'What can I do?',
        declinedText4:
          "You can keep shopping online, and you're welcome to try the {{activeLMCardName}} Card again later.",
        shopOnline: 'Shop online',
        support: 'Contact support',
        match: {
          android: 'Your card is verified! Tap the Google Pay button to pay in-store.',
          ios: 'Your card is verified! Tap the Apple Pay button to pay in-store.',
        },
        noMatch: "The scanned card didn't match the payment method",
        problem: 'There was a problem verifying this card',
        other: "We weren't able to successfully verify your card at this time.",
        guide1: 'Please scan the card ending in •••• ',
        guide2: ', or go back to {{activeLMCardName}} Card to try a different card',
        guide3: ', or go back to try a different card',
        back: 'Back to {{activeLMCardName}} Card',
        back2: 'Back',
        again: 'Scan again',
      },
      bottomSheet: {
        titleIsLoading: 'Creating your barcode...',
        title: 'Show this barcode at the checkout',
        codeExpiry: 'The code will expire in',
        footer: 'Some stores scan a barcode instead of a tap to accept {{appName}}.',
      },
      checkout: {
        explanation:
          '{{appName}} will charge the purchase price plus any other charges from the store, such as tips. To see the 4 {{repayment}}s, use the Payment Calculator.',
      },
      paymentSuccess: {
        header: 'Your purchase is complete!',
        desc: 'will be paid to {{merchantName}}',
        descAu: "We've paid the store. You'll repay us in 4 parts.",
        promo: '{{promo}} off promo has been applied to your order',
        paymentSchedule: 'Your payment schedule',
        checkEmail: 'Check your email for the details of your order.',
      },
      smsVerification: {
        headerTitle: 'Enter verification code',
        headerNumber: 'Please enter verification code we sent to {{maskedNumber}}',
        headerMobile: 'Enter the verification code sent to your mobile phone',
        subHeader: 'The code has been re-sent to your mobile number',
        resendLinkText: "Didn't receive an SMS? Resend",
        continueWith: 'Continue with',
      },
      tryAgainError: {
        error: 'Oops, something went wrong',
        blueLink: 'Try again',
      },
      samsungPay: {
        prompt: {
          message: 'Switch to Samsung Pay as your go-to wallet for the {{activeLMCardName}} Card',
          button: 'Setup now',
        },
      },
      cashback: {
        prompt: {
          headline: '{{appName}} Crest offers coming soon!',
          message: 'Get offers from top brands when you shop in-store. Coming soon.',
        },
      },
      membership_banner: {
        prompt: {
          headline: 'Meet the {{appName}} {{membershipName}} Card',
          message: 'Tap and pay in 4 with {{appName}}, nearly anywhere.',
          cta: 'Learn more',
        },
      },
      setupComplete: {
        title: 'The {{appName}} Card is ready!',
        text: {
          'copy-1': 'Before you pay in-store, ',
          'copy-2-bold': 'open the {{appName}} app',
          'copy-3': ' to activate the Card first.',
        },
        button: 'Pay in-store now',
        whereToUseButton: 'Where can I use the {{appName}} Card?',
        phone: {
          title: "You're all set!",
          text: 'You can now use the {{appName}} Card to tap and pay in-store with your phone.',
          button: 'Start shopping',
        },
        appleWatch: {
          title: 'The Card has been added to your Apple Watch',
          text: "Let's set up the Card on your iPhone now.",
          button: 'Set up on iPhone',
        },
      },
      educationCardInStore: {
        title: 'Tap and pay in-store with the {{appName}} Card',
        text: 'Shop in-store with the {{appName}} Card, then pay it in 4, always interest-free.',
        button: 'Continue',
        buttonExperiment: 'Get started',
        footerText: 'Quick setup, free, no card fees',
      },
      educationCardStores: {
        title: 'Find stores on the {{tabName}} tab',
        text: 'Go to the <b>{{tabName}}</b> tab to see where you can use the {{appName}} Card near you.',
        button: 'Continue',
      },
      educationCardActivate: {
        title: '{{authorise}} the Card in the {{appName}} app, every time',
        text: 'Before you tap your phone at the checkout, press <b>{{button}}</b> in the {{appName}} app to {{authorise}} your payment.',
        button: 'Set up to start shopping',
        footerText: 'Where can I shop in-store?',
      },
      educationCardBenefits: {
        title: 'Shop in-store with {{appName}}',
        text: 'Tap and pay in-store with the {{appName}} Card',
        button: 'Continue',
        footerText: 'Where can I shop in-store?',
        favStores: '{{appName}} it in your fave stores',
        fastSetup: 'Fast setup, free, no card fees',
        personalisedRecommendations: 'Get personalised recommendations',
        discoverDealsOffers: 'Discover local deals & offers',
      },
      removeTerminatedCard: {
        heading: 'Finish removing your old Card',
        subHeading: "Your old Card is no longer available to use—let's remove it now.",
        button: {
          remove: 'Remove old Card now',
        },
      },
      pinSetup: {
        card: '{{appName}} Card',
        pin: 'Some stores ask for a PIN after you tap. Choose one now to use the {{appName}} Card there too.',
        button: {
          createPin: 'Create a PIN',
          agree: 'Agree and continue',
        },
        prompt: {
          message:
            'Some stores will ask for a PIN after you tap, for larger purchases and refunds.',
          button: 'Set PIN',
        },
      },
      cardSetup: {
        card: '{{appName}} Card',
        pin: 'PIN',
        button: '{{authorise}} and pay in-store',
        buttonV2: 'Pay in-store',
      },
      cardNotSetup: {
        title: 'Ready to start\nshopping in-store?',
        button: 'Set up the {{activeLMCardName}} Card',
      },
      termsAndCond: {
        ack: "By continuing, you acknowledge that you've read {{appName}}'s ",
        privacy: 'Privacy Policy',
        and: ' and ',
        termsOfService: 'Terms of Service',
        consent: ', and you consent to {{appName}} setting up the Card for you.',
      },
      returnInit: {
        header: 'Make a return using your {{activeLMCardName}} Card',
        android:
          'Tap the Google Pay button below, select the {{activeLMCardName}} Card, then tap your phone at the register.',
        ios: 'Tap the Apple Pay button below, then tap your phone at the register.',
        footer:
          'For successful returns, please allow up to 10 days for your refund to post back to your card.',
        button: 'Refund to {{activeLMCardName}} Card',
      },
      returnSuccess: {
        header: "You're all set!",
        primaryText:
          'It may take up to 10 days for your refund to be reflected in your {{appName}} account.',
        secondaryText: 'Please hold on to your refund receipt in case you need it later.',
        footer: 'To learn more about how refunds are processed, visit our ',
        cta: 'Help Center.',
        backButton: 'Back',
      },
      availToSpend: {
        text: 'Available to spend in-store',
        consumerLendingText: 'Pay in 4 available to spend',
        consumerLendingD2WText: 'Pay in 4 available to spend',
        directToWalletText: 'Available to spend in-store',
        ctaCalcPayments: 'Shopping calculator',
        ctaHiw: 'How it works',
        orderPaymentDates: 'Order payment dates',
        headingLMCard: '{{appName}} Card',
        headingCrestCard: '{{appName}} {{membershipName}}',
        manageMembership: 'Manage membership',
      },
      paymentAndTerms: {
        setUpCardOnPhoneText: 'Setup the Card on your iPhone',
        tAndCs: {
          lmCard:
            "By paying with {{appName}}, you agree to the <a href='{{termsAndConditionLink}}'>Terms & Conditions</a>. Late fees may apply.",
          crestCard:
            "By paying with your {{appName}} card, you agree to the <a href='{{termsAndConditionLink}}'>Terms & Conditions</a>. Late fees may apply.",
        },
      },
      noPaymentMethod: {
        heading: "You haven't added any payment methods yet",
        content:
          'Add a credit or debit card to make your scheduled payments when you make a purchase with {{appName}}.',
        button: 'Link a payment method',
      },
      cVV: {
        title: "Enter your card's security code to continue",
        cta: 'Enter CVV',
      },
      error: {
        title: 'Something went wrong',
        text: 'Please try again later',
        label: 'Close',
      },
      notFoundError: {
        message: {
          ios: "The {{activeLMCardName}} Card wasn't found in your Apple Wallet.",
          android: "The {{activeLMCardName}} Card wasn't found in your Google Pay.",
        },
        label: 'Setup {{activeLMCardName}} Card',
      },
      inCompatible: {
        header: 'Uh oh, time to upgrade!',
        iosInfo: '{{activeLMCardName}} Card is only available on the iPhone 6 and above.',
        androidInfo1:
          'To use the {{activeLMCardName}} Card, your phone needs Android 7 or above and NFC. Please check that NFC is switched on.',
        androidInfo2:
          "To use the {{activeLMCardName}} Card, please switch on NFC in your phone's settings, then restart the app.",
        footer: 'Please read our FAQs for more information.',
        tablet: {
          header: 'Uh oh, incompatible device!',
          iosInfo: '{{activeLMCardName}} Card is not available on iPads.',
          footer: 'Please use your phone to shop in-store.',
        },
      },
      inStore: {
        toast: 'The {{activeLMCardName}} Card is active on your Apple Watch',
      },
      pinNativeContainer: {
        default: {
          header: 'Manage PIN for your {{activeLMCardName}} Card',
          subHeader: "For some stores you'll need a PIN after you tap on the card reader.",
        },
        mismatch: {
          header: 'PIN does not match',
          subHeader: 'Please choose your 4-digit PIN again.',
        },
        showConfirmation: {
          header: 'Confirm your PIN',
          subHeader: 'Please enter your 4-digit PIN again.',
        },
        invalidPin: {
          header: 'Choose a different PIN',
          subHeader: 'That PIN is too easy to guess. Please avoid repeated or consecutive digits.',
        },
        PINCode: {
          setup: 'Choose a 4-digit PIN',
          confirm: 'Confirm the PIN for your card',
          mismatch: 'PIN does not match',
          invalid: 'PIN is invalid',
        },
        continue: 'Continue',
      },
      launchToast: {
        title: 'Start shopping in-store',
        text: 'Shop in-store and pay in 4 at participating retailers with the {{activeLMCardName}} Card.',
      },
      handleLMCardTypeCheckMismatch: {
        error: {
          text: 'We’re still upgrading you to the {{appName}} {{membershipName}} Card and should be done within a minute. Please try again later.',
          cta: 'OK, got it',
        },
      },
      errors: {
        defaultError: 'Sorry, we encountered a problem',
        timeOutError:
          "We're having trouble loading this. Please check your connection and try again.",
      },
      reducer: {
        GENERIC_FAILURE: 'An unexpected error occurred. Please try again later.',
        CREATE_LUMORA_CARD_FAILURE:
          'We failed to create the {{appName}} Card. Please try again later.',
        VERIFY_LUMORA_CARD_SMS_CODE_FAILURE: 'Code is incorrect or has expired. Please try again.',
        LUMORA_CARD_PIN_SETUP_FAILED: 'Sorry, something went wrong. Please try again later.',
      },
      sagas: {
        pinSetupSuccess: {
          toast: 'Your PIN has been changed successfully',
        },
        doIDVerification: {
          text: "You've made too many attempts. Please try again later to finish setting up your Card.",
          label: 'OK, got it',
        },
        doHandleLumoraCardGetEncryptedPlatformDataError: {
          text: "The {{activeLMCardName}} Card couldn't be added to your wallet. Please use an alternative payment method for your purchase",
          label: 'OK, got it',
        },
        doAddLumoraCardToWalletFailure: {
          text: "The {{activeLMCardName}} Card couldn't be added to your wallet. Please use an alternative payment method for your purchase",
          label: 'OK, got it',
        },
      },
    },
    addCardSuccess: {
      header: 'Setup complete',
      headerIOS: '{{appName}} Card added to Apple Wallet',
      title: 'At checkout, tap & pay with the {{appName}} Card',
      body: "Bring up the {{appName}} Card in the app or in your phone's wallet, then tap your phone on the card reader.",
      storesTitle: 'Popular to shop in-store',
      button: 'Pay in-store now',
      buttonExperiment: 'How it works',
      legacy: {
        title: 'At checkout, go to the {{appName}} app first',
        body: '<b>Open the {{appName}} app first</b> to {{authorise}} the Card, then tap your phone on the card reader.',
      },
    },
    addCardForMembershipError: {
      success: {
        header: 'Sorry, we couldn’t set up the card right now',
        p1: 'Unfortunately, we encountered an error when setting up the {{appName}} {{membershipName}} Card and won’t be able to continue.',
        p2: 'We’ve issued you a refund on your first month’s fee of {{price}} that has been charged.',
        p3: 'Please allow 3-5 business days for refund to be completed.',
        button: 'Ok, got it',
      },
      failure: {
        header: 'Sorry, we couldn’t set up the card right now',
        p1: 'Unfortunately, we encountered an error when setting up the {{appName}} {{membershipName}} Card and won’t be able to continue.',
        p2: 'To receive a refund on any fees that may have been charged, please contact us below.',
        p3: 'Please note that you will need to contact support below to initiate your refund.',
        button: 'Contact support to get a refund',
      },
    },
    locationService: {
      heading: 'Explore deals and stores near you',
      info: {
        ios: 'Allow {{appName}} to always <b>access your location</b> in the background for the best in-store experience.',
        android:
          'Allow {{appName}} to use your location in the background <b>all of the time</b> and receive notifications to:',
      },
      benefits: {
        dicoveries: {
          title: 'Discover new {{appName}} stores',
          icon: '🛍',
        },
        recommendations: {
          title: 'Get personalised recommendations',
          icon: '🛒',
        },
        offers: {
          title: 'Take advantage of deals & offers',
          icon: '💰',
        },
      },
      turnOn: 'Allow location services',
      infoSetting: {
        part1: 'You can change this at any time in your ',
        link: 'app settings.',
      },
    },
    search: {
      heading: 'Search Stores',
    },
  },
};
