import type { HelpTexts } from './catalogue';

export const fr: HelpTexts = {
  sections: {
    start: 'Premiers pas',
    payments: 'Paiements',
    orders: 'Gérer vos commandes',
    returns: 'Retours et remboursements',
    identity: 'Vérification d’identité',
    account: 'Votre compte',
  },
  articles: {
    howItWorks: [
      'Comment fonctionne {brand}\u00a0?',
      '{brand} divise un achat en <b>{parts} paiements égaux</b>, espacés de deux semaines. Le magasin expédie votre commande sans attendre.',
      [
        'Trouvez un magasin dans l’appli.',
        'Choisissez {brand} au moment de payer.',
        'Vérifiez votre échéancier et confirmez.',
      ],
      'Nous vous prévenons avant chaque paiement, prélevé sur votre moyen de paiement préféré.',
    ],
    inStore: [
      'Comment payer en magasin\u00a0?',
      'Là où la carte {brand} est proposée, ajoutez-la une fois au portefeuille de votre téléphone.',
      [
        'Vérifiez le montant que vous pouvez dépenser.',
        'Touchez le bouton de paiement.',
        'Approchez votre téléphone du terminal.',
      ],
      'Le premier paiement est prélevé en caisse.',
    ],
    singleUseCard: [
      'Qu’est-ce qu’une carte à usage unique\u00a0?',
      'Dans les magasins réservés à l’appli, nous créons une carte pour un seul achat et la saisissons pour vous.',
      'Choisissez un montant qui couvre aussi les taxes et la livraison. Vous ne remboursez que ce que le magasin facture, et une carte inutilisée ne coûte rien.',
    ],
    membershipCard: [
      'Où puis-je utiliser la carte Crest\u00a0?',
      'Aux États-Unis et en Australie, les membres paient avec la carte Crest dans <b>presque tous les magasins</b> qui acceptent le portefeuille du téléphone.',
      'Elle ne fonctionne ni à l’étranger, ni aux distributeurs de billets, ni pour acheter des cartes cadeaux ou des mandats.',
    ],
    payEarly: [
      'Puis-je payer en avance\u00a0?',
      'Oui, à tout moment et sans frais.',
      [
        'Ouvrez la commande.',
        'Touchez le bouton de paiement.',
        'Choisissez la prochaine échéance, tout le solde ou un autre montant.',
      ],
    ],
    missedPayment: [
      'Que se passe-t-il si je manque un paiement\u00a0?',
      'Nous vous prévenons aussitôt et suspendons vos nouveaux achats jusqu’au paiement. Des frais de retard peuvent s’ajouter, selon votre contrat.',
      'Si vous avez du mal à payer, écrivez-nous\u00a0: nous trouverons une solution ensemble.',
    ],
    changeCard: [
      'Comment changer de carte de paiement\u00a0?',
      [
        'Ouvrez vos réglages, puis vos moyens de paiement.',
        'Ajoutez la nouvelle carte.',
        'Faites-en votre carte préférée.',
      ],
      'Pour une seule commande, ouvrez-la et touchez son moyen de paiement.',
    ],
    movePayment: [
      'Puis-je reporter un paiement\u00a0?',
      'La plupart des commandes permettent de reporter une échéance à venir. Ouvrez le menu de la commande et choisissez une nouvelle date.',
      'Un paiement en retard ne peut pas être reporté.',
    ],
    notDelivered: [
      'Ma commande n’est pas arrivée',
      'C’est le magasin qui expédie votre commande\u00a0: contactez-le d’abord, il peut retrouver le colis.',
      'Si cela ne suffit pas, ouvrez la commande et signalez un problème. Des photos et vos échanges avec le magasin nous aident à décider plus vite.',
    ],
    makeReturn: [
      'Comment retourner un article\u00a0?',
      'Les retours suivent les conditions du magasin.',
      [
        'Convenez du retour avec le magasin.',
        'Ouvrez la commande et signalez-nous le retour.',
        'Nous reportons votre prochain paiement de deux semaines.',
      ],
      'Gardez le reçu ou le numéro de suivi jusqu’au remboursement.',
    ],
    refundTime: [
      'Quand vais-je recevoir mon remboursement\u00a0?',
      'Dès que le magasin nous a informés, nous déduisons le remboursement de vos paiements restants, en commençant par le dernier.',
      'Ce que vous avez payé en trop revient sur votre carte sous <b>dix jours ouvrables</b>.',
    ],
    whyVerify: [
      'Pourquoi vérifiez-vous mon identité\u00a0?',
      'La loi nous demande de connaître nos clients, et cela empêche quiconque d’acheter en votre nom.',
      'Vos nom, date de naissance et adresse suffisent en général. Sinon, nous demandons une pièce d’identité.',
    ],
    checkFailed: [
      'La vérification de mon identité a échoué',
      'Il s’agit souvent d’un petit écart. Avant de réessayer\u00a0:',
      [
        'Écrivez votre nom comme sur le document, avec tous vos prénoms.',
        'Vérifiez que le document est encore valide.',
        'Si vous venez de déménager, essayez votre ancienne adresse.',
      ],
      'Cela ne fonctionne toujours pas\u00a0? Écrivez-nous, sans indiquer de numéro de document.',
    ],
    limit: [
      'Comment ma limite de dépenses est-elle fixée\u00a0?',
      'Chacun commence avec une limite modeste. Elle peut augmenter si vous payez à temps, et baisser après un retard.',
      'Le montant disponible est votre limite moins ce que vous devez encore. C’est une estimation\u00a0: chaque achat est approuvé séparément.',
    ],
    changeDetails: [
      'Comment modifier mes coordonnées\u00a0?',
      'Ouvrez vos réglages, puis votre profil, et touchez l’information à modifier. Nous vous envoyons des codes pour nous assurer que c’est bien vous.',
      'Nous ne demandons jamais de code ni de mot de passe par téléphone ou par message.',
    ],
  },
  statuses: { new: 'nouvelle', open: 'ouverte', pending: 'en attente', solved: 'résolue' },
  thanks: 'Tout fonctionne, merci\u00a0!',
  conversations: {
    refund: [
      'Velvet Row dit avoir remboursé une partie de ma commande. Quand cela apparaîtra-t-il\u00a0?',
      'Bonne nouvelle\u00a0: le remboursement est arrivé et votre dernier paiement a baissé.',
    ],
    mobile: [
      'J’ai changé de numéro et je ne reçois plus vos codes.',
      'Merci d’avoir confirmé vos informations. Votre numéro est à jour.',
    ],
    return: [
      'Je retourne cette commande. Dois-je quand même régler la prochaine échéance\u00a0?',
      'Pas encore\u00a0: nous l’avons reportée de deux semaines, le temps que le magasin traite votre retour.',
    ],
  },
};
