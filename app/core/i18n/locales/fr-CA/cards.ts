/*
 * Holds the Canadian French wording for payment cards: the card and billing address forms, their
 * validation messages, the Apple Pay sheet, bank authentication, the card list and the failures of
 * adding or deleting a card. Failure texts are grouped by operation and then by error code, and
 * each group under errors ends in its own defaultError for codes without a specific text. Field
 * validation wording exists in two separate branches, validation.errors and cardValidators, with
 * different keys and slightly different sentences, so a rule change has to be made in both.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * City and suburb share "Ville", and postcode and zipcode share "Code postal", so either key shows
 * the same label. Security code messages split by length: lengthFour and amex ask for four digits,
 * lengthThree and default for three. The required-state message takes the field label as a value:
 * state = "Province" gives "Le champ Province est obligatoire". Text passed as repayment follows
 * "chaque", so it must be a singular noun. With 3 payments left the sheet reads "3x VERSEMENTS
 * DE", which leads into an amount. "Préférée" is feminine to agree with "carte", while "Préféré"
 * serves the other payment methods.
 */
export const cards: LocaleTable = {
  billingAddressForm: {
    state: 'Province',
    county: 'Comté',
    street: 'Rue',
    streetLine2: 'Appartement, bureau',
    addressLine2: 'Appartement, bureau',
    city: 'Ville',
    suburb: 'Ville',
    postcode: 'Code postal',
    zipcode: 'Code postal',
  },
  cardForm: {
    handleScanCard: {
      title: 'Appareil photo requis',
      message: "Autorisez l'accès à l'appareil photo pour numériser votre carte.",
      button: 'OK',
    },
    readCard: {
      error: 'Le numéro de carte est vide',
    },
    nameDidChange: {
      error: 'Le nom contient trop de chiffres',
    },
    cardNumber: 'Numéro de carte',
    scanCard: 'Numériser',
    cardHolderName: 'Nom du titulaire',
    cardSecurityCode: 'CVV',
    txtBillingAddress: 'Adresse de facturation',
    txtChange: 'Changer',
    preferred: 'Utiliser comme mode de paiement préféré',
    submit: 'Envoyer',
    expiry: "Date d'expiration",
  },
  validation: {
    errors: {
      cardNumber: {
        empty: 'Entrez le numéro de carte',
        invalid: "Ce numéro de carte n'est pas valide",
      },
      cardHolderName: {
        empty: 'Entrez le nom du titulaire',
        invalid: 'Le nom du titulaire contient des caractères non valides',
      },
      expiryDate: {
        empty: "Entrez la date d'expiration",
        invalid: "La date d'expiration doit être à venir",
      },
      cvv: {
        empty: 'Entrez le code de sécurité',
        lengthFour: 'Le code de sécurité doit avoir 4\u00a0chiffres',
        lengthThree: 'Le code de sécurité doit avoir 3\u00a0chiffres',
      },
    },
  },
  applePayPaymentSheetAuth: 'AUTORISATION POUR 4 VERSEMENTS.',
  applePayPaymentSheetPay: 'PAYER {{appName}}',
  applePayPaymentSheetCorporateName: '{{appName}}',
  applePayPaymentSheetId: '{{appName}}',
  applePayPaymentSheetRemaining: '{{amountOfRemainingPayments}}x VERSEMENTS DE',
  applePayPaymentSheetNextPaymentDate: '{{appName}} (PROCHAIN VERSEMENT LE {{dueDate}})',
  learnApplePayLink: 'En savoir plus sur Apple\u00a0Pay',
  learnApplePayHeader: 'Rembourser avec Apple Pay',
  learnApplePayDesc:
    "Avec Apple Pay, vous pouvez utiliser n'importe quelle carte de votre Apple Wallet pour régler chaque {{repayment}} de vos achats {{appName}}.",
  tindlePayListItem: {
    tindlePay: 'Tindle',
    preferredLabel: 'Préféré',
    tindlePayTag: '{{tag}}',
  },
  applePayListItem: {
    applePay: 'Apple\u00a0Pay',
    preferredLabel: 'Préféré',
    disabledLabel:
      'À noter\u00a0: Apple\u00a0Pay ne peut pas être le mode de paiement associé aux achats en magasin.',
  },
  billingAddressContainer: {
    header: "Modifier l'adresse de facturation",
    buttonUpdate: 'Continuer',
  },
  addCard: {
    header: 'Ajouter un mode de paiement',
    createCard: 'Enregistrer',
    toast: 'Carte {{brand}} •••• {{truncatedNumber}} ajoutée',
  },
  threeDS: {
    verifyingTitle: 'Vérification...',
    verifyingText1: 'Nous vérifions les renseignements de votre carte.',
    verifyingText2: 'Veuillez ne pas fermer cet écran.',
    initFailed:
      'Désolé, nous ne pouvons pas traiter cette demande pour le moment. Veuillez réessayer plus tard.',
    authenticationCancelled:
      'Authentification annulée. Réessayez, ajoutez un autre mode de paiement ou communiquez avec votre banque.',
    authenticationFailed:
      "L'authentification a échoué. Ajoutez un autre mode de paiement ou communiquez avec votre banque.",
    cancel: 'Annuler la vérification',
  },
  errors: {
    START_CARD_ADD_FAILURE: {
      timeout_error:
        "L'ajout de votre carte n'aboutit pas pour le moment. Vérifiez votre connexion à Internet et réessayez.",
      duplicate_card: 'Cette carte a déjà été ajoutée à votre compte.',
      defaultError: 'Désolé, un problème est survenu avec votre carte.',
    },
    TOKENIZE_CARD_FAILURE: {
      card_expiry:
        'Cette carte a expiré ou expire bientôt. Choisissez-en une autre ou ajoutez une nouvelle carte.',
      unsupported_card_issuer: "Ce type de carte n'est pas accepté.",
      defaultError: 'Désolé, un problème est survenu avec votre carte.',
    },
    COMPLETE_CARD_ADD_FAILURE: {
      card_expiry:
        'Cette carte a expiré ou expire bientôt. Choisissez-en une autre ou ajoutez une nouvelle carte.',
      unsupported_card_issuer: "Ce type de carte n'est pas accepté.",
      too_many_requests: 'Trop de tentatives, veuillez réessayer dans une minute',
      unsupported_card_issuer_bank:
        "Capital One n'autorise pas l'utilisation de ses cartes de crédit pour les paiements {{appName}}. Veuillez utiliser un autre mode de paiement.",
      defaultError: 'Oups, un problème est survenu avec votre paiement. Veuillez réessayer.',
    },
    DELETE_CARD_FAILURE: {
      precondition_failed:
        'Votre carte est liée à des commandes en cours et ne peut pas être supprimée',
      defaultError: "Désolé, nous n'avons pas pu traiter votre demande",
    },
  },
  cardValidators: {
    validateCardNumber: {
      empty: 'Le numéro de carte est obligatoire',
      invalid: "Ce numéro de carte n'est pas valide",
    },
    validateCardName: {
      empty: 'Le nom du titulaire est obligatoire',
      invalid: 'Le nom du titulaire contient des caractères non valides',
    },
    validateCardExpiry: {
      empty: "La date d'expiration est obligatoire",
      invalid: "La date d'expiration doit être dans le futur",
    },
    validateCardCvv: {
      empty: 'Le code de sécurité est obligatoire',
      amex: 'Le code de sécurité doit comporter quatre chiffres',
      default: 'Le code de sécurité doit comporter trois chiffres',
    },
    validateBillingAddress: {
      street: "La première ligne de l'adresse est obligatoire",
      city: 'La ville est obligatoire',
      postcode: 'Le code postal est obligatoire',
      state: 'Le champ {{state}} est obligatoire',
      invalidStreet: "La première ligne de l'adresse contient des caractères non valides",
      invalidStreet2: "La deuxième ligne de l'adresse contient des caractères non valides",
      invalidCity: 'La ville contient des caractères non valides',
    },
  },
  cardListItem: {
    cardDelete: 'Supprimer',
    cardInteraction: {
      preferred: 'Préférée',
      preferredCard: 'Carte préférée',
    },
    cardCvv: 'CODE DE SÉCURITÉ\u00a0:',
  },
  paymentContainer: {
    continue: 'Continuer',
    paymentMethodsTab: 'Modes de paiement',
    selectPaymentMethodsTab: 'Choisissez un mode de paiement',
    newCardTabNew: 'Ajouter',
    paymentTitle:
      "Chaque {{repayment}} fera l'objet d'un prélèvement automatique sur cette carte à la date prévue.",
  },
  achPaymentDisableLabel:
    'Certains modes de paiement ne sont pas compatibles avec la carte {{activeLMCardName}}\u00a0: nous les avons désactivés.',
  learnApplePayModal: {
    text1:
      "Avec Apple\u00a0Pay, vous pouvez régler chaque {{repayment}} de vos achats {{appName}} avec n'importe quelle carte de votre Apple Wallet.",
    text2: "Pour l'activer, choisissez Apple\u00a0Pay lors de votre prochain paiement.",
  },
};
