/*
 * Supplies the English text for checking a customer's identity before a card is offered: the
 * confirm-details form, the waiting message, the failure outcomes, the reasons for asking for SSN
 * digits, and the change-details form. The table is plain data, so a string is reached by its key
 * path, such as idvError.tryAgain.title. Double-brace tokens like {{appName}} are slots with no
 * value here; whoever shows the string has to supply each one. Some strings also carry HTML tags,
 * so those need a renderer that understands markup, while the plain ones do not.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The disclaimer needs eight values: six links, appName and buttonText. Each href is in single
 * quotes, so an apostrophe inside a link would end the attribute early. The consent sentence
 * quotes buttonText, so it must equal the label on the button pressed; with cta it reads “Continue
 * application”. Under idvError, generic blames our side and tryAgain the entered details, and both
 * have their own retry label, while membership and instore have none and sit beside the shared
 * 'Back to Shop'. In legacy, the step numbers are typed into point1 and point2, and point2A to
 * point2D list the documents for step 2, so reordering means renumbering by hand.
 */
export const idv: LocaleTable = {
  idvConfirmInfo: {
    title: "Let's verify your identity",
    description:
      "We'll use the information you provide to check whether you're eligible for the card. You can join {{membershipName}} later.",
    descriptionMembership:
      "We'll use the information you provide to check whether you're eligible for the {{membershipName}} Card.",
    fullName: 'Full legal name',
    dob: 'Date of birth',
    address: 'Residential address',
    change: 'Change',
    ssn: {
      placeholder: 'Enter Last 4 digits of SSN',
      whyThis: 'Why this?',
      errorMessage: 'Invalid Social Security Number, please try again',
    },
    disclaimer:
      "I have read and agree to the <a href='{{eSignConsentLink}}'>E-Sign Consent</a>, the <a href='{{privacyPolicyLink}}'>{{appName}} Privacy Policy</a>, the <a href='{{firstElectronicBankPrivacyPolicyLink}}'>First Electronic Bank Privacy Policy</a>, the <a href='{{termsOfServiceLink}}'>Terms of Service</a> and the <a href='{{solicitationDisclosureLink}}'>Application/Solicitation Disclosure</a>. A valid debit or credit card, an accessible credit report and acceptance of the final terms are required. By pressing “{{buttonText}}”, I authorise {{appName}} and First Electronic Bank to obtain my consumer report as stated in the <a href='{{creditReportAuthorisationLink}}'>Credit Report Authorisation</a>.",
    point1Title: 'No impact on your credit score',
    point1Desc: "Checking your eligibility won't affect your credit score.",
    point2Title: 'Encrypted & secure',
    point2Desc: 'Your personal information is encrypted and kept safe.',
    cta: 'Continue application',
  },
  idvResult: {
    title: 'Verifying your identity and assessing your eligibility…',
    description: 'This can take several seconds.',
    dontClose: "Please don't close this screen",
  },
  idvError: {
    generic: {
      title: "Let's try that again",
      description: '<p>Looks like something went wrong on our end, please try again</p>',
      cta: 'Try again',
    },
    tryAgain: {
      title: 'We were unable to verify your identity',
      description: '<p>Please check your details and try again</p>',
      cta: 'Try again',
    },
    membership: {
      title: "Sorry, we weren't able to approve you",
      description:
        "You can't continue with the {{appName}} {{membershipName}} Card right now. We'll let you know when you can try again.",
      p1: "If you've received an invitation, please log in and try again. If not, please bear with us while we open the card to more customers.",
      information: {
        title: 'What could have gone wrong?',
        identityCheck: {
          title: 'Identity check',
          description: 'We were unable to verify the information you provided.',
        },
        creditCheck: {
          title: 'Credit check',
          description: "We couldn't approve you based on your credit check.",
        },
      },
    },
    instore: {
      title: 'Sorry, we were unable to verify your identity',
      description:
        "We can't offer you the {{appName}} Card right now. Identity verification is required to use {{appName}} in-store.",
    },
    cta: 'Back to Shop',
  },
  idvWhyThis: {
    title: 'Why we verify your identity',
    description:
      'The security of your personal information is our priority. {{appName}} is required by law to collect this information to protect your identity.',
    pointOne: {
      title: 'No impact on your credit score',
      description:
        'The digits are only used to verify you with the credit bureau, and for nothing else.',
    },
    pointTwo: {
      title: 'Encrypted & secure',
      description:
        'Your personal information is encrypted and sent to the credit bureau over a secure connection.',
    },
    cta: 'OK, got it',
  },
  idvChangeDetails: {
    title: {
      name: 'Change your legal name',
      dob: 'Change your date of birth',
    },
    givenNames: 'Legal first name',
    otherGivenNames: 'Legal middle name',
    surname: 'Legal last name',
    cta: 'Continue',
    legacy: {
      title: 'Need to change the name or date of birth on your account?',
      desc1: "You'll need to send us an ID or another document that confirms your details.",
      desc2:
        "We can only update your name or date of birth. An account can't be transferred to another person.",
      whatNext: 'What next?',
      point1: "1. Tell us what you'd like to change.",
      point2: '2. Send us a photo of one of these documents:',
      point2A: 'Marriage, divorce, birth or change of name certificate',
      point2B: "US driver's license in your new name",
      point2C: 'US passport in your new name',
      point2D: 'Overseas passport in your new name',
    },
  },
};
