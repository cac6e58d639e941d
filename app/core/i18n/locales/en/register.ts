/*
 * Carries the English wording for creating an account: entering an email and password, confirming
 * the mobile number by SMS code, giving legal name, birth date and address, then optionally adding
 * a payment method and enabling notifications. It ends with the estimated spending amount shown to
 * a new customer. Layout groups hold labels and prompts, while reducer holds outcome messages,
 * with failures under errors and the resend confirmation beside it. A failure text is reached by
 * group and then by code, and the same code can read differently in two groups. Keep the group in
 * every lookup for that reason.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Password feedback keys mirror their English sentences: lower case, spaces as underscores, with
 * commas, full stops and double quotes dropped but hyphens and apostrophes kept. So 'Use a few
 * words, avoid common phrases' becomes use_a_few_words_avoid_common_phrases. Rewording a value is
 * fine, but its key must stay. registration_not_found shows a sending problem under
 * RESEND_VERIFY_FAILURE but an incorrect code under VERIFY_ERROR. The age texts state a range of
 * 18 to 110. In preApprovedSpend, loading has two fixed line breaks, and the rewards texts contain
 * bold and link tags, so they need a renderer that handles markup.
 */
export const register: LocaleTable = {
  titles: {
    onboarding: 'Create a new account',
    verify: 'Confirm your mobile',
    details: 'Complete your profile',
  },
  onboardingScreen: {
    email: 'Email address',
  },
  button: {
    continue: 'Continue',
  },
  addCard: {
    header: 'Add payment method',
    skip: "Skip this step, I'll add it later",
  },
  addNewCard: {
    header: 'Add a payment method',
    subHeader: 'Adding a payment method now will help make checkout easier.',
    skip: "Skip this step, I'll add it later",
  },
  address: {
    header: 'Your address',
  },
  form: {
    header: 'Create account',
    emailPlaceholder: 'Email',
    passwordPlaceholder: 'Password',
  },
  passwordStrengthFeedback: {
    warning: {
      straight_rows_of_keys_are_easy_to_guess: 'Straight rows of keys are easy to guess',
      short_keyboard_patterns_are_easy_to_guess: 'Short keyboard patterns are easy to guess',
      repeats_like_aaa_are_easy_to_guess: 'Repeats like "aaa" are easy to guess',
      repeats_like_abcabcabc_are_only_slightly_harder_to_guess_than_abc:
        'Repeats like "abcabcabc" are only slightly harder to guess than "abc"',
      sequences_like_abc_or_6543_are_easy_to_guess: 'Sequences like abc or 6543 are easy to guess',
      recent_years_are_easy_to_guess: 'Recent years are easy to guess',
      dates_are_often_easy_to_guess: 'Dates are often easy to guess',
      'this_is_a_top-10_common_password': 'This is a top-10 common password',
      'this_is_a_top-100_common_password': 'This is a top-100 common password',
      this_is_a_very_common_password: 'This is a very common password',
      this_is_similar_to_a_commonly_used_password: 'This is similar to a commonly used password',
      a_word_by_itself_is_easy_to_guess: 'A word by itself is easy to guess',
      names_and_surnames_by_themselves_are_easy_to_guess:
        'Names and surnames by themselves are easy to guess',
      common_names_and_surnames_are_easy_to_guess: 'Common names and surnames are easy to guess',
    },
    suggestions: {
      use_a_few_words_avoid_common_phrases: 'Use a few words, avoid common phrases',
      no_need_for_symbols_digits_or_uppercase_letters:
        'No need for symbols, digits, or uppercase letters',
      add_another_word_or_two_uncommon_words_are_better:
        'Add another word or two. Uncommon words are better.',
      use_a_longer_keyboard_pattern_with_more_turns:
        'Use a longer keyboard pattern with more turns',
      avoid_repeated_words_and_characters: 'Avoid repeated words and characters',
      avoid_sequences: 'Avoid sequences',
      avoid_recent_years: 'Avoid recent years',
      avoid_years_that_are_associated_with_you: 'Avoid years that are associated with you',
      avoid_dates_and_years_that_are_associated_with_you:
        'Avoid dates and years that are associated with you',
      "capitalization_doesn't_help_very_much": "Capitalization doesn't help very much",
      'all-uppercase_is_almost_as_easy_to_guess_as_all-lowercase':
        'All-uppercase is almost as easy to guess as all-lowercase',
      "reversed_words_aren't_much_harder_to_guess": "Reversed words aren't much harder to guess",
      "predictable_substitutions_like_'@'_instead_of_'a'_don't_help_very_much":
        "Predictable substitutions like '@' instead of 'a' don't help very much",
    },
  },
  nameContainer: {
    subHeader: 'Please provide your details as they appear on your government ID.',
    DOB: 'Date of birth',
    errors: {
      underAged: 'You must be 18 years or older to use {{appName}}.',
    },
    givenNamePlaceholder: 'Legal first name',
    middleNamePlaceholder: 'Legal middle name',
    onboardingHeader: 'Your details',
    otherNamesPlaceholder: 'Other given names',
    surnamePlaceholder: 'Legal last name',
    addressPlaceholder: 'Residential address',
    tickBox:
      'Tick this box to receive offers, feature updates and special announcements from {{appName}} or our partners via emails and push notifications',
    agreeContinue: 'Continue',
    nationalIdPlaceholder: 'National ID',
  },
  registerAddressBottomSheet: {
    residentialAddress: 'Enter a residential address',
    confirmAddress: 'Confirm address',
    selectState: 'Please select a state',
  },
  registerSkipBottomSheet: {
    header: 'Are you sure you want to go back?',
    body: 'By returning to the previous step, you will be unable to use the same email address and mobile number that you have just verified.',
    goBack: 'Yes, I want to go back',
    continue: 'No, I will complete my profile',
  },
  pushNotifications: {
    header: "Don't miss out on the important things",
    subHeader:
      'Enable notifications to receive reminders on upcoming payments as well as special offers and deals from our retailers.',
    allowNotifications: 'Allow notifications',
    enableNotifications: 'Enable notifications',
    offer: 'For a limited time only, up to 25% off...',
    skip: "Skip this step, I'll enable this later",
    noThanks: 'No thanks',
    sendNotifications: '{{appName}} would like to send you push notifications',
    specialOffers: "Don't miss out on special offers from our retailers and helpful hints and tips",
  },
  preApprovedSpend: {
    loading: "Please wait.\nWe're estimating your\nPay in 4 Available to spend amount",
    header: 'You can make your first purchase! 🥇',
    subHeader: 'Your estimated pay in 4 available to spend is',
    'subHeader-GB': 'Available amount up to',
    uniqueHeader: 'This amount is unique to you',
    unique:
      'Use the {{appName}} app or website to check your spend amount—it may change based on a variety of factors.',
    fyiHeader: 'Just so you know',
    fyi: 'Some retailers may set lower spending amounts.',
    start: 'Start shopping',
    setupCard: 'Set up the {{appName}} Card',
    nuvraOptIn: {
      joinNuvra:
        "Join Nuvra Rewards for free and get <b>$5 off your first purchase</b> <a href='{{learnMoreLink}}'>Learn More</a>",
      learnMore: "<a href='{{learnMoreLink}}'>Learn more</a>",
      learnMoreBottomSheet: {
        header1: 'Nuvra rewards',
        header2: 'Earn points, get rewards',
        subHeader:
          "Join Nuvra to get <b>$5 off your first purchase. You'll</b> also earn <b>40 points</b> on all purchases <b>over $40</b> with your final payment.",
        benefits: 'Your {{tierName}} benefits',
      },
    },
  },
  verifyContainer: {
    codeInputPlaceholder: 'SMS code',
    onboardingHeader: 'Enter SMS code',
    resendSMS: 'Resend SMS code',
    enterCode: 'Enter the SMS verification code we sent to {{countryCode}}\u00a0{{mobileNumber}}',
    invalidNumber: 'Please enter a valid code',
  },
  reducer: {
    errors: {
      REGISTER_ERROR: {
        account_disabled: 'This account has been disabled.',
        conflict:
          'Whoops, looks like you already have an {{appName}} account with this email. Please log in to that account.',
        email_exists_in_another_region: 'Please use a different email, this one is already in use.',
        existing_phone_number:
          'Whoops, it looks like you already have an {{appName}} account. Please go back and log in with the email address you used to create it.',
        failed_to_send_sms_verification_code: 'Failed to send SMS code.',
        invalid_email_address: 'This is not a valid email address.',
        invalid_email: 'Please enter a valid email address',
        invalid_mobile: 'Please enter a valid mobile number',
        invalid_new_password: 'Your password is not valid.',
        invalid_object: 'Please enter a valid email, password and mobile number.',
        invalid_phone_number: 'Please check your mobile number and try again.',
        weak_password: 'Please choose a stronger password.',
        defaultError: 'Sorry, we had trouble registering you',
      },
      REGISTER_STEP_1_FAILURE: {
        invalid_date: 'Please enter a valid date with full year. e.g 01/01/1984.',
        no_dob: 'We need your date of birth.',
        no_given_names: 'We need your legal given names.',
        invalid_given_names:
          'Invalid given name. Please ensure that there are no special characters or numbers in your given name.',
        invalid_other_given_names:
          'Invalid other given names. Please ensure that there are no special characters or numbers in your other given names.',
        no_surname: 'We need your legal surname.',
        invalid_surname:
          'Invalid surname. Please ensure that there are no special characters or numbers in your surname.',
        over_age: 'Sorry, you must be 110 or younger to use {{appName}}.',
        under_age: 'You must be 18 or older to use {{appName}}.',
        no_national_id: 'We need your National ID.',
        invalid_national_id: 'Invalid National ID. Please ensure that the National ID is correct.',
      },
      RESEND_VERIFY_FAILURE: {
        failed_to_send_sms_verification_code: 'Failed to send SMS code.',
        registration_not_found: 'We were unable to send a new SMS code. Please try again later.',
        sms_verification_code_generation_not_allowed:
          'The maximum number of attempts has been exceeded. Please try again later.',
        too_many_requests:
          'Sorry, we are unable to re-send an access code at this time. Please try again later.',
        defaultError: 'We were unable to send a new SMS code. Please try again later.',
      },
      VERIFY_ERROR: {
        password_reset_code_generation_not_allowed:
          'The maximum number of attempts has been exceeded. Please try again later.',
        registration_not_found: 'Sorry! That code is incorrect. Please try again.',
        defaultError: 'Unable to verify. Please try again.',
        invalid_sms_code: 'Sorry! That code is incorrect. Please try again.',
        max_sms_code_attempts:
          'The maximum number of attempts has been exceeded. Please try again later.',
      },
    },
    RESEND_VERIFY_SUCCESS: {
      successNotice: 'The code has been re-sent to your mobile number',
      successNoticeV2: 'A new SMS code will be sent to your mobile',
    },
  },
};
