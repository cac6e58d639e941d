/*
 * Supplies the Italian text for paying in shops by card: checkout, shop details, location prompts,
 * card verification, returns and spending balances. Everything hangs off one nested object, so the
 * path of keys down to a string is its address, and renaming or moving a branch changes the
 * address of all text below it. Double-brace names such as {{activeLMCardName}} are slots for
 * values known only at run time and must keep their spelling. Some entries are sentence fragments
 * meant to be joined, and some come in android and ios variants that name the matching wallet.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Fragments carry their own spacing and punctuation. In cardScan, guide1 ends in a no-break space
 * and guide2 and guide3 start with a comma, so digits 1234 give "Scansiona la carta che termina
 * con •••• 1234, oppure torna indietro per provarne un’altra". The trailing spaces of
 * returnSuccess.footer and infoSetting.part1 likewise separate them from the link text that
 * follows. The priceLevel keys 1 to 4 become string keys at run time, so level 3 reads
 * "(Costoso)". The <b> tags and the \n in cardNotSetup.title are part of the text, and trimming
 * any of these changes what is shown.
 */
export const POS: LocaleTable = {
  card: {
    inStore: {
      checkout: {
        title: 'Paga alla cassa',
        description: 'Paga in 3 rate. Sempre senza interessi.',
        activePromo: 'Le promozioni attive vengono applicate automaticamente',
        activePromoView: 'Vedi',
      },
      bottomSheetCvv: {
        buttonLoading: 'Elaborazione in corso',
        button: 'Continua',
      },
      unsupportedBankAccount: {
        text: 'I conti correnti non si possono usare con la Carta {{activeLMCardName}}, quindi siamo passati alla tua carta secondaria.',
      },
      noNearbyStore: {
        title: 'Non siamo ancora arrivati qui',
        availability: 'Al momento non ci sono negozi disponibili vicino a te.',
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
      },
      launchToast: {
        title: 'Inizia a fare acquisti in negozio',
        text: 'Acquista in negozio e paga a rate presso i rivenditori aderenti con la carta {{activeLMCardName}}.',
      },
      cardSetup: {
        buttonV2: 'Paga in negozio',
      },
      cardNotSetup: {
        title: 'Vuoi iniziare a\npagare in negozio?',
        button: 'Configura la carta {{activeLMCardName}}',
      },
      returnInit: {
        header: 'Fai un reso con la tua carta {{activeLMCardName}}',
        android:
          'Tocca il pulsante qui sotto per aprire Google Pay, scegli la carta {{activeLMCardName}}, poi avvicina il telefono al lettore in cassa.',
        ios: 'Tocca il pulsante qui sotto per aprire Apple Pay, poi avvicina il telefono al lettore in cassa.',
        footer:
          'Se il reso va a buon fine, il rimborso può richiedere fino a 10 giorni per arrivare sulla tua carta.',
        button: 'Rimborsa sulla carta {{activeLMCardName}}',
      },
      returnSuccess: {
        header: 'Tutto fatto!',
        primaryText:
          'Il rimborso può richiedere fino a 10 giorni per comparire nel tuo account {{appName}}.',
        secondaryText: 'Conserva lo scontrino del rimborso: potrebbe servirti in seguito.',
        footer: 'Per saperne di più su come vengono gestiti i rimborsi, visita il nostro ',
        cta: 'Centro assistenza.',
      },
      availToSpend: {
        text: 'Disponibile in negozio',
        directToWalletText: 'Disponibile in negozio',
        consumerLendingText: 'Disponibile in 4 rate',
        consumerLendingD2WText: 'Disponibile in 4 rate',
        ctaHiw: 'Come funziona',
        headingLMCard: 'Carta {{appName}}',
        headingCrestCard: '{{appName}} {{membershipName}}',
        manageMembership: "Gestisci l'abbonamento",
      },
    },
    addCardSuccess: {
      storesTitle: 'I più amati in negozio',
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
  },
};
