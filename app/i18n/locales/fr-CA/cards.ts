import type { LocaleTable } from '../LocaleTable';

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
    scanCard: 'Numériser la carte',
    cardHolderName: 'Nom du titulaire',
    cardSecurityCode: 'CVV',
    txtBillingAddress: 'Adresse de facturation',
    txtChange: 'Changer',
    preferred: 'Utiliser comme mode de paiement préféré',
    submit: 'Envoyer',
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
  },
  billingAddressContainer: {
    header: "Modifier l'adresse de facturation",
    buttonUpdate: 'Continuer',
  },
};
