import type { LocaleTable } from '../LocaleTable';

export const stores: LocaleTable = {
  featuresStores: {
    shopNow: 'Acquista ora',
    getItNow: 'Approfittane ora',
  },
  commissionLabel: '{{appName}} potrebbe ricevere una commissione.',
  new: 'Novità',
  affiliateOffers: {
    couponInstructions: 'Copia il codice sconto da usare al pagamento',
    copy: 'Copia',
    codeCopied: 'Codice copiato!',
    discountCode: 'Codice sconto',
    discount: 'Sconto',
    offerExpired: 'Offerta scaduta: {{date}}',
    offerExpiresIn: '{{offerType}}: l’offerta scade tra <b>{{remainingDays}}</b>',
    offerLimitDisclaimer: 'L’offerta può essere limitata a <b>1\u00a0acquisto</b>',
    minimumPurchase: 'Acquisto minimo di <b>{{minPurchase}}</b>',
    share: {
      shareIndividualAffiliateOffer:
        'Scopri questa fantastica offerta di {{merchantName}} su {{appName}}!',
      shareIndividualAffiliateOfferMessage:
        'Scopri questa fantastica offerta di {{merchantName}} su {{appName}}. {{offerTitle}}',
      shareEmailSubject: 'Scopri queste offerte di {{appName}}!',
    },
    offerType: {
      inStoreAndOnline: 'In negozio e online',
      inStore: 'In negozio',
      online: 'Online',
    },
    continueToMerchantButton: 'Vai a {{merchantName}}',
  },
  offerBadge: {
    default: 'Vedi l’offerta',
  },
  products: {
    seeMore: 'Scopri di più da {{merchantName}}',
  },
  inStoreRecommendedNearby: 'Consigliati nelle vicinanze',
  inStoreCarousels: {
    topDeals: 'Offerte nelle vicinanze',
    new: 'Novità in negozio',
    popular: 'Popolari nelle vicinanze',
  },
  grid: {
    noResults: 'Nessun risultato.',
    sortPickerTitle: 'Ordina per',
    sortRelevanceOptionLabel: 'Rilevanza',
    sortNewestOptionLabel: 'Novità',
    sortMostPopularOptionLabel: 'Popolarità',
    sortDistanceOptionLabel: 'Distanza',
    offerFilterTitle: 'Offerte',
    instoreFilterTitle: 'In negozio',
    instoreMapButton: 'Mappa dei negozi',
    filterResetButton: 'Reimposta',
    sortChip: '{{title}}: {{option}}',
  },
  detail: {
    back: 'Cerca',
    title: '1 risultato',
  },
  inStoreBadge: 'In negozio',
  inStoreAndOnlineBadge: 'Online e in negozio',
  inStoreExclusiveBadge: 'Solo in negozio',
  inStoreMap: {
    inStoreLocationNearby: '{{location}} nelle vicinanze',
    location: 'negozio',
    locations: 'negozi',
  },
};
