import type { LocaleTable } from '../LocaleTable';

export const bankAccount: LocaleTable = {
  tryMe: 'À essayer\u00a0!',
  addBank: {
    header: 'Ajouter un compte courant',
    'header-alt': 'Ajouter un compte bancaire',
    subheader: 'Ce qu’il faut savoir avant d’associer votre compte courant\u00a0:',
    'subheader-alt': 'Ce qu’il faut savoir avant d’associer votre compte bancaire\u00a0:',
    notes: {
      'note-1': '<b>Seuls les comptes courants</b> peuvent être associés',
      'note-1-alt': 'Seuls les <b>comptes courants</b> peuvent être associés comme compte bancaire',
      'note-2':
        'Vous devez avoir enregistré une <b>carte de débit ou de crédit</b> qui n’expire pas dans les 2\u00a0mois',
      'note-2-alt':
        'Vous devez avoir enregistré une <b>carte de débit ou de crédit</b> qui n’expire pas dans les 2\u00a0mois',
      'note-3':
        'Un compte courant <b>ne peut pas servir en magasin</b>\u00a0: nous y utiliserons votre carte enregistrée',
      'note-3-alt':
        'Un compte bancaire <b>ne peut pas servir en magasin</b>\u00a0: nous y utiliserons votre carte enregistrée',
      'note-4':
        'Vous pouvez choisir votre compte courant au moment de payer, ou l’utiliser pour régler vos commandes en cours',
      'note-4-alt':
        'Vous pouvez choisir votre compte bancaire au moment de payer, ou l’utiliser pour régler vos commandes en cours',
      'note-5': {
        one: 'Votre compte courant doit être dans cette devise\u00a0: {{currencies}}',
        other: 'Votre compte courant doit être dans l’une de ces devises\u00a0: {{currencies}}',
      },
      'note-5-alt': {
        one: 'Votre compte bancaire doit être dans cette devise\u00a0: {{currencies}}',
        other: 'Votre compte bancaire doit être dans l’une de ces devises\u00a0: {{currencies}}',
      },
    },
    copy: 'Nous vérifierons votre compte au moment de l’associer. Le traitement d’un paiement peut prendre de 2 à 5\u00a0jours.',
    disclaimer: {
      'copy-1': 'En continuant, vous acceptez notre ',
      'link-1': 'Autorisation de paiement {{appName}}',
      'copy-2': ' et notre ',
      'link-2': 'Politique de confidentialité',
      'copy-3': '.',
    },
    cta: 'Continuer',
  },
  bankDetails: {
    header: 'Compte courant enregistré',
    preferredPaymentText:
      'C’est votre moyen de paiement préféré. Il sera présélectionné lors de vos achats avec {{appName}}.',
    action: {
      setPreferred: 'Définir comme préféré',
      removePayment: 'Supprimer ce moyen de paiement',
      relink: 'Associer de nouveau ce compte courant',
    },
  },
  accountSelect: {
    header: 'Votre compte courant',
    'header-alt': 'Votre compte bancaire',
    accountMask: '••••••••••',
    invalidAccounts: {
      one: '{{count}}\u00a0compte ne peut pas être associé',
      other: '{{count}}\u00a0comptes ne peuvent pas être associés',
    },
    linkedSelfAccounts: 'Ce compte courant est déjà associé à votre compte {{appName}}',
    'linkedSelfAccounts-alt': 'Ce compte bancaire est déjà associé à votre compte {{appName}}',
    linkedOtherAccounts: 'Ce compte courant est déjà associé à 2\u00a0autres comptes {{appName}}',
    'linkedOtherAccounts-alt':
      'Ce compte bancaire est déjà associé à 2\u00a0autres comptes {{appName}}',
    cta: 'Associer le compte courant',
    'cta-alt': 'Associer le compte bancaire',
  },
  bankAccountListItem: {
    bankAccountDelete: 'Supprimer',
    bankAccountInteraction: {
      preferred: 'Préféré ',
    },
    disclaimer: {
      'copy-1':
        'En choisissant le compte courant se terminant par {{bankAccountEnding}}, vous acceptez notre ',
      'link-1': 'Autorisation de paiement {{appName}}.',
    },
  },
  success: {
    payment: {
      pending: {
        header: 'Votre paiement de {{amount}} est en attente',
        duration:
          'Son traitement peut prendre <b>jusqu’à 5\u00a0jours ouvrés</b>. D’ici là, veillez à garder assez d’argent sur votre compte.',
        info: 'Le montant que vous devez et votre <b>montant disponible</b> seront mis à jour une fois le paiement encaissé.',
        cta: 'Fermer',
      },
    },
    accountSelect: {
      header: 'Votre compte est associé\u00a0!',
      number: '•••• {{accountNumber}}',
      note: {
        heading: 'Bon à savoir',
        description:
          'Les paiements depuis un compte associé sont plus longs à traiter. Veillez à y garder de quoi couvrir vos paiements pendant <b>cinq jours ouvrés au plus</b>.',
        'description-alt':
          'Les paiements depuis un compte associé sont plus longs à traiter. Veillez à y garder de quoi couvrir vos paiements pendant cinq jours ouvrés au plus.',
        duration: ' cinq jours ouvrés',
      },
      promptPreferred: 'En faire votre moyen de paiement préféré\u00a0?',
      yes: 'Oui, définir comme préféré',
      no: 'Non, merci',
      cta: 'Fermer',
    },
  },
  reLinkBankAccount: {
    headline: 'Associez de nouveau votre compte courant',
    content:
      'Votre compte {{bank}} ••••\u00a0{{accountNumber}} doit être associé de nouveau via Plaid pour que vous puissiez l’utiliser avec {{appName}}.',
    disclaimer: {
      'copy-1': 'En continuant, vous acceptez notre ',
      'link-1': 'Autorisation de paiement {{appName}}',
      'copy-2': '.',
    },
    cta: 'Associer de nouveau',
    successToast: 'Le compte {{paymentMethod}} est de nouveau associé',
    failureToast:
      'Désolés, nous n’avons pas pu associer de nouveau votre compte. Veuillez réessayer plus tard.',
  },
  error: {
    unlinked: {
      header:
        'Nous n’arrivons pas à nous connecter à votre compte courant. Rendez-vous dans vos moyens de paiement pour l’associer de nouveau.',
      cta: 'Associer de nouveau le compte',
      footer: 'Ce compte courant doit être associé de nouveau.',
    },
    eligibility: {
      header: 'Vous ne pouvez pas associer de compte courant pour le moment',
      subheader:
        'Vérifiez si votre carte enregistrée expire dans les 2\u00a0prochains mois. Si c’est le cas, ajoutez-en une autre et réessayez.',
      steps: {
        header: 'Votre carte est déjà à jour\u00a0?',
        'step-1':
          'Votre compte {{appName}} ne permet peut-être pas encore d’associer un compte courant.',
      },
      'cta-1': 'Ajouter une carte',
    },
    addBank: {
      header: 'Nous n’avons pas pu associer votre compte',
      subheader:
        'Nous n’arrivons pas à nous connecter à votre banque. Veuillez réessayer plus tard.',
      'cta-1': 'Fermer',
    },
    accountSelect: {
      generic: {
        header: 'Nous n’avons pas pu associer votre compte',
        subheader: 'Une erreur s’est produite. Réessayez, ou associez votre compte plus tard.',
      },
      noAccounts: {
        header: 'Aucun compte éligible',
        subheader: 'Nous n’avons trouvé dans cette banque aucun compte courant à associer.',
        'copy-1': 'Essayez une autre banque ou ajoutez un autre moyen de paiement.',
      },
      'cta-1': 'Réessayer',
      'cta-2': 'Associer mon compte plus tard',
    },
  },
};
