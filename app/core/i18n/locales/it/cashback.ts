import type { LocaleTable } from '../LocaleTable';

export const cashback: LocaleTable = {
  promo: {
    title: 'Recupera 10 € al mese!',
    body: 'I clienti recuperano in media 10 € al mese con le offerte in negozio.',
  },
  inStore: {
    title: 'Le tue offerte {{appName}} in negozio',
  },
  card: {
    membershipExclusive: 'Esclusiva Crest',
    merchantDistance: ' • {{merchantDistance}}',
  },
  offerDetail: {
    payBtn: 'Paga ora in negozio',
    addToWalletTime:
      'I tuoi guadagni saranno aggiunti al tuo portafoglio 3\u00a0giorni dopo l’acquisto.',
    terms:
      'Valido solo per acquisti idonei. I guadagni non sono denaro contante e sono accessibili quando il saldo dei guadagni in negozio supera 10\u00a0€.',
    singleUse: '(un solo utilizzo)',
    unlimitedUse: '(utilizzo illimitato)',
    maximumSpend: 'Spendi {{amount}} o meno',
    minimumSpend: 'Spendi {{amount}} o più',
    expiryInDays: 'L’offerta scade tra {{days}}\u00a0giorni',
    expiryToday: 'L’offerta scade oggi',
    selectLocations: "Solo in alcuni <a href='#'>negozi</a> {{merchantName}}",
    closestLocations: "Vedi i <a href='#'>negozi</a> {{merchantName}} più vicini",
    membershipExclusive: 'Esclusiva Crest',
    activateBtn: 'Attiva l’offerta',
    activatingBtn: 'Attivazione dell’offerta',
    activateSuccess: 'La tua offerta è attiva. Buono shopping! 🎉',
    activateFailure: 'Spiacenti, si è verificato un errore. Riprova più tardi.',
  },
  merchantLocations: {
    title: 'Negozi {{merchantName}}',
    away: 'da qui',
  },
  howItWorks: {
    backTitle: 'Indietro',
    title: 'Offerte {{appName}} in negozio',
    helpCenter: 'Centro assistenza',
    body: 'Approfitta delle offerte {{appName}} in negozio per recuperare parte dei tuoi acquisti, poi usa i guadagni per i prossimi acquisti {{appName}}, online o in negozio!',
    offer: {
      title: 'Come guadagno con le offerte {{appName}} in negozio?',
      p1: 'Guadagni solo con gli acquisti idonei che paghi con la Carta {{activeLMCardName}} nei negozi aderenti. {{appName}} applica l’offerta automaticamente quando paghi.',
    },
    location: {
      title: 'Dove posso usare le offerte {{appName}} in negozio?',
      p1: 'Guadagni con gli acquisti <b>nei negozi aderenti</b>. Li trovi nella scheda In negozio dell’app {{appName}}. Gli acquisti online non danno guadagni.',
    },
    progress: {
      title: 'Dove vedo i miei progressi?',
      p1: 'Vai alla scheda Premi dell’app {{appName}} per vedere:',
      p2: '- Il saldo delle tue offerte {{appName}} in negozio\n- Il tuo prossimo obiettivo di riscatto\n- Il totale dei tuoi guadagni',
    },
    receive: {
      title: 'Quando ricevo i miei guadagni?',
      p2: "Se mancano dei guadagni, controlla prima le condizioni dell’offerta. Se ancora non compaiono, contatta il nostro <a href='#'>Centro assistenza</a>.",
    },
    redeem: {
      title: 'Come riscatto i miei guadagni?',
      p1: 'Puoi riscattare i tuoi guadagni {{appName}} in negozio quando il saldo raggiunge 10\u00a0€. Fino ad allora il pulsante Riscatta non compare.',
      p2: 'Vai alla scheda Premi dell’app {{appName}}.',
      p3: 'Tocca Vedi nel riquadro delle offerte {{appName}} in negozio.',
      p4: 'Tocca Riscatta, scegli 10\u00a0€, 20\u00a0€ o 50\u00a0€, poi tocca Continua. {{appName}} toglie l’importo dal tuo saldo.',
      p5: 'Acquista con {{appName}}, online o in negozio. L’importo viene tolto dal tuo prossimo acquisto che lo supera di almeno 1\u00a0€.',
      p6: '{{appName}} applica un riscatto per ordine, nell’ordine in cui li hai fatti.',
      p7: 'L’importo è ripartito in parti uguali sui tuoi pagamenti.',
      p8: 'Usa il riscatto entro 3\u00a0mesi, prima che scada.',
    },
    redemptionExpire: {
      title: 'I riscatti scadono?',
      p1: 'Sì. Un riscatto scade 3\u00a0mesi dopo che l’hai fatto.',
    },
    earningsExpire: {
      title: 'I miei guadagni {{appName}} in negozio scadono?',
      p1: 'Sì. I guadagni che non hai riscattato scadono 12\u00a0mesi dopo la tua ultima transazione {{appName}}. Il tuo account non deve essere chiuso né sospeso.',
    },
    optOutIn: {
      title: 'Come esco dal programma o rientro?',
      p1: 'Vai alla scheda Il mio {{appName}}.',
      p2: 'Tocca l’icona delle impostazioni in alto a destra.',
      p3: 'Scegli Impostazioni delle offerte {{appName}} in negozio.',
    },
  },
  wallet: {
    title: 'Offerte {{appName}} in negozio',
  },
  optIn: {
    modal: {
      title: 'Guadagna quando acquisti in negozio con {{appName}}',
      description:
        'Approfitta delle <b>offerte {{appName}}</b> nei negozi aderenti, poi usa i guadagni per i prossimi acquisti {{appName}}, online o in negozio!',
      offersReady: 'Vedi le offerte',
      noOffersReady: 'OK, ho capito',
      offers: {
        title: 'Sfoglia le offerte {{appName}} in negozio nell’app',
        description: 'Guarda le offerte nella scheda In negozio, poi acquista!',
      },
      payWithCard: {
        title: 'Paga in negozio con la tua Carta {{activeLMCardName}}',
        description: 'Paga in negozio con {{appName}} per guadagnare',
      },
      redeem: {
        title: 'Usali per i prossimi acquisti {{appName}}',
        description: 'Spendi i guadagni con {{appName}}, online o in negozio!',
      },
    },
    toast: {
      success: 'Le tue offerte {{appName}} in negozio sono ora disponibili 🎉',
      error: 'Spiacenti, si è verificato un errore. Riprova più tardi.',
    },
  },
  optOut: {
    bottomSheet: {
      title: 'Non vuoi più ricevere le offerte {{appName}} in negozio?',
      cancelBtn: 'Mantieni le offerte in negozio',
      continueBtn: 'Rinuncia alle offerte {{appName}} in negozio',
    },
    confirmed: {
      title: 'Hai rinunciato alle offerte',
      continue: 'Continua',
    },
    toast: {
      error: 'Spiacenti, si è verificato un errore. Riprova più tardi.',
    },
  },
  balance: {
    title: 'Offerte {{appName}} in negozio',
    formattedBalance: 'di guadagni',
    viewBtn: 'Vedi',
    unavailable: 'Temporaneamente non disponibile',
  },
  redeem: {
    title: 'Saldo dei guadagni',
    btn: 'Riscatta',
    goal: 'Obiettivo di riscatto',
    nextGoal: 'Prossimo obiettivo',
    goalPrefix: 'Raggiungi',
    lifetimeCashback: 'Guadagni totali',
  },
  redeemPromotion: {
    title: 'Riscatta 🎉',
    description:
      'Riscatta i guadagni in importi da 10\u00a0€, 20\u00a0€ o 50\u00a0€. Il riscatto viene applicato automaticamente al pagamento del tuo prossimo acquisto idoneo e scade 3\u00a0mesi dopo la sua creazione.',
    button: 'Continua',
    success: 'Il riscatto sarà applicato al tuo prossimo acquisto idoneo',
    error: 'Spiacenti, si è verificato un errore. Riprova più tardi.',
    promoTitle: '{{amount}} di sconto in negozio o online',
    promoDescription: 'quando spendi {{amount}} o più',
  },
  availablePromotion: {
    title: 'Guadagni in negozio pronti all’uso',
    description: {
      one: 'Lo applicheremo al tuo prossimo ordine',
      other: 'Un riscatto applicato per ordine',
    },
  },
  settings: {
    title: 'Impostazioni delle offerte {{appName}} in negozio',
    subtitle: 'Offerte {{appName}} in negozio',
    optIn: 'Aderisci',
    optOut: 'Rinuncia',
    optedOutDescription:
      'Approfitta delle offerte {{appName}} nei negozi aderenti, poi usa i guadagni per i prossimi acquisti {{appName}}, online o in negozio!',
  },
  earningsArrived: {
    toast: 'Che bello! I tuoi guadagni in negozio sono arrivati! 🎉',
  },
};
