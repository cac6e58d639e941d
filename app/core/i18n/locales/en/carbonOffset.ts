/*
 * Contains the English copy for carbon offsetting: the introduction, the user's emissions
 * estimate, the choice of a project, the question page and the payment step. It is static text
 * arranged by screen section, with amounts, the app name and the privacy address left as gaps to
 * be filled when a string is shown. Numbered sections and questions use two-digit string keys, so
 * code that walks them has to build exactly those keys.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The quotes around '01' matter: the key is a string with a leading zero, so looking up the number
 * 1 finds nothing. In questions, each answer sits beside its question under the same digits, so
 * '02' pairs with answer02, and a new question needs both entries. The whatsThis inside insights
 * is a plain string, but the top-level whatsThis is an object, so the full path decides which one
 * is read. The explanation of the estimate is stored twice, in whatsThis.subHeader and in
 * answer01, and both need the same edit. The two largeTitle lines have no space at the join. In
 * patchCheckout.terms the privacyUrl value lands inside a single-quoted attribute, so a single
 * quote in it would end the attribute early.
 */
export const carbonOffset: LocaleTable = {
  title: 'Carbon offsetting',
  header: 'Offset your carbon emissions estimate',
  subHeader:
    'Balance the environmental impact of your shopping by contributing to a carbon offset project.',
  infoButton: 'More info',
  mainCta: 'Choose a project',
  projectsTitle: 'Choose a project to offset',
  insights: {
    contribution: 'Your contribution',
    cta: 'Contribute now',
    emissions: 'Your emissions estimate',
    circleText: 'CO₂',
    whatsThis: "What's this?",
  },
  whatsThis: {
    title: "What's this?",
    header: 'Your carbon emissions estimate',
    subHeader:
      'Your {{appName}} carbon emissions estimate is a monetary figure based on the average amount of carbon per dollar spent for each category of goods and services.',
    gotItButtonText: 'Got it',
    learnMoreButtonText: 'Learn more',
  },
  profileCard: {
    title: 'Offset your CO₂ emissions',
    subtitle: 'Balance the impact of your purchases by supporting a project you love.',
    cta: 'Show me',
  },
  getStarted: {
    smallTitle: "Here's your chance to",
    largeTitle: {
      line1: 'Offset your',
      line2: 'carbon emissions',
    },
    sections: {
      '01': {
        emoji: '♻️',
        header: 'Know your impact',
        description: 'Understand and offset your carbon emissions estimate.',
      },
      '02': {
        emoji: '❤️',
        header: 'Choose a project',
        description:
          'From planting trees to cleaning our oceans, support a cause that inspires you.',
      },
      '03': {
        emoji: '🎉',
        header: 'Track your progress',
        description:
          'Every time you donate to your chosen project, your carbon emissions estimate figure will decrease.',
      },
    },
    continueButtonText: 'Get started',
    learnMoreText: 'Learn more',
  },
  projectDetails: {
    subtitle: 'About the project',
    mainCta: 'Contribute to this project',
  },
  projectDirectory: {
    header: 'Projects',
    title: 'Choose a project to support',
    mainError: "Sorry, we couldn't load the projects",
    errorSubtitle: 'Please try again later',
    errorCta: 'Back to Carbon offsetting',
  },
  information: {
    header: 'Carbon offset information',
    title: 'Offsetting the environmental impact of your {{appName}} shop',
    mainDescription:
      "The environment shouldn't have to pay the price of our shopping. So we've made it easy for you to offset your {{appName}} purchases by supporting sustainable projects",
    questions: {
      '01': 'What is my carbon emissions estimate?',
      answer01:
        'Your {{appName}} carbon emissions estimate is a monetary figure based on the average amount of carbon per dollar spent for each category of goods and services.',
      '02': 'What is carbon offsetting?',
      answer02:
        'A process where you can reduce the impact of your purchases by supporting a project that offsets an equivalent amount of CO2 emissions.',
      '03': 'What is {{appName}} doing and why?',
      answer03:
        'We wanted a way to give people the chance to offset the carbon emissions of their purchases by financially supporting projects that promote a healthier environment.',
      '04': 'What else can I do?',
      answer04: 'Shop ethical brands',
    },
  },
  patchCheckout: {
    title: 'Pay Off Emissions',
    inputPrompt: 'How much would you like to pay of your current emissions estimate of {{amount}}?',
    inputError: '{{amount}} minimum',
    terms:
      "By clicking below, you will be transferred to Patch to complete payment for your contribution. {{appName}} will not share your payment details with Patch. Please <a href='{{privacyUrl}}'>see our privacy policy here.</a>",
    paymentButtonText: 'Make a payment',
    successToastHeadline: 'Thanks for your contribution!🙌',
    successToastBody: 'We and the environment thank you!',
  },
};
