import type { LocaleTable } from '../LocaleTable';

export const stores: LocaleTable = {
  featuresStores: {
    shopNow: 'Acheter maintenant',
    getItNow: 'J’en profite',
  },
  commissionLabel: '{{appName}} peut percevoir une commission.',
  new: 'Nouveau',
  affiliateOffers: {
    couponInstructions: 'Copiez le code promo pour l’utiliser au moment de payer',
    copy: 'Copier',
    codeCopied: 'Code copié\u00a0!',
    discountCode: 'Code promo',
    discount: 'Réduction',
    offerExpired: 'Offre expirée le {{date}}',
    offerExpiresIn: '{{offerType}}\u00a0: l’offre expire dans <b>{{remainingDays}}</b>',
    offerLimitDisclaimer: 'L’offre peut être limitée à <b>1\u00a0achat</b>',
    minimumPurchase: 'Achat minimum de <b>{{minPurchase}}</b>',
    share: {
      shareIndividualAffiliateOffer:
        'Découvrez cette belle offre {{merchantName}} sur {{appName}}\u00a0!',
      shareIndividualAffiliateOfferMessage:
        'Découvrez cette belle offre {{merchantName}} sur {{appName}}. {{offerTitle}}',
      shareEmailSubject: 'Découvrez ces bons plans {{appName}}\u00a0!',
    },
    offerType: {
      inStoreAndOnline: 'En magasin et en ligne',
      inStore: 'En magasin',
      online: 'En ligne',
    },
    continueToMerchantButton: 'Continuer vers {{merchantName}}',
  },
  offerBadge: {
    default: 'Voir l’offre',
  },
  products: {
    seeMore: 'Voir plus chez {{merchantName}}',
  },
  inStoreRecommendedNearby: 'Recommandés à proximité',
  inStoreCarousels: {
    topDeals: 'Offres à proximité',
    new: 'Nouveautés en magasin',
    popular: 'Populaires à proximité',
  },
  grid: {
    noResults: 'Aucun résultat.',
    sortPickerTitle: 'Trier par',
    sortRelevanceOptionLabel: 'Pertinence',
    sortNewestOptionLabel: 'Nouveautés',
    sortMostPopularOptionLabel: 'Popularité',
    sortDistanceOptionLabel: 'Distance',
    offerFilterTitle: 'Offres',
    instoreFilterTitle: 'En magasin',
    instoreMapButton: 'Carte des magasins',
    filterResetButton: 'Réinitialiser',
    sortChip: '{{title}}\u00a0: {{option}}',
  },
  detail: {
    back: 'Recherche',
    title: '1\u00a0résultat',
  },
  inStoreBadge: 'En magasin',
  inStoreAndOnlineBadge: 'En ligne et en magasin',
  inStoreExclusiveBadge: 'Exclusivité en magasin',
  inStoreMap: {
    inStoreLocationNearby: '{{location}} à proximité',
    location: 'magasin',
    locations: 'magasins',
  },
};
