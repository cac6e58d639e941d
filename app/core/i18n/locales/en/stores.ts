import type { LocaleTable } from '../LocaleTable';

export const stores: LocaleTable = {
  inStoreBadge: 'In-Store',
  inSelectStoresBadge: 'In Select Stores',
  inStoreAndOnlineBadge: 'Online & In-Store',
  inSelectStoresAndOnlineBadge: 'Online & In Select Stores',
  inStoreExclusiveBadge: 'In-Store Exclusive',
  inStoreRecommendedNearby: 'Recommended Nearby',
  inStoreCarousels: {
    topDeals: 'Top Deals nearby',
    new: 'New to in-store',
    popular: 'Popular nearby',
  },
  commissionLabel: '{{appName}} may get a commission.',
  new: 'New',
  affiliateOffers: {
    continueToMerchantButton: 'Continue to {{merchantName}}',
    couponInstructions: 'Copy the discount code to use at checkout',
    copy: 'Copy',
    codeCopied: 'Code copied!',
    discountCode: 'Discount code',
    discount: 'Discount',
    offerExpired: 'Offer expired on {{date}}',
    offerExpiresIn: '{{offerType}} offer expires in <b>{{remainingDays}}</b>',
    offerLimitDisclaimer: 'Offer may be limited to <b>1 purchase</b>',
    minimumPurchase: 'Minimum purchase of <b>{{minPurchase}}</b>',
    share: {
      shareIndividualAffiliateOffer: 'Check out this great {{merchantName}} offer on {{appName}}!',
      shareIndividualAffiliateOfferMessage:
        'Check out this great {{merchantName}} offer on {{appName}}. {{offerTitle}}',
      shareEmailSubject: 'Check out these {{appName}} deals!',
    },
    offerType: {
      inStoreAndOnline: 'In-store & Online',
      inStore: 'In-store',
      online: 'Online',
    },
  },
  directory: {
    featuredStoresTab: 'Featured',
    inStoreTab: 'In-Store',
  },
  grid: {
    stores: 'Stores',
    noResults: 'No results found.',
    sortPickerTitle: 'Sort by',
    sortRelevanceOptionLabel: 'Relevance',
    sortNewestOptionLabel: 'Newest',
    sortMostPopularOptionLabel: 'Most Popular',
    sortDistanceOptionLabel: 'Distance',
    offerFilterTitle: 'Offers',
    instoreFilterTitle: 'In-Store',
    instoreMapButton: 'In-Store Map',
    filterResetButton: 'Reset',
    noMatchesExpandInstructions:
      'To see more stores, try changing or clearing your filters selections.',
    sortChip: '{{title}}: {{option}}',
  },
  detail: {
    back: 'Search',
    title: '1 Result',
  },
  offer: {
    visitSite: 'VISIT SITE',
  },
  inStoreMap: {
    inStoreLocationNearby: 'store {{location}} nearby',
    location: 'location',
    locations: 'locations',
  },
  featuresStores: {
    getItNow: 'Get it now',
    shopNow: 'Shop now',
    learnMore: 'Learn more',
  },
  offerBadge: {
    default: 'See Offer',
  },
  products: {
    seeMore: 'See more at {{merchantName}}',
  },
};
