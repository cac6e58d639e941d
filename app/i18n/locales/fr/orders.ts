/*
 * Supplies French text for the life of an order: listing it, paying instalments, moving a due
 * date, returning goods, claiming a refund and reporting a problem. Everything sits in one
 * constant object, grouped by screen or flow, with no logic or state of its own. Failure texts are
 * keyed by identifiers instead of wording: reducer nests error codes under a failure name, while
 * reschedulingErrors is a flat map of codes. Those keys, including their case and underscores,
 * have to match what callers look up, so only the values can be reworded freely. Similar wording
 * recurs across groups, and editing one copy leaves the others unchanged.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Some sentences are split across keys, such as uploadHint to uploadHint5, and their edge spaces
 * keep the joined words apart. Other values fit inside a sentence: "cartes de crédit" from
 * paymentType suits {{paymentMethod}} after "ses" in blockedCardPayment, hence the lower-case
 * plural. With numOfDays 3, ghostCardOrderDetails.message.days gives "dans <b>3 jours</b>", which
 * fits {{difference}} in body. Slot names are local to each string: {{amount}} is a percentage in
 * loanDetails.interest, but money in includeFee. Keys with a hyphen, such as 'title-US', need
 * their quotes. Each reducer group has its own defaultError, but the specific codes differ between
 * groups.
 */
export const orders: LocaleTable = {
  preorderLabel: 'Précommande',
  bankAccountDisallowed: 'Les comptes courants ne sont pas acceptés pour ce paiement.',
  selectPaymentAmount: 'Choisissez un montant',
  confirmAmount: 'Confirmer le montant',
  confirmAmountMoney: 'Confirmer le montant de {{amount}}',
  due: 'À payer',
  problemWithPaymentDetails: 'Il semble y avoir un problème avec vos informations de paiement.',
  backToChoosePayments: 'Revenir au choix des paiements',
  returnPurchaseButton: 'Retourner cet achat',
  paymentType: {
    CREDIT: 'cartes de crédit',
    DEBIT: 'cartes de débit',
    PREPAID: 'cartes prépayées',
    paymentMethod: 'moyens de paiement',
  },
  paymentHistory: {
    ACH_BANK_PAYMENT: 'Paiement',
    ACH_BANK_PAYMENT_PENDING: 'En attente',
    CARD_INSTALMENT_PAYMENT: 'Paiement',
    TINDLE_INSTALLMENT_PAYMENT: 'Paiement',
    CARD_LATE_FEE_PAYMENT: 'Frais de retard payés',
    COLLECTION_INSTALMENT_PAYMENT: 'Paiement au recouvrement',
    COLLECTION_LATE_FEE_PAYMENT: 'Frais de retard recouvrés',
    LATE_FEE_CHARGED: 'Frais de retard facturés',
    MERCHANT_REFUND: 'Remboursement',
    LUMORA_INSTALMENT_REFUND: 'Remboursement sur la carte',
    INSTALMENT_REFUND: 'Remboursement',
    LUMORA_LATE_FEE_REFUND: 'Remboursement des frais de retard {{appName}}',
    DONATION_COLLECTED: 'Don',
  },
  orderOptionsBottomSheet: {
    orderDetails: 'Détails de la commande',
    changePaymentMethod: 'Changer de moyen de paiement',
    changeNextPaymentDate: 'Changer la date du prochain paiement',
    returningAnOrder: 'Retourner la commande',
    goodsNotReceived: 'Commande non reçue',
  },
  orderNumberPrefix: {
    online: 'En ligne',
    onlineGhostCard: 'Dans l’appli',
    instore: 'En magasin',
  },
  orderHeader: {
    infoTip:
      'C’est le montant que vous pouvez dépenser en 3\u00a0fois. Il augmente à mesure que vous réglez vos commandes.',
    total: {
      title: 'Total à payer',
    },
    limitTransparency: {
      title: 'Montant disponible',
      'title-US': 'Montant préapprouvé',
    },
  },
  installmentPayment: {
    chooseYourPayments: 'Choisissez vos paiements',
    makeACustomPayment: 'Payer un autre montant',
    orMakeACustomPayment: 'Ou payez un autre montant',
    orEnterCustomAmount: 'Ou saisissez un autre montant',
    nextPayment: 'Prochain paiement',
    totalLeft: 'Total restant à payer',
    paymentCount: '{{current}} sur {{total}}',
    includeFee: 'Dont {{amount}} de frais de retard',
    enterDifferentAmount: 'Saisissez un autre montant.',
    payOff: 'Réglez la totalité de votre achat',
    dueToday: 'À payer aujourd’hui',
    overdue: 'En retard',
    customAmount: 'Autre montant',
    enterAmount: 'Saisissez un montant',
    downPayment: 'Premier versement',
    invalidInstallmentSelection:
      'Sélectionnez d’abord les paiements du jour et en retard, puis les paiements à venir.',
    paymentTextMap: {
      final: 'Dernier paiement',
      total: 'Total du paiement',
      payment: 'paiement',
    },
  },
  partialPayment: {
    paymentError: 'Le montant doit être compris entre {{minError}} et {{maxError}}',
    makePartialPayment:
      'Envie de régler dès maintenant une partie de votre prochaine {{repayment}}\u00a0?',
    customPayment:
      'Ce montant sera déduit de la prochaine {{repayment}} de la commande, puis des suivantes. C’est simple.',
    input: {
      placeholder: 'Saisissez un montant',
      accessibilityLabel: 'Montant du paiement',
    },
  },
  paymentSchedule: {
    title: 'Échéancier',
    totalPaid: 'Total payé\u00a0: {{date}}',
    totalRefunded: 'Total remboursé\u00a0: {{date}}',
    installmentPlan: 'Paiement échelonné',
    paidInterestWarning: 'Frais payés non remboursables',
    interestDescription:
      'Paid interest is non-refundable. Your payments go towards accrued unpaid interest first, then towards the principal. Interest is the only cost of borrowing with {{appName}}.',
    payment: 'Paiement',
    interest: '{{amount}} Frais [TAEG de {{apr}}%]',
    apr: 'APR',
    downPayment: 'Premier versement',
    finalPayment: 'Dernier paiement',
    nextPayment: 'Prochain paiement',
    viewAll: 'Tout afficher',
    viewLess: 'Afficher moins',
    payable: 'À payer',
    pending: 'En attente',
    paid: 'Payé',
    partialRefund: 'Remboursement partiel',
    partialPayment: 'Paiement partiel',
    refund: 'Remboursé',
    cancelled: 'Annulé',
    overdue: 'En retard',
    overdueIncFee: 'En retard, dont {{amount}} de frais de retard',
    overdueIncFee2Line: 'En retard\n+ {{amount}} de frais de retard',
    incOrderFee: 'Dont {{amount}} de frais de retard',
    chargeAtShip: {
      installmentDueDate1: 'Quand la commande est prête',
      installmentDueDateNpuf1:
        '{{intervalNumber}}\u00a0{{paymentInterval}} après la préparation de la commande',
      installmentDueDateX: '{{intervalNumber}}\u00a0{{paymentInterval}} plus tard',
    },
    month: 'mois',
    monthlyPayment: '{{amount}} /mois',
    monthPlural: '{{term}} mois',
    week: 'semaine',
    weekPlural: 'semaines',
    close: 'Fermer',
    xofy: '{{x}} sur {{y}}',
    lateFee: 'Frais de retard appliqués',
  },
  consumerLending: {
    payments: {
      makeAPayment: 'Effectuer un paiement',
      nextInstallment: 'Pay next instalment',
      overdueInstallment: 'Pay overdue instalment',
      remainingBalance: 'Pay remaining balance',
      saveOnInterest: 'Save on interest',
      finalPaymentDescription:
        'Réglez dès maintenant les {{money}} restants de votre achat chez {{merchantName}}.',
      finalPaymentNotice:
        'Bravo\u00a0! Vous réglez votre commande en avance\u00a0: votre dernier paiement est donc inférieur à celui prévu dans l’échéancier.',
    },
  },
  ordersManagement: {
    title: 'Commandes',
    completed: 'Terminées',
    seeAllCompleted: 'Voir toutes les commandes terminées',
    paid: 'Payé',
    remaining: 'restants',
    noActiveOrders: 'Vous n’avez aucune commande en cours.',
    noCompletedOrders: 'Vous n’avez aucune commande terminée',
    firstTimeUser: 'Vous découvrez {{appName}}\u00a0?',
    cta: 'Acheter',
    payNow: 'Payer {{amount}}',
    search: 'Rechercher un marchand',
    retailer: 'Marchand',
    overdue: 'Vous avez un paiement en retard. Réglez-le pour pouvoir continuer vos achats.',
    pay: 'Payer',
    tabTitle1: 'À payer',
    tabTitle2: 'Commandes',
    tabTitle3: 'Historique',
    chip1: 'Paiements à venir',
    chip2: 'Commandes en cours',
    chip3: 'Historique',
    noResults: 'Aucune commande trouvée',
    totalOwing: 'Total à payer',
    inclPending: ' (paiements en attente compris)',
    dueIn: 'Dû dans {{period}}\u00a0jours',
    activeOrders: 'Commandes en cours',
    purchaseAgreements: 'Précommandes',
    history: 'Historique',
    recurringPaymentsHeader: 'Paiements récurrents',
  },
  orderMessaging: {
    overdue: 'Vous avez un paiement en retard. Réglez-le pour continuer vos achats.',
    overdueAndRestricted:
      'Votre compte est bloqué. Pour le débloquer ou pour demander une aide financière, contactez notre service client.',
    restricted:
      'Votre compte ne permet pas d’acheter pour le moment. Pour le débloquer ou pour demander une aide financière, contactez notre service client.',
    overdueAndSuspended:
      'Votre compte {{appName}} est suspendu en raison de votre historique de paiement. Réglez vos commandes en retard ou contactez notre service client pour obtenir de l’aide.',
    suspended:
      'Votre compte est suspendu en raison de votre historique de paiement. Pour obtenir de l’aide, contactez notre service client.',
  },
  orderDetail: {
    orderDetails: 'Détails de la commande',
    loanDetails: {
      title: 'Détails du prêt',
      orderAmount: 'Montant de la commande',
      downPayment: 'Premier versement',
      amountFinanced: 'Montant financé',
      interest: 'Frais [TAEG de {{amount}}%]',
      updatedInterest: 'Votre nouveau TAEG est de {{amount}}% depuis le {{date}}',
      totalCost: 'Coût total',
      totalPaid: 'Total payé',
      interestNotRefundable: 'Les frais payés ne sont pas remboursables',
      refunded: 'Remboursé',
    },
    donation: 'Montant du don',
    promo: 'Promo {{appName}}',
  },
  ghostCardOrderDetails: {
    card: {
      title: 'Paiement à usage unique',
      amountUsed: 'Montant utilisé',
    },
    message: {
      body: 'Vous ne payez que ce que vous dépensez. Le montant non utilisé vous sera remboursé {{difference}}.',
      today: '<b>aujourd’hui</b>',
      day: 'dans <b>1\u00a0jour</b>',
      days: 'dans <b>{{numOfDays}}\u00a0jours</b>',
    },
    transactions: {
      title: 'Achats',
      viewButton: 'Voir chez {{merchantName}}',
      merchantNameFallback: 'le marchand',
      states: {
        pending: 'En attente',
        declined: 'Refusé',
      },
    },
  },
  internalHardship: {
    buttonText: 'Voir votre échéancier',
    contentText1:
      'Votre compte ne permet pas d’acheter pour le moment. Pour le débloquer ou pour demander une aide financière, contactez notre service client.',
    contentText2:
      'Pour consulter votre nouvel échéancier, adapté à votre situation, connectez-vous au portail client {{appName}}.',
  },
  recurringPaymentsList: {
    header: 'Paiements récurrents',
    subheader:
      'Avec les paiements récurrents, réglez vos abonnements et vos factures régulières avec {{appName}}.',
    activeAgreementsTabHeader: 'Actifs',
    inactiveAgreementsTabHeader: 'Inactifs',
  },
  recurringPaymentsDetails: {
    backButton: 'Paiements récurrents',
    status: 'Statut\u00a0: ',
    active: 'Actif',
    inactive: 'Inactif',
    merchantHeader: 'Marchand',
    storeContactDetailsHeader: 'Coordonnées du magasin',
    previousOrdersHeader: 'Commandes précédentes',
    visitMerchantWebsite: 'Voir le site web',
    upcomingPayments: 'Pour les prochains paiements récurrents.',
    noOrders: 'Vous n’avez aucune commande précédente',
    cancelBtn: 'Annuler le paiement récurrent',
    cancelBottomSheet: {
      header: 'Voulez-vous vraiment annuler votre paiement récurrent\u00a0?',
      cta: 'Confirmer',
    },
    cancelToast: 'Votre paiement récurrent a été annulé.',
    contactMerchantToCancelNotice: 'Contactez {{merchant}} pour annuler vos paiements récurrents.',
    dssErrorMessage:
      'Cashless debit cards are not accepted. Please try a different payment method.',
  },
  refunds: {
    orphan: {
      toast: {
        title: 'Remboursement en attente',
        text: 'Une demande de remboursement est en attente sur votre compte. Il nous manque quelques informations pour la traiter.',
        cta: 'Finaliser le remboursement',
      },
      refund: {
        title: 'Sélectionnez un remboursement',
        subtitle:
          'Des demandes de remboursement sont incomplètes sur votre compte. Sélectionnez celle que vous souhaitez finaliser.',
        picker: '{{name}} {{amount}}',
        placeholder: 'Sélectionnez une demande',
        cta: 'Continuer',
      },
      order: {
        title: 'Confirmez votre remboursement',
        subtitle: 'Sélectionnez la commande à rembourser pour finaliser la demande.',
        picker: '{{name}} - {{amount}}',
        placeholder: 'Sélectionnez la commande à rembourser',
        cta: 'Envoyer',
        noResults:
          'Nous ne trouvons pas de commande pour cette demande. Le montant sera remboursé sur le moyen de paiement préféré de votre compte {{appName}}. Comptez 3 à 5\u00a0jours de plus pour recevoir l’argent.',
      },
      success: {
        title: 'C’est tout bon\u00a0!',
        disclaimer:
          'Comptez 3 à 5\u00a0jours de plus pour recevoir l’argent sur le moyen de paiement utilisé pour la commande.',
        help: {
          description: 'Une question sur les remboursements\u00a0?',
          cta: 'Consulter l’aide',
        },
        intro: 'Merci d’avoir finalisé le remboursement de votre commande {{orderName}}.',
      },
      error: {
        title: 'Désolés, nous ne pouvons pas traiter cette demande pour le moment',
        text: 'Veuillez réessayer plus tard.',
      },
      selected: {
        refund: {
          title: 'Détails du remboursement',
          name: 'Marchand\u00a0: {{name}}',
          amount: 'Montant remboursé\u00a0: {{amount}}',
          date: 'Date de la demande\u00a0: {{date}}',
          id: 'N° de remboursement\u00a0: {{id}}',
        },
        order: {
          title: 'Détails de la commande',
          name: 'Marchand\u00a0: {{name}}',
          amount: 'Montant de l’achat\u00a0: {{amount}}',
          date: 'Date de l’achat\u00a0: {{date}}',
          id: 'N° de commande\u00a0: {{id}}',
        },
      },
    },
  },
  toast: {
    paymentSuccess: 'Votre paiement a bien été effectué\u00a0!',
    cardChanged: 'Votre carte a bien été changée\u00a0!',
    cardChangedRedesign: 'Votre carte a bien été changée\u00a0!',
    paymentMethodUpdated: 'Votre moyen de paiement a été mis à jour\u00a0!',
    paymentRescheduled: 'Votre prochain paiement a été reporté',
    paymentPending: 'Votre paiement est en attente',
    autoPayEnabled:
      'Le paiement automatique est activé\u00a0! Détendez-vous, nous nous occupons de vos paiements 🎉',
  },
  sagaErrors: {
    invalidPayment: 'Moyen de paiement non valide',
  },
  paymentFailureModal: {
    whoops: 'Oups\u00a0!',
  },
  paymentsPeriodSummary: {
    numDays: '{{days}}\u00a0jours',
  },
  paymentRescheduleContainer: {
    subheader: 'Choisissez une nouvelle date pour votre prochain paiement',
    changeNext: 'Changer la date du prochain paiement',
    moreTime:
      'Besoin de plus de temps\u00a0? Vous pouvez reporter votre prochain paiement à une date ultérieure. Cette option n’est proposée que pour certaines commandes. Pour en savoir plus, ',
    paymentDate: 'Date de paiement',
    pleaseWait: 'Veuillez patienter...',
    confirmDate: 'Confirmer la date',
    faq: 'FAQ',
    seeFaqs: 'consultez la FAQ',
  },
  paymentReschedulingUnavailable: {
    subheader: 'La date de ce paiement ne peut pas être changée',
    uhoh: 'Oups\u00a0!',
    moreInfo: 'Pour en savoir plus,',
    seeFaqs: 'consultez la FAQ',
    somethingWentWrong: 'Un problème est survenu, veuillez réessayer plus tard.',
    backToOrder: 'Retour à la commande',
  },
  paymentReschedulerConsumerLending: {
    title: 'Change next payment date',
    body: 'Change payment date isn’t available for Montiva orders.',
    subheader: 'What else can you do?',
    warning:
      'If you are struggling to keep up with bills or repayments, you may be experiencing financial hardship. Please ',
    warningLink: 'visit this page',
    warning2: ' for more information.',
  },
  paymentsDueContainer: {
    firstTime: 'Après votre premier achat, vous verrez ici vos paiements à venir.',
    allPaid: 'Tout est réglé\u00a0!',
    gotIt: 'Compris',
  },
  reschedulingErrors: {
    change_payment_schedule_max_changes_on_order:
      'Trop de paiements ont déjà été reportés pour cette commande.',
    change_payment_schedule_merchant_blacklisted:
      'Les paiements chez ce marchand ne peuvent pas être reportés.',
    change_payment_schedule_restricted_payments:
      'Le premier et le dernier paiement ne peuvent pas être reportés.',
    change_payment_schedule_payment_overdue:
      'Les paiements en retard ne peuvent pas être reportés.',
    change_payment_schedule_max_changes_in_duration:
      'Trop de paiements ont été reportés sur plusieurs commandes.',
    change_payment_schedule_too_close_to_due_date:
      'La date du prochain paiement est trop proche pour être changée.',
    change_payment_schedule_account_too_new:
      'Les nouveaux comptes {{appName}} ne peuvent pas encore changer leurs dates de paiement.',
    change_payment_schedule_account_hardship:
      'Les comptes suivis pour difficultés financières ne peuvent pas changer leurs dates de paiement.',
  },
  reducer: {
    ORDER_PAYMENT_FLOW_FAILURE: {
      not_found: 'Désolés, nous n’avons pas pu traiter ce paiement',
      chargeback_pending:
        'Par sécurité, nous avons suspendu votre compte. Pour en savoir plus, rendez-vous sur {{helpSite}}.',
      card_not_enabled:
        'Désolés, votre moyen de paiement n’a pas été accepté. Essayez-en un autre.',
      precondition_failed: 'Désolés, une erreur inattendue est survenue. Veuillez réessayer.',
      card_expiry:
        'Cette carte a expiré ou expire bientôt. Choisissez-en une autre ou ajoutez une nouvelle carte.',
      unsupported_card_type:
        'Désolés, votre moyen de paiement n’a pas été accepté. Essayez-en un autre.',
      unsupported_payment_method:
        'Désolés, votre moyen de paiement n’a pas été accepté pour cette commande. Utilisez une carte de débit enregistrée ou ajoutez-en une.',
      unsupported_card_issuer: 'Ce type de carte n’est pas accepté.',
      previous_order_required:
        'Vous pourrez changer de moyen de paiement après une première commande.',
      no_outstanding_payments: 'Il ne reste aucun paiement à régler pour cette commande.',
      too_many_requests: 'Trop de demandes, veuillez réessayer dans une minute',
      defaultError: 'Oups, un problème est survenu lors du paiement. Veuillez réessayer.',
      invalidPayment: 'Moyen de paiement non valide',
    },
    LIST_ORDERS_FAILURE: {
      not_found: 'Nous n’avons trouvé aucune information sur cette commande ',
      too_many_requests: 'Trop de demandes, veuillez réessayer dans une minute',
      defaultError: 'Désolés, nous n’avons pas pu traiter votre demande',
    },
    ORDER_PAYMENT_SCHEDULES_FAILURE: {
      not_found: 'Nous n’avons trouvé aucune information sur cette commande ',
      too_many_requests: 'Trop de demandes, veuillez réessayer dans une minute',
      defaultError: 'Désolés, nous n’avons pas pu traiter votre demande',
    },
    LIST_OWING_PAYMENT_SCHEDULES_FAILURE: {
      too_many_requests: 'Trop de demandes, veuillez réessayer dans une minute',
      defaultError: 'Désolés, nous n’avons pas pu traiter votre demande',
    },
    AMOUNT_DUE_SUMMARY_FAILURE: {
      too_many_requests: 'Trop de demandes, veuillez réessayer dans une minute',
      defaultError: 'Désolés, nous n’avons pas pu traiter votre demande',
    },
    ORDER_CHANGE_PREFERRED_CARD_FAILURE: {
      too_many_requests: 'Trop de demandes, veuillez réessayer dans une minute',
      card_expiry:
        'Cette carte a expiré ou expire avant la fin des paiements de la commande. Choisissez-en une autre ou ajoutez une nouvelle carte.',
      previous_order_required:
        'Cette carte a été ajoutée à votre compte, mais vous pourrez l’utiliser après avoir réglé une première commande.',
      no_outstanding_payments: 'Toutes les commandes sont réglées',
      defaultError: 'Oups, un problème est survenu lors du paiement. Veuillez réessayer.',
    },
  },
  availableToSpend: {
    button: {
      availableToSpend: 'Voir le montant disponible',
      payin4AvailableToSpend: 'Voir le montant disponible en 3\u00a0fois',
    },
    modal: {
      spendAnyAmount: 'Dépensez le montant de votre choix',
      upto: 'jusqu’à',
      amountWillChange: 'Ce montant évolue selon vos commandes et votre historique de paiement',
    },
  },
  emptyList: {
    findOut: 'Découvrir comment ça marche',
  },
  orderChangePreferredCardContainer: {
    changeCard: 'Changer de carte',
    forUpcoming: 'Pour les prochains paiements de cette commande.',
    confirm: 'Confirmer',
  },
  orderPaymentContainer: {
    paymentTotal: 'Total du paiement',
  },
  orderManagementContainer: {
    paymentsDue: 'À payer',
    orders: 'Commandes',
    history: 'Historique',
  },
  orderContainer: {
    tooltip: {
      title: 'Besoin de plus de temps\u00a0?',
      body: 'Vous pouvez changer ici la date de votre prochain paiement.',
    },
    remaining: 'restants',
    makeAPayment: 'Effectuer un paiement',
    ghostCardPending: 'Montant en attente',
    bankAccountPending: 'Paiement en attente',
    autoPayBanner: {
      title: 'Activer le paiement automatique',
      body: 'Détendez-vous et n’oubliez plus jamais un paiement',
      subbody: 'En cliquant sur «\u00a0Activer\u00a0», vous consentez à notre ',
      'subbody-link': 'Autorisation de paiement.',
      cta: 'Activer',
    },
  },
  orderDetails: {
    subtotal: {
      item: 'article',
      items: 'articles',
      subtotal: ' - ',
    },
    originalOrderAmountTitle: 'Montant initial de la commande',
    originalOrderAmountDetails:
      '{{originalOrderAmount}} (dont {{currentOrderAmount}} convertis en commande {{appName}})',
    locationTitle: 'Lieu',
    totalAmountPayable: 'Montant total à payer',
    makeAPayment: 'Effectuer un paiement',
    item: 'Article',
    quantity: 'Quantité',
    completeOrderPaid: 'Vous avez fini de payer cette commande\u00a0!',
    storeContactDetails: 'Coordonnées du magasin',
    ghostCardWarningLabel:
      'Les marchands ne nous transmettent pas toujours des informations exactes\u00a0: certains articles peuvent manquer ou être incorrects. La commande reste due en totalité.',
    returnInstore: 'Retourner en magasin',
    returnOrder: 'Retourner la commande',
    remainingToPay: '{{money}} restants à payer',
    remaining: 'Restant',
    amountToPay: 'Montant de l’achat',
    paid: 'Payé',
    more: 'Plus',
    orderNumber: 'Numéro de commande',
    change: 'Changer',
    pendingAmountToPay: 'Montant en attente',
    payIn4: 'Payer en 3\u00a0fois',
    deliveryAddress: 'Adresse de livraison',
    visitWebsite: 'Voir le site web',
    sendEmail: 'Envoyer un e-mail au marchand',
    copyEmail: 'Copier l’adresse e-mail',
    selvoToast: {
      heading: 'Selvo',
      title: 'Paiement transformé en commande {{appName}}',
      body: 'Vous avez transformé cet achat en commande {{appName}} dans l’appli Selvo. <span>{{money}}</span> seront reversés sur votre compte Selvo.',
      cta: 'OK, compris',
    },
    ppaAgreement: {
      header: 'Contrat de paiement échelonné',
      installment_agreement: 'Voir le contrat de paiement échelonné',
      final_payment_schedule: 'Voir l’échéancier définitif',
      loan_agreement: 'Contrat de prêt',
      payment_authorisation: 'Autorisation de paiement',
      credit_score_disclosure: 'Informations sur le score de crédit',
      final_loan_agreement: 'Contrat de prêt définitif',
      failureToast: 'Désolés, nous n’avons pas pu traiter votre demande. Veuillez réessayer.',
      fetchError: 'Désolés, nous n’avons pas pu charger votre contrat de paiement échelonné.',
    },
  },
  return: {
    title: 'Retourner une commande',
    text1:
      'Signalez-nous votre retour\u00a0: nous reporterons votre prochain paiement de 2\u00a0semaines maximum, pour laisser au marchand le temps de le traiter.',
    text2:
      'Vous pouvez retourner vos articles par courrier, ou en magasin si vous les avez achetés avec la carte.',
    question: 'Comment retournez-vous votre commande\u00a0?',
    returningByMail: 'Par courrier',
    returningInStore: 'En magasin',
    continue: 'Continuer',
    label: {
      yes: 'Oui',
      notYet: 'Pas encore',
      notAsDescribed: 'L’article ne correspondait pas à la description',
      neverArrived: 'L’article n’est jamais arrivé',
      wasFaulty: 'L’article était défectueux',
      changedMind: 'J’ai changé d’avis',
      other: 'Autre',
    },
    byMail: {
      title: 'Retour par courrier',
      text: 'C’est le marchand qui gère votre retour. Voici les étapes à suivre\u00a0:',
      detailsTitle1: 'Retournez vos articles',
      detailsText1: 'Renvoyez vos articles au marchand.',
      detailsTitle2: 'Consultez les conditions de retour',
      detailsText2:
        'Chaque marchand a ses propres conditions de retour. Vérifiez quand vous serez remboursé(e).',
      detailsTitle3: 'Signalez votre retour à {{appName}}',
      detailsText3:
        'Envoyez-nous les détails de votre retour\u00a0: nous reporterons votre prochain paiement de 2\u00a0semaines maximum.',
      cta: 'Signaler mon retour',
    },
    returnMoneyOrder: {
      title: 'Ce retour ne peut pas être traité ici',
      text1: 'Cette commande a été passée avec Selvo. Pour savoir comment la retourner, ',
      text2: 'consultez la page Retours et remboursements',
      text3: ' du centre d’aide Selvo.',
      cta: 'OK, compris',
    },
    returnDetails: {
      title: 'Détails du retour',
      retailer: 'Marchand\u00a0:',
      orderTotal: 'Total de la commande\u00a0:',
      orderId: 'N° de commande\u00a0:',
      purchaseDate: 'Date de l’achat\u00a0:',
      itemsSentPlaceholder: 'Avez-vous renvoyé les articles\u00a0?',
      itemsSentLabel: 'Quand les avez-vous renvoyés\u00a0?',
      itemsSentError: 'Indiquez une date postérieure à l’achat, aujourd’hui au plus tard.',
      itemsSentInfo:
        'Renvoyez vos articles au marchand dès que possible pour ne pas retarder votre remboursement.',
      returnReasonPlaceholder: 'Pourquoi retournez-vous cette commande\u00a0?',
      cta: 'Envoyer',
    },
    returnSuccess: {
      datePushed: {
        title: 'Votre prochain paiement a été reporté',
        description1:
          'Pour laisser au marchand le temps de traiter votre retour, nous avons reporté votre prochain paiement de 2\u00a0semaines. La nouvelle échéance est fixée au {{updateScheduleDate}}. Si votre retour n’est pas traité d’ici là, deux paiements pourront être dus à cette date.',
        description2: ' Vous n’avez rien d’autre à faire pour le moment.',
        cta: 'OK, compris',
      },
      dateNotPushed: {
        title: 'Merci de nous avoir prévenus',
        description:
          'Nous avons bien reçu les détails de votre retour, mais nous n’avons pas pu reporter votre prochain paiement.',
        giftOrTravelCard:
          'Les paiements de cartes cadeaux et de cartes de voyage ne peuvent pas être reportés.',
        orderPaidOff: 'Cette commande est déjà réglée.',
        overduePayment: 'Cette commande a un paiement en retard. Réglez-le dès que possible.',
        upcomingPaymentCloseToDueDate:
          'La date de votre prochain paiement est trop proche pour être reportée.',
        help: {
          description: 'Une question sur votre retour\u00a0? ',
          cta: 'Consulter l’aide',
        },
        cta: 'OK, compris',
      },
    },
    returnError: {
      generic: {
        title: 'Désolés, nous n’avons pas pu envoyer les détails de votre retour',
        text: 'Un problème est survenu de notre côté. Veuillez réessayer plus tard.',
        cta: 'Fermer',
      },
      preConditionFailed: {
        title: 'Désolés, nous ne pouvons pas accepter ce retour',
        help: {
          description: 'Une question sur votre retour\u00a0? ',
          cta: 'Consulter l’aide',
        },
        cta: 'Fermer',
      },
    },
    pushedBanner: 'Retour en cours\u00a0: votre prochain paiement a été reporté',
    pushedBannerNew: {
      heading: 'Retour en cours',
      content: 'Votre prochain paiement a été reporté',
    },
    pushedOrderModal: {
      title: 'Votre prochain paiement a été reporté',
      cta: 'OK, compris',
    },
  },
  reportProblem: {
    alibaba: 'Contactez Alibaba au sujet de cette commande',
    alibabaBody1:
      'Alibaba traite directement les problèmes liés à ses commandes. Pour toute question, rendez-vous sur ',
    alibabaBody2: 'https://service.alibaba.com',
    alibabaBody3: ' et munissez-vous de votre numéro de commande.',
    customDecline: 'Pour toute question, contactez directement {{merchantName}}',
    invalidAmount: 'Le montant n’est pas valide',
    confirm: 'Confirmer',
    tellUsWhy: 'Dites-nous ce qui s’est passé',
    tellUsWhyBody: 'Choisissez le motif qui décrit le mieux votre problème.',
    tellUsWhy2: 'Pourquoi n’avez-vous pas reçu votre commande\u00a0?',
    nonReceiptReason1: 'Retard de livraison',
    nonReceiptReason2: 'La commande a été annulée',
    nonReceiptReason3: 'J’ai été facturé(e), mais la commande n’a jamais été finalisée',
    nonReceiptReason4: 'Autre',
    disputeAmount: 'Montant contesté',
    notTheSame: 'Différent du montant total de la commande',
    value: 'Quel montant contestez-vous\u00a0?',
    when: 'Quand deviez-vous recevoir votre commande\u00a0?',
    orderUpdate:
      'La commande fait l’objet d’une réclamation. Statut\u00a0: {{consumerDisplayState}}. ',
    viewDetails: 'Voir les détails',
    dispute: 'Réclamation',
    disputeClosed: 'Réclamation clôturée',
    status: 'Statut',
    dateReported: 'Date du signalement',
    description: 'Description',
    reportDetails: 'Détails du signalement',
    you: 'Vous',
    paperclip: '📎 pièce jointe {{index}}',
    close: 'Fermer',
    closed: 'Clôturée',
    accept: 'Accepter',
    reject: 'Refuser',
    disputeSuccessTitle: 'Merci de nous avoir prévenus\u00a0!',
    disputeSuccessBody: 'Nous avons bien reçu votre demande.',
    disputeFailureTitle: 'Nous ne pouvons pas traiter votre demande...',
    disputeFailureBody: 'Un problème est survenu, veuillez réessayer plus tard.',
    okay: 'OK',
    rejectReason: 'Motif du refus',
    rejectReasonBody: 'Dites-nous pourquoi vous refusez cette réclamation',
    optionalUpload: '(Facultatif) Joignez un document pour appuyer votre refus',
    imageItem: 'Image n°',
    cancelDispute: 'Annuler cette réclamation',
    why: 'Pourquoi\u00a0?',
    outOfStock: 'Des articles étaient en rupture de stock',
    merchantCancelled: 'Le marchand a annulé la commande',
    reason: 'Motif',
    merchantQuestion: 'Avez-vous contacté le marchand\u00a0?',
    merchantHint:
      'Le marchand est souvent le mieux placé pour régler rapidement un problème de commande. Contactez-le avant de nous signaler le problème.',
    continue: 'Oui, poursuivre le signalement',
    continue2: 'Continuer',
    cancel: 'Annuler, je dois encore contacter le marchand',
    merchantContact: 'Coordonnées du marchand',
    uploadReceipts: 'Ajoutez vos justificatifs',
    uploadHint: 'Joignez une photo de votre ',
    uploadHint2: 'confirmation de commande',
    uploadHint3: ' ou de vos ',
    uploadHint4: 'échanges avec le marchand',
    uploadHint5: ', afin que nous puissions examiner votre demande.',
    choosePhoto: 'Choisir une photo',
    upTo: 'Jusqu’à 3\u00a0photos, 5\u00a0Mo maximum chacune.',
    next: 'Suivant',
    privacyHint: 'Nous traitons vos informations conformément à notre ',
    privacyHint2: 'Politique de confidentialité',
    privacyHint3: '.',
    remove: 'Supprimer',
    limitReached: 'Limite de 3\u00a0photos atteinte',
    submit: 'Envoyer',
    describe: 'Décrivez le problème',
    describeHint:
      'Dites-nous ce qui s’est passé, avec tous les détails qui peuvent nous aider à trouver une solution.',
    receipts: 'Justificatifs',
    receiptImage: 'Justificatif n°',
    received: 'Nous avons bien reçu votre signalement',
    receivedHint: 'Nous allons l’examiner et nous vous écrirons dès que possible.',
    done: 'Terminé',
    failure: 'Nous ne pouvons pas traiter cette demande',
    failureHint: 'Veuillez réessayer plus tard, ou ',
    failureHint2: 'consultez notre centre d’aide',
    failureHint3: ' pour en savoir plus.',
    back: 'Retour à la commande',
    tooLarge: 'Les photos de plus de 5\u00a0Mo n’ont pas pu être jointes.',
    tooMany: 'Impossible de joindre plus de 3\u00a0photos.',
    tooManyRequests: 'Trop de demandes, veuillez réessayer plus tard.',
    conflict:
      'Une seule réclamation peut être en cours. Attendez que la réclamation actuelle soit résolue.',
  },
  pendingOrder: {
    title: 'Montant de la commande en attente',
    body: 'Le montant final s’affichera ici dès que <b>{{storeName}}</b> aura traité votre commande.',
  },
  errorMessage: {
    amexNotEligible: 'American Express n’est pas accepté pour cette commande',
    blockedCardPayment:
      '{{issuingBank}} n’autorise pas ses {{paymentMethod}} pour les paiements {{appName}}. Veuillez utiliser un autre moyen de paiement.',
  },
};
