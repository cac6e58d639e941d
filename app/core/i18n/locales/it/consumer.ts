import type { LocaleTable } from '../LocaleTable';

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
    shipmentTracking: 'Traccia i pacchi',
    logout: 'Esci',
    share: 'Condividi',
    terms:
      "Soggetto a <a href='{{tcsLink}}'>condizioni</a> e requisiti di idoneità. {{appName}} è una forma di credito e potrebbero essere applicate commissioni di ritardo. Si applicano le <a href='{{nuvraLink}}'>condizioni di Nuvra Rewards</a>. <a href='{{privacyPolicyLink}}'>Informativa sulla privacy.</a>",
    creditBuilder: 'Migliora il tuo credito',
    inStoreOffersSettings: 'Impostazioni delle offerte {{appName}} in negozio',
    pinSet: 'Crea o cambia il PIN della Carta {{activeLMCardName}}',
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
  reducer: {
    'consumer/CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE': {
      invalid_object: 'Inserisci nome, telefono e indirizzo',
    },
    'consumer/UPDATE_CONSUMER_ADDRESS_FAILURE': {
      invalid_object: "Spiacenti, c'è un problema con il tuo indirizzo.",
      address_state_invalid: 'Inserisci una provincia valida.',
      address_state_invalid_GB: 'Inserisci una contea valida.',
      address_suburb_required: 'Inserisci una città valida.',
      address_suburb_required_GB: 'Inserisci una città valida.',
      address_suburb_required_US: 'Inserisci una città valida.',
      address_suburb_required_CA: 'Inserisci una città valida.',
      address_po_box_not_allowed: 'Le caselle postali non sono accettate.',
      postcode_invalid: 'Inserisci un CAP valido.',
    },
    'consumer/CREATE_PROFILE_FAILURE': {
      invalid_object: "Spiacenti, c'è un problema con il tuo indirizzo.",
      under_age: 'Devi avere più di 18\u00a0anni e aver raggiunto la maggiore età dove risiedi.',
      under_age_GB: 'Devi avere più di 18\u00a0anni e risiedere nel Regno Unito.',
      over_age: 'Per usare {{appName}} devi avere al massimo 110\u00a0anni.',
      invalid_registration: 'Non è stato possibile completare la registrazione. Riprova più tardi.',
      address_state_ineligible:
        '{{appName}} non è ancora disponibile per chi risiede qui: {{invalidState}}.',
      address_state_invalid: 'Inserisci una provincia valida.',
      address_state_invalid_GB: 'Inserisci una contea valida.',
      address_suburb_required: 'Inserisci una città valida.',
      address_suburb_required_GB: 'Inserisci una città valida.',
      address_suburb_required_US: 'Inserisci una città valida.',
      address_suburb_required_CA: 'Inserisci una città valida.',
      postcode_invalid: 'Inserisci l’indirizzo completo di CAP.',
      address_po_box_not_allowed: 'Le caselle postali non sono accettate.',
      duplicate_identity:
        'Hai già un account {{appName}}. Torna indietro e accedi con l’e-mail che hai usato per crearlo.',
    },
    'consumer/START_UPDATE_EMAIL_FAILURE': {
      verified_mobile_missing:
        'Per cambiare l’indirizzo e-mail devi prima avere un numero di cellulare verificato.',
      sms_messaging_not_enabled: 'Gli SMS non sono attivi e al momento non puoi cambiare l’e-mail.',
    },
    'consumer/VERIFICATION_STEP_FAILURE': {
      not_found: 'È passato troppo tempo. Torna indietro e ricomincia.',
      max_attempts_reached:
        'Hai superato il numero massimo di tentativi. Torna indietro e ricomincia.',
      invalid_code: 'Il codice non è corretto. Riprova.',
      failed_to_send_code: 'Invio del codice SMS non riuscito. Riprova.',
      invalid_phone_number:
        'Questo numero di cellulare non è valido. Inserisci un numero valido e riprova.',
      existing_phone_number: 'Questo numero di cellulare è già in uso.',
      declined_due_to_country_origin:
        'Non puoi passare a un numero di cellulare di un altro paese.',
      duplicate_email: 'Questa e-mail è già in uso.',
      email_exists_in_another_region: 'Usa un’altra e-mail, questa è già in uso.',
      invalid_email_address: 'Questo indirizzo e-mail non è valido.',
    },
    'consumer/TOGGLE_SUBSCRIPTION_FAILURE': {
      consumer_subscription_failure:
        'Al momento non possiamo aggiornare le tue preferenze. Riprova più tardi.',
    },
  },
  selectors: {
    resendCode: 'Invia di nuovo il codice SMS',
    resendingCode: 'Invio del codice SMS...',
    resendEmailCode: 'Invia di nuovo il codice via e-mail',
    resendingEmailCode: 'Invio del codice via e-mail...',
    verificationStepLabels: {
      changeEmail: {
        header: 'Verifica il codice SMS',
        subHeader:
          'Prima di cambiare l’e-mail dobbiamo verificare il tuo cellulare. Inserisci il codice inviato al numero del tuo account.',
      },
      changeEmailV2: {
        header: 'Prima verifichiamo il tuo cellulare',
        subHeader: 'Inserisci il codice inviato al numero del tuo account.',
      },
      changeMobile: {
        header: 'Verifica il codice ricevuto via e-mail',
        subHeader:
          'Prima di cambiare il cellulare dobbiamo verificare la tua e-mail. Inserisci il codice inviato all’indirizzo del tuo account.',
      },
      changeMobileV2: {
        header: 'Prima verifichiamo la tua e-mail',
        subHeader: 'Inserisci il codice inviato all’indirizzo del tuo account.',
      },
      verifyEmail: {
        subHeader: 'Ora inserisci il codice inviato al nuovo indirizzo e-mail.',
      },
      verifyEmailV2: {
        header: 'Verifica il nuovo indirizzo e-mail',
        subHeader: 'Ora inserisci il codice inviato al nuovo indirizzo e-mail.',
      },
      verifySms: {
        subHeader: 'Ora inserisci il codice inviato al nuovo numero di cellulare.',
      },
      verifySmsV2: {
        header: 'Verifica il nuovo numero di cellulare',
        subHeader: 'Ora inserisci il codice inviato al nuovo numero di cellulare.',
      },
      resendEmailCode: {
        success: 'Riceverai un nuovo codice via e-mail',
      },
    },
  },
  settings: {
    session: {
      header: 'Gestisci gli accessi',
      manageBrowsers: 'Gestisci i browser in cui hai scelto di mantenere l’accesso.',
      active: 'Attivo ora',
      logout: 'Esci',
    },
    header: 'Impostazioni di accesso',
    featureToggle:
      'Non attivare questa funzione se altre persone sbloccano il tuo dispositivo con {{biometricType}}.',
    iPhoneX: {
      otherFingerprints:
        'Non attivare questa funzione se sul tuo dispositivo sono registrate le impronte di altre persone.',
      faceId: 'Face ID',
      fingerprint: 'impronta digitale',
      registeredFingerprint: 'impronta registrata',
      prefix: 'Accedi con ',
      suffix: ' su questo dispositivo',
    },
    usePinCode: 'Accedi con un PIN',
  },
  alignPayDay: {
    picker: {
      title: 'Scegli il giorno che preferisci',
      note: 'Solo i pagamenti dei tuoi prossimi ordini cadranno in questo giorno.',
      cta: 'Continua',
    },
    confirm: {
      title: 'Come funziona',
      info: {
        recurrence: 'Frequenza:',
        recurrenceDetail: 'Ogni 2\u00a0settimane',
        preferredDay: 'Giorno di pagamento preferito:',
        installmentCount: 'Numero di rate:',
      },
      description1:
        'Solo i pagamenti dei tuoi prossimi ordini cadranno in questo giorno. Gli ordini in corso non cambiano.',
      description2:
        'Se oggi fai un ordine con un primo pagamento immediato, il tuo piano sarà come questo. Può variare un po’ in base al tipo di ordine.',
      today: 'Oggi',
      cta: 'Ho capito',
    },
    done: {
      title: 'Tutto fatto!',
      subTitle: 'Il tuo giorno di pagamento preferito ora è il',
      note: 'Puoi modificare il giorno di pagamento preferito in qualsiasi momento nelle impostazioni.',
      cta: 'OK',
    },
    drawer: {
      title: 'Evviva! Ora puoi scegliere il giorno di pagamento che preferisci.',
      content:
        'Con il livello Platinum puoi scegliere un giorno della settimana (da lunedì a venerdì) per pagare tutti i tuoi prossimi ordini. Gli ordini in corso non cambiano.',
      warning: 'Puoi disattivarlo in qualsiasi momento nelle impostazioni.',
      cta: 'Provalo ora',
    },
    deleteDrawer: {
      title: 'Giorno di pagamento preferito',
      content:
        'Disattiveremo il tuo giorno di pagamento preferito. I pagamenti dei prossimi ordini non cadranno più in quel giorno.',
      cta: 'Disattiva',
    },
    error: {
      title: 'Attenzione!',
      descriptionGoneWrong:
        'Si è verificato un problema. Chiudi questa finestra e riprova più tardi.',
      ctaClose: 'Chiudi',
    },
    paymentSelect: {
      cta: 'Scegli un giorno della settimana',
      preferredPaymentDay: 'Giorno di pagamento preferito',
      tag: 'Novità',
    },
    success: 'Fatto, non hai più un giorno di pagamento preferito.',
  },
  deactivateAccount: {
    mainPage: {
      toast:
        'Gli acquisti sul tuo account sono bloccati. Per farne uno nuovo devi riattivare l’account.',
      articleTitle: 'Centro assistenza',
      header: 'Chiudi l’account {{appName}}',
      'body-1': 'Una volta chiuso il tuo account {{appName}}, non potrai più fare nuovi acquisti.',
      'body-2':
        'Potrai comunque accedere per vedere i tuoi dati e lo storico degli ordini. Chiudere l’account non significa eliminarlo.',
      'body-3':
        'Se cambi idea, puoi riattivare il tuo account in qualsiasi momento nell’app {{appName}}.',
      note: 'Preferisci solo spendere meno? Scopri come ridurre il tuo importo disponibile {{appName}} ',
      link: 'qui',
      'cta-1': 'Continua',
      'cta-2': 'Sì, chiudi il mio account',
      'cta-cancel': 'Annulla',
      picker: {
        label: 'Seleziona il motivo della disattivazione',
        'option-1': 'Non voglio più usare {{appName}}',
        'option-2': 'Ho bisogno di una pausa da {{appName}}',
        'option-3': 'Sto chiedendo un nuovo mutuo',
        'option-4': 'Al momento non posso fare acquisti',
      },
      'body-4': 'Vuoi davvero disattivare il tuo account {{appName}}?',
    },
    cta: 'Chiudi il mio account',
    errorPage: {
      header: 'Impossibile disattivare l’account',
      outstandingBalance: {
        'body-1':
          'Per chiudere il tuo account {{appName}}, il saldo deve essere pari a zero e gli ultimi pagamenti devono essere stati contabilizzati.',
        'body-2': 'Puoi saldare quanto dovuto nella scheda Ordini dell’app {{appName}}.',
        'body-3': 'Se hai bisogno di aiuto, contatta la nostra assistenza clienti.',
      },
      upcomingOrder: {
        'body-1':
          'Hai un ordine in arrivo. Deve essere saldato per intero prima che tu possa chiudere il tuo account {{appName}}.',
        'body-2': 'Se hai bisogno di aiuto, contatta la nostra assistenza clienti.',
      },
      cta: 'Chiudi',
    },
  },
  reactivateAccount: {
    cta: 'Riattiva l’account',
    mainPage: {
      header: 'Riattiva l’account {{appName}}',
      'body-1':
        'Vuoi tornare a fare shopping? Riattiva il tuo account per fare nuovi acquisti con {{appName}}.',
      'cta-1': 'Riattiva il mio account',
    },
    successPage: {
      header: 'Fatto!',
      'body-1': 'Il tuo account {{appName}} è di nuovo attivo.',
      'body-2': 'Controlla che i tuoi dati siano ancora aggiornati.',
      'cta-1': 'Cambia nome',
      'cta-2': 'Aggiorna l’indirizzo',
      'cta-3': 'Chiudi',
    },
  },
  deliveryAddress: {
    updateAddress: {
      finished: 'Il tuo indirizzo è stato aggiornato',
      header: 'Indirizzo',
      headerV2: 'Qual è il tuo nuovo indirizzo?',
      submitButton: 'Aggiorna indirizzo',
    },
    addDeliveryAddress: {
      header: 'Aggiungi un indirizzo di consegna',
      name: 'Nome del destinatario',
      phoneNumber: 'Numero di telefono',
      setAsPreferred: 'Imposta come indirizzo preferito',
      successToast: 'Hai aggiunto un nuovo indirizzo di consegna',
      navigateToSearch: 'Cerca un indirizzo',
      cta: {
        save: 'Salva indirizzo',
      },
    },
    updating: 'Aggiornamento...',
    mainPage: {
      header: 'Indirizzo di consegna',
      subheader: 'Salva i tuoi indirizzi di consegna per acquistare più in fretta con {{appName}}.',
      cta: {
        edit: 'MODIFICA',
        done: 'FINE',
        delete: 'Elimina',
        add: 'Aggiungi un indirizzo',
      },
      preferredLabel: 'Preferito',
    },
    updateEmail: {
      headerV2: 'Qual è il tuo nuovo indirizzo e-mail?',
      finished: 'Indirizzo e-mail aggiornato.',
    },
    updateMobile: {
      header: 'Cellulare',
      headerV2: 'Qual è il tuo nuovo numero di cellulare?',
      updated: 'Numero di cellulare aggiornato.',
    },
    updateProfile: {
      name: 'Nome',
      verified: 'Verificato',
      verifyHint: 'Verifica il tuo account per usare {{appName}}.',
      subsHeader: 'Iscrizioni',
      subsDescV1: 'Ricevi comunicazioni di marketing',
    },
    verifying: 'Verifica in corso…',
    update: 'Aggiorna',
  },
  cta: {
    submitting: 'Verifica in corso…',
  },
  deactivationContactUs: {
    title: 'Chiudi l’account {{appName}}',
    subtitle: 'Ci dispiace che tu te ne vada!',
    message:
      'Se il tuo saldo è pari a zero, puoi chiudere l’account inviandoci un messaggio. La nostra assistenza clienti verificherà il saldo, chiuderà l’account e te lo confermerà via e-mail.\n\nUna volta chiuso l’account, non potrai più fare ordini con {{appName}} né consultarlo. Potremmo conservare alcuni tuoi dati personali, come descritto nella nostra Informativa sulla privacy.',
    continueButtonText: 'Continua',
  },
  communicationSettings: {
    desc: 'Scegli come vuoi ricevere nostre notizie. Continueremo a inviarti notifiche sul tuo account, sui tuoi ordini e sugli aggiornamenti importanti dei nostri servizi.',
    disclaimer: 'Novità, offerte e annunci speciali di {{appName}} o dei suoi partner',
    pushNotification: {
      pushNotification: 'Notifiche push',
      desc: 'Non riceverai notifiche push se sono disattivate nelle impostazioni del telefono.',
    },
    email: 'E-mail promozionali',
    inbox: 'Notifiche promozionali nell’app',
    personalizedAds: {
      desc: 'Se disattivi gli annunci personalizzati, vedrai lo stesso numero di annunci in {{appName}}, ma potrebbero essere meno pertinenti.',
      personalizedAds: 'Annunci personalizzati',
    },
  },
  preferences: {
    notLoaded: 'Non siamo riusciti a caricare le tue preferenze.',
    notSaved: 'Non siamo riusciti a salvare la tua scelta. Riprova.',
  },
  promoWallet: {
    descEmpty:
      'Al momento non hai promozioni attive. Le nuove promozioni compariranno qui appena disponibili.',
    desc: 'Queste sono le promozioni attive del tuo account. Quelle valide si aggiungeranno da sole al tuo ordine al momento del pagamento.',
    tryAgain: 'Riprova',
    headlines: {
      0: '{{discount}}\u00a0{{currency}}{{percentage}} di sconto sul tuo ordine di almeno {{minimumAmount}}\u00a0{{amountCurrency}}',
      1: '{{discount}}\u00a0{{currency}}{{percentage}} di sconto sul tuo ordine da {{merchant}} di almeno {{minimumAmount}}\u00a0{{amountCurrency}}',
      2: '{{discount}}\u00a0{{currency}}{{percentage}} di sconto sul tuo ordine{{onlineOrInstore}} di almeno {{minimumAmount}}\u00a0{{amountCurrency}}',
      3: '{{discount}}\u00a0{{currency}}{{percentage}} di sconto sul tuo ordine{{onlineOrInstore}} da {{merchant}} di almeno {{minimumAmount}}\u00a0{{amountCurrency}}',
      4: '{{discount}}\u00a0{{currency}}{{percentage}} di sconto sul tuo prossimo ordine, in negozio oppure online, di almeno {{minimumAmount}}\u00a0{{amountCurrency}}',
    },
    inStoreOfferHeadline:
      '{{discount}}\u00a0{{currency}}{{percentage}} di sconto sul tuo ordine, in negozio oppure online',
    online: 'online',
    instore: 'in negozio',
    useBy: 'Da usare entro: {{date}} {{month}} {{year}}, ore {{time}} ({{timezone}})',
    dateFormat: '{{date}} {{month}} {{year}} alle {{time}} ({{timezone}})',
    termsAndConditions:
      'Questo buono dà {{discount}}\u00a0{{currency}}{{percentage}} di sconto su un ordine{{onlineOrInstore}} {{appName}} di almeno {{minimumAmount}}\u00a0{{amountCurrency}}. Scadenza: {{endDate}}. Vale per un solo acquisto. Non è cumulabile con altre offerte, non si può cedere né convertire in denaro, e non viene emesso di nuovo se l’ordine è rimborsato.',
    link: " Leggi <a href='{{termsAndConditionsLink}}'>qui</a> le condizioni complete.",
    nolink: ' Trovi le condizioni complete nell’e-mail della promozione.',
    enterPromoCode: 'Inserisci un codice',
  },
  promoAdding: {
    header: 'Aggiungi una promozione',
    placeholder: 'Inserisci il codice promo',
    addSuccess: 'Promozione aggiunta!',
    addFail: 'Il codice promo non è valido',
    submitPromoCode: 'Invia',
  },
};
