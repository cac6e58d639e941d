/*
 * Supplies the French Canadian text explaining a digital card kept in the phone's wallet and used
 * to pay in stores in 4 instalments. Most of it is a set of questions and answers: what the card
 * is, where it works, how much can be spent, how to pay, when a PIN is needed and how to return
 * goods. Some answers have alternative wordings, marked by a key suffix for active members or for
 * people without a card, or placed in a nested legacy group.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * repayment must be a singular noun that forms its plural with "s", because the letter is attached
 * to the marker: "versement" gives "4 versements" in usage.p1 and "chaque versement" in usage.p2.
 * Keys with hyphens, such as 'body-no-card' or 'how-much', need their quotes and cannot be read
 * with dot notation. Suffixed variants exist only for some keys: usage has p1 and p2 for active
 * members but no p3, so a suffix cannot be added to a key blindly. how-much.p4 ends with a space
 * so that p4Link completes the sentence, and p3 there is a bulleted list held in one string with
 * "\n".
 */
export const lumoraCard: LocaleTable = {
  howItWorks: {
    what: {
      title: "Qu'est-ce que la carte {{appName}}?",
      p1: "C'est une carte numérique, rangée dans le portefeuille de votre téléphone. Elle appartient à {{appName}}, pas à vous\u00a0: à chaque utilisation, nous réglons votre achat au magasin.",
      p2: 'Vous remboursez ensuite à {{appName}} vos achats faits avec la carte {{activeLMCardName}} en 4\u00a0{{repayment}}s, toujours sans intérêts.',
    },
    title: 'Fonctionnement',
    helpCenter: "Centre d'assistance",
    body: 'Payez en magasin avec votre téléphone, puis réglez en 4\u00a0versements, toujours sans intérêts.',
    legacy: {
      body: "Avant de payer, <b>ouvrez l'application {{appName}}</b> pour activer la carte, puis approchez votre téléphone du terminal.",
    },
    'body-active-member':
      'Payez sans contact en magasin avec votre téléphone, puis réglez en 4\u00a0versements, toujours sans intérêts.',
    'body-no-card':
      "Avec la <b>carte {{activeLMCardName}}</b> numérique, emportez vos achats aujourd'hui et payez en 4\u00a0versements. Elle se configure en un instant, sans frais de carte ni enquête de crédit.",
    setupNowBtn: 'Configurer maintenant',
    where: {
      title: 'Dans quels magasins puis-je payer?',
      p1: 'Vous pouvez utiliser la carte {{appName}} dans les magasins participants, dont ces favoris\u00a0:',
      p2: "Pour trouver des magasins près de vous, ouvrez l'onglet <b>En magasin</b> de l'application {{appName}}.",
      'title-active-member': 'Où puis-je utiliser la carte?',
      'p1-active-member':
        'Votre carte est acceptée dans presque tous les magasins qui acceptent le portefeuille de votre téléphone. Sélectionnez-la, puis approchez votre téléphone du terminal.',
      'p2-active-member':
        "Des restrictions {{appName}} s'appliquent à certains magasins et produits.",
    },
    'how-much': {
      title: 'Combien puis-je dépenser?',
      p1: "Votre montant disponible figure dans l'onglet En magasin. C'est une estimation, qui évolue avec vos commandes et vos paiements.",
      p2: 'Il dépend de plusieurs facteurs, dont vos paiements à temps et votre ancienneté.',
      p3: '• Vos paiements effectués à temps\n• Votre ancienneté chez {{appName}}',
      p4: 'Pour en savoir plus, lisez ',
      p4Link: "notre article d'aide.",
    },
    usage: {
      title: 'Comment utiliser la carte {{activeLMCardName}}?',
      p1: "Dans un magasin participant, <b>magasinez comme d'habitude</b>. Le total sera réparti en 4\u00a0{{repayment}}s.",
      p2: 'Ouvrez le portefeuille de votre téléphone et <b>sélectionnez la carte</b>. Nous prélèverons chaque {{repayment}} sur votre mode de paiement associé.',
      legacy: {
        p2: "Dans l'application, <b>activez la carte {{activeLMCardName}}</b>. Vous verrez la date de chaque {{repayment}} avant de payer.",
      },
      p3: "<b>Approchez votre téléphone</b> du terminal. C'est simple, sûr et sans contact!",
      'p1-active-member':
        'À la caisse, ouvrez votre portefeuille numérique et sélectionnez la carte.',
      'p2-active-member':
        "Approchez votre téléphone du terminal. C'est simple, sûr et sans contact!",
    },
    'set-pin': {
      title: "Ai-je besoin d'un NIP?",
      p1: 'Pour les achats importants et les remboursements, certains magasins demandent un NIP après le paiement sans contact.',
      p2: 'Vous pouvez définir ou modifier votre NIP à tout moment.',
      p3: 'La carte {{activeLMCardName}} appartient à {{appName}}\u00a0: son NIP sert uniquement à autoriser les achats dont vous réglez ensuite chaque {{repayment}}.',
      button: 'Définir ou modifier le NIP',
    },
    returns: {
      title: 'Comment retourner une commande?',
      p1: 'Rapportez vos articles et votre reçu au magasin, et demandez un remboursement sur la carte utilisée.',
      p2: "Ouvrez ensuite l'application et commencez votre retour.",
      p3: 'Quand le magasin est prêt, <b>approchez votre téléphone</b> du terminal pour recevoir votre remboursement.',
      button: 'Faire un retour',
    },
  },
  agreement: {
    title: "Contrat d'achat",
  },
  setPin: {
    title: 'Définir le NIP de la carte',
  },
};
