/*
 * Holds the French text for the rewards programme: joining, earning points, unlocking tiers,
 * activating and sharing offers, buying gift cards and completing team challenges. Groups broadly
 * follow screens and sheets, and many strings are variants chosen by state, such as enrolled or
 * not, one offer or several, and enough points or too few. Values such as points, amounts, tier
 * names and remaining time arrive through placeholders, so the caller formats them beforehand.
 * Some strings carry bold or link tags and need a renderer that understands them, while others
 * offer the same message as plain text.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Plurals follow two schemes: one/other pairs, whose plural uses count, and Singular/Plural key
 * pairs, whose plural uses quantity. The placeholder name must match the scheme. Under gpc.spots,
 * first is for an empty team, last for one remaining place and full for none: with 10 places, 3
 * filled suits middle and 9 suits last. termsText, termsTextLink and termsTextEnd form one
 * sentence, so their edge spaces matter. breakLine sits between two words with no space, so its
 * value must separate them. The reducer keys contain a slash and are matched whole, then by error
 * code, with defaultError beside them for other failures.
 */
export const loyaltyV2: LocaleTable = {
  defaultError: {
    refreshButtonText: 'Réessayer',
    defaultErrorMessage: 'Un problème est survenu. Veuillez réessayer.',
  },
  orderDetail: {
    section: {
      heading: 'Nuvra Rewards',
      messageEnrolled: 'Gagnez {{maxPoints}}\u00a0points avec cette commande.',
      messageNotEnrolled: 'Rejoignez gratuitement Nuvra Rewards.',
    },
    infoSheet: {
      header: 'Nuvra Rewards',
      copy: 'Chaque paiement à temps de cette commande vous rapporte {{pointsPerOnTimePayment}}, jusqu’à un maximum de ',
      points: 'points Nuvra Rewards',
      disclaimer:
        'Les nouveaux points peuvent mettre quelques heures à apparaître dans votre espace Nuvra Rewards.',
    },
  },
  title: 'Nuvra Rewards',
  changePaymentDate: {
    joinCTA: 'Rejoindre gratuitement',
  },
  termsAndConditions: {
    webViewTitle: 'Conditions générales',
  },
  featuredOffers: {
    title: 'Offres à la une',
    subTitle: 'Gagnez des points et débloquez des offres Nuvra exclusives.',
  },
  nuvraOffers: {
    locked: 'Offres Nuvra à débloquer',
    lockedSubtitle: 'Gagnez {{points}}\u00a0points Nuvra pour les débloquer.',
    unlocked: 'Vous avez débloqué des offres Nuvra',
    unlockedSubtitle: 'Offres que vous pouvez activer\u00a0: {{offersCount}}.',
  },
  activeOffersSection: {
    title: 'Vos offres',
    titleV2: 'Offres actives',
    subTitleEmpty: 'Vous n’avez pas d’offre pour le moment.',
    subTitleSingular: 'Vous avez <b>1</b>\u00a0offre. Profitez-en\u00a0!',
    subTitlePlural: 'Vous avez <b>{{quantity}}</b>\u00a0offres. Profitez-en\u00a0!',
    offerButton: 'Utiliser l’offre',
    offerButtonAt: 'Utiliser l’offre chez {{store}}',
    emptyActiveOffersMessage:
      'Si vous avez des commandes en cours, payez à temps pour gagner des points.',
    emptyActiveOffersMessageV2: 'Payez à temps pour gagner des points.',
    emptyActiveOffersButton: 'Faire un paiement',
    discountCodeTitle: 'Code promo',
    expiresIn: '{{offerType}}\u00a0: l’offre expire dans <b>{{remainingTime}}</b>',
    offerLimitDisclaimer: 'L’offre peut être limitée à <b>1\u00a0achat</b>',
    minimumPurchase: 'Achat minimum de <b>{{minPurchase}}</b>',
  },
  activeOffersScreen: {
    activeTitle: 'Vos offres',
    activeTitleV2: 'Offres actives',
    subTitle:
      'Vous avez économisé <b>{{amount}}\u00a0{{currency}}</b>{{breakLine}}avec Nuvra Rewards',
    emptyActiveOffersMessage: 'Gagnez des points et débloquez\ndes offres exclusives.',
    emptyActiveOffersButton: 'Faire un paiement',
    pastOffersTitle: 'Offres passées',
    expired: 'Expirée',
    redeemed: 'Utilisée',
    terms: {
      copy1: 'Les ',
      link: 'conditions',
      copy2: ' de Nuvra Rewards s’appliquent.',
    },
    errorText: 'Nous n’avons pas pu charger vos économies.',
    errorButtonText: 'Actualiser',
    allOffersFilter: 'Toutes les offres',
    nuvraOffersFilter: 'Offres Nuvra',
    discountCodesFilter: 'Codes promo',
  },
  claimableOffersSection: {
    welcomeTitle: 'Bienvenue chez {{appName}}\u00a0!',
    unlockedOfferCount: {
      one: 'Vous avez débloqué 1\u00a0offre Nuvra',
      other: 'Vous avez débloqué {{count}}\u00a0offres Nuvra',
    },
    genericUnlockedOffer: 'Vous avez débloqué des offres Nuvra',
    subtitle: {
      one: 'Vous pouvez activer <b>1</b>\u00a0offre.',
      other: 'Vous pouvez activer <b>{{count}}</b>\u00a0offres.',
    },
    welcomeChip: 'Offre de bienvenue Nuvra',
    freeChip: 'Offre Nuvra gratuite',
  },
  offers: {
    activate: 'Activer',
    dayLeft: '{{days}}\u00a0jour restant',
    daysLeft: '{{days}}\u00a0jours restants',
    refresh: 'Actualiser',
    defaultError: 'Désolés, nous n’avons pas pu charger vos offres.',
    buttonText: 'Activer',
    buttonActivated: 'Activée',
    remainingTimeLeft: 'Expire dans {{remainingTime}}',
    remainingTime: 'Expire dans <b>{{remainingTime}}</b>',
    expirationText: '{{offerType}}\u00a0: l’offre expire dans {{remainingTime}}',
    expired: 'Expirée le {{date}}',
    expiresToday: 'Expire aujourd’hui',
    pointsShort: 'pts',
    toActivateEmpty: 'Vous n’avez pas d’offre à activer.',
    pointsPerOffer: 'Débloquez une offre tous les <b>{{pointsPerOffer}}</b>\u00a0points.',
    toActivateSingular: 'Vous pouvez activer <b>1</b>\u00a0offre.',
    toActivatePlural: 'Vous pouvez activer <b>{{quantity}}</b>\u00a0offres.',
    drawerRedesignCopy: {
      toActivateEmpty: 'Vous n’avez pas d’offre à activer.',
      pointsPerOffer: 'Débloquez une offre tous les {{pointsPerOffer}}\u00a0points.',
      toActivateSingular: 'Vous pouvez activer 1\u00a0offre.',
      toActivatePlural: 'Vous pouvez activer {{quantity}}\u00a0offres.',
      missingPointsToActivate: 'Gagnez encore {{points}}\u00a0points pour la débloquer.',
    },
    affiliateOffers: {
      couponInstructions: 'Copiez le code promo et utilisez-le au moment de payer',
      copy: 'Copier',
      codeCopied: 'Code copié\u00a0!',
      joinButton: 'Rejoindre gratuitement Nuvra Rewards',
    },
    types: {
      affiliate: 'Partenaire',
      nuvra: 'Nuvra',
      activeNuvra: 'Nuvra active',
      welcome: 'Bienvenue',
    },
    selectOffers: {
      title: 'Choisissez vos offres',
    },
    activateOffer: {
      title: 'Activer cette offre\u00a0?',
      unableToActivateTitle: 'Vous ne pouvez pas encore activer cette offre',
      activateButton: 'Activer l’offre',
      continueToMerchantButton: 'Continuer vers {{merchantName}}',
      toastMessage: 'Votre offre s’appliquera quand vous paierez avec {{appName}}.',
      successfullyActivated: 'Votre offre est activée',
      missingPointsToActivate: 'Gagnez encore <b>{{points}}</b>\u00a0points pour l’activer.',
      insufficientErrorActivationTitle:
        'Vous avez activé toutes les offres que vous aviez débloquées',
      insufficientErrorActivationTitleCTA: 'J’ai compris',
      offerAppliedButton: 'Appliquée',
      offerClaimedButton: 'Activée',
    },
    inStoreChannel: 'En magasin',
    onlineChannel: 'En ligne',
    inStoreOnlyChannel: 'En magasin seulement',
    onlineOnlyChannel: 'En ligne seulement',
    inStoreAndOnlineChannel: 'En magasin et en ligne',
    shopContainer: {
      availableOffersTitle: 'Offres disponibles',
      activeOffersTitle: 'Offres actives',
    },
    numberOffersToActivateSnackBar: {
      message: 'Vous avez des offres à activer\u00a0: {{quantity}}',
      ctaText: 'Voir les offres',
    },
    heuristicsText: {
      new: 'Nouvelle',
      endingSoon: 'Bientôt finie',
      almostGone: 'Presque épuisée',
    },
    nuvraOffer: 'Offre Nuvra',
    discountCode: 'Code promo',
    discount: 'Réduction',
    missingPointsToUnlock: 'Gagnez {{points}}\u00a0points Nuvra pour débloquer l’offre',
  },
  giftCards: {
    viewAll: 'Tout voir',
    earnPoints: 'Gagnez encore {{points}}\u00a0points pour débloquer',
    earnPointsGeneric: 'Gagnez encore des points pour débloquer',
    sectionTitle: 'Cartes cadeaux exclusives',
    sectionSubTitle: 'Achetez des cartes cadeaux et payez-les en 3\u00a0fois.',
    sectionSubTitleNotEligible: 'Débloquez Platinum et payez vos cartes cadeaux en 3\u00a0fois.',
    sectionSubTitleNotEnrolled:
      'Rejoignez Nuvra Rewards et achetez des cartes cadeaux en 3\u00a0fois.',
    screenTitle: 'Cartes cadeaux exclusives',
    screenSubTitle:
      'Payez vos cartes cadeaux en 3\u00a0fois\u00a0: effectuez le premier paiement au moment de l’achat.',
    tierGiftCards: 'les cartes cadeaux {{nextTier}}',
    unlockedMessage:
      'Vous avez débloqué {{availableGiftCardsCount}}\u00a0cartes cadeaux avec {{currentTier}}',
    allUnlockedMessage:
      'Vous avez débloqué toutes les cartes cadeaux avec {{currentTier}}\u00a0! 🙌',
    search: {
      placeholder: 'Rechercher',
      noResults: 'Aucun résultat pour ',
      clear: 'Effacer',
    },
  },
  inAppBrowserV2: {
    bottomSheet: {
      joinAndEarn:
        'Rejoignez Nuvra Rewards et gagnez <b>{{points}}\u00a0points</b> avec le dernier paiement de chaque achat de plus de {{purchaseAmount}}',
      meetsPointsThreshold:
        'Vous gagnerez <b>{{points}}\u00a0points Nuvra</b> avec le dernier paiement de cet achat.',
      doesntMeetPointsThreshold:
        'Vous gagnerez <b>{{points}}\u00a0points Nuvra</b> avec le dernier paiement de chaque achat de plus de {{purchaseAmount}}',
      extraPoints:
        'Vous gagnerez <b>{{points}}\u00a0points de plus</b> en achetant ici aujourd’hui.',
      currentPoints: '{{points}}\u00a0points',
      nuvraOffer: 'Offre Nuvra',
      earnPointsWithFinalPayment:
        'Vous gagnerez <b>{{points}}\u00a0points Nuvra</b> avec votre dernier paiement.',
      joinNuvraAndClaimOffer: 'Rejoindre Nuvra Rewards et activer l’offre',
      learnMore: 'En savoir plus',
      offerEndsIn: '{{channel}}, temps restant',
      earnPointsAndUnlockOffer:
        'Vous gagnerez <b>{{points}}\u00a0points Nuvra</b> et débloquerez une <b>nouvelle offre</b> avec votre dernier paiement.',
      earnPointsAndUnlockTier:
        'Vous gagnerez <b>{{points}}\u00a0points Nuvra</b> et débloquerez le <b>niveau {{tierName}}</b> avec votre dernier paiement.',
      earnPointsAndUnlockOfferAndTier:
        'Vous gagnerez <b>{{points}}\u00a0points Nuvra</b>, débloquerez une <b>nouvelle offre</b> et le <b>niveau {{tierName}}</b> avec votre dernier paiement.',
    },
    pointsToEarn: '+{{points}}\u00a0pts',
    learnMoreBottomSheet: {
      title: 'Nuvra Rewards',
      subTitle: 'Vos dépenses responsables sont récompensées.',
      benefits: 'Vos avantages {{tierName}}',
      button: 'J’ai compris',
    },
    button: {
      join: 'Rejoindre',
      nuvra: 'Nuvra',
    },
  },
  paymentSuccessToast: {
    joinCta: 'Rejoindre Nuvra Rewards',
    tier: {
      message: 'Paiement effectué, et avantages {{tier}} débloqués\u00a0! 🏆',
      cta: 'Découvrir les avantages',
    },
    points: {
      message:
        'Paiement effectué, et {{points}}\u00a0points gagnés\u00a0! 🏅 Ils peuvent mettre quelques heures à apparaître sur votre compte.',
      cta: 'Voir mes points',
    },
    pointsNonMember: {
      message:
        'Paiement effectué\u00a0! Débloquez des récompenses et gagnez des points avec vos paiements.',
      cta: 'Rejoindre Nuvra Rewards',
    },
    offer: {
      message: 'Paiement effectué, et offre débloquée\u00a0! 🏆',
      cta: 'Voir les offres',
    },
    ach: {
      message:
        'Paiement effectué\u00a0! Vous gagnerez {{points}}\u00a0points une fois qu’il sera encaissé.',
      cta: 'Voir mes points',
    },
  },
  gpc: {
    join: {
      successToast: 'Vous participez au défi Nuvra à {{points}}\u00a0points',
      title: 'Défis Nuvra',
      subtitle: 'Relevez des défis et gagnez plus de points',
      joinTeam: 'Rejoindre le défi en équipe',
      anotherTeam: 'Rejoindre une autre équipe',
    },
    purchasesMade: '{{purchaseCount}} / {{purchaseGoal}}\u00a0achats effectués',
    remainingTime: 'Il reste {{remainingTime}}',
    timesUp: 'Terminé',
    myChallenges: 'Mes défis',
    endTime: 'Se termine dans <b>{{endTime}}</b>',
    spots: {
      first:
        '0\u00a0place occupée sur {{totalSpots}}. <b>Soyez la première personne à participer\u00a0!</b>',
      middle: '{{spotsFilled}}\u00a0places occupées sur {{totalSpots}}',
      last: '{{spotsFilled}}\u00a0places occupées sur {{totalSpots}}. <b>Vite, il ne reste qu’une place\u00a0!</b>',
      full: 'Toutes les places sont prises',
      fullJoined: 'Toutes les places sont prises',
      remaining: 'Places restantes\u00a0: {{spots}}',
    },
    terms:
      "Rejoignez une équipe de {{teamLimit}}\u00a0clients {{appName}}, faites ensemble {{purchaseCount}}\u00a0achats éligibles pendant le défi et gagnez {{points}}\u00a0points. <a href='{{termsAndConditionsLink}}'>Voir les conditions</a>",
    yourTeam: 'Votre équipe',
    purchaseCount: {
      one: '1\u00a0achat',
      other: '{{count}}\u00a0achats',
    },
    purchasesProgress: '<b>{{purchaseCount}}</b> / {{purchaseGoal}}\u00a0achats',
    howItWorks: {
      title: 'Comment ça marche',
      first:
        'Rejoignez le défi et invitez des amis pour former une équipe de {{teamLimit}}\u00a0clients {{appName}} responsables.',
      second:
        'Chaque membre de l’équipe doit faire 1\u00a0achat éligible d’ici le <b>{{endDate}}</b>. Vous pouvez en faire plusieurs pour aider votre équipe à atteindre son objectif de {{purchaseCount}}\u00a0achats.',
      third:
        'Une fois les {{purchaseCount}}\u00a0achats atteints, chaque membre ayant fait au moins 1\u00a0achat gagne <b>{{points}}\u00a0points Nuvra</b> de plus, en plus des points bonus obtenus.',
    },
    successfulTeamTitle: 'Votre équipe a relevé le défi à {{points}}\u00a0points',
    successfulTeamSubtitle: 'Vous avez gagné <b>{{points}}\u00a0points Nuvra</b>\u00a0!',
    unsuccessfulTeam: 'Vous y étiez presque. Ce sera pour la prochaine fois\u00a0!',
    successfulUser:
      'Bravo\u00a0! Votre équipe a relevé le défi à {{challengePoints}}\u00a0points. Vous avez gagné <b>{{totalPoints}}\u00a0points Nuvra\u00a0!</b> 🎉 🎉 🎉',
    unsuccessfulUser:
      'Vos coéquipiers ont relevé le défi et gagné {{points}}\u00a0points. Aidez-les à atteindre l’objectif la prochaine fois',
    completed: 'Réussi',
    challengeCompleted: 'Défi relevé',
    points: '+{{points}}\u00a0pts',
    shopCta: 'Découvrir les magasins',
    rewardTimeline:
      'Les points Nuvra Rewards ne sont attribués qu’une fois le défi relevé et peuvent mettre 24\u00a0heures à apparaître sur votre compte.',
    latePayment: 'Vous avez effectué un paiement en retard.',
    disqualified: 'Nous ne pourrons pas vous attribuer de points Nuvra pour ce défi.',
    invite: {
      heading: 'Invitez des amis pour relever le défi plus vite.',
      bonusPointsHeading:
        'Invitez des amis et vous gagnerez <b>+{{points}}\u00a0pts bonus</b> dès que votre équipe aura relevé le défi',
      cta: 'Inviter des amis',
      bonusPointsCta: 'Inviter des amis (+{{points}}\u00a0points bonus)',
      title: 'Salut\u00a0! Relevez avec moi le défi {{appName}} à {{points}}\u00a0points\u00a0!',
      message:
        'Salut, relevez avec moi le défi Nuvra à {{points}}\u00a0points dans l’appli {{appName}} 🛍 🛍 🛍 {{hashtag}}',
      subject: 'Défi Nuvra {{appName}} à {{points}}\u00a0points',
    },
    successChip: '+{{points}}',
    privacy: {
      title: 'Confidentialité',
      details:
        'Votre nom <b>({{userName}})</b> et votre nombre d’achats seront visibles par vos coéquipiers pendant le défi',
      policy: '<a href={{privacyPolicyUrl}}>Politique de confidentialité</a>',
    },
    termsUrl: '<a href={{termsOfServiceUrl}}>Conditions</a>',
    awardedAtEnd: 'Les points seront attribués à la fin du défi',
    share: {
      cta: 'Partager',
      message: 'Je viens de relever le défi {{appName}} à {{points}}\u00a0points {{hashtag}}',
      permission: {
        title: '{{appName}} souhaite accéder à vos photos',
        message:
          'Autorisez {{appName}} à accéder à vos photos pour partager les résultats de votre défi',
        buttonPositive: 'Autoriser',
        buttonNegative: 'Refuser',
        settings:
          "L’accès aux fichiers est nécessaire pour partager. Ouvrez les <a href='{{settingsLink}}'>réglages Android</a>, touchez Autorisations, puis Autoriser",
      },
    },
    bonusPts: '{{points}}\u00a0pts bonus',
  },
  dealSharing: {
    shareActiveOffers: 'Découvrez ces offres exclusives de Nuvra Rewards sur {{appName}}\u00a0!',
    shareIndividualOffer:
      'Découvrez cette belle offre Nuvra Rewards pour {{merchantName}} sur {{appName}}\u00a0!',
    shareIndividualAffiliateOffer:
      'Découvrez cette belle offre de {{merchantName}} sur {{appName}}\u00a0!',
    shareIndividualOfferMessage:
      'Découvrez cette belle offre Nuvra Rewards pour {{merchantName}} sur {{appName}}. {{offerTitle}}',
    shareIndividualAffiliateOfferMessage:
      'Découvrez cette belle offre de {{merchantName}} sur {{appName}}. {{offerTitle}}',
    shareEmailSubject: 'Découvrez ces offres {{appName}}\u00a0!',
    shareCta: 'Partager',
    shareButtonTooltip: 'Vous pouvez maintenant partager ces offres avec vos amis',
    shareButtonBottomSheetTooltip: 'Vous pouvez maintenant partager cette offre avec vos amis',
  },
  tierUnlocked: {
    title: 'Vous avez débloqué',
    benefitsTitle: 'Vos nouveaux avantages\u00a0:',
    buttonText: 'Voir les avantages',
  },
  hubTutorial: {
    offers: {
      shortTitle: '{{amount}} de réduction',
      title: 'Activez des offres',
      text: 'Quand vous avez assez de points, vous débloquez des offres.\nChoisissez ensuite celles que vous voulez activer.',
      offerText: '{{value}}\u00a0€ de réduction dans tous les magasins sur {{appName}}',
    },
    progress: {
      title: 'Découvrez Nuvra Rewards',
      text: 'Vos paiements à temps se transforment désormais en points. Suivez votre progression avec Nuvra Rewards.',
      lastDayToEarnDate: '31 déc. {{year}}',
      offer: 'Offre',
      tier: 'Diamond',
      offerAndTier: 'Offre + Diamond',
    },
    benefits: {
      title: 'Débloquez des avantages',
      text: 'Chaque nouveau niveau débloque plus d’avantages.',
      npuf: {
        title: 'Rien à payer d’avance',
        description:
          'Repartez avec votre achat aujourd’hui et effectuez votre premier paiement 2\u00a0semaines plus tard.',
        icon: '💸',
      },
      giftCards: {
        title: 'Accédez aux cartes cadeaux',
        description: 'Achetez des cartes cadeaux de grandes enseignes et payez-les en 3\u00a0fois.',
        icon: '💳',
      },
      offers: {
        title: 'Recevez des offres exclusives',
        description:
          'Débloquez des offres de grandes enseignes chaque fois que vous gagnez {{number}}\u00a0points. ',
        icon: '🛍',
      },
      changePayment: {
        title: 'Changez vos dates de paiement',
        description: 'Décalez vos échéances de 7\u00a0jours, jusqu’à 6\u00a0fois par an.',
        icon: '⏰',
      },
    },
    nextButton: 'Suivant',
    doneButton: 'Terminé',
  },
  shortTitle: 'Nuvra',
  optInButtonTitle: 'Rejoindre Nuvra Rewards',
  optInBottomSheet: {
    title: 'Rejoignez Nuvra Rewards gratuitement',
    subTitle: 'Vos dépenses responsables sont récompensées.',
    titleGB: 'Rejoignez Nuvra Rewards dès aujourd’hui',
    buttonGB: 'Rejoindre Nuvra Rewards',
    button: 'Rejoindre gratuitement',
    termsText: 'Les critères d’éligibilité et les ',
    termsTextLink: 'conditions générales',
    termsTextEnd: ' du programme Nuvra Rewards s’appliquent.',
    benefitsTitle: 'Vous avez débloqué les avantages <b>{{currentTierName}}</b>\u00a0:',
  },
  status: {
    pointsToNextOffer: 'Débloquer la prochaine offre',
    pointsToNextTier: 'Débloquer {{tier}}',
    pointsToKeepCurrentTier: 'Conserver {{tier}}',
    latePaymentsThisPeriod: 'Paiements en retard',
    earnRewardsAgain: 'Nouvelles récompenses dès le',
    lastDayToEarn: 'Dernier jour pour les récompenses',
    points: '{{points}}\u00a0points',
    pointsTo: 'Points jusqu’à {{tier}}',
    tierInfoTitle: 'Comment marche Nuvra Rewards',
    progressBar: {
      stopperButtonCopy: 'Vous y serez bientôt\u00a0! Revenir\u00a0?',
      nextOfferLabel: 'Prochaine offre',
      offerLabel: 'Offre',
      tierAndOfferLabel: '{{tier}} et offre',
    },
  },
  bonusPoints: {
    title: 'D’autres façons de gagner des points',
    subTitle: 'Les points en plus vous aident à débloquer vos récompenses encore plus vite.',
    totalBonusPoints: ' points en plus gagnés',
  },
  benefits: {
    title: 'Avantages {{tierName}}',
    subTitle: 'Profitez pleinement de vos récompenses.',
    nextBenefitsSubtitle: 'À débloquer pour profiter de ces avantages en plus.',
    showAllButton: 'Voir tous les avantages',
    showLessButton: 'Voir moins',
    npufBenefitStatus: {
      on: 'Activé',
      off: 'Désactivé',
    },
    npufSwitcherLabel: 'Rien à payer d’avance\u00a0:',
  },
  stackableOffersSection: {
    cta: 'Acheter',
    description:
      'Vous pouvez cumuler <b>{{offerCount}}\u00a0offres {{merchantName}}</b> <br> sur votre prochain achat {{appName}}.',
    bottomSheetTitle: 'Vous pouvez cumuler {{offerCount}}\u00a0offres {{merchantName}}',
    bottomSheetSubtitle: 'À utiliser ensemble sur une commande {{appName}}',
    offerCount: '{{offerCount}}\u00a0offres',
    proTip: 'ASTUCE\u00a0: cumulez vos offres pour économiser plus',
    proTipDetails:
      'Réunissez plusieurs offres dans une même commande {{appName}} pour multiplier vos économies',
  },
  inStoreSection: {
    title: 'Toutes vos récompenses en magasin',
    subTitle: 'Vos récompenses en magasin',
  },
  inAppBrowser: {
    snackBarSuccessHeadline: 'Votre offre est appliquée\u00a0!',
    snackBarSuccessMessage: 'La meilleure offre disponible s’ajoutera au moment du paiement.',
    bottomSheet: {
      offerActivatedTitle: '1\u00a0offre appliquée',
      offerAvailableTitle: 'Vous pouvez activer 1\u00a0offre',
      joinAndClaimLabel: 'Rejoindre et activer l’offre',
      joinAndClaimLabelShort: 'Rejoindre et activer',
      joinAndEarnPointsButton: 'Rejoindre et gagner des points',
      joinAndEarnPointsMessage:
        'En rejoignant le programme Nuvra Rewards et en gagnant des points, vous débloquez des offres et faites des économies.',
      notEnrolledTitle: 'Rejoindre Nuvra Rewards',
    },
    offersButton: {
      oneOffer: '1',
    },
  },
  reducer: {
    'loyalty/LOYALTY_STATUS_FAILURE': {
      FORBIDDEN: 'Aucun niveau n’est accessible à ce compte.',
      NOT_FOUND: 'Ce compte est introuvable.',
      defaultError: 'Désolés, nous n’avons pas pu traiter votre demande.',
    },
    'loyalty/GET_CONSUMER_TIER_FAILURE': {
      FORBIDDEN: 'Aucun niveau n’est accessible à ce compte.',
      NOT_FOUND: 'Ce compte est introuvable.',
      defaultError: 'Désolés, nous n’avons pas pu traiter votre demande.',
    },
  },
};
