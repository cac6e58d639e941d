/*
 * Supplies the Canadian French wording for an in-store rewards feature, from joining and browsing
 * offers to tracking a balance, redeeming it and leaving. The import is type-only and erased at
 * compile time, so at run time the module just builds one constant, with no calls or mutable
 * state. Text is grouped by screen or step and reached by key path, which makes key names the
 * contract with callers while the French values can be reworded. Names in double braces are slots
 * for values supplied from outside, so a translation may move them within a sentence but must keep
 * their spelling.
 */
import type { LocaleTable } from '../LocaleTable';

export const cashback: LocaleTable = {
  promo: {
    title: 'Récupérez 10\u00a0$ par mois!',
    body: 'Nos clients récupèrent en moyenne 10\u00a0$ par mois grâce aux offres en magasin.',
  },
  inStore: {
    title: 'Vos offres en magasin',
  },
  card: {
    membershipExclusive: 'Exclusivité Crest',
    merchantDistance: ' • {{merchantDistance}}',
  },
  offerDetail: {
    payBtn: 'Payer en magasin maintenant',
    addToWalletTime:
      'Vos gains seront ajoutés à votre portefeuille 3\u00a0jours après votre achat.',
    terms:
      "Valable sur les achats admissibles seulement. Les gains ne sont pas de l'argent comptant et sont accessibles quand le solde de vos gains en magasin dépasse 10\u00a0$.",
    singleUse: '(une seule utilisation)',
    unlimitedUse: '(utilisation illimitée)',
    maximumSpend: 'Dépensez {{amount}} ou moins',
    minimumSpend: 'Dépensez {{amount}} ou plus',
    expiryInDays: "L'offre prend fin dans {{days}}\u00a0jours",
    expiryToday: "L'offre prend fin aujourd'hui",
    selectLocations: "Seulement dans certains <a href='#'>magasins</a> {{merchantName}}",
    closestLocations: "Voir les <a href='#'>magasins</a> {{merchantName}} les plus proches",
    membershipExclusive: 'Exclusivité Crest',
    activateBtn: "Activer l'offre",
    activatingBtn: "Activation de l'offre",
    activateSuccess: 'Votre offre est activée. Bon magasinage! 🎉',
    activateFailure: "Désolé, une erreur s'est produite. Veuillez réessayer plus tard.",
    description:
      'Offre appliquée automatiquement au paiement. Les gains arrivent après 4\u00a0jours ou plus et peuvent être utilisés pour vos prochains achats {{appName}}.',
    maximumReward: "Récupérez jusqu'à {{amount}}",
  },
  merchantLocations: {
    title: 'Magasins {{merchantName}}',
    away: "d'ici",
  },
  howItWorks: {
    backTitle: 'Retour',
    title: 'Offres {{appName}} en magasin',
    helpCenter: "Centre d'assistance",
    body: 'Profitez des offres {{appName}} en magasin pour récupérer une partie de vos achats, puis utilisez vos gains pour vos prochains achats {{appName}}, en ligne ou en magasin!',
    offer: {
      title: 'Comment accumuler des gains avec les offres {{appName}} en magasin?',
      p1: "Seuls les achats admissibles que vous payez en magasin avec la carte {{activeLMCardName}}, chez les détaillants participants, donnent droit à des gains. {{appName}} applique l'offre automatiquement au paiement.",
    },
    location: {
      title: 'Où utiliser les offres {{appName}} en magasin?',
      p1: "Vous accumulez des gains sur les <b>achats en magasin</b> chez les détaillants participants. Vous les trouverez sous l'onglet En magasin de l'application {{appName}}. Les achats en ligne n'en donnent pas.",
    },
    progress: {
      title: 'Où voir ma progression?',
      p1: "Allez à l'onglet Récompenses de l'application {{appName}} pour voir\u00a0:",
      p2: "- Le solde de vos offres {{appName}} en magasin\n- Votre prochain objectif d'échange\n- Le total de vos gains",
    },
    receive: {
      title: 'Quand vais-je recevoir mes gains?',
      p2: "S'il vous manque des gains, vérifiez d'abord les conditions de l'offre. S'ils n'apparaissent toujours pas, communiquez avec notre <a href='#'>Centre d'assistance</a>.",
      p1: 'Vos gains arrivent au moins 4\u00a0jours après votre transaction.',
    },
    redeem: {
      title: 'Comment échanger mes gains?',
      p1: "Vous pouvez échanger vos gains {{appName}} en magasin dès que votre solde atteint 10\u00a0$. Avant cela, le bouton Échanger ne s'affiche pas.",
      p2: "Allez à l'onglet Récompenses de l'application {{appName}}.",
      p3: 'Touchez Voir sur la tuile des offres {{appName}} en magasin.',
      p4: 'Touchez Échanger, choisissez 10\u00a0$, 20\u00a0$ ou 50\u00a0$, puis touchez Continuer. {{appName}} déduit le montant de votre solde.',
      p5: "Magasinez avec {{appName}}, en ligne ou en magasin. Le montant est déduit de votre prochain achat qui le dépasse d'au moins 1\u00a0$.",
      p6: "{{appName}} applique un échange par commande, dans l'ordre où vous les avez faits.",
      p7: 'Le montant est réparti à parts égales sur vos 4\u00a0versements.',
      p8: "Utilisez votre échange dans les 3\u00a0mois, avant qu'il n'expire.",
    },
    redemptionExpire: {
      title: 'Les échanges expirent-ils?',
      p1: "Oui. Un échange expire 3\u00a0mois après que vous l'avez fait.",
    },
    earningsExpire: {
      title: 'Mes gains {{appName}} en magasin expirent-ils?',
      p1: "Oui. Les gains que vous n'avez pas échangés expirent 12\u00a0mois après votre dernière transaction {{appName}}. Votre compte ne doit être ni fermé ni suspendu.",
    },
    optOutIn: {
      title: 'Comment me désinscrire ou me réinscrire?',
      p1: "Allez à l'onglet Mon {{appName}}.",
      p2: "Touchez l'icône des réglages, en haut à droite.",
      p3: 'Choisissez Réglages des offres {{appName}} en magasin.',
    },
  },
  wallet: {
    title: 'Offres {{appName}} en magasin',
  },
  optIn: {
    modal: {
      title: 'Accumulez des gains en magasin avec {{appName}}',
      description:
        'Profitez des <b>offres {{appName}} en magasin</b> chez les détaillants participants, puis utilisez vos gains pour vos prochains achats {{appName}}, en ligne ou en magasin!',
      offersReady: 'Voir les offres',
      noOffersReady: 'OK, compris',
      offers: {
        title: "Parcourez les offres {{appName}} en magasin dans l'application",
        description: "Voyez les offres sous l'onglet En magasin, puis magasinez!",
      },
      payWithCard: {
        title: 'Payez en magasin avec votre carte {{activeLMCardName}}',
        description: 'Payez en magasin avec {{appName}} pour accumuler des gains',
      },
      redeem: {
        title: 'Utilisez vos gains pour vos prochains achats {{appName}}',
        description: 'Dépensez vos gains avec {{appName}}, en ligne ou en magasin!',
      },
    },
    toast: {
      success: 'Vos offres {{appName}} en magasin sont maintenant disponibles 🎉',
      error: "Désolé, une erreur s'est produite. Veuillez réessayer plus tard.",
    },
  },
  optOut: {
    bottomSheet: {
      title: 'Vous ne voulez plus recevoir les offres {{appName}} en magasin?',
      cancelBtn: 'Garder les offres en magasin',
      continueBtn: 'Me désinscrire des offres {{appName}} en magasin',
      longDescription:
        "Si vous vous désinscrivez, vous ne recevrez plus d'offres {{appName}} en magasin et ne pourrez plus en profiter. Vous perdrez définitivement les gains que vous n'avez pas échangés, même si vous vous réinscrivez.",
    },
    confirmed: {
      title: 'Désinscription confirmée',
      continue: 'Continuer',
      longDescription:
        "Vous ne recevrez plus d'offres {{appName}} en magasin et ne pourrez plus en profiter. Les gains que vous n'aviez pas échangés sont perdus, même si vous vous réinscrivez. Ce que vous avez déjà échangé reste utilisable jusqu'à son expiration, tant que votre compte est actif. Vous pouvez vous réinscrire en tout temps.",
    },
    toast: {
      error: "Désolé, une erreur s'est produite. Veuillez réessayer plus tard.",
    },
  },
  balance: {
    title: 'Offres {{appName}} en magasin',
    formattedBalance: 'de gains',
    viewBtn: 'Voir',
    unavailable: 'Temporairement indisponible',
  },
  redeem: {
    title: 'Solde des gains',
    btn: 'Échanger',
    goal: "Objectif d'échange",
    nextGoal: 'Prochain objectif',
    goalPrefix: 'Atteindre',
    lifetimeCashback: 'Total des gains',
  },
  redeemPromotion: {
    title: 'Échanger 🎉',
    description:
      "Échangez vos gains par tranches de 10\u00a0$, 20\u00a0$ ou 50\u00a0$. L'échange est appliqué automatiquement au paiement de votre prochain achat admissible et expire 3\u00a0mois après sa création.",
    button: 'Continuer',
    success: 'Votre échange sera appliqué à votre prochain achat admissible',
    error: "Désolé, une erreur s'est produite. Veuillez réessayer plus tard.",
    promoTitle: 'Obtenez {{amount}} de rabais en magasin ou en ligne',
    promoDescription: "à l'achat de {{amount}} ou plus",
  },
  availablePromotion: {
    title: 'Gains en magasin prêts à utiliser',
    description: {
      one: 'Nous les déduirons de votre prochaine commande',
      other: 'Un échange appliqué par commande',
    },
  },
  settings: {
    title: 'Réglages des offres {{appName}} en magasin',
    subtitle: 'Offres {{appName}} en magasin',
    optIn: "M'inscrire",
    optOut: 'Me désinscrire',
    optedOutDescription:
      'Profitez des offres {{appName}} en magasin chez les détaillants participants, puis utilisez vos gains pour vos prochains achats {{appName}}, en ligne ou en magasin!',
    optedInDescription:
      "Vous recevez actuellement les offres {{appName}} en magasin.\n\nSi vous vous désinscrivez, vous ne les recevrez plus et ne pourrez plus en profiter. Vous perdrez définitivement les gains que vous n'avez pas échangés, même si vous vous réinscrivez. Ce que vous avez déjà échangé reste dans votre compte.",
  },
  earningsArrived: {
    toast: 'Ka-ching! Vos gains en magasin sont arrivés! 🎉',
  },
};
