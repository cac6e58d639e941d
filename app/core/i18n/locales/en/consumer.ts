import type { LocaleTable } from '../LocaleTable';

export const consumer: LocaleTable = {
  alignPayDay: {
    picker: {
      title: 'Choose a preferred day of the week',
      note: 'Only payments on your future orders will align to this day.',
      cta: 'Continue',
    },
    confirm: {
      title: 'How it works',
      info: {
        recurrence: 'Recurrence:',
        recurrenceDetail: 'Every 2 weeks',
        preferredDay: 'Preferred payment day:',
        installmentCount: '# of installments:',
      },
      description1:
        'Only payments on your future orders will align to this day. This will not apply to active orders.',
      description2:
        'If you place an order today, your schedule will look like this if you have to make an upfront payment. This screen may look a little different based on order type.',
      today: 'Today',
      cta: 'Got it',
    },
    done: {
      title: 'All done!',
      subTitle: 'Your  preferred payment day is now on',
      note: 'You can manage your preferred payment day at any time in your settings tab.',
      cta: 'Ok',
    },
    drawer: {
      title: 'Hooray! Now you can choose a payment day that suits you.',
      content:
        'As a Platinum benefit, you can now you select a day of the week (Mon-Fri) to pay all your future orders.  This will not apply to active orders.',
      warning: 'You can turn this off anytime in your settings tab.',
      cta: 'Try it now',
    },
    deleteDrawer: {
      title: 'Preferred payment day',
      content:
        'We will turn off your preferred payment day. All future orders will no longer align to your existing payment schedule.',
      cta: 'Turn off',
    },
    error: {
      title: 'Uh oh!',
      descriptionGoneWrong:
        'Sorry! Something has gone wrong. Please close this window and try again later.',
      ctaClose: 'Close',
      ctaTry: 'Try again',
      descriptionErrorUpdate:
        "Sorry, we couldn't update your preferred payment day. Please try again.",
    },
    paymentSelect: {
      preferredPaymentDay: 'Preferred payment day',
      cta: 'Choose a preferred day of the week',
      tag: 'New',
    },
    success: 'Success, you no longer have preferred payment day set up.',
  },
  profileTab: {
    settings: 'Settings',
    details: 'Profile details',
    loyalty: 'Nuvra Rewards',
    notifications: 'Notifications',
    loyaltyMember: 'Nuvra member',
    favs: 'Favourites',
    payments: 'Payment methods',
    paymentSettings: 'Payment settings',
    privacyPolicy: 'Important things',
    manageMembership: 'Manage {{appName}} {{membershipName}} Card',
    lmcard: '{{appName}} Card',
    referral: 'Invite a friend, get {{advocatePromo}} off',
    promoWallet: 'Promotions',
    help: 'Help',
    communicationSettings: 'Communication Settings',
    hiw: 'How it works',
    loginSettings: 'Login settings',
    privacySettings: 'Privacy',
    legal: 'Legal',
    shipmentTracking: 'Track packages',
    logout: 'Log out',
    share: 'Share',
    terms:
      "<a href='{{tcsLink}}'>T&Cs</a> and eligibility criteria apply. {{appName}} is a form of credit and late fees may apply. <a href='{{nuvraLink}}'>Nuvra Rewards T&Cs</a> apply. <a href='{{privacyPolicyLink}}'>Privacy Policy.</a>",
    creditBuilder: 'Credit builder',
    inStoreOffersSettings: '{{appName}} in-store offers settings',
    pinSet: 'Set or update {{activeLMCardName}} Card PIN',
  },
  privacyPolicy: {
    title: 'Important things',
    subtitle: 'Find legal information and terms for {{appName}} products and services.',
    terms: 'Terms',
    privacyPolicy: 'Privacy Policy',
    licenses: 'Licenses',
  },
  legal: {
    header: 'Legal',
    termsAndConditions: 'Legal Terms and Conditions',
    privacyPolicy: 'Privacy Policy',
  },
  privacy: {
    header: 'Tracking and Cookies',
    info: 'We use tracking technologies to make the app work, to improve our services and to show you relevant marketing. You can choose which of them you allow.',
    necessary: {
      title: 'Strictly necessary',
      label:
        '{{appName}} needs this data to work, for example to log you in and keep your account safe. This can’t be turned off.',
    },
    analytics: {
      title: 'Analytics',
      label: 'This data tells us how the app is used, so that we can improve it.',
    },
    cookies: "Read more in our <a href='{{cookiesLink}}'>Tracking technologies notice</a>",
    savePreferences: 'Save preferences',
  },
  privacyPrompt: {
    info: 'To give you the best experience, we use data from your device to:',
    headerIntro: 'Welcome to \n',
    headerTail: ' 👋',
    detail1: 'Make the app work and provide our services',
    detail2: 'Improve service performance by use of analytics',
    detail3: 'Deliver relevant marketing outside the {{appName}} app',
    customise: 'Customise',
    cookies:
      "By pressing “Allow all”, you consent to {{appName}} using these technologies on this device. You can set your preferences with “Customise”. <a href='{{cookiesLink}}'>Tracking technologies notice</a>",
    allowAll: 'Allow all',
  },
  promoWallet: {
    descEmpty:
      "You don't have any active promotions right now. New Promotions will appear here when they become available.",
    desc: 'These are the current active promotions you have on your account. Relevant promotions will be automatically added to your order at checkout.',
    tryAgain: 'Try again',
    headlines: {
      0: '{{currency}}{{discount}}{{percentage}} off your order of {{amountCurrency}}{{minimumAmount}}+',
      1: '{{currency}}{{discount}}{{percentage}} off your {{merchant}} order of {{amountCurrency}}{{minimumAmount}}+',
      2: '{{currency}}{{discount}}{{percentage}} off your{{onlineOrInstore}} order of {{amountCurrency}}{{minimumAmount}}+',
      3: '{{currency}}{{discount}}{{percentage}} off your{{onlineOrInstore}} {{merchant}} order of {{amountCurrency}}{{minimumAmount}}+',
      4: '{{currency}}{{discount}}{{percentage}} off your next in-store or online order of {{amountCurrency}}{{minimumAmount}}+',
    },
    inStoreOfferHeadline:
      '{{currency}}{{discount}}{{percentage}} off your order in-store or online',
    online: 'online',
    instore: 'in-store',
    useBy: 'Use by {{time}} {{timezone}} {{date}} {{month}}, {{year}}',
    dateFormat: '{{time}} {{timezone}} {{date}} {{month}}, {{year}}',
    termsAndConditions:
      "This voucher gives {{currency}}{{discount}}{{percentage}} off one{{onlineOrInstore}} {{appName}} order of {{amountCurrency}}{{minimumAmount}} or more. It is valid until {{endDate}}, for a single transaction. It can't be combined with any other offer, transferred, or redeemed for cash, and it isn't reissued if the order is refunded.",
    link: " See <a href='{{termsAndConditionsLink}}'>here</a> for complete terms.",
    nolink: ' See promotions email for full terms and conditions.',
    enterPromoCode: 'Enter promo code',
  },
  promoAdding: {
    header: 'Enter a promo',
    placeholder: 'Enter promo code',
    addSuccess: 'Promo successfully added!',
    addFail: 'Promo code is not valid',
    submitPromoCode: 'Submit',
  },
  communicationSettings: {
    desc: "Choose how you'd like to hear from us. We'll still send you notifications about your account, orders and important updates to our services.",
    disclaimer: 'New features, offers and special announcements from {{appName}} or its partners',
    pushNotification: {
      pushNotification: 'Push notifications',
      desc: 'You will not receive push notifications if they are disabled in your phone settings.',
    },
    email: 'Marketing emails',
    inbox: 'Marketing in-app notifications',
    personalizedAds: {
      desc: "If you turn off personalized ads, you'll still see the same number of ads in {{appName}}, but they may be less relevant to you.",
      personalizedAds: 'Personalized ads',
    },
  },
  cta: {
    submitting: 'Verifying...',
  },
  flight: {
    title: 'Qantas Frequent Flyer',
    prompt: 'Link your Qantas Frequent Flyer account to earn Qantas points.',
    confirmation: 'Your Qantas Frequent Flyer account is linked to {{appName}}.',
    profile: {
      linked: 'QFF {{memberId}} - Linked on {{linkedDate}}',
      ctaAdd: 'Link account',
      ctaRemove: 'Details',
    },
    update: {
      memberIdLabel: 'Qantas Frequent Flyer Number',
      surnameLabel: 'Qantas Frequent Flyer Surname',
      terms: {
        text: 'By pressing submit you agree to the',
        cta: 'Terms and conditions',
        link: '{{site}}/en-AU/qantas-points',
      },
      cta: {
        add: 'Link',
        remove: 'Unlink',
      },
    },
    eligibilityCriteria: {
      header: 'Earn Qantas Points',
      subheading:
        "New {{appName}} customers earn 500 bonus Qantas Points on their first purchase, then 1 point per $1 spent, up to 5,000 points. Existing customers earn points once they've spent $1,000.",
      terms: {
        text: 'Eligibility criteria apply. See the',
        cta: 'Terms and conditions',
        link: '{{site}}/en-AU/qantas-points',
      },
      ctaLeave: 'Shop now',
      ctaContinue: 'Unlink your account',
    },
  },
  deactivateAccount: {
    cta: 'Close my account',
    mainPage: {
      header: 'Close {{appName}} account',
      'body-1': "Once your {{appName}} account is closed, you won't be able to make new purchases.",
      'body-2':
        "You can still log in to see your details and your order history. Closing your account doesn't delete it.",
      'body-3':
        'If you change your mind, you can reactivate your account in the {{appName}} app at any time.',
      note: 'Want to spend less instead? You can find out how to lower your {{appName}} spending amount ',
      link: 'here',
      articleTitle: 'help center',
      'cta-1': 'Continue',
      'cta-2': 'Yes, close my account',
      'cta-cancel': 'Cancel',
      picker: {
        label: 'Select a reason for deactivation',
        'option-1': "I don't want to use {{appName}} anymore",
        'option-2': 'I need a break from {{appName}}',
        'option-3': "I'm applying for a new mortgage",
        'option-4': "I'm unable to shop right now",
      },
      'body-4': 'Are you sure you want to deactivate your {{appName}} account?',
      passwordPlaceholder: 'Password',
      toast:
        'Your account is restricted from spending. To make a new purchase, you will need to reactivate your account.',
    },
    errorPage: {
      header: 'Unable to deactivate account',
      outstandingBalance: {
        'body-1':
          'To close your {{appName}} account, your balance must be zero and any recent payments must have cleared.',
        'body-2': 'You can pay off your balance in the Orders tab of the {{appName}} app.',
        'body-3': 'If you need help, please contact our Support team.',
      },
      upcomingOrder: {
        'body-1':
          'You have an upcoming order. It must be paid off completely before you can close your {{appName}} account.',
        'body-2': 'If you need help, please contact our Support team.',
      },
      cta: 'Close',
    },
  },
  deactivationContactUs: {
    title: 'Close {{appName}} account',
    subtitle: "We're sorry to see you go!",
    message:
      "If your balance is zero, you can close your account by sending us a message. Our Support team will check your balance, close your account and confirm it by email.\n\nOnce your account is closed, you can't place orders with {{appName}} or view your account. We may keep some of your personal information, as described in our Privacy Policy.",
    continueButtonText: 'Continue',
  },
  reactivateAccount: {
    mainPage: {
      header: 'Reactivate {{appName}} account',
      'body-1':
        'Ready to shop again? Reactivate your account to make new purchases with {{appName}}.',
      'body-2': 'To reactivate your {{appName}} account, please enter your password.',
      passwordPlaceholder: 'Password',
      'cta-1': 'Reactivate my account',
    },
    successPage: {
      header: 'Success!',
      'body-1': 'Your {{appName}} account is active again.',
      'body-2': 'Please check that your details are still up to date.',
      'text-input-1': 'Name',
      'text-input-2': 'Address',
      'cta-1': 'Change name',
      'cta-2': 'Update address',
      'cta-3': 'Close',
    },
    cta: 'Reactivate Account',
  },
  deliveryAddress: {
    mainPage: {
      header: 'Delivery address',
      subheader: 'Save your delivery addresses to check out faster with {{appName}}.',
      cta: {
        edit: 'EDIT',
        done: 'DONE',
        delete: 'Delete',
        add: 'Add Delivery Address',
      },
      preferredLabel: 'Preferred',
    },
    addDeliveryAddress: {
      header: 'Add delivery address',
      name: 'Delivery name',
      phoneNumber: 'Phone Number',
      setAsPreferred: 'Set as preferred address',
      successToast: "You've added a new delivery address",
      navigateToSearch: 'Search for an address instead',
      cta: {
        save: 'Save address',
      },
    },
    updateAddress: {
      header: 'Billing Address',
      headerV2: "What's your new address?",
      subHeader: 'Please enter your new address.',
      submitButton: 'Update address',
      finished: 'Your address has been updated',
    },
    updateEmail: {
      header: 'Email',
      headerV2: "What's your new email address?",
      subHeader: 'Please enter your new email address.',
      finished: 'Email successfully updated.',
      finishedV2: 'Your email has been updated',
    },
    updateMobile: {
      header: 'Mobile phone',
      headerV2: "What's your new mobile number?",
      subHeader: 'Please enter your new mobile number.',
      updated: 'Mobile phone successfully updated.',
      mobile: 'Mobile number',
    },
    updateProfile: {
      titleLinkText: 'Edit',
      name: 'Name',
      verified: 'Verified',
      verify: 'Verify',
      verifyHint: 'Verify your account to use {{appName}}.',
      profile: 'Profile',
      manage: 'Manage',
      subsHeader: 'Subscriptions',
      subsDesc: "Choose whether you'd like to receive our marketing communications.",
      subsDescV1: 'Opt-in to receive marketing communications',
    },
    updating: 'Updating...',
    verifying: 'Verifying...',
    update: 'Update',
  },
  reducer: {
    'consumer/CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE': {
      invalid_object: 'Please enter name, phone and address',
    },
    'consumer/UPDATE_CONSUMER_ADDRESS_FAILURE': {
      invalid_object: "Sorry, there's a problem with your address.",
      address_state_invalid: 'Please enter a valid state.',
      address_state_invalid_GB: 'Please enter a valid county.',
      address_suburb_required: 'Please enter a valid suburb.',
      address_suburb_required_GB: 'Please enter a valid city.',
      address_suburb_required_US: 'Please enter a valid city.',
      address_suburb_required_CA: 'Please enter a valid city.',
      address_po_box_not_allowed: 'Sorry, we do not accept PO Box addresses.',
      postcode_invalid: 'Please enter a valid post code.',
    },
    'consumer/CREATE_PROFILE_FAILURE': {
      invalid_object: "Sorry, there's a problem with your address.",
      under_age: 'You must be over 18 and the legal age in your state of residency.',
      under_age_GB: 'You must be over 18 and a UK resident.',
      over_age: 'Sorry, you must be 110 or younger to use {{appName}}.',
      invalid_registration: 'Unable to complete registration. Please try again later.',
      address_state_ineligible:
        'Unfortunately, {{appName}} is not available for residents of {{invalidState}} at this time.',
      address_state_invalid: 'Please enter a valid state.',
      address_state_invalid_GB: 'Please enter a valid county.',
      address_suburb_required: 'Please enter a valid suburb.',
      address_suburb_required_GB: 'Please enter a valid city.',
      address_suburb_required_US: 'Please enter a valid city.',
      address_suburb_required_CA: 'Please enter a valid city.',
      postcode_invalid: 'Please enter complete address with full postal code.',
      address_po_box_not_allowed: 'Sorry, we do not accept PO Box addresses.',
      duplicate_identity:
        'Whoops, it looks like you already have an {{appName}} account. Please go back and log in with the email address you used to create it.',
    },
    'consumer/START_UPDATE_EMAIL_FAILURE': {
      verified_mobile_missing:
        'Changing email address without a verified mobile number is not supported.',
      sms_messaging_not_enabled:
        'Sorry, SMS messaging is not enabled and your email cannot be changed at this time.',
    },
    'consumer/VERIFICATION_STEP_FAILURE': {
      not_found: 'Sorry, too much time has elapsed. Please go back and restart the update process.',
      max_attempts_reached:
        'The maximum number of attempts has been exceeded. Please go back and restart the update process.',
      invalid_code: 'Sorry, that code is incorrect. Please try again.',
      failed_to_send_code: 'An error occurred when sending a code via SMS. Please try again.',
      invalid_phone_number:
        'This mobile number is not valid. Please enter a valid number and try again.',
      existing_phone_number: 'This mobile number is already in use.',
      declined_due_to_country_origin:
        'Sorry, switching to a mobile number with a different country code is not supported.',
      duplicate_email: 'This email is already in use.',
      email_exists_in_another_region: 'Please use a different email, this one is already in use.',
      invalid_email_address: 'This is not a valid email address.',
    },
    'consumer/TOGGLE_SUBSCRIPTION_FAILURE': {
      consumer_subscription_failure:
        'Sorry, we cannot update your subscription preferences at this time. Please try again later.',
    },
  },
  selectors: {
    resendCode: 'Resend SMS code',
    resendingCode: 'Resending SMS code...',
    resendEmailCode: 'Resend email code',
    resendingEmailCode: 'Resending email code...',
    verificationStepLabels: {
      changeEmail: {
        header: 'Verify SMS code',
        subHeader:
          'We need to verify your mobile phone number before we can update your email. Please enter the code that was sent to your registered mobile phone number.',
      },
      changeEmailV2: {
        header: "We'll need to verify your mobile number",
        subHeader: 'Please enter in the code that was sent to your registered mobile number.',
      },
      changeMobile: {
        header: 'Verify email code',
        subHeader:
          'We need to verify your email before we can update your mobile phone number. Please enter the code that was sent to your registered email.',
      },
      changeMobileV2: {
        header: "We'll need to verify your email address",
        subHeader: 'Please enter in the code that was sent to your registered email.',
      },
      verifyEmail: {
        subHeader: 'Now enter the code that was sent to your new email address.',
      },
      verifyEmailV2: {
        header: 'Verify your new email address',
        subHeader: 'Now enter in the code that was sent to your new email address.',
      },
      verifySms: {
        subHeader: 'Now enter the code that was sent to your new mobile phone number.',
      },
      verifySmsV2: {
        header: 'Verify your new mobile number',
        subHeader: 'Now send in the code that was sent to your new mobile number.',
      },
      resendEmailCode: {
        success: 'A new code will be sent to your email',
      },
    },
  },
  settings: {
    session: {
      header: 'Manage Logins',
      manageBrowsers: "Manage browsers where you've opted to stay logged in.",
      active: 'Active now',
      logout: 'Log Out',
    },
    header: 'Login settings',
    featureToggle:
      "Don't switch on this feature if other people log in to your device using {{biometricType}}.",
    iPhoneX: {
      otherFingerprints:
        "Don't switch on this feature if other people's fingerprints are registered on your device.",
      faceId: 'Face ID',
      fingerprint: 'fingerprint',
      registeredFingerprint: 'registered fingerprint',
      prefix: 'Log in with ',
      suffix: ' on this device',
    },
    usePinCode: 'Log in using a PIN',
  },
  preferences: {
    notLoaded: 'We couldn’t load your preferences.',
    notSaved: 'We couldn’t save your choice. Please try again.',
  },
};
