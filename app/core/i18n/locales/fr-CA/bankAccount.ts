/*
 * Holds the Canadian French wording for paying from a bank account: the conditions shown before
 * linking, choosing an account, success and pending notices, linking again, and the errors along
 * the way. Many entries come in pairs, where the key ending in -alt generally says "compte
 * bancaire" in place of "compte chèques". Sentences that contain links are stored as numbered
 * fragments meant to be read in order, and count-dependent texts are stored as one and other
 * forms. The same processing times and account conditions recur in several branches, so a change
 * of policy touches more than one string.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Disclaimer fragments carry their own spaces: copy-1 ends with one and copy-2 has one on both
 * sides, so joining them gives "notre Autorisation de paiement … et notre Politique de
 * confidentialité." Trimming them would glue words together. In bankAccountListItem the full stop
 * is inside link-1, as no fragment follows. With count = 1 invalidAccounts reads "1 compte ne peut
 * pas être associé", with 3 "3 comptes ne peuvent pas être associés"; note-5 varies its wording
 * without printing a number. Some -alt pairs differ otherwise: note-2-alt repeats note-2, and
 * description-alt only drops the bold tags. Keep each b tag paired.
 */
export const bankAccount: LocaleTable = {
  tryMe: 'À essayer!',
  addBank: {
    header: 'Ajouter un compte chèques',
    'header-alt': 'Ajouter un compte bancaire',
    subheader: "Ce qu'il faut savoir avant d'associer votre compte chèques\u00a0:",
    'subheader-alt': "Ce qu'il faut savoir avant d'associer votre compte bancaire\u00a0:",
    notes: {
      'note-1': '<b>Seuls les comptes chèques</b> peuvent être associés',
      'note-1-alt': 'Seuls les <b>comptes chèques</b> peuvent être associés comme compte bancaire',
      'note-2':
        "Vous devez avoir enregistré une <b>carte de débit ou de crédit</b> qui n'expire pas dans les 2\u00a0mois",
      'note-2-alt':
        "Vous devez avoir enregistré une <b>carte de débit ou de crédit</b> qui n'expire pas dans les 2\u00a0mois",
      'note-3':
        'Un compte chèques <b>ne peut pas servir en magasin</b>\u00a0: nous y utiliserons votre carte enregistrée',
      'note-3-alt':
        'Un compte bancaire <b>ne peut pas servir en magasin</b>\u00a0: nous y utiliserons votre carte enregistrée',
      'note-4':
        "Vous pouvez choisir votre compte chèques au moment de payer, ou l'utiliser pour régler vos commandes en cours",
      'note-4-alt':
        "Vous pouvez choisir votre compte bancaire au moment de payer, ou l'utiliser pour régler vos commandes en cours",
      'note-5': {
        one: 'Votre compte chèques doit être dans cette devise\u00a0: {{currencies}}',
        other: "Votre compte chèques doit être dans l'une de ces devises\u00a0: {{currencies}}",
      },
      'note-5-alt': {
        one: 'Votre compte bancaire doit être dans cette devise\u00a0: {{currencies}}',
        other: "Votre compte bancaire doit être dans l'une de ces devises\u00a0: {{currencies}}",
      },
    },
    copy: "Nous vérifierons votre compte au moment de l'associer. Le traitement d'un paiement peut prendre de 2 à 5\u00a0jours.",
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
    header: 'Compte chèques enregistré',
    preferredPaymentText:
      "C'est votre mode de paiement préféré. Il sera présélectionné lors de vos achats avec {{appName}}.",
    action: {
      setPreferred: 'Définir comme préféré',
      removePayment: 'Supprimer ce mode de paiement',
      relink: 'Associer de nouveau ce compte chèques',
    },
  },
  accountSelect: {
    header: 'Votre compte chèques',
    'header-alt': 'Votre compte bancaire',
    accountMask: '••••••••••',
    invalidAccounts: {
      one: '{{count}}\u00a0compte ne peut pas être associé',
      other: '{{count}}\u00a0comptes ne peuvent pas être associés',
    },
    linkedSelfAccounts: 'Ce compte chèques est déjà associé à votre compte {{appName}}',
    'linkedSelfAccounts-alt': 'Ce compte bancaire est déjà associé à votre compte {{appName}}',
    linkedOtherAccounts: 'Ce compte chèques est déjà associé à 2\u00a0autres comptes {{appName}}',
    'linkedOtherAccounts-alt':
      'Ce compte bancaire est déjà associé à 2\u00a0autres comptes {{appName}}',
    cta: 'Associer le compte chèques',
    'cta-alt': 'Associer le compte bancaire',
  },
  bankAccountListItem: {
    bankAccountDelete: 'Supprimer',
    bankAccountInteraction: {
      preferred: 'Préféré ',
    },
    disclaimer: {
      'copy-1':
        'En choisissant le compte chèques se terminant par {{bankAccountEnding}}, vous acceptez notre ',
      'link-1': 'Autorisation de paiement {{appName}}.',
    },
  },
  success: {
    payment: {
      pending: {
        header: 'Votre paiement de {{amount}} est en attente',
        duration:
          "Son traitement peut prendre <b>jusqu'à 5\u00a0jours ouvrables</b>. D'ici là, veillez à garder assez d'argent dans votre compte.",
        info: 'Le montant que vous devez et votre <b>montant disponible</b> seront mis à jour une fois le paiement encaissé.',
        cta: 'Fermer',
      },
    },
    accountSelect: {
      header: 'Votre compte est associé!',
      number: '•••• {{accountNumber}}',
      note: {
        heading: 'Bon à savoir',
        description:
          'Les paiements depuis un compte associé sont plus longs à traiter. Veillez à y garder de quoi couvrir vos paiements pendant <b>cinq jours ouvrables au plus</b>.',
        'description-alt':
          'Les paiements depuis un compte associé sont plus longs à traiter. Veillez à y garder de quoi couvrir vos paiements pendant cinq jours ouvrables au plus.',
        duration: ' cinq jours ouvrables',
      },
      promptPreferred: 'En faire votre mode de paiement préféré?',
      yes: 'Oui, définir comme préféré',
      no: 'Non, merci',
      cta: 'Fermer',
    },
  },
  reLinkBankAccount: {
    headline: 'Associez de nouveau votre compte chèques',
    content:
      "Votre compte {{bank}} ••••\u00a0{{accountNumber}} doit être associé de nouveau avec Plaid pour que vous puissiez l'utiliser avec {{appName}}.",
    disclaimer: {
      'copy-1': 'En continuant, vous acceptez notre ',
      'link-1': 'Autorisation de paiement {{appName}}',
      'copy-2': '.',
    },
    cta: 'Associer de nouveau',
    successToast: 'Le compte {{paymentMethod}} est de nouveau associé',
    failureToast:
      "Désolé, nous n'avons pas pu associer de nouveau votre compte. Veuillez réessayer plus tard.",
  },
  error: {
    unlinked: {
      header:
        "Nous n'arrivons pas à nous connecter à votre compte chèques. Rendez-vous dans vos modes de paiement pour l'associer de nouveau.",
      cta: 'Associer de nouveau le compte',
      footer: 'Ce compte chèques doit être associé de nouveau.',
    },
    eligibility: {
      header: 'Vous ne pouvez pas associer de compte chèques pour le moment',
      subheader:
        "Vérifiez si votre carte enregistrée expire dans les 2\u00a0prochains mois. Si c'est le cas, ajoutez-en une autre et réessayez.",
      steps: {
        header: 'Votre carte est déjà à jour?',
        'step-1':
          "Votre compte {{appName}} ne permet peut-être pas encore d'associer un compte chèques.",
      },
      'cta-1': 'Ajouter une carte',
    },
    addBank: {
      header: "Nous n'avons pas pu associer votre compte",
      subheader:
        "Nous n'arrivons pas à nous connecter à votre banque. Veuillez réessayer plus tard.",
      'cta-1': 'Fermer',
    },
    accountSelect: {
      generic: {
        header: "Nous n'avons pas pu associer votre compte",
        subheader: "Une erreur s'est produite. Réessayez, ou associez votre compte plus tard.",
      },
      noAccounts: {
        header: 'Aucun compte admissible',
        subheader: "Nous n'avons trouvé dans cette banque aucun compte chèques à associer.",
        'copy-1': 'Essayez une autre banque ou ajoutez un autre mode de paiement.',
      },
      'cta-1': 'Réessayer',
      'cta-2': 'Associer mon compte plus tard',
    },
  },
};
