/*
 * Supplies French interface text for adding and validating a payment card, editing the billing
 * address and paying through Apple Pay. The data is one constant object with no functions or
 * mutable state, so a caller reaches a text by walking nested keys down to a string. Names in
 * double braces are slots for values that the table itself does not supply, and they have to stay
 * spelled exactly as they are when the wording around them changes. The type import is erased at
 * compile time and adds no runtime dependency.
 */
import type { LocaleTable } from '../LocaleTable';

export const cards: LocaleTable = {
  billingAddressForm: {
    state: 'Région',
    county: 'Département',
    street: 'Rue',
    streetLine2: 'Complément d’adresse',
    addressLine2: 'Complément d’adresse',
    city: 'Ville',
    suburb: 'Ville',
    postcode: 'Code postal',
    zipcode: 'Code postal',
  },
  cardForm: {
    handleScanCard: {
      title: 'Appareil photo requis',
      message: 'Autorisez l’accès à l’appareil photo pour scanner votre carte.',
      button: 'OK',
    },
    readCard: {
      error: 'Le numéro de carte est vide',
    },
    nameDidChange: {
      error: 'Le nom contient trop de chiffres',
    },
    cardNumber: 'Numéro de carte',
    scanCard: 'Scanner la carte',
    cardHolderName: 'Nom du titulaire',
    cardSecurityCode: 'CVV',
    txtBillingAddress: 'Adresse de facturation',
    txtChange: 'Changer',
    preferred: 'Utiliser comme moyen de paiement préféré',
    submit: 'Envoyer',
  },
  validation: {
    errors: {
      cardNumber: {
        empty: 'Saisissez le numéro de carte',
        invalid: 'Ce numéro de carte n’est pas valide',
      },
      cardHolderName: {
        empty: 'Saisissez le nom du titulaire',
        invalid: 'Le nom du titulaire contient des caractères non valides',
      },
      expiryDate: {
        empty: 'Saisissez la date d’expiration',
        invalid: 'La date d’expiration doit être à venir',
      },
      cvv: {
        empty: 'Saisissez le code de sécurité',
        lengthFour: 'Le code de sécurité doit comporter 4\u00a0chiffres',
        lengthThree: 'Le code de sécurité doit comporter 3\u00a0chiffres',
      },
    },
  },
  applePayPaymentSheetAuth: 'AUTORISATION POUR VOS ÉCHÉANCES.',
  applePayPaymentSheetPay: 'PAYER {{appName}}',
  applePayPaymentSheetCorporateName: '{{appName}}',
  applePayPaymentSheetId: '{{appName}}',
  applePayPaymentSheetRemaining: '{{amountOfRemainingPayments}}x PAIEMENTS DE',
  applePayPaymentSheetNextPaymentDate: '{{appName}} (PROCHAIN PAIEMENT LE {{dueDate}})',
  learnApplePayLink: 'En savoir plus sur Apple\u00a0Pay',
  learnApplePayHeader: 'Rembourser avec Apple Pay',
  learnApplePayDesc:
    'Avec Apple Pay, vous pouvez utiliser n’importe quelle carte de votre Apple Wallet pour régler chaque {{repayment}} de vos achats {{appName}}.',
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
    header: 'Modifier l’adresse de facturation',
    buttonUpdate: 'Continuer',
  },
};
