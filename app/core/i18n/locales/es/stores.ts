import type { LocaleTable } from '../LocaleTable';

export const stores: LocaleTable = {
  inStoreBadge: 'En tienda',
  inSelectStoresBadge: 'En algunas tiendas',
  inStoreAndOnlineBadge: 'Online y en tienda',
  inSelectStoresAndOnlineBadge: 'Online y en algunas tiendas',
  inStoreExclusiveBadge: 'Exclusivo en tienda',
  inStoreRecommendedNearby: 'Recomendadas cerca de ti',
  inStoreCarousels: {
    topDeals: 'Ofertas cerca de ti',
    new: 'Novedades en tienda',
    popular: 'Populares cerca de ti',
  },
  commissionLabel: '{{appName}} puede recibir una comisión.',
  new: 'Novedad',
  affiliateOffers: {
    continueToMerchantButton: 'Ir a {{merchantName}}',
    couponInstructions: 'Copia el código de descuento y úsalo al pagar',
    copy: 'Copiar',
    codeCopied: '¡Código copiado!',
    discountCode: 'Código de descuento',
    discount: 'Descuento',
    offerExpired: 'La oferta caducó el {{date}}',
    offerExpiresIn: '{{offerType}}: la oferta caduca en <b>{{remainingDays}}</b>',
    offerLimitDisclaimer: 'La oferta puede estar limitada a <b>1\u00a0compra</b>',
    minimumPurchase: 'Compra mínima de <b>{{minPurchase}}</b>',
    share: {
      shareIndividualAffiliateOffer:
        '¡Mira qué buena oferta de {{merchantName}} hay en {{appName}}!',
      shareIndividualAffiliateOfferMessage:
        'Mira qué buena oferta de {{merchantName}} hay en {{appName}}. {{offerTitle}}',
      shareEmailSubject: '¡Mira estas ofertas de {{appName}}!',
    },
    offerType: {
      inStoreAndOnline: 'En tienda y online',
      inStore: 'En tienda',
      online: 'Online',
    },
  },
  directory: {
    featuredStoresTab: 'Destacadas',
    inStoreTab: 'En tienda',
  },
  grid: {
    stores: 'Tiendas',
    noResults: 'No hay resultados.',
    sortPickerTitle: 'Ordenar por',
    sortRelevanceOptionLabel: 'Relevancia',
    sortNewestOptionLabel: 'Más recientes',
    sortMostPopularOptionLabel: 'Más populares',
    sortDistanceOptionLabel: 'Distancia',
    offerFilterTitle: 'Ofertas',
    instoreFilterTitle: 'En tienda',
    instoreMapButton: 'Mapa de tiendas',
    filterResetButton: 'Restablecer',
    noMatchesExpandInstructions: 'Para ver más tiendas, cambia o borra los filtros.',
    sortChip: '{{title}}: {{option}}',
  },
  detail: {
    back: 'Buscar',
    title: '1\u00a0resultado',
  },
  offer: {
    visitSite: 'VISITAR WEB',
  },
  inStoreMap: {
    inStoreLocationNearby: '{{location}} cerca de ti',
    location: 'tienda',
    locations: 'tiendas',
  },
  featuresStores: {
    getItNow: 'Lo quiero',
    shopNow: 'Comprar ahora',
    learnMore: 'Más información',
  },
  offerBadge: {
    default: 'Ver oferta',
  },
  products: {
    seeMore: 'Ver más en {{merchantName}}',
  },
};
