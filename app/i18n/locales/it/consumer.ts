/*
 * Supplies the Italian text for the profile tab and the legal and privacy screens reached around
 * it, including the prompt that asks for tracking consent. Most entries are plain labels, while a
 * few longer ones embed HTML links whose addresses arrive through slots such as {{cookiesLink}}.
 * Nothing is computed here.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The strings with links are in double quotes because their href attributes use single quotes;
 * typographic apostrophes need no escaping in either. In privacyPrompt, headerIntro ends with a
 * line break and headerTail starts with a space, so text placed between them lands on its own
 * line, followed by the emoji. The cookies text there quotes the button labels “Consenti tutto”
 * and “Personalizza”, which are the values of allowAll and customise, so rewording a button means
 * rewording that sentence as well. With {{advocatePromo}} as "5 €", referral reads "Invita un
 * amico e ricevi 5 € di sconto".
 */
export const consumer: LocaleTable = {
  profileTab: {
    settings: 'Impostazioni',
    details: 'Dati del profilo',
    loyalty: 'Nuvra Rewards',
    notifications: 'Notifiche',
    loyaltyMember: 'Membro Nuvra',
    favs: 'Preferiti',
    payments: 'Metodi di pagamento',
    paymentSettings: 'Impostazioni di pagamento',
    privacyPolicy: 'Informazioni importanti',
    manageMembership: 'Gestisci la Carta {{appName}} {{membershipName}}',
    lmcard: 'Carta {{appName}}',
    referral: 'Invita un amico e ricevi {{advocatePromo}} di sconto',
    promoWallet: 'Promozioni',
    help: 'Aiuto',
    communicationSettings: 'Impostazioni di comunicazione',
    hiw: 'Come funziona',
    loginSettings: 'Impostazioni di accesso',
    privacySettings: 'Privacy',
    legal: 'Note legali',
    shipmentTracking: 'Segui i pacchi',
    logout: 'Esci',
    share: 'Condividi',
    terms:
      "Soggetto a <a href='{{tcsLink}}'>condizioni</a> e requisiti di idoneità. {{appName}} è una forma di credito e potrebbero essere applicate commissioni di ritardo. Si applicano le <a href='{{nuvraLink}}'>condizioni di Nuvra Rewards</a>. <a href='{{privacyPolicyLink}}'>Informativa sulla privacy.</a>",
    creditBuilder: 'Migliora il tuo credito',
    inStoreOffersSettings: 'Impostazioni delle offerte {{appName}} in negozio',
    pinSet: 'Crea o cambia il pin della Carta {{activeLMCardName}}',
  },
  privacyPolicy: {
    title: 'Informazioni importanti',
    subtitle: 'Trova le informazioni legali e le condizioni dei prodotti e servizi {{appName}}.',
    terms: 'Condizioni',
    privacyPolicy: 'Informativa sulla privacy',
    licenses: 'Licenze',
  },
  legal: {
    header: 'Note legali',
    termsAndConditions: 'Termini e condizioni',
    privacyPolicy: 'Informativa sulla privacy',
  },
  privacy: {
    header: 'Tracciamento e cookie',
    info: 'Usiamo tecnologie di tracciamento per far funzionare l’app, migliorare i nostri servizi e mostrarti comunicazioni pertinenti. Sei tu a scegliere quali consentire.',
    necessary: {
      title: 'Strettamente necessari',
      label:
        '{{appName}} ha bisogno di questi dati per funzionare, per esempio per farti accedere e proteggere il tuo account. Non possono essere disattivati.',
    },
    analytics: {
      title: 'Analisi',
      label: 'Questi dati ci dicono come viene usata l’app, così possiamo migliorarla.',
    },
    cookies:
      "Per saperne di più, leggi l’<a href='{{cookiesLink}}'>informativa sulle tecnologie di tracciamento</a>",
    savePreferences: 'Salva le preferenze',
  },
  privacyPrompt: {
    info: 'Per offrirti la migliore esperienza, usiamo i dati del tuo dispositivo per:',
    headerIntro: 'Ti diamo il benvenuto in \n',
    headerTail: ' 👋',
    detail1: 'Far funzionare l’app e fornire i nostri servizi',
    detail2: 'Migliorare i servizi grazie all’analisi dei dati',
    detail3: 'Mostrarti comunicazioni pertinenti fuori dall’app {{appName}}',
    customise: 'Personalizza',
    cookies:
      "Toccando “Consenti tutto”, autorizzi {{appName}} a usare queste tecnologie su questo dispositivo. Con “Personalizza” puoi scegliere le tue preferenze. <a href='{{cookiesLink}}'>Informativa sulle tecnologie di tracciamento</a>",
    allowAll: 'Consenti tutto',
  },
};
