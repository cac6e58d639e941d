/*
 * Holds the wording for identity verification, from the first request through document choice and
 * detail entry to success, failure or skipping. Australian text offers a driver licence, Medicare
 * card or passport, New Zealand text a licence or passport, and the biometric group describes
 * photo scans of UK and international documents. Regional wording is kept either in separate
 * groups or under keys ending in _NZ or _AU beside a general key. The skip texts share one
 * message: the user can leave the step, but can't purchase until it is done.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Numbered fragments form one sentence and must stay in order, often so that a middle part can be
 * styled or tapped. Spacing matters: section5a, 5b and 5c join as "To continue, please submit one
 * additional identification document." because 5a ends and 5c starts with a space, while helpCopy1
 * to helpCopy3 carry none, so spaces must come from the layout. Both hardIdFooter openings end in
 * a space and lead into the same Terms of Service and Privacy Policy tail. The reducer keys
 * containing a slash are exact lookup strings, each separating duplicate_identity from a
 * defaultError fallback. Each \n\n leaves a blank line between paragraphs.
 */
export const idCheck: LocaleTable = {
  title: 'ID verification',
  titleV2: 'Verify your identity',
  skip: "Skip this, I'll do it when I'm ready to purchase",
  countrySearch: {
    placeHolder: 'Search Country',
    noResults: 'No results found',
  },
  idCheckFailed: {
    header: 'Verification unsuccessful',
    headerV2: 'Unable to verify ID',
    description:
      'You can still use the {{appName}} app, but we need 1 additional ID before you can make a purchase.\n\nTap Continue to see which documents we support.',
    verifyIdentity_NZ:
      'We were unable to verify your identity. You can still use the {{appName}} app, but we need to verify your profile before you can make a purchase.',
    verifyIdentity:
      'We were unable to verify your identity. We need to verify your profile before you can continue shopping with {{appName}}.',
    verifyFailed:
      "We were unable to verify your identity.\n\nYou can still use the {{appName}} app, but you'll need to verify your profile before you can make a purchase.",
    requirementCopy1: 'If you wish to continue, you are required to submit',
    doc1: 'one',
    doc2: 'two',
    requirementCopy2: 'additional identification documents.',
    helpCopy1: 'Visit the',
    helpCopy2: 'help centre',
    helpCopy3: 'to submit your documents.',
    helpGenericCopy1: 'Please',
    helpGenericCopy2: 'visit the help centre',
    helpGenericCopy3:
      'to find out how you can verify your identity and continue shopping with {{appName}}.',
    onContinue: 'Continue',
    submit: 'Submit document',
  },
  passportFormFields: {
    countryOfIssue: 'Country of issue',
    verify: 'Verify',
    identificationUnavailable:
      'This form of identification is not currently available. Please choose a different form of identification.',
    dateOfBirth: 'Date of birth',
    expiryDate: 'Passport expiry date',
    placeholder: {
      passportNumber: 'Passport number',
      givenNames: 'Given name(s)',
      otherGivenNames: 'Middle name(s)',
      surname: 'Last name',
    },
    validationErrors: {
      givenNames: 'Please enter your given name.',
      surname: 'Please enter your family name.',
    },
  },
  idCheckForm: {
    title: 'ID Verification',
    verify: 'Verify your account using one of the following identification methods.',
    verifyV2: 'Choose one of the documents below to verify your identification.',
    containerTitle: 'Select your identification method',
    tabOptions: {
      driverLicence: 'Licence',
      passport: 'Passport',
      medicare: 'Medicare',
    },
    friendlyIdNames: {
      driverLicence_AU: 'Australian Drivers Licence',
      driverLicence_NZ: 'Drivers Licence',
      driverLicence: 'Drivers Licence',
      medicare: 'Medicare',
      passport_NZ: 'Passport',
      passport: 'Passport',
    },
  },
  idCheckPreview: {
    description: "We've recently introduced ID verification to improve our service.",
    verification_NZ:
      "Before you continue shopping with {{appName}}, we need to verify your identity with a New Zealand driver licence or passport. It's a simple process, and you'll only need to do it once.",
    verification:
      "Before you continue shopping with {{appName}}, we need to verify your identity with an Australian driver licence, Medicare card or passport. It's a simple process, and you'll only need to do it once.",
    help1: 'For more information, ',
    help2: 'visit the help centre',
    help3: ' at any time.',
    continue: 'Continue',
    skip: "Skip this, I'll do it when I'm ready to purchase",
  },
  idCheckSucceeded: {
    congrats: 'Congrats!',
    idVerified: "Your ID's been verified. You can continue shopping with {{appName}}.",
    thankyou: 'Thank you!',
    verified: 'Your profile is now verified.',
    continue: 'Continue',
  },
  formFields: {
    state: 'State of issue',
    stateSelector: 'Please select a state',
    firstName: 'First name(s)',
    givenNamePlaceholder: 'Legal first name',
    middleName: 'Middle name(s)',
    middleNamePlaceholder: 'Legal middle name',
    lastName: 'Last name',
    surnamePlaceholder: 'Legal last name',
    licenceNumber: 'Licence number',
    dlCardNumber: "Driver's licence card number",
    licenceVersion: 'Version (5b on older licences)',
    dob: 'Date of birth',
    verify: 'Verify',
    agreeContinue: 'Agree and Continue',
    help: 'Where do I find this information?',
    fullName: 'Full name on card (must be exact)',
    medicareNumber: 'Medicare number',
    referenceNumber: 'Reference number',
    cardColour: 'Card colour',
  },
  validationErrors: {
    emptyGivenNames: 'Please enter your first name.',
    emptySurname: 'Please enter your last name.',
    emptyFullname: 'Please enter your full name.',
    invalidName:
      'Invalid name. Please ensure that there are no special characters or numbers in your name.',
    invalidGivenNames:
      'Invalid given name. Please ensure that there are no special characters or numbers in your given name.',
    invalidFirstName:
      'Invalid first name. Please ensure that there are no special characters or numbers in your first name.',
    invalidOtherGivenNames:
      'Invalid other given names. Please ensure that there are no special characters or numbers in your other given names.',
    invalidMiddleNames:
      'Invalid middle name. Please ensure that there are no special characters or numbers in your middle name.',
    invalidSurname:
      'Invalid surname. Please ensure that there are no special characters or numbers in your surname.',
    invalidLastName:
      'Invalid last name. Please ensure that there are no special characters or numbers in your last name.',
    invalidMedicareNumber: 'Medicare numbers must contain exactly 10 digits.',
    invalidReferenceNumber: 'Reference numbers must contain exactly 1 digit.',
    invalidExpiryDate: 'Please enter a valid month and year.',
  },
  idCheckSkipBottomSheet: {
    header: 'Are you sure you want to skip?',
    body: "You won't be able to make a purchase until you complete this step.",
    skip: 'Yes, I want to skip',
    continue: 'No, I will complete the identity verification',
  },
  auCreditHeader: {
    validTo: 'Valid to',
    firstNames: 'First name(s)',
    middleNames: 'Middle name(s)',
    lastName: 'Last name',
    nameMismatch:
      'This name is different than the one you signed up with. Your profile will be updated to match your government ID.',
    dobMismatch:
      'This date of birth is different than the one you signed up with. Your profile will be updated to match your government ID.',
    congrat: 'Congratulations!',
    idSuccess: "Your profile was verified. You're ready to start shopping with {{appName}}.",
    continue: 'Continue',
    agree: 'Agree and continue',
    failureHint:
      "We couldn't verify your identity from the credit reporting agency assessment provided by ",
    failureHint2:
      '. We can still verify your identity if you provide us with your government ID details above.',
    hardIdHint1:
      "Choose one of the documents below to verify your identity.\n\nDon't have any of these? Please",
    editShort: 'Edit',
    legalName: 'Legal name',
    hardIdHint2: ' visit the help centre ',
    hardIdHint3: 'to find out how else you can verify your profile.',
    hardIdFooter1:
      "I confirm that I'm authorised to provide these details to {{appName}}, and I consent to my information being checked with the document issuer or official record holder via third party systems in accordance with the ",
    hardIdFooterDriverLicense1:
      "I confirm that I'm authorised to provide these personal details to {{appName}}, and I consent to my information being verified with the document issuer or official record holder via third party systems, to confirm my identity and assess my suitability, in accordance with the ",
    hardIdFooter2: 'Terms of Service',
    hardIdFooter3: ' and ',
    hardIdFooter4: 'Privacy Policy',
    hardIdFooter5: '.',
    verify: "You're almost there",
    verifyHint:
      "Before you can purchase using {{appName}} we'll need to further verify your identity.",
    verifyHint2:
      'By continuing, you consent to us disclosing your name, residential address and date of birth to a credit reporting agency, and asking it for an assessment of whether they match the information it holds, to help verify your identity under the Anti-Money Laundering and Counter-Terrorism Financing Act 2006. The agency may use this information, and similar information about other individuals, to prepare the assessment.\n\nAlternatively, you can verify your identity with your government ID by tapping ',
    verifyHint3: 'here',
    verifyHint4: '.',
    alert: {
      title: "You won't be able to make a purchase until you complete this step.",
      message: 'Are you sure you want to skip?',
      skip: 'Skip',
      cancel: 'Cancel',
    },
    edit: 'Edit your details',
    editButton: 'Edit details',
    editHint: 'Please provide your details as they appear on your government ID.',
    review: 'Are these details correct?',
    reviewHint: 'Please make sure they match your government ID so we can verify your identity.',
    address: 'Residential address',
    failedHeader: 'Submit a photo of your ID',
    failedInstruction:
      "We couldn't verify your ID. To finish setting up your {{appName}} account, please upload a photo of one of these documents:\n\n• Australian Driver Licence\n• Medicare Card\n• Australian Passport\n• International Passport\n\nYou won't be able to make a purchase until you complete this step.",
    submit: 'Submit Documents',
    later: "I'll do this later",
    verifyFailed: "We weren't able to verify your identity",
    verifyFailedHint: 'You can still verify your account using your government ID.',
    verifyGovtId: 'Verify with government ID',
    or: 'or',
    profileHint: 'Or, if you see a typo, you can fix it and try verification again.',
    fullNamePlaceholder: 'Full legal name',
    dobPlaceholder: 'Date of birth',
  },
  nzPolicyChange: {
    verifyHint:
      'Before you can purchase with {{appName}}, we need to verify your identity with one of these documents:\n\n• New Zealand driver licence\n• New Zealand passport',
    failedInstruction:
      "To finish setting up your {{appName}} account, we need to verify your name and date of birth. Please upload a photo of your New Zealand driver licence or passport.\n\nYou can still use the app, but you won't be able to make a purchase until you complete this step.",
    title: 'Looks like your details changed',
    fromProfile: 'You signed up as',
    licenceDetails: 'Your drivers licence details',
    passportDetails: 'Your passport details',
    fullName: 'Full name',
    dob: 'Date of birth',
    verifyWithLicence: 'Verify using drivers licence details',
    verifyWithPassport: 'Verify using passport details',
    licenceUpdateHint:
      "If verification is successful, we'll update the name on your account to match your drivers licence.",
    passportUpdateHint:
      "If verification is successful, we'll update the name on your account to match your passport.",
  },
  biometric: {
    modal: {
      header: 'Almost set!',
      headerV2: "We've got it!",
      notify:
        "We'll let you know when your verification is complete. In the meantime, have a look around the {{appName}} shop.",
      notifyV2:
        "We'll let you know when your ID has been verified. It usually takes about 2 minutes.\n\nIn the meantime, you can keep setting up your {{appName}} account.",
      continue: 'Continue',
    },
    skip: 'Skip',
    skipThis: "Skip this, I'll do it when I'm ready to purchase",
    retry: 'Retry',
    tryAgainHeader: 'Please try again',
    tryAgainDescription:
      'There was an error processing your ID photo. Please check your connection and tap Retry.',
    headerFail: "We couldn't submit verification",
    headerVerify: 'Verify your identity',
    descriptionVerify:
      "Before you can make a purchase with {{appName}}, we need to verify one ID. You'll only need to do this once.\n\nWe accept these photo IDs:\n• UK passport\n• International passport\n• UK driving licence\n• International driving licence",
    description: {
      section1: "We've recently introduced identity verification to improve our service.",
      section2: "To continue shopping with {{appName}}, you'll need to verify your account once.",
      section3:
        'You can do it right here in the {{appName}} app with a UK driving licence or an international passport.',
      section4: 'We were unable to verify your identity for {{appName}}.',
      section5a: 'To continue, please submit ',
      section5b: 'one',
      section5c: ' additional identification document.',
      section6: "You'll find the documents we support on the next page.",
      section7: 'We need to verify your identity by scanning your driving licence or passport.',
      section8: "It's a simple process, and you'll only need to do it once.",
    },
    additionalIdRequired:
      'To complete your account registration, we will need an additional form of ID documentation.',
    scanId: 'Scan ID',
    submit: 'Submit Documents',
    update: 'Update Details',
    chooseId: 'Choose your ID',
    updateDetails: 'Update details',
  },
  docType: {
    choose: 'Choose your document',
    header: 'Choose your ID',
    description: 'It must be an official photo ID, not a copy',
    photoId: 'It must be an official photo ID',
    passport: 'Passport',
    driverLicence: "Driver's licence",
  },
  resubmitAddress: {
    header: 'Resubmit your address',
    button: 'Resubmit',
  },
  resubmitProfile: {
    header: 'Resubmit your details',
    description: 'Please provide your details as they appear on your government ID.',
    button: 'Continue',
  },
  verifyAddress: {
    header: "We're unable to verify your address",
    description: 'Please review your residential address details and try again.',
    error:
      "We can't verify your residential address. To complete your registration, we'll need an additional ID document.",
    continue: 'Continue',
    verifying: 'Verifying...',
    verify: 'Verify',
  },
  reducer: {
    'idCheck/VERIFY_LICENCE_FAILURE': {
      duplicate_identity:
        'These details are already used by another profile. Please review and try again.',
      defaultError:
        'Whoops! Something went wrong while verifying your identity. Please try again. We apologise for the inconvenience.',
    },
    'idCheck/VERIFY_MEDICARE_FAILURE': {
      duplicate_identity:
        'These details are already used by another profile. Please review and try again.',
      defaultError:
        'Whoops! Something went wrong while verifying your identity. Please try again. We apologise for the inconvenience.',
    },
    'idCheck/VERIFY_PASSPORT_FAILURE': {
      duplicate_identity:
        'These details are already used by another profile. Please review and try again.',
      defaultError:
        'Whoops! Something went wrong while verifying your identity. Please try again. We apologise for the inconvenience.',
    },
    rejectedError:
      'We are unable to verify your identity with the information provided. Please check your details and try again, or alternatively select another ID method.',
    defaultSoftCheckError:
      'To complete your account registration, we will need an additional form of ID documentation.',
  },
};
