/*
 * Supplies the Italian wording of the loyalty screens as one nested object of strings, with no
 * functions or logic of its own. Control stays with the consumer, which picks a string by key
 * path, fills its {{name}} placeholders and renders any markup in it. Key names and placeholder
 * names therefore form a contract with the calling code, while the words around them can change
 * freely. Some sentences are split over neighbouring keys or exist in several variants, so related
 * keys have to be edited together. The import is type-only and disappears at runtime, which leaves
 * this module with no runtime dependency.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Placeholder names are part of the contract with callers: {{points}} is filled only when a value
 * arrives under exactly that name, so translate around the braces and never inside them. Word
 * order is free, because substitution goes by name and not by position. The annotation gives the
 * export the type LocaleTable instead of the literal's own inferred shape, so what the compiler
 * checks about these keys is whatever LocaleTable demands.
 */
export const loyaltyV2: LocaleTable = {
  defaultError: {
    refreshButtonText: 'Riprova',
    defaultErrorMessage: 'Qualcosa è andato storto. Riprova.',
  },
  orderDetail: {
    section: {
      heading: 'Nuvra Rewards',
      messageEnrolled: 'Guadagna {{maxPoints}}\u00a0punti con questo ordine.',
      messageNotEnrolled: 'Iscriviti gratis a Nuvra Rewards.',
    },
    infoSheet: {
      header: 'Nuvra Rewards',
      copy: 'Ogni pagamento puntuale di questo ordine ti fa guadagnare {{pointsPerOnTimePayment}}, fino a un massimo di ',
      points: 'punti Nuvra Rewards',
      disclaimer:
        'I nuovi punti possono impiegare qualche ora per comparire nella tua area Nuvra Rewards.',
    },
  },
  title: 'Nuvra Rewards',
  changePaymentDate: {
    joinCTA: 'Iscriviti gratis!',
  },
  termsAndConditions: {
    webViewTitle: 'Termini e condizioni',
  },
  featuredOffers: {
    title: 'Offerte in evidenza',
    subTitle: 'Guadagna punti e sblocca offerte Nuvra esclusive.',
  },
  nuvraOffers: {
    locked: 'Offerte Nuvra da sbloccare',
    lockedSubtitle: 'Guadagna {{points}}\u00a0punti Nuvra per sbloccarle.',
    unlocked: 'Hai sbloccato delle offerte Nuvra',
    unlockedSubtitle: 'Offerte che puoi attivare: {{offersCount}}.',
  },
  activeOffersSection: {
    title: 'Le tue offerte',
    titleV2: 'Offerte attive',
    subTitleEmpty: 'Al momento non hai offerte.',
    subTitleSingular: 'Hai <b>1</b>\u00a0offerta. Usala subito!',
    subTitlePlural: 'Hai <b>{{quantity}}</b>\u00a0offerte. Usale subito!',
    offerButton: 'Usa l’offerta',
    offerButtonAt: 'Usa l’offerta da {{store}}',
    emptyActiveOffersMessage: 'Se hai ordini aperti, paga puntualmente per guadagnare punti.',
    emptyActiveOffersMessageV2: 'Paga puntualmente per guadagnare punti.',
    emptyActiveOffersButton: 'Fai un pagamento',
    discountCodeTitle: 'Codice sconto',
    expiresIn: '{{offerType}}: l’offerta scade tra <b>{{remainingTime}}</b>',
    offerLimitDisclaimer: 'L’offerta può essere limitata a <b>1\u00a0acquisto</b>',
    minimumPurchase: 'Acquisto minimo di <b>{{minPurchase}}</b>',
  },
  activeOffersScreen: {
    activeTitle: 'Le tue offerte',
    activeTitleV2: 'Offerte attive',
    subTitle: 'Hai risparmiato <b>{{amount}}\u00a0{{currency}}</b>{{breakLine}}con Nuvra Rewards',
    emptyActiveOffersMessage: 'Guadagna punti e sblocca\nofferte esclusive.',
    emptyActiveOffersButton: 'Fai un pagamento',
    pastOffersTitle: 'Offerte passate',
    expired: 'Scaduta',
    redeemed: 'Usata',
    terms: {
      copy1: 'Si applicano i ',
      link: 'termini e condizioni',
      copy2: ' di Nuvra Rewards.',
    },
    errorText: 'Non siamo riusciti a caricare i tuoi risparmi.',
    errorButtonText: 'Aggiorna',
    allOffersFilter: 'Tutte le offerte',
    nuvraOffersFilter: 'Offerte Nuvra',
    discountCodesFilter: 'Codici sconto',
  },
  claimableOffersSection: {
    welcomeTitle: 'Ti diamo il benvenuto in {{appName}}!',
    unlockedOfferCount: {
      one: 'Hai sbloccato 1\u00a0offerta Nuvra',
      other: 'Hai sbloccato {{count}}\u00a0offerte Nuvra',
    },
    genericUnlockedOffer: 'Hai sbloccato delle offerte Nuvra',
    subtitle: {
      one: 'Puoi attivare <b>1</b>\u00a0offerta.',
      other: 'Puoi attivare <b>{{count}}</b>\u00a0offerte.',
    },
    welcomeChip: 'Offerta di benvenuto Nuvra',
    freeChip: 'Offerta Nuvra gratis',
  },
  offers: {
    activate: 'Attiva',
    dayLeft: '{{days}}\u00a0giorno rimasto',
    daysLeft: '{{days}}\u00a0giorni rimasti',
    refresh: 'Aggiorna',
    defaultError: 'Non siamo riusciti a caricare le tue offerte.',
    buttonText: 'Attiva',
    buttonActivated: 'Attivata',
    remainingTimeLeft: 'Scade tra {{remainingTime}}',
    remainingTime: 'Scade tra <b>{{remainingTime}}</b>',
    expirationText: '{{offerType}}: l’offerta scade tra {{remainingTime}}',
    expired: 'Scaduta: {{date}}',
    expiresToday: 'Scade oggi',
    pointsShort: 'pt',
    toActivateEmpty: 'Non hai offerte da attivare.',
    pointsPerOffer: 'Sblocca un’offerta ogni <b>{{pointsPerOffer}}</b>\u00a0punti.',
    toActivateSingular: 'Puoi attivare <b>1</b>\u00a0offerta.',
    toActivatePlural: 'Puoi attivare <b>{{quantity}}</b>\u00a0offerte.',
    drawerRedesignCopy: {
      toActivateEmpty: 'Non hai offerte da attivare.',
      pointsPerOffer: 'Sblocca un’offerta ogni {{pointsPerOffer}}\u00a0punti.',
      toActivateSingular: 'Puoi attivare 1\u00a0offerta.',
      toActivatePlural: 'Puoi attivare {{quantity}}\u00a0offerte.',
      missingPointsToActivate: 'Guadagna altri {{points}}\u00a0punti per sbloccarla.',
    },
    affiliateOffers: {
      couponInstructions: 'Copia il codice sconto e usalo al pagamento',
      copy: 'Copia',
      codeCopied: 'Codice copiato!',
      joinButton: 'Iscriviti gratis a Nuvra Rewards',
    },
    types: {
      affiliate: 'Partner',
      nuvra: 'Nuvra',
      activeNuvra: 'Nuvra attiva',
      welcome: 'Benvenuto',
    },
    selectOffers: {
      title: 'Scegli le tue offerte',
    },
    activateOffer: {
      title: 'Attivare questa offerta?',
      unableToActivateTitle: 'Non puoi ancora attivare questa offerta',
      activateButton: 'Attiva l’offerta',
      continueToMerchantButton: 'Vai a {{merchantName}}',
      toastMessage: 'La tua offerta sarà applicata quando paghi con {{appName}}.',
      successfullyActivated: 'La tua offerta è attiva',
      missingPointsToActivate: 'Guadagna altri <b>{{points}}</b>\u00a0punti per attivarla.',
      insufficientErrorActivationTitle: 'Hai attivato tutte le offerte che avevi sbloccato',
      insufficientErrorActivationTitleCTA: 'Ho capito',
      offerAppliedButton: 'Applicata',
      offerClaimedButton: 'Attivata',
    },
    inStoreChannel: 'In negozio',
    onlineChannel: 'Online',
    inStoreOnlyChannel: 'Solo in negozio',
    onlineOnlyChannel: 'Solo online',
    inStoreAndOnlineChannel: 'In negozio e online',
    shopContainer: {
      availableOffersTitle: 'Offerte disponibili',
      activeOffersTitle: 'Offerte attive',
    },
    numberOffersToActivateSnackBar: {
      message: 'Hai offerte da attivare: {{quantity}}',
      ctaText: 'Vedi le offerte',
    },
    heuristicsText: {
      new: 'Nuova',
      endingSoon: 'In scadenza',
      almostGone: 'Quasi esaurita',
    },
    nuvraOffer: 'Offerta Nuvra',
    discountCode: 'Codice sconto',
    discount: 'Sconto',
    missingPointsToUnlock: 'Guadagna {{points}}\u00a0punti Nuvra per sbloccare l’offerta',
  },
  giftCards: {
    viewAll: 'Vedi tutto',
    earnPoints: 'Guadagna altri {{points}}\u00a0punti per sbloccare',
    earnPointsGeneric: 'Guadagna altri punti per sbloccare',
    sectionTitle: 'Carte regalo esclusive',
    sectionSubTitle: 'Acquista carte regalo e pagale in 3\u00a0rate.',
    sectionSubTitleNotEligible: 'Sblocca Platinum e paga le carte regalo in 3\u00a0rate.',
    sectionSubTitleNotEnrolled: 'Iscriviti a Nuvra Rewards e acquista carte regalo in 3\u00a0rate.',
    screenTitle: 'Carte regalo esclusive',
    screenSubTitle:
      'Paga le carte regalo in 3\u00a0rate: basta il primo pagamento al momento dell’acquisto.',
    tierGiftCards: 'le carte regalo {{nextTier}}',
    unlockedMessage: 'Hai sbloccato {{availableGiftCardsCount}} carte regalo con {{currentTier}}',
    allUnlockedMessage: 'Hai sbloccato tutte le carte regalo con {{currentTier}}! 🙌',
    search: {
      placeholder: 'Cerca',
      noResults: 'Nessun risultato per ',
      clear: 'Cancella',
    },
  },
  inAppBrowserV2: {
    bottomSheet: {
      joinAndEarn:
        'Iscriviti a Nuvra Rewards e guadagna <b>{{points}}\u00a0punti</b> con l’ultimo pagamento di ogni acquisto superiore a {{purchaseAmount}}',
      meetsPointsThreshold:
        'Guadagnerai <b>{{points}}\u00a0punti Nuvra</b> con l’ultimo pagamento di questo acquisto.',
      doesntMeetPointsThreshold:
        'Guadagnerai <b>{{points}}\u00a0punti Nuvra</b> con l’ultimo pagamento di ogni acquisto superiore a {{purchaseAmount}}',
      extraPoints: 'Guadagnerai <b>{{points}}\u00a0punti in più</b> se compri qui oggi.',
      currentPoints: '{{points}}\u00a0punti',
      nuvraOffer: 'Offerta Nuvra',
      earnPointsWithFinalPayment:
        'Guadagnerai <b>{{points}}\u00a0punti Nuvra</b> con l’ultimo pagamento.',
      joinNuvraAndClaimOffer: 'Iscriviti a Nuvra Rewards e attiva l’offerta',
      learnMore: 'Scopri di più',
      offerEndsIn: '{{channel}}, tempo rimasto',
      earnPointsAndUnlockOffer:
        'Guadagnerai <b>{{points}}\u00a0punti Nuvra</b> e sbloccherai una <b>nuova offerta</b> con l’ultimo pagamento.',
      earnPointsAndUnlockTier:
        'Guadagnerai <b>{{points}}\u00a0punti Nuvra</b> e sbloccherai il <b>livello {{tierName}}</b> con l’ultimo pagamento.',
      earnPointsAndUnlockOfferAndTier:
        'Guadagnerai <b>{{points}}\u00a0punti Nuvra</b>, sbloccherai una <b>nuova offerta</b> e il <b>livello {{tierName}}</b> con l’ultimo pagamento.',
    },
    pointsToEarn: '+{{points}}\u00a0pt',
    learnMoreBottomSheet: {
      title: 'Nuvra Rewards',
      subTitle: 'Ricevi premi per i tuoi acquisti responsabili.',
      benefits: 'I tuoi vantaggi {{tierName}}',
      button: 'Ho capito',
    },
    button: {
      join: 'Iscriviti a',
      nuvra: 'Nuvra',
    },
  },
  paymentSuccessToast: {
    joinCta: 'Iscriviti a Nuvra Rewards',
    tier: {
      message: 'Pagamento effettuato, e vantaggi {{tier}} sbloccati! 🏆',
      cta: 'Scopri i vantaggi',
    },
    points: {
      message:
        'Pagamento effettuato, e {{points}}\u00a0punti guadagnati! 🏅 Possono impiegare qualche ora per comparire sul tuo account.',
      cta: 'Vedi i miei punti',
    },
    pointsNonMember: {
      message: 'Pagamento effettuato! Sblocca i premi e guadagna punti con i tuoi pagamenti.',
      cta: 'Iscriviti a Nuvra Rewards',
    },
    offer: {
      message: 'Pagamento effettuato, e offerta sbloccata! 🏆',
      cta: 'Vedi le offerte',
    },
    ach: {
      message: 'Pagamento effettuato! Guadagnerai {{points}}\u00a0punti quando sarà incassato.',
      cta: 'Vedi i miei punti',
    },
  },
  gpc: {
    join: {
      successToast: 'Partecipi alla sfida Nuvra da {{points}}\u00a0punti',
      title: 'Sfide Nuvra',
      subtitle: 'Completa le sfide e guadagna punti extra',
      joinTeam: 'Partecipa alla sfida a squadre',
      anotherTeam: 'Entra in un’altra squadra',
    },
    purchasesMade: '{{purchaseCount}} / {{purchaseGoal}} acquisti fatti',
    remainingTime: 'Ancora {{remainingTime}}',
    timesUp: 'Tempo scaduto',
    myChallenges: 'Le mie sfide',
    endTime: 'Termina tra <b>{{endTime}}</b>',
    spots: {
      first: '0 posti su {{totalSpots}} occupati. <b>Il primo può essere tuo!</b>',
      middle: '{{spotsFilled}} posti su {{totalSpots}} occupati',
      last: '{{spotsFilled}} posti su {{totalSpots}} occupati. <b>Presto, ne resta solo uno!</b>',
      full: 'Tutti i posti sono occupati',
      fullJoined: 'Tutti i posti sono occupati',
      remaining: 'Posti ancora liberi: {{spots}}',
    },
    terms:
      "Entra in una squadra di {{teamLimit}} clienti {{appName}}, fate insieme {{purchaseCount}} acquisti idonei durante la sfida e vinci {{points}}\u00a0punti. <a href='{{termsAndConditionsLink}}'>Vedi le condizioni</a>",
    yourTeam: 'La tua squadra',
    purchaseCount: {
      one: '1 acquisto',
      other: '{{count}} acquisti',
    },
    purchasesProgress: '<b>{{purchaseCount}}</b> / {{purchaseGoal}} acquisti',
    howItWorks: {
      title: 'Come funziona',
      first:
        'Partecipa alla sfida e invita gli amici per formare una squadra di {{teamLimit}} clienti {{appName}} responsabili.',
      second:
        'Ogni membro della squadra deve fare 1 acquisto idoneo entro <b>{{endDate}}</b>. Puoi farne più di uno per aiutare la squadra a raggiungere l’obiettivo di {{purchaseCount}} acquisti.',
      third:
        'Quando la squadra raggiunge {{purchaseCount}} acquisti, ogni membro che ne ha fatto almeno 1 vince altri <b>{{points}}\u00a0punti Nuvra</b>, oltre ai punti bonus guadagnati.',
    },
    successfulTeamTitle: 'La tua squadra ha completato la sfida da {{points}}\u00a0punti',
    successfulTeamSubtitle: 'Hai guadagnato <b>{{points}}\u00a0punti Nuvra</b>!',
    unsuccessfulTeam: 'C’è mancato poco. Andrà meglio la prossima volta!',
    successfulUser:
      'Evviva! La tua squadra ha completato la sfida da {{challengePoints}}\u00a0punti. Hai guadagnato <b>{{totalPoints}}\u00a0punti Nuvra!</b> 🎉 🎉 🎉',
    unsuccessfulUser:
      'I tuoi compagni hanno completato la sfida e vinto {{points}}\u00a0punti. La prossima volta aiutali a raggiungere l’obiettivo',
    completed: 'Completata',
    challengeCompleted: 'Sfida completata',
    points: '+{{points}} pt',
    shopCta: 'Scopri i negozi',
    rewardTimeline:
      'I punti Nuvra Rewards vengono assegnati solo a sfida completata e possono impiegare 24\u00a0ore per comparire sul tuo account.',
    latePayment: 'Hai effettuato un pagamento in ritardo.',
    disqualified: 'Non potremo assegnarti punti Nuvra per questa sfida.',
    invite: {
      heading: 'Invita gli amici per completare la sfida più in fretta.',
      bonusPointsHeading:
        'Invita gli amici e guadagnerai <b>+{{points}}\u00a0pt bonus</b> quando la squadra completerà la sfida',
      cta: 'Invita gli amici',
      bonusPointsCta: 'Invita gli amici (+{{points}}\u00a0punti bonus)',
      title: 'Ciao! Partecipa con me alla sfida {{appName}} da {{points}}\u00a0punti!',
      message:
        'Ciao, partecipa con me alla sfida Nuvra da {{points}}\u00a0punti nell’app {{appName}} 🛍 🛍 🛍 {{hashtag}}',
      subject: 'Sfida Nuvra {{appName}} da {{points}}\u00a0punti',
    },
    successChip: '+{{points}}',
    privacy: {
      title: 'Privacy',
      details:
        'Il tuo nome <b>({{userName}})</b> e il numero dei tuoi acquisti saranno visibili ai tuoi compagni durante la sfida',
      policy: '<a href={{privacyPolicyUrl}}>Informativa sulla privacy</a>',
    },
    termsUrl: '<a href={{termsOfServiceUrl}}>Condizioni</a>',
    awardedAtEnd: 'I punti verranno assegnati al termine della sfida',
    share: {
      cta: 'Condividi',
      message:
        'Guarda, ho appena completato la sfida {{appName}} da {{points}}\u00a0punti {{hashtag}}',
      permission: {
        title: '{{appName}} vuole accedere alle tue foto',
        message:
          'Consenti a {{appName}} di accedere alle tue foto per condividere i risultati della sfida',
        buttonPositive: 'Consenti',
        buttonNegative: 'Rifiuta',
        settings:
          "Per condividere serve l’accesso ai file. Apri le <a href='{{settingsLink}}'>impostazioni di Android</a>, tocca Autorizzazioni e poi Consenti",
      },
    },
    bonusPts: '{{points}} pt bonus',
  },
  dealSharing: {
    shareActiveOffers: 'Scopri queste offerte esclusive di Nuvra Rewards su {{appName}}!',
    shareIndividualOffer:
      'Scopri questa bella offerta Nuvra Rewards per {{merchantName}} su {{appName}}!',
    shareIndividualAffiliateOffer:
      'Scopri questa bella offerta di {{merchantName}} su {{appName}}!',
    shareIndividualOfferMessage:
      'Scopri questa bella offerta Nuvra Rewards per {{merchantName}} su {{appName}}. {{offerTitle}}',
    shareIndividualAffiliateOfferMessage:
      'Scopri questa bella offerta di {{merchantName}} su {{appName}}. {{offerTitle}}',
    shareEmailSubject: 'Scopri queste offerte di {{appName}}!',
    shareCta: 'Condividi',
    shareButtonTooltip: 'Ora puoi condividere queste offerte con gli amici',
    shareButtonBottomSheetTooltip: 'Ora puoi condividere questa offerta con gli amici',
  },
  tierUnlocked: {
    title: 'Hai sbloccato',
    benefitsTitle: 'I tuoi nuovi vantaggi:',
    buttonText: 'Scopri i vantaggi',
  },
  hubTutorial: {
    offers: {
      shortTitle: '{{amount}} di sconto',
      title: 'Attiva le offerte',
      text: 'Quando hai abbastanza punti, sblocchi delle offerte.\nPoi scegli quelle che vuoi attivare.',
      offerText: '{{value}}\u00a0€ di sconto in tutti i negozi su {{appName}}',
    },
    progress: {
      title: 'Scopri Nuvra Rewards',
      text: 'I tuoi pagamenti puntuali ora diventano punti. Segui i tuoi progressi con Nuvra Rewards.',
      lastDayToEarnDate: '31 dic {{year}}',
      offer: 'Offerta',
      tier: 'Diamond',
      offerAndTier: 'Offerta + Diamond',
    },
    benefits: {
      title: 'Sblocca i vantaggi',
      text: 'Ogni nuovo livello sblocca altri vantaggi.',
      npuf: {
        title: 'Niente da pagare subito',
        description:
          'Porta a casa il tuo acquisto oggi e fai il primo pagamento 2\u00a0settimane dopo.',
        icon: '💸',
      },
      giftCards: {
        title: 'Accedi alle carte regalo',
        description: 'Acquista carte regalo dei migliori negozi e pagale in 3\u00a0rate.',
        icon: '💳',
      },
      offers: {
        title: 'Ricevi offerte esclusive',
        description:
          'Sblocca offerte dei migliori negozi ogni volta che guadagni {{number}}\u00a0punti. ',
        icon: '🛍',
      },
      changePayment: {
        title: 'Cambia le date di pagamento',
        description: 'Sposta le scadenze di 7\u00a0giorni, fino a 6 volte l’anno.',
        icon: '⏰',
      },
    },
    nextButton: 'Avanti',
    doneButton: 'Fatto',
  },
  shortTitle: 'Nuvra',
  optInButtonTitle: 'Iscriviti a Nuvra Rewards',
  optInBottomSheet: {
    title: 'Iscriviti gratis a Nuvra Rewards',
    subTitle: 'Ricevi premi per i tuoi acquisti responsabili.',
    titleGB: 'Iscriviti oggi a Nuvra Rewards',
    buttonGB: 'Iscriviti a Nuvra Rewards',
    button: 'Iscriviti gratis',
    termsText: 'Si applicano i criteri di idoneità e i ',
    termsTextLink: 'termini e condizioni',
    termsTextEnd: ' del programma Nuvra Rewards.',
    benefitsTitle: 'Hai sbloccato i vantaggi <b>{{currentTierName}}</b>:',
  },
  status: {
    pointsToNextOffer: 'Sblocca la prossima offerta',
    pointsToNextTier: 'Sblocca {{tier}}',
    pointsToKeepCurrentTier: 'Mantieni {{tier}}',
    latePaymentsThisPeriod: 'Pagamenti in ritardo',
    earnRewardsAgain: 'Di nuovo premi dal',
    lastDayToEarn: 'Ultimo giorno per i premi',
    points: '{{points}}\u00a0punti',
    pointsTo: 'Punti per {{tier}}',
    tierInfoTitle: 'Come funziona Nuvra Rewards',
    progressBar: {
      stopperButtonCopy: 'Ci arriverai presto! Torni indietro?',
      nextOfferLabel: 'Prossima offerta',
      offerLabel: 'Offerta',
      tierAndOfferLabel: '{{tier}} e offerta',
    },
  },
  bonusPoints: {
    title: 'Altri modi per guadagnare punti',
    subTitle: 'I punti extra ti aiutano a sbloccare i premi ancora più in fretta.',
    totalBonusPoints: ' punti extra guadagnati',
  },
  benefits: {
    title: 'Vantaggi {{tierName}}',
    subTitle: 'Ottieni il massimo dai tuoi premi.',
    nextBenefitsSubtitle: 'Da sbloccare per avere anche questi vantaggi.',
    showAllButton: 'Mostra tutti i vantaggi',
    showLessButton: 'Mostra meno',
    npufBenefitStatus: {
      on: 'Attivo',
      off: 'Non attivo',
    },
    npufSwitcherLabel: 'Niente da pagare subito:',
  },
  stackableOffersSection: {
    cta: 'Vai al negozio',
    description:
      'Puoi cumulare <b>{{offerCount}} offerte {{merchantName}}</b> <br> sul prossimo acquisto {{appName}}.',
    bottomSheetTitle: 'Puoi cumulare {{offerCount}} offerte {{merchantName}}',
    bottomSheetSubtitle: 'Da usare insieme in un ordine {{appName}}',
    offerCount: '{{offerCount}} offerte',
    proTip: 'CONSIGLIO: cumula le offerte per risparmiare di più',
    proTipDetails: 'Unisci più offerte in un solo ordine {{appName}} e moltiplica il risparmio',
  },
  inStoreSection: {
    title: 'Tutti i tuoi premi in negozio',
    subTitle: 'I tuoi premi in negozio',
  },
  inAppBrowser: {
    snackBarSuccessHeadline: 'La tua offerta è applicata!',
    snackBarSuccessMessage: 'La migliore offerta disponibile si aggiunge al pagamento.',
    bottomSheet: {
      offerActivatedTitle: '1 offerta applicata',
      offerAvailableTitle: 'Puoi attivare 1 offerta',
      joinAndClaimLabel: 'Iscriviti e attiva l’offerta',
      joinAndClaimLabelShort: 'Iscriviti e attiva',
      joinAndEarnPointsButton: 'Iscriviti e guadagna punti',
      joinAndEarnPointsMessage:
        'Iscrivendoti al programma Nuvra Rewards e guadagnando punti, sblocchi offerte e risparmi.',
      notEnrolledTitle: 'Iscriviti a Nuvra Rewards',
    },
    offersButton: {
      oneOffer: '1',
    },
  },
  reducer: {
    'loyalty/LOYALTY_STATUS_FAILURE': {
      FORBIDDEN: 'Nessun livello è disponibile per questo account.',
      NOT_FOUND: 'Questo account non è stato trovato.',
      defaultError: 'Spiacenti, non siamo riusciti a elaborare la tua richiesta.',
    },
    'loyalty/GET_CONSUMER_TIER_FAILURE': {
      FORBIDDEN: 'Nessun livello è disponibile per questo account.',
      NOT_FOUND: 'Questo account non è stato trovato.',
      defaultError: 'Spiacenti, non siamo riusciti a elaborare la tua richiesta.',
    },
  },
};
