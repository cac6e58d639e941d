import type { LocaleTable } from '../LocaleTable';

export const carbonOffset: LocaleTable = {
  title: 'Compensation carbone',
  header: 'Compensez vos émissions estimées',
  subHeader:
    'Équilibrez l’impact de vos achats sur l’environnement en contribuant à un projet de compensation carbone.',
  infoButton: 'Infos',
  mainCta: 'Choisir un projet',
  projectsTitle: 'Choisissez un projet',
  insights: {
    contribution: 'Votre contribution',
    cta: 'Contribuer',
    emissions: 'Vos émissions estimées',
    circleText: 'CO₂',
    whatsThis: 'C’est quoi\u00a0?',
  },
  whatsThis: {
    title: 'De quoi s’agit-il\u00a0?',
    header: 'Votre estimation d’émissions de carbone',
    subHeader:
      'Votre estimation d’émissions de carbone {{appName}} est un montant calculé d’après la quantité moyenne de carbone par euro dépensé dans chaque catégorie de biens et de services.',
    gotItButtonText: 'J’ai compris',
    learnMoreButtonText: 'En savoir plus',
  },
  profileCard: {
    title: 'Compensez vos émissions de CO₂',
    subtitle: 'Équilibrez l’impact de vos achats en soutenant un projet qui vous tient à cœur.',
    cta: 'Découvrir',
  },
  getStarted: {
    smallTitle: 'C’est le moment de',
    largeTitle: {
      line1: 'Compenser vos',
      line2: 'émissions de CO₂',
    },
    sections: {
      '01': {
        emoji: '♻️',
        header: 'Mesurez votre impact',
        description: 'Comprenez et compensez vos émissions de carbone estimées.',
      },
      '02': {
        emoji: '❤️',
        header: 'Choisissez un projet',
        description:
          'Planter des arbres, nettoyer les océans\u00a0: soutenez une cause qui vous inspire.',
      },
      '03': {
        emoji: '🎉',
        header: 'Suivez vos progrès',
        description: 'À chaque don au projet de votre choix, votre estimation d’émissions diminue.',
      },
    },
    continueButtonText: 'Commencer',
    learnMoreText: 'En savoir plus',
  },
  projectDetails: {
    subtitle: 'À propos du projet',
    mainCta: 'Contribuer à ce projet',
  },
  projectDirectory: {
    header: 'Projets',
    title: 'Choisissez un projet à soutenir',
    mainError: 'Désolés, nous n’avons pas pu charger les projets',
    errorSubtitle: 'Veuillez réessayer plus tard',
    errorCta: 'Retour à la compensation carbone',
  },
  information: {
    header: 'À propos de la compensation carbone',
    title: 'Compenser l’impact de vos achats {{appName}} sur l’environnement',
    mainDescription:
      'L’environnement ne devrait pas payer le prix de nos achats. Nous vous permettons donc de compenser facilement vos achats {{appName}} en soutenant des projets durables.',
    questions: {
      '01': 'Qu’est-ce que mon estimation d’émissions de carbone\u00a0?',
      answer01:
        'Votre estimation d’émissions de carbone {{appName}} est un montant calculé d’après la quantité moyenne de carbone par euro dépensé dans chaque catégorie de biens et de services.',
      '02': 'Qu’est-ce que la compensation carbone\u00a0?',
      answer02:
        'C’est un moyen de réduire l’impact de vos achats en soutenant un projet qui compense une quantité équivalente d’émissions de CO₂.',
      '03': 'Que fait {{appName}}, et pourquoi\u00a0?',
      answer03:
        'Nous voulions permettre à chacun de compenser les émissions de ses achats en finançant des projets qui œuvrent pour un environnement plus sain.',
      '04': 'Que puis-je faire d’autre\u00a0?',
      answer04: 'Acheter auprès de marques éthiques',
    },
  },
  patchCheckout: {
    title: 'Compenser vos émissions',
    inputPrompt: 'Combien souhaitez-vous payer sur vos émissions estimées à {{amount}}\u00a0?',
    inputError: '{{amount}} minimum',
    terms:
      "En appuyant sur le bouton, vous accéderez à Patch pour régler votre contribution. {{appName}} ne communiquera pas vos données de paiement à Patch. <a href='{{privacyUrl}}'>Consultez notre politique de confidentialité.</a>",
    paymentButtonText: 'Effectuer un paiement',
    successToastHeadline: 'Merci pour votre contribution\u00a0! 🙌',
    successToastBody: 'La planète vous remercie, et nous aussi\u00a0!',
  },
};
