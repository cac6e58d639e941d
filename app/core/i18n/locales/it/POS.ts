import type { LocaleTable } from '../LocaleTable';

export const POS: LocaleTable = {
  card: {
    inStore: {
      checkout: {
        title: 'Paga alla cassa',
        description: 'Paga in 3\u00a0rate. Sempre senza interessi.',
        activePromo: 'Le promozioni attive vengono applicate automaticamente',
        activePromoView: 'Vedi',
      },
      bottomSheetCvv: {
        buttonLoading: 'Elaborazione in corso',
        button: 'Continua',
        header: 'Per continuare con l’ordine ci serve un altro dato per verificare la tua carta',
        title: 'Inserisci il CVV della tua carta ',
      },
      unsupportedBankAccount: {
        text: 'I conti correnti non si possono usare con la Carta {{activeLMCardName}}, quindi siamo passati alla tua carta secondaria.',
      },
      noNearbyStore: {
        title: 'Non siamo ancora arrivati qui',
        availability: 'Al momento non ci sono negozi disponibili vicino a te. ',
        shopOnlineStore: 'Acquista nei negozi online',
      },
      merchant: {
        website: 'Sito web',
        payInstore: 'Paga in negozio',
        bookOnline: 'Prenota online',
        moreLocation: 'Altri punti vendita',
        location: 'Indirizzo',
        away: 'da qui',
        ratingAndReviews: 'Valutazione e recensioni',
        rating: '{{rating}} ({{ratingsTotal}}\u00a0valutazioni)',
        priceLevel: {
          1: '(Economico)',
          2: '(Medio)',
          3: '(Costoso)',
          4: '(Molto costoso)',
          title: 'Fascia di prezzo',
        },
        phone: 'Telefono',
        openingTimes: 'Orari di apertura',
        open: 'Aperto',
        closed: 'Chiuso',
        opens: 'Apre alle',
        closes: 'Chiude alle',
        storeInformation: 'Info sul negozio',
        selectLocationsOnly: {
          heading: '{{appName}} è disponibile solo in alcuni punti vendita',
          title: 'Disponibilità limitata in negozio',
          description: 'Puoi pagare con {{appName}} solo nei punti vendita {{name}} indicati.',
        },
        offerTileCTA: 'Scopri',
      },
      location: {
        currentLocation: 'Posizione attuale',
        locationOff: 'Posizione disattivata',
        turnOnBtn: 'Attiva',
        select: 'Scegli una località',
        nearby: 'Nelle vicinanze',
        recentLocations: 'Località recenti',
        title: 'Negozi in zona',
        prompt: {
          message: 'Non perdere le offerte vicino a te: consenti sempre l’accesso alla posizione',
          button: 'Attiva',
        },
      },
      payButton: {
        text: {
          lumoraCard: 'Paga con la Carta {{activeLMCardName}}',
          ios: 'Attiva la Carta {{activeLMCardName}}',
          iOSCardActive: 'Paga in negozio con Apple Pay',
        },
      },
      paymentMethod: 'Metodo di pagamento collegato',
      unsupportedApplePay: {
        text: 'Per continuare a usare {{appName}} in negozio con Apple Pay, scegli una carta di debito o di credito per pagare le rate.',
        label: 'Aggiorna ora',
      },
      unsupportedTindlePay: {
        text: 'Per continuare a usare {{appName}} in negozio, scegli una carta di debito o di credito per pagare le rate.',
        label: 'Aggiorna ora',
      },
      hiwText:
        "Questa Carta è di {{appName}}, non tua. A ogni acquisto {{authorise}} il pagamento: noi paghiamo il negozio e tu ci rimborsi una {{repayment}} alla volta, 3 in tutto. <a href='{{hiwLink}}'>Scopri come funziona.</a>",
      mapViewBtn: 'Vedi mappa',
      renew: {
        title: 'Eccoti di nuovo!',
        description:
          'Puoi di nuovo usare {{appName}} ovunque e avere le offerte esclusive della Carta {{membershipName}}.',
      },
    },
    lumoraCard: {
      cardScan: {
        title: 'Verifica la tua carta',
        title2: 'Verifica il tuo metodo di pagamento',
        text: 'Per la sicurezza del tuo account, dobbiamo verificare la carta associata a questo acquisto. Scansiona la carta qui sotto per continuare.',
        text2:
          'Per la sicurezza del tuo account, dobbiamo verificare il metodo di pagamento preferito. Scansiona la carta qui sotto per continuare.',
        text3:
          'Per la sicurezza del tuo account, dobbiamo verificare la carta che vuoi aggiungere. Scansiona la carta qui sotto per continuare.',
        hint: 'Usiamo questi dati solo per la verifica. Sono al sicuro e non verranno conservati né usati per altri scopi.',
        scan: 'Scansiona la carta',
        match: {
          android: 'La tua carta è verificata! Tocca il pulsante Google Pay per pagare in negozio.',
          ios: 'La tua carta è verificata! Tocca il pulsante Apple Pay per pagare in negozio.',
        },
        noMatch: 'La carta scansionata non corrisponde al metodo di pagamento',
        problem: 'Si è verificato un problema durante la verifica della carta',
        other: 'Al momento non siamo riusciti a verificare la tua carta.',
        guide1: 'Scansiona la carta che termina con ••••\u00a0',
        guide2: ', oppure torna alla Carta {{activeLMCardName}} per provarne un’altra',
        guide3: ', oppure torna indietro per provarne un’altra',
        back: 'Torna alla Carta {{activeLMCardName}}',
        back2: 'Indietro',
        again: 'Scansiona di nuovo',
        declinedHeader: 'Al momento non possiamo attivare la tua Carta {{activeLMCardName}}',
        declinedText1: 'Perché?',
        declinedText2:
          'Valutiamo diversi fattori prima di attivare la Carta {{activeLMCardName}} e {{appName}} non può approvare tutte le richieste.',
        declinedText3: 'Cosa posso fare?',
        declinedText4:
          'Puoi continuare a fare acquisti online e riprovare con la Carta {{activeLMCardName}} più avanti.',
        shopOnline: 'Acquista online',
      },
      launchToast: {
        title: 'Inizia a fare acquisti in negozio',
        text: 'Paga in 3\u00a0rate nei negozi aderenti con la Carta {{activeLMCardName}}.',
      },
      cardSetup: {
        buttonV2: 'Paga in negozio',
        button: '{{authorise}} e paga in negozio',
      },
      cardNotSetup: {
        title: 'Vuoi iniziare a\npagare in negozio?',
        button: 'Configura la Carta {{activeLMCardName}}',
      },
      returnInit: {
        header: 'Fai un reso con la tua Carta {{activeLMCardName}}',
        android:
          'Tocca il pulsante qui sotto per aprire Google Pay, scegli la Carta {{activeLMCardName}}, poi avvicina il telefono al lettore in cassa.',
        ios: 'Tocca il pulsante qui sotto per aprire Apple Pay, poi avvicina il telefono al lettore in cassa.',
        footer:
          'Se il reso va a buon fine, il rimborso può richiedere fino a 10\u00a0giorni per arrivare sulla tua carta.',
        button: 'Rimborsa sulla Carta {{activeLMCardName}}',
      },
      returnSuccess: {
        header: 'Tutto fatto!',
        primaryText:
          'Il rimborso può richiedere fino a 10\u00a0giorni per comparire nel tuo account {{appName}}.',
        secondaryText: 'Conserva lo scontrino del rimborso: potrebbe servirti in seguito.',
        footer: 'Per saperne di più su come vengono gestiti i rimborsi, visita il nostro ',
        cta: 'Centro assistenza.',
      },
      availToSpend: {
        text: 'Disponibile in negozio',
        directToWalletText: 'Disponibile in negozio',
        consumerLendingText: 'Disponibile in 3\u00a0rate',
        consumerLendingD2WText: 'Disponibile in 3\u00a0rate',
        ctaHiw: 'Come funziona',
        headingLMCard: 'Carta {{appName}}',
        headingCrestCard: '{{appName}} {{membershipName}}',
        manageMembership: 'Gestisci l’abbonamento',
        ctaCalcPayments: 'Calcola le rate',
        orderPaymentDates: 'Date di pagamento',
      },
      checkout: {
        explanation:
          '{{appName}} addebiterà il prezzo d’acquisto e gli eventuali altri importi del negozio, come le mance. Per vedere ogni {{repayment}}, tocca “Calcola le rate”.',
      },
      paymentSuccess: {
        header: 'Acquisto completato!',
        desc: 'saranno pagati a {{merchantName}}',
        promo: 'Promo di {{promo}} applicata al tuo ordine',
        paymentSchedule: 'Il tuo piano di pagamento',
        tAndCs:
          "Se paghi in ritardo, potrebbero essere applicate commissioni di ritardo. Leggi i <a href='{{termsAndConditionLink}}'>Termini e condizioni</a>.",
      },
      paymentAndTerms: {
        setUpCardOnPhoneText: 'Configura la Carta sul tuo iPhone',
        tAndCs: {
          lmCard:
            "Pagando con {{appName}}, accetti i <a href='{{termsAndConditionLink}}'>Termini e condizioni</a>. Potrebbero essere applicate commissioni di ritardo.",
          crestCard:
            "Pagando con la tua Carta {{appName}}, accetti i <a href='{{termsAndConditionLink}}'>Termini e condizioni</a>. Potrebbero essere applicate commissioni di ritardo.",
        },
      },
      noPaymentMethod: {
        heading: 'Non hai ancora aggiunto un metodo di pagamento',
        content:
          'Aggiungi una carta di credito o di debito per i pagamenti programmati dei tuoi acquisti con {{appName}}.',
        button: 'Collega un metodo di pagamento',
      },
      error: {
        text: 'Riprova più tardi',
        label: 'Chiudi',
      },
      notFoundError: {
        message: {
          ios: 'La Carta {{activeLMCardName}} non è stata trovata nel tuo Apple Wallet.',
          android: 'La Carta {{activeLMCardName}} non è stata trovata in Google Pay.',
        },
        label: 'Configura la Carta {{activeLMCardName}}',
      },
      inStore: {
        toast: 'La Carta {{activeLMCardName}} è attiva sul tuo Apple Watch',
      },
      handleLMCardTypeCheckMismatch: {
        error: {
          text: 'Stiamo ancora completando il passaggio alla Carta {{appName}} {{membershipName}}: dovrebbe bastare un minuto. Riprova più tardi.',
          cta: 'OK, ho capito',
        },
      },
      errors: {
        defaultError: 'Siamo spiacenti, si è verificato un problema',
        timeOutError:
          'Non riusciamo a completare il caricamento. Controlla la connessione e riprova.',
      },
      reducer: {
        GENERIC_FAILURE: 'Si è verificato un errore imprevisto. Riprova più tardi.',
        CREATE_LUMORA_CARD_FAILURE:
          'Non siamo riusciti a creare la Carta {{appName}}. Riprova più tardi.',
        VERIFY_LUMORA_CARD_SMS_CODE_FAILURE: 'Il codice è errato o scaduto. Riprova.',
        LUMORA_CARD_PIN_SETUP_FAILED:
          'Siamo spiacenti, qualcosa è andato storto. Riprova più tardi.',
      },
      sagas: {
        doIDVerification: {
          text: 'Hai effettuato troppi tentativi. Riprova più tardi per completare la configurazione della tua carta.',
          label: 'OK, ho capito',
        },
        doHandleLumoraCardGetEncryptedPlatformDataError: {
          text: 'Non è stato possibile aggiungere la Carta {{activeLMCardName}} al tuo wallet. Usa un altro metodo di pagamento per il tuo acquisto',
          label: 'OK, ho capito',
        },
        doAddLumoraCardToWalletFailure: {
          text: 'Non è stato possibile aggiungere la Carta {{activeLMCardName}} al tuo wallet. Usa un altro metodo di pagamento per il tuo acquisto',
          label: 'OK, ho capito',
        },
        pinSetupSuccess: {
          toast: 'Il tuo PIN è stato modificato',
        },
      },
      samsungPay: {
        prompt: {
          message: 'Passa a Samsung Pay come wallet per la Carta {{activeLMCardName}}',
          button: 'Configura ora',
        },
      },
      cashback: {
        prompt: {
          headline: 'Le offerte {{appName}} Crest sono in arrivo!',
          message:
            'Ricevi offerte dai migliori brand quando acquisti in negozio. Presto disponibile.',
        },
      },
      membership_banner: {
        prompt: {
          headline: 'Scopri la Carta {{appName}} {{membershipName}}',
          message: 'Paga contactless e in 3\u00a0rate con {{appName}}, quasi ovunque.',
          cta: 'Scopri di più',
        },
      },
      pinSetup: {
        prompt: {
          message: 'Alcuni negozi chiedono un PIN per gli acquisti più grandi e per i rimborsi.',
          button: 'Imposta PIN',
        },
      },
      smsVerification: {
        headerTitle: 'Codice di verifica',
        headerNumber: 'Inserisci il codice di verifica che abbiamo inviato al {{maskedNumber}}',
        headerMobile: 'Inserisci il codice di verifica inviato al tuo cellulare',
        subHeader: 'Il codice è stato inviato di nuovo al tuo numero di cellulare',
        resendLinkText: 'Non hai ricevuto l’SMS? Invia di nuovo',
        continueWith: 'Continua con',
      },
      tryAgainError: {
        error: 'Ops, qualcosa è andato storto',
        blueLink: 'Riprova',
      },
      setupComplete: {
        appleWatch: {
          title: 'La Carta è stata aggiunta al tuo Apple Watch',
          text: 'Ora configuriamo la Carta sul tuo iPhone.',
        },
      },
      educationCardInStore: {
        title: 'Paga contactless in negozio con la Carta {{appName}}',
        text: 'Acquista in negozio con la Carta {{appName}} e paga in 3\u00a0rate, sempre senza interessi.',
        button: 'Continua',
        buttonExperiment: 'Inizia',
        footerText: 'Veloce, gratis e senza costi per la carta',
      },
      educationCardStores: {
        title: 'Trova i negozi nella scheda {{tabName}}',
        text: 'Vai alla scheda <b>{{tabName}}</b> per vedere dove usare la Carta {{appName}} vicino a te.',
        button: 'Continua',
      },
      educationCardActivate: {
        title: '{{authorise}} la Carta nell’app {{appName}}, ogni volta',
        text: 'Prima di avvicinare il telefono al lettore, premi <b>{{button}}</b> nell’app {{appName}} e {{authorise}} il pagamento.',
        button: 'Configura e inizia lo shopping',
        footerText: 'In quali negozi posso pagare?',
      },
      educationCardBenefits: {
        title: 'Acquista in negozio con {{appName}}',
        text: 'Paga contactless in negozio con la Carta {{appName}}',
        button: 'Continua',
        footerText: 'In quali negozi posso pagare?',
        favStores: '{{appName}} nei tuoi negozi preferiti',
        fastSetup: 'Veloce, gratis e senza costi per la carta',
        discoverDealsOffers: 'Scopri le offerte vicino a te',
      },
      removeTerminatedCard: {
        heading: 'Completa la rimozione della vecchia Carta',
        subHeading: 'La tua vecchia Carta non è più utilizzabile: rimuoviamola ora.',
        button: {
          remove: 'Rimuovi la vecchia Carta',
        },
      },
      inCompatible: {
        header: 'Ops, il telefono non è pronto!',
        iosInfo: 'La Carta {{activeLMCardName}} è disponibile solo su iPhone 6 e successivi.',
        androidInfo1:
          'Per usare la Carta {{activeLMCardName}} servono Android 7 o successivo e l’NFC. Verifica che l’NFC sia attivo.',
        androidInfo2:
          'Per usare la Carta {{activeLMCardName}}, attiva l’NFC nelle impostazioni del telefono e riavvia l’app.',
        footer: 'Per saperne di più, leggi le nostre FAQ.',
        tablet: {
          header: 'Ops, dispositivo non compatibile!',
          iosInfo: 'La Carta {{activeLMCardName}} non è disponibile su iPad.',
          footer: 'Usa il telefono per pagare in negozio.',
        },
      },
      pinNativeContainer: {
        default: {
          header: 'Gestisci il PIN della tua Carta {{activeLMCardName}}',
          subHeader: 'In alcuni negozi serve il PIN dopo aver avvicinato il telefono al lettore.',
        },
        PINCode: {
          setup: 'Scegli un PIN di 4\u00a0cifre',
          confirm: 'Conferma il PIN della tua Carta',
          mismatch: 'I PIN non corrispondono',
          invalid: 'Il PIN non è valido',
        },
        continue: 'Continua',
      },
    },
    addCardSuccess: {
      storesTitle: 'I più amati in negozio',
      header: 'Configurazione completata',
      headerIOS: 'Carta {{appName}} aggiunta ad Apple Wallet',
      title: 'Alla cassa, paga contactless con la Carta {{appName}}',
      body: 'Apri la Carta {{appName}} nell’app o nel wallet del telefono, poi avvicina il telefono al lettore.',
      button: 'Paga in negozio',
      legacy: {
        title: 'Alla cassa, apri prima l’app {{appName}}',
        body: '<b>Apri prima l’app {{appName}}</b> e {{authorise}} la Carta, poi avvicina il telefono al lettore.',
      },
    },
    search: {
      heading: 'Cerca negozi',
    },
    locationService: {
      heading: 'Scopri offerte e negozi vicino a te',
      info: {
        ios: 'Consenti a {{appName}} di <b>accedere sempre alla tua posizione</b> in background per vivere al meglio lo shopping in negozio.',
        android:
          'Consenti a {{appName}} di usare <b>sempre</b> la tua posizione in background e ricevi notifiche per:',
      },
      benefits: {
        dicoveries: {
          title: 'Scoprire nuovi negozi {{appName}}',
          icon: '🛍',
        },
        recommendations: {
          title: 'Ricevere consigli su misura',
          icon: '🛒',
        },
        offers: {
          title: 'Approfittare di offerte e promozioni',
          icon: '💰',
        },
      },
      turnOn: 'Consenti la localizzazione',
      infoSetting: {
        part1: 'Puoi cambiare idea in qualsiasi momento nelle ',
        link: 'impostazioni dell’app.',
      },
    },
    preApprovals: {
      error: {
        POS_CARD_PRE_APPROVAL_FLOW_FAILURE: {
          account_frozen: {
            text: 'Il tuo account {{appName}} è attualmente bloccato. Contattaci per ricevere assistenza.',
            label: 'Contattaci',
          },
          card_expiry: {
            text: 'Il tuo metodo di pagamento è scaduto o sta per scadere. Aggiornalo e riprova.',
            label: 'Aggiorna ora',
          },
          card_not_enabled: {
            text: 'Il tuo metodo di pagamento attuale non può essere usato con la Carta {{appName}}.',
            label: 'Aggiorna e riprova',
          },
          chargeback_pending: {
            text: 'Il tuo account {{appName}} è sospeso mentre esaminiamo la contestazione di un pagamento.',
            label: 'Contattaci',
          },
          overdue_payments: {
            text: 'Hai uno o più pagamenti in ritardo. Per continuare, effettua un pagamento nella scheda Ordini.',
            label: 'Vai agli ordini',
          },
          unsupported_card_issuer: {
            text: 'Il tuo metodo di pagamento attuale non può essere usato con la Carta {{appName}}.',
            label: 'Aggiorna e riprova',
          },
          unsupported_card_type: {
            text: 'Il tuo metodo di pagamento attuale non può essere usato con la Carta {{appName}}.',
            label: 'Aggiorna e riprova',
          },
          max_active_orders_reached: {
            text: 'Hai troppi ordini aperti. Saldane uno nella scheda Ordini per fare un nuovo acquisto.',
            label: 'Vai agli ordini',
          },
          timeout_error: {
            text: 'Il tempo è scaduto e il pagamento non è andato a buon fine.',
            label: 'Riprova',
          },
          rejected_by_fraud: {
            text: 'Al momento non puoi acquistare in negozio con la Carta {{appName}}.',
            label: 'Vai al Centro assistenza',
          },
          identity_not_verifed: {
            text: 'È necessario verificare la tua identità.',
            label: 'Ho capito',
          },
          invalid_amount: {
            text: 'Al momento non puoi acquistare in negozio: l’importo che devi ancora pagare a {{appName}} è troppo alto. Effettua prima i pagamenti dovuti, poi riprova.',
            label: 'Ho capito',
          },
          profile_not_confirmed: {
            text: 'Non hai confermato il tuo profilo. Esci e accedi di nuovo.',
            label: 'Ho capito',
          },
          excessive_late_fee_amount: {
            text: 'Ci fa piacere che usi {{appName}}, ma nell’ultimo anno hai pagato commissioni di ritardo elevate, quindi al momento non possiamo approvare il tuo ordine.',
            label: 'Se sei in difficoltà, visita il nostro Centro assistenza',
          },
          excessive_late_fee_number: {
            text: 'Ci fa piacere che usi {{appName}}, ma negli ultimi mesi hai pagato molte commissioni di ritardo. Al momento non possiamo approvare il tuo ordine.',
            label:
              'Aggiungi una carta di debito per continuare gli acquisti o, se sei in difficoltà, visita il nostro Centro assistenza',
          },
          defaultError: {
            text: 'Si è verificato un problema. Contattaci per ricevere assistenza.',
            label: 'Contattaci',
          },
        },
      },
    },
    orderDeclined: {
      error: {
        MERCHANT_NOT_SUPPORTED: {
          text: 'La Carta {{activeLMCardName}} non è accettata in questo negozio.',
          label: 'Trova i negozi aderenti',
        },
        INSUFFICIENT_FUNDS: {
          text: 'Il tuo metodo di pagamento non ha fondi sufficienti. Aggiornalo e riprova.',
          label: 'Aggiorna ora',
        },
        AMOUNT_GT_OTB: {
          text: 'Il tuo ordine non è andato a buon fine. Supera il tuo importo disponibile di {{maxOtbAmount}}.',
          label: 'Ho capito',
        },
        AMOUNT_GT_MERCHANT_MAX: {
          text: 'Il tuo ordine non è andato a buon fine. In questo negozio gli acquisti con la Carta {{activeLMCardName}} devono essere inferiori a {{maxOrderAmount}}.',
          label: 'Ho capito',
        },
        OTB_EXCEEDED_PAYMENT_REQUIRED: {
          text: 'Il tuo ordine supera il tuo importo disponibile di {{maxOtbAmount}}. Salda un ordine per fare un nuovo acquisto.',
          label: 'Vai agli ordini',
        },
        OTHER: {
          text: 'Si è verificato un problema. Il tuo ordine non è andato a buon fine. Riprova o contattaci.',
          label: 'Riprova',
        },
        OPEN_TO_BUY_NOT_FOUND: {
          text: 'Il tuo ordine non è andato a buon fine. Prima {{authorise}} la Carta {{activeLMCardName}}, poi riprova.',
          label: '{{authorise}} e riprova',
        },
        OPEN_TO_BUY_EXPIRED: {
          text: 'La transazione è scaduta. Prima {{authorise}} di nuovo la Carta {{activeLMCardName}}, poi riprova.',
          label: '{{authorise}} ora',
        },
        AMOUNT_LT_MINIMUM: {
          text: 'Il tuo ordine non è andato a buon fine. In questo negozio gli acquisti con la Carta {{activeLMCardName}} devono essere superiori a {{minOrderAmount}}.',
          label: 'Ho capito',
        },
        INCORRECT_PIN_ENTERED: {
          text: 'Il tuo ordine non è andato a buon fine. Il PIN è errato. Riprova o aggiorna il PIN.',
          label: 'Aggiorna il PIN',
        },
        CONSUMER_APPLE_PAY_NOT_SUPPORTED: {
          text: 'Per continuare a usare la Carta {{activeLMCardName}} con Apple Pay, scegli una carta di debito o di credito per pagare le rate.',
          label: 'Aggiorna ora',
        },
        CONSUMER_TINDLE_PAY_NOT_SUPPORTED: {
          text: 'Per continuare a usare la Carta {{activeLMCardName}}, scegli una carta di debito o di credito per pagare le rate.',
          label: 'Aggiorna ora',
        },
        CONSUMER_FROZEN_REJECTION: {
          text: 'Il tuo account {{appName}} è attualmente bloccato. Contattaci per ricevere assistenza.',
          label: 'Contattaci',
        },
        CONSUMER_CARD_EXPIRY: {
          text: 'Il tuo metodo di pagamento è scaduto o sta per scadere. Aggiornalo e riprova.',
          label: 'Aggiorna ora',
        },
        CONSUMER_NO_CARD_ON_FILE: {
          text: 'Metodo di pagamento non valido. Aggiungine uno o aggiorna quello attuale per usare la Carta {{activeLMCardName}}.',
          label: 'Aggiorna ora',
        },
        CREDIT_CHECK_DECLINE: {
          text: 'Questa volta non possiamo approvare il tuo ordine. Per saperne di più, tocca per visitare il Centro assistenza.',
          label: 'Vai al Centro assistenza',
        },
        CARD_NOT_ENABLED: {
          text: 'Il tuo metodo di pagamento attuale non può essere usato con la Carta {{activeLMCardName}}.',
          label: 'Aggiorna e riprova',
        },
        CONSUMER_INVALID_STATUS: {
          text: 'Il tuo account {{appName}} è sospeso mentre esaminiamo la contestazione di un pagamento.',
          label: 'Contattaci',
        },
        OVERDUE_PAYMENTS: {
          text: 'Hai uno o più pagamenti in ritardo. Per continuare, effettua un pagamento nella scheda Ordini.',
          label: 'Vai agli ordini',
        },
        UNSUPPORTED_CARD_ISSUER: {
          text: 'Il tuo metodo di pagamento attuale non può essere usato con la Carta {{activeLMCardName}}.',
          label: 'Aggiorna e riprova',
        },
        UNSUPPORTED_CARD_TYPE: {
          text: 'Il tuo metodo di pagamento attuale non può essere usato con la Carta {{activeLMCardName}}.',
          label: 'Aggiorna e riprova',
        },
        MAX_ACTIVE_ORDERS_REACHED: {
          text: 'Hai troppi ordini aperti. Saldane uno nella scheda Ordini per fare un nuovo acquisto.',
          label: 'Vai agli ordini',
        },
        TIMEOUT: {
          text: 'Il tempo è scaduto e il pagamento non è andato a buon fine.',
          label: 'Riprova',
        },
        FRAUD_CHECKER_DECLINE: {
          text: 'Questa volta non possiamo approvare il tuo ordine. Per saperne di più, visita il Centro assistenza.',
          label: 'Vai al Centro assistenza',
        },
        INVALID_AMOUNT: {
          text: 'Al momento non puoi acquistare in negozio: l’importo che devi ancora pagare a {{appName}} è troppo alto. Effettua prima i pagamenti dovuti, poi riprova.',
          label: 'Ho capito',
        },
        CONSUMER_PROFILE_INCOMPLETE: {
          text: 'Non hai confermato il tuo profilo. Esci e accedi di nuovo.',
          label: 'Ho capito',
        },
        EXCESSIVE_LATE_FEE_AMOUNT: {
          text: 'Ci fa piacere che usi {{appName}}, ma nell’ultimo anno hai pagato commissioni di ritardo elevate, quindi al momento non possiamo approvare il tuo ordine.',
          label: 'Se sei in difficoltà, visita il nostro Centro assistenza',
        },
        EXCESSIVE_LATE_FEE_NUMBER: {
          text: 'Ci fa piacere che usi {{appName}}, ma negli ultimi mesi hai pagato molte commissioni di ritardo. Al momento non possiamo approvare il tuo ordine.',
          label:
            'Aggiungi una carta di debito per continuare gli acquisti o, se sei in difficoltà, visita il nostro Centro assistenza',
        },
        ORDER_AMOUNT_EXCEEDS_OTB_MINUS_TIP_BUFFER: {
          text: 'Il tuo ordine non è andato a buon fine perché, con l’eventuale mancia, supera il tuo importo disponibile.',
          label: 'Ho capito',
        },
        default: {
          text: 'Si è verificato un problema. Il tuo ordine non è andato a buon fine. Riprova o contattaci.',
          label: 'Riprova',
        },
      },
    },
    addToWallet: {
      hiwText:
        "Questa Carta è di {{appName}}, non tua. Ogni volta che la usi, paghiamo noi l’acquisto e tu ci rimborsi in 3\u00a0rate. <a href='{{hiwLink}}'>Scopri come funziona.</a>",
      title: 'Per pagare in negozio, aggiungi ora la Carta a {{walletName}} Wallet',
      title_membership: 'Aggiungi la carta a {{walletName}} Wallet per iniziare lo shopping',
    },
  },
};
