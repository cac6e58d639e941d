/*
 * Supplies the French text that explains how a phone-based store card works, plus two short titles
 * for the purchase agreement and for setting the card's code. The table is plain data with no
 * logic: code that reads it picks a string by its nested key and has to fill the double-brace
 * slots, such as appName, itself. Within howItWorks, each topic carries a title and numbered
 * paragraphs, and some add a button label. Suffixed keys such as body-active-member and
 * body-no-card hold wording for a particular reader beside the plain key, while nested legacy
 * entries hold a different instruction for the same spot.
 */
import type { LocaleTable } from '../LocaleTable';

export const lumoraCard: LocaleTable = {
  howItWorks: {
    what: {
      title: 'Qu’est-ce que la carte {{appName}}\u00a0?',
      p1: 'C’est une carte numérique, rangée dans le portefeuille de votre téléphone. Elle appartient à {{appName}}, pas à vous\u00a0: à chaque utilisation, nous réglons votre achat au magasin.',
      p2: 'Vous remboursez ensuite à {{appName}} vos achats faits avec la carte {{activeLMCardName}} en 3\u00a0fois. Chaque {{repayment}} réglée à temps est sans frais.',
    },
    title: 'Comment ça marche',
    helpCenter: 'Centre d’aide',
    body: 'Payez en magasin avec votre téléphone, puis réglez en 3\u00a0fois, sans frais si vous payez à temps.',
    legacy: {
      body: 'Avant de payer, <b>ouvrez l’appli {{appName}}</b> pour activer la carte, puis approchez votre téléphone du terminal.',
    },
    'body-active-member':
      'Payez sans contact en magasin avec votre téléphone, puis réglez en 3\u00a0fois, sans frais si vous payez à temps.',
    'body-no-card':
      'Avec la <b>carte {{activeLMCardName}}</b> numérique, emportez vos achats aujourd’hui et payez en 3\u00a0fois. Elle se configure en un instant, sans frais de carte ni vérification de solvabilité.',
    setupNowBtn: 'Configurer maintenant',
    where: {
      title: 'Dans quels magasins puis-je payer\u00a0?',
      p1: 'Vous pouvez utiliser la carte {{appName}} dans tous les magasins participants.',
      p2: 'Pour trouver des magasins près de vous, ouvrez l’onglet <b>En magasin</b> de l’appli {{appName}}.',
      'title-active-member': 'Où puis-je utiliser la carte\u00a0?',
      'p1-active-member':
        'Votre carte est acceptée dans presque tous les magasins qui acceptent le portefeuille de votre téléphone. Sélectionnez-la, puis approchez votre téléphone du terminal.',
      'p2-active-member':
        'Des restrictions {{appName}} s’appliquent à certains magasins et produits.',
    },
    'how-much': {
      title: 'Combien puis-je dépenser\u00a0?',
      p1: 'Votre montant disponible figure dans l’onglet En magasin. C’est une estimation, qui évolue avec vos commandes et vos paiements.',
      p2: 'Il dépend de plusieurs facteurs, dont vos paiements à temps et votre ancienneté.',
      p3: '• Vos paiements effectués à temps\n• Votre ancienneté chez {{appName}}',
      p4: 'Pour en savoir plus, lisez ',
      p4Link: 'notre article d’aide.',
    },
    usage: {
      title: 'Comment utiliser la carte {{activeLMCardName}}\u00a0?',
      p1: 'Dans un magasin participant, <b>faites vos achats comme d’habitude</b>. Chaque {{repayment}} couvre un tiers du total.',
      p2: 'Ouvrez le portefeuille de votre téléphone et <b>sélectionnez la carte</b>. Nous prélèverons chaque {{repayment}} sur votre moyen de paiement associé.',
      legacy: {
        p2: 'Dans l’appli, <b>activez la carte {{activeLMCardName}}</b>. Vous verrez la date de chaque {{repayment}} avant de payer.',
      },
      p3: '<b>Approchez votre téléphone</b> du terminal. C’est simple, sûr et sans contact\u00a0!',
      'p1-active-member':
        'À la caisse, ouvrez votre portefeuille numérique et sélectionnez la carte.',
      'p2-active-member':
        'Approchez votre téléphone du terminal. C’est simple, sûr et sans contact\u00a0!',
    },
    'set-pin': {
      title: 'Ai-je besoin d’un code PIN\u00a0?',
      p1: 'Pour les achats importants et les remboursements, certains magasins demandent un code PIN après le paiement sans contact.',
      p2: 'Vous pouvez définir ou modifier votre code PIN à tout moment.',
      p3: 'La carte {{activeLMCardName}} appartient à {{appName}}\u00a0: son code PIN sert uniquement à autoriser les achats dont vous réglez ensuite chaque {{repayment}}.',
      button: 'Définir ou modifier le code PIN',
    },
    returns: {
      title: 'Comment retourner une commande\u00a0?',
      p1: 'Rapportez vos articles et votre reçu au magasin, et demandez un remboursement sur la carte utilisée.',
      p2: 'Ouvrez ensuite l’appli et commencez votre retour.',
      p3: 'Quand le magasin est prêt, <b>approchez votre téléphone</b> du terminal pour recevoir votre remboursement.',
      button: 'Faire un retour',
    },
  },
  agreement: {
    title: 'Contrat d’achat',
  },
  setPin: {
    title: 'Définir le code de la carte',
  },
};
