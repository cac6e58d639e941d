import type { LocaleTable } from '../LocaleTable';

export const sharedComponents: LocaleTable = {
  back: 'Indietro',
  tryAgain: 'Riprova',
  crp: 'Informativa sulle informazioni creditizie',
  preferredPayment: 'Metodo di pagamento preferito',
  privacy: 'Privacy',
  privacyPolicy: 'Informativa sulla privacy',
  termsOfService: 'Termini e condizioni',
  installmentAgreement: 'Condizioni dell’autorizzazione al pagamento',
  cardAgreement: 'Contratto della carta',
  cardAccountDisclosure: 'Informativa sul conto della Carta {{membershipName}}',
  bankAgreement: 'Contratto del conto carta Sutton Bank',
  cardSolicitationDisclosure: 'Informativa precontrattuale della Carta {{membershipName}}',
  cashbackTerms: 'Offerte {{appName}} in negozio',
  terms: 'Condizioni',
  termsAgree: 'Accetta e continua',
  termsDisagree: 'Rifiuta e chiudi',
  termsOfUse: 'Condizioni d’uso',
  alertModal: {
    ctaTitle: 'Chiudi',
  },
  fatalError: {
    encountered: 'Un errore grave ci impedisce di continuare.',
    restartWithTabs: 'Riavvia l’app e riprova, oppure continua nelle altre schede disponibili',
    sorry: 'Ci dispiace davvero...',
    support: 'Il nostro team è stato avvisato e sta lavorando per risolvere il problema.',
  },
  biometricBottomSheet: {
    header: 'Conferma {{biometricType}}',
  },
  inAppBrowserBottomSheet: {
    buyNowPayLaterTitle: 'Acquista ora. Paga dopo',
    payBetterTitle: 'Paga meglio',
    refreshPage: 'Aggiorna la pagina',
    openInBrowser: 'Apri nel browser',
    share: 'Condividi',
    shareTitle: 'Passaparola',
    shareMessage: 'Adoro pagare così!',
  },
  mobileInput: {
    hint: 'Ti invieremo un SMS di conferma',
    placeholder: 'Cellulare',
    placeholderV2: 'Numero di cellulare',
  },
  numericKeypad: {
    delete: 'Cancella',
  },
  passwordStrength: {
    good: 'Buona',
    great: 'Ottima',
    weak: 'Debole',
  },
  paymentDateList: {
    today: 'Oggi',
  },
  securedInput: {
    show: 'MOSTRA',
    hide: 'NASCONDI',
  },
  validatedDateInput: {
    dd: 'GG',
    mm: 'MM',
    yyyy: 'AAAA',
    yy: 'AA',
  },
  dobHint: {
    hint: 'Verificheremo la tua data di nascita per confermare la tua identità.',
    hint_us: 'Per usare {{appName}} devi avere almeno 18\u00a0anni.',
  },
  close: 'Chiudi',
};
