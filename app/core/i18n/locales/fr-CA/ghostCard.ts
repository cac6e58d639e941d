/*
 * Supplies the French Canadian text for shopping in an in-app browser with a single-use payment.
 * The groups cover the whole course of a purchase: instructions, choosing an amount, messages
 * shown while browsing, changing or cancelling the payment, and notices about a declined or
 * received order. Where the steps depend on the store's checkout page, one message is split into a
 * default entry and two store-specific entries. Double-brace markers stand for values such as the
 * merchant, the amount or the app name, and their names must survive any rewording.
 */
import type { LocaleTable } from '../LocaleTable';

export const ghostCard: LocaleTable = {
  appOnlyBadge: "Dans l'application",
  shopHeaderTitle: 'Magasinez avec {{appName}}',
  help: {
    title: 'Magasinez avec {{appName}} chez <b>{{merchantName}}</b>',
    gotItButton: "J'ai compris",
    moreInformation: 'Je veux en savoir plus',
    carouselSteps: {
      1: {
        default: 'Au moment de payer, appuyez sur «\u00a0Acheter et payer plus tard\u00a0»',
        amazon:
          'Au moment de payer, ajoutez un mode de paiement, choisissez la carte, puis appuyez sur «\u00a0Acheter et payer plus tard\u00a0»',
        target:
          'Au moment de payer, choisissez «\u00a0Modifier le paiement\u00a0» pour ajouter une carte, puis appuyez sur «\u00a0Acheter et payer plus tard\u00a0»',
      },
      2: {
        default: 'Confirmez votre montant (avant rabais)',
        amazon: 'Confirmez votre montant (avant rabais)',
        target: 'Confirmez votre montant (avant rabais)',
      },
      3: {
        default: 'Vérifiez le calendrier de paiements et finalisez votre commande',
        amazon: 'Vérifiez le calendrier de paiements et finalisez votre commande',
        target: 'Vérifiez le calendrier de paiements et finalisez votre commande',
      },
    },
    moreInfoSteps: {
      1: {
        title: {
          default: 'Appuyez sur «\u00a0Acheter et payer plus tard\u00a0»',
          amazon: 'Appuyez sur «\u00a0Acheter et payer plus tard\u00a0»',
          target: 'Appuyez sur «\u00a0Acheter et payer plus tard\u00a0»',
        },
        description: {
          default:
            'Au moment de payer, choisissez la carte de crédit ou de débit, puis appuyez sur <b>«\u00a0Acheter et payer plus tard\u00a0»</b>.',
          amazon:
            '<ul><li>Au moment de payer, appuyez sur <b>«\u00a0Ajouter un mode de paiement\u00a0»</b></li><li>Choisissez <b>«\u00a0Ajouter une carte de crédit ou de débit\u00a0»</b></li><li>Appuyez sur <b>«\u00a0Acheter et payer plus tard\u00a0»</b></li></ul>',
          target:
            '<ul><li>Au moment de payer, appuyez sur <b>«\u00a0Modifier le paiement\u00a0»</b></li><li>Choisissez <b>«\u00a0Ajouter une carte de paiement\u00a0»</b></li><li>Appuyez sur <b>«\u00a0Acheter et payer plus tard\u00a0»</b></li></ul>',
        },
      },
      2: {
        title: {
          default: 'Confirmez le montant de votre achat',
          amazon: 'Confirmez le montant de votre achat',
          target: 'Confirmez le montant de votre achat',
        },
        description: {
          default:
            'Vérifiez que le montant couvre votre commande, livraison et taxes comprises, sans déduire les rabais. Vous ne payez que ce que vous dépensez.',
          amazon:
            'Vérifiez que le montant couvre votre commande, livraison et taxes comprises, sans déduire les rabais. Vous ne payez que ce que vous dépensez.',
          target:
            'Vérifiez que le montant couvre votre commande, livraison et taxes comprises, sans déduire les rabais. Vous ne payez que ce que vous dépensez.',
        },
      },
      3: {
        title: {
          default: 'Finalisez votre commande',
          amazon: 'Finalisez votre commande',
          target: 'Finalisez votre commande',
        },
        description: {
          default:
            "Vérifiez votre calendrier de paiements et confirmez. Nous entrons les renseignements de paiement\u00a0: il ne vous reste qu'à passer commande.",
          amazon:
            "Vérifiez votre calendrier de paiements et confirmez. Nous entrons les renseignements de paiement\u00a0: il ne vous reste qu'à passer commande.",
          target:
            "Vérifiez votre calendrier de paiements et confirmez. Nous entrons les renseignements de paiement\u00a0: il ne vous reste qu'à passer commande.",
        },
      },
    },
  },
  browser: {
    buyNowPayLaterButton: 'Acheter et payer plus tard',
    alert: {
      close: {
        title: 'Voulez-vous vraiment quitter {{merchantName}}?',
        buttonOk: 'OK',
        buttonCancel: 'Annuler',
      },
    },
    toast: {
      success: {
        title: 'Prêt à utiliser chez {{merchantName}} dans votre application {{appName}}',
        description:
          "Nous avons prérempli les renseignements de paiement {{appName}} pour cette commande. Il vous suffit d'appuyer sur le bouton de paiement du détaillant.",
        notFilled:
          "Cette page n'est pas sécurisée\u00a0: nous n'y avons pas entré vos renseignements de paiement {{appName}}. Nous les entrerons sur la page de paiement sécurisée du détaillant.",
        otherSite:
          "Vous êtes sur un autre site\u00a0: nous n'y avons pas entré vos renseignements de paiement {{appName}}. Pour payer ici, appuyez sur «\u00a0Modifier\u00a0» et entrez votre carte.",
      },
      adjust: {
        success:
          'Nous avons modifié le montant de votre achat. Votre calendrier de paiements sera ajusté en conséquence. Vous pouvez passer votre commande chez {{merchantName}}.',
        warnTooLow:
          'Nous avons modifié le montant de votre achat. Votre calendrier de paiements sera ajusté en conséquence. Ce montant est inférieur au total que nous avons détecté\u00a0: si {{merchantName}} débite davantage, votre commande sera refusée.',
      },
      buyNowPayLater: {
        title: {
          amazon: 'Payer avec {{appName}}',
          target: 'Payer avec {{appName}}',
          default: 'Payer avec {{appName}}',
        },
        description: {
          amazon:
            'Appuyez sur <b>«\u00a0Ajouter un mode de paiement\u00a0»</b> et ajoutez une carte pour payer avec {{appName}}.',
          target:
            'Appuyez sur <b>«\u00a0Modifier le paiement\u00a0»</b> et ajoutez une carte pour payer avec {{appName}}.',
          default:
            'Au moment de payer, choisissez la carte de crédit ou de débit, puis appuyez sur «\u00a0Acheter et payer plus tard\u00a0».',
        },
      },
      retryAttempts: {
        title:
          'Un problème avec le paiement à usage unique {{appName}}? Signalez-le à notre équipe et réessayez plus tard.',
        dismiss: 'Signaler ce problème',
      },
      cartNotDetected:
        "Nous n'avons pas détecté le contenu de votre panier {{merchantName}}. Retournez au panier et attendez le message de confirmation.",
      cartDetectedContinuePurchase: 'Panier détecté! Vous pouvez poursuivre votre achat.',
      restrictedItems:
        'Nous ne pouvons pas accepter «\u00a0{{restrictedItems}}\u00a0»\u00a0: votre paiement à usage unique {{appName}} a été annulé. Retirez ces produits de votre panier pour réessayer.',
      updateAmount: 'Nous allons porter le montant de votre achat à {{amount}}',
      dismiss: "OK, j'ai compris",
    },
    editPaymentOptions: {
      heading: 'Le montant de votre achat',
      detectCardAdjustment:
        'Le total de votre panier a augmenté. Le montant actuel de votre achat risque de ne pas suffire.',
      suggestCardAdjustment: 'Voulez-vous augmenter le montant de votre achat?',
    },
    optionsButtonLabel: 'Modifier',
    optionCancel: 'Annuler mon paiement à usage unique',
    optionApply: 'Entrer ma carte à usage unique',
    optionDevAdjustAmount: '[DEV] Simuler un montant insuffisant',
    optionUpdateAmount: 'Porter le montant à {{amount}}',
    optionUpdateCustomAmount: 'Entrer un autre montant',
    buyNowPayLaterLabel: 'Acheter et payer plus tard avec {{appName}}',
  },
  cancel: {
    title: 'Voulez-vous annuler votre paiement à usage unique?',
    description:
      "Si vous changez d'avis, ou pour augmenter ou réduire le montant, il suffit d'annuler ce paiement et d'en créer un autre.",
    cancelButton: 'Annuler le paiement',
    keptCard:
      "Votre paiement chez {{merchantName}} est encore actif. Si vous n'avez pas commandé, vous pouvez l'annuler.",
    toast: {
      success: 'Le paiement à usage unique a bien été annulé.',
      error:
        "Nous n'avons pas pu annuler le paiement à usage unique. Votre commande a peut-être déjà été traitée.",
      dismiss: "OK, j'ai compris",
    },
  },
  portalRedirectWebView: {
    errorTitle: 'Erreur',
    errorMessage: 'Échec du chargement',
    cancel: 'Annuler',
    retry: 'Réessayer',
  },
  createCard: {
    heading: "C'est parti",
    subHeading:
      'Vous ne payez que ce que vous dépensez. Ne déduisez pas les rabais\u00a0: ils vous seront remboursés ensuite.',
    availableBalance: 'Montant disponible\u00a0: ',
    shippingAndTaxInstruction: {
      excluded: 'Pensez à inclure la livraison et les taxes dans ce montant',
      included: 'Nous avons inclus la livraison et les taxes dans ce montant',
    },
    continueButton: 'Continuer',
    adjustCardButton: 'Modifier le montant',
    errors: {
      amountTooHigh: {
        creditZero: 'Cette somme dépasse votre montant disponible.',
        credit:
          'Cette somme dépasse votre montant disponible. Réduisez votre commande pour continuer.',
        merchant:
          'Les achats {{appName}} chez {{merchantName}} doivent être inférieurs à {{amount}}.',
      },
      amountTooLow:
        'Les achats {{appName}} chez {{merchantName}} doivent être supérieurs à {{amount}}',
      emptyCartContents: "Nous n'avons détecté aucun produit dans votre panier.",
      unsupportedCurrency: "La devise de votre panier n'est pas acceptée pour cette commande.",
      unsupportedPaymentType: "Ce type de paiement n'est pas accepté pour cette commande.",
      tooManyRequests:
        "Vous avez créé trop de paiements à usage unique aujourd'hui. Veuillez réessayer plus tard.",
      restrictedItems:
        'Votre panier contient des produits non autorisés\u00a0: «\u00a0{{restrictedItems}}\u00a0». Retirez-les pour continuer.',
    },
  },
  adjustCard: {
    heading: 'Modifier le montant de la commande',
  },
  insufficientAmount: {
    heading: "{{merchantName}} n'a pas pu vous débiter",
    subHeading:
      'Le montant final semble dépasser celui que vous avez demandé à {{appName}}. Modifiez le montant demandé, puis réessayez.',
    amountText: 'Montant final de la commande',
    buttonText: 'Modifier le montant',
    toast: {
      success: 'Votre paiement à usage unique {{appName}} chez {{merchantName}} a été modifié.',
      error: 'Impossible de modifier votre paiement à usage unique {{appName}}.',
    },
  },
  consecutiveDecline: {
    heading: '{{merchantName}}\u00a0: achat refusé',
    body: "Votre achat de {{authAmount}} du {{createdDate}} ({{merchantName}}) a été refusé. Consultez le centre d'assistance pour en savoir plus.",
    linkText: "Voir le centre d'assistance",
    defaultMerchantName: 'Paiement à usage unique',
  },
  zeroAuthConfirm: {
    heading: '{{merchantName}}\u00a0: commande reçue',
    body: "Bonjour, {{appName}} voit une commande en attente ({{merchantName}}). Le débit peut mettre jusqu'à 24\u00a0heures à apparaître dans {{appName}}.",
    linkText: "J'ai compris",
    defaultMerchantName: 'Paiement à usage unique',
  },
  checkoutTip: {
    heading: 'Appuyez sur «\u00a0Acheter et payer plus tard\u00a0» au moment de payer',
    description: {
      amazon:
        '<ul><li>Au moment de payer, appuyez sur <b>«\u00a0Ajouter un mode de paiement\u00a0»</b></li><li>Choisissez <b>«\u00a0Ajouter une carte de crédit ou de débit\u00a0»</b></li><li>Appuyez sur le bouton <b>«\u00a0Acheter et payer plus tard\u00a0»</b>, désormais actif</li></ul>',
      target:
        '<ul><li>Au moment de payer, appuyez sur <b>«\u00a0Modifier le paiement\u00a0»</b></li><li>Choisissez <b>«\u00a0Ajouter une carte de paiement\u00a0»</b></li><li>Appuyez sur le bouton <b>«\u00a0Acheter et payer plus tard\u00a0»</b>, désormais actif</li></ul>',
      default:
        'Au moment de payer, choisissez la carte de crédit ou de débit, puis appuyez sur <b>«\u00a0Acheter et payer plus tard\u00a0»</b>.',
    },
    buttonText: "J'ai compris",
  },
};
