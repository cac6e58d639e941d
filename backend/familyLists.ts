/*
 * Sorts the back-end's families into four arrays by where they are served: once for each region,
 * behind the mobile API proxy, in the directory, or at one address for all. Each imported family
 * stands in exactly one array, so a new one must be both imported and added to a list before code
 * that reads the lists can find it. Where a module exports two families, they go to different
 * lists: preferences is a core family while proxyPreferences is behind the proxy, and disputes is
 * core while disputeEvidence is among the others. Nothing is called here; the arrays only hold
 * references.
 */
import { embeds } from './content/embeds';
import { account } from './families/account/account';
import { consent } from './families/account/consent';
import { consumers } from './families/account/consumers';
import { contactChanges } from './families/account/contactChanges';
import { deliveryAddresses } from './families/account/deliveryAddresses';
import { identities } from './families/account/identities';
import { inbox } from './families/account/inbox';
import { login } from './families/account/login';
import { passwordReset } from './families/account/passwordReset';
import { preferences, proxyPreferences } from './families/account/preferences';
import { registrations } from './families/account/registrations';
import { cardPin } from './families/inStore/cardPin';
import { carousels } from './families/inStore/carousels';
import { issuerPinPage } from './families/inStore/issuerPinPage';
import { placeDetails, placePages } from './families/inStore/placeDetails';
import { preApprovals } from './families/inStore/preApprovals';
import { serviceCard } from './families/inStore/serviceCard';
import { till } from './families/inStore/till';
import { agreements } from './families/paying/agreements';
import { bankAccounts } from './families/paying/bankAccounts';
import { cardReports } from './families/paying/cardReports';
import { cards } from './families/paying/cards';
import { cardVault } from './families/paying/cardVault';
import { cardVerification } from './families/paying/cardVerification';
import { challengePage } from './families/paying/challengePage';
import { disputeEvidence, disputes } from './families/paying/disputes';
import { orderDocuments } from './families/paying/orderDocuments';
import { orderMethods } from './families/paying/orderMethods';
import { orders } from './families/paying/orders';
import { payDay } from './families/paying/payDay';
import { payments } from './families/paying/payments';
import { refunds } from './families/paying/refunds';
import { reschedules } from './families/paying/reschedules';
import { returns } from './families/paying/returns';
import { wallets } from './families/paying/wallets';
import { carbonCheckout, carbonOffset } from './families/rewards/carbonOffset';
import { cashback } from './families/rewards/cashback';
import { challengePictures, groupChallenges } from './families/rewards/groupChallenges';
import { loyalty } from './families/rewards/loyalty';
import { membership, membershipPages } from './families/rewards/membership';
import { promoEventPictures, promoEvents } from './families/rewards/promoEvents';
import { promoCodes, promotions } from './families/rewards/promotions';
import { avatars } from './families/service/avatars';
import { builds } from './families/service/builds';
import { conversions } from './families/service/conversions';
import { flags } from './families/service/flags';
import { helpDesk } from './families/service/helpDesk';
import { maps } from './families/service/maps';
import { phonePage } from './families/service/phonePage';
import { pictures } from './families/service/pictures';
import { pushService } from './families/service/pushService';
import { shortLinks } from './families/service/shortLinks';
import { sites } from './families/service/sites';
import { staticFiles } from './families/service/staticFiles';
import { webPages } from './families/service/webPages';
import { adRelevancy, adService } from './families/shopping/ads';
import { content } from './families/shopping/content';
import { directoryCategories } from './families/shopping/directoryCategories';
import { directoryLocations } from './families/shopping/directoryLocations';
import { directoryOffers } from './families/shopping/directoryOffers';
import { directoryPlaces } from './families/shopping/directoryPlaces';
import { directoryProducts } from './families/shopping/directoryProducts';
import { directoryStores } from './families/shopping/directoryStores';
import { favourites } from './families/shopping/favourites';
import { paidSearch } from './families/shopping/paidSearch';
import { partnerOffers } from './families/shopping/partnerOffers';
import { shipments } from './families/shopping/shipments';
import { shopFeed } from './families/shopping/shopFeed';
import { singleUseCards } from './families/shopping/singleUseCards';
import { recommendations, storefronts } from './families/shopping/storefronts';
import { checkoutPortal } from './portal/checkoutPortal';
import { merchantPages } from './shop/site/merchantPages';

/** Served once for each region, as the real core back-end is. */
export const coreFamilies = [
  login,
  passwordReset,
  registrations,
  consumers,
  contactChanges,
  deliveryAddresses,
  preferences,
  account,
  payDay,
  consent,
  identities,
  cardReports,
  cards,
  cardVerification,
  wallets,
  bankAccounts,
  orders,
  orderDocuments,
  orderMethods,
  payments,
  reschedules,
  refunds,
  disputes,
  returns,
  agreements,
  serviceCard,
  cardPin,
  preApprovals,
  cashback,
  promotions,
];

/** Behind the mobile API proxy: the region's host, then the country. */
export const proxyFamilies = [
  inbox,
  proxyPreferences,
  recommendations,
  adRelevancy,
  loyalty,
  groupChallenges,
  carbonOffset,
  promoCodes,
  favourites,
  membership,
  shipments,
  singleUseCards,
  shopFeed,
];

/**
 * The lists don't follow the source folders. Here promoEvents comes from the rewards folder,
 * carousels and placeDetails from the in-store one, and the other six from shopping. The second
 * exports of two of these modules, promoEventPictures and placePages, are in otherFamilies, so
 * moving one of such a pair to another list leaves its partner where it was.
 */
export const directoryFamilies = [
  directoryStores,
  directoryCategories,
  directoryProducts,
  directoryLocations,
  directoryPlaces,
  directoryOffers,
  promoEvents,
  carousels,
  placeDetails,
];

/** Outside services, web pages and everything else that has one address for all. */
export const otherFamilies = [
  flags,
  phonePage,
  pushService,
  till,
  issuerPinPage,
  pictures,
  promoEventPictures,
  avatars,
  disputeEvidence,
  cardVault,
  challengePage,
  sites,
  staticFiles,
  helpDesk,
  shortLinks,
  builds,
  webPages,
  merchantPages,
  checkoutPortal,
  membershipPages,
  carbonCheckout,
  challengePictures,
  storefronts,
  conversions,
  paidSearch,
  adService,
  partnerOffers,
  content,
  embeds,
  placePages,
  maps,
];
