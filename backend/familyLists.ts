import { account } from './families/account';
import { agreements } from './families/agreements';
import { bankAccounts } from './families/bankAccounts';
import { carbonCheckout, carbonOffset } from './families/carbonOffset';
import { cardBank } from './families/cardBank';
import { cardChecks } from './families/cardChecks';
import { cardReports } from './families/cardReports';
import { cards } from './families/cards';
import { cardVault } from './families/cardVault';
import { cashback } from './families/cashback';
import { consent } from './families/consent';
import { consumers } from './families/consumers';
import { contactChanges } from './families/contactChanges';
import { conversions } from './families/conversions';
import { deliveryAddresses } from './families/deliveryAddresses';
import { directoryCategories } from './families/directoryCategories';
import { directoryLocations } from './families/directoryLocations';
import { directoryOffers } from './families/directoryOffers';
import { directoryProducts } from './families/directoryProducts';
import { directoryStores } from './families/directoryStores';
import { disputeEvidence, disputes } from './families/disputes';
import { favourites } from './families/favourites';
import { flags } from './families/flags';
import { groupChallenges } from './families/groupChallenges';
import { identities } from './families/identities';
import { inbox } from './families/inbox';
import { login } from './families/login';
import { loyalty } from './families/loyalty';
import { maps } from './families/maps';
import { membership, membershipPages } from './families/membership';
import { orderDocuments } from './families/orderDocuments';
import { orderMethods } from './families/orderMethods';
import { orders } from './families/orders';
import { paidSearch } from './families/paidSearch';
import { passwordReset } from './families/passwordReset';
import { payDay } from './families/payDay';
import { payments } from './families/payments';
import { phonePage } from './families/phonePage';
import { pictures } from './families/pictures';
import { preApprovals } from './families/preApprovals';
import { preferences, proxyPreferences } from './families/preferences';
import { promoCodes, promotions } from './families/promotions';
import { refunds } from './families/refunds';
import { registrations } from './families/registrations';
import { reschedules } from './families/reschedules';
import { returns } from './families/returns';
import { serviceCard } from './families/serviceCard';
import { shipments } from './families/shipments';
import { shopFeed } from './families/shopFeed';
import { singleUseCards } from './families/singleUseCards';
import { sites } from './families/sites';
import { recommendations, storefronts } from './families/storefronts';
import { wallets } from './families/wallets';
import { webPages } from './families/webPages';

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
  cardChecks,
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
  preApprovals,
  cashback,
  promotions,
];

/** Behind the mobile API proxy: the region's host, then the country. */
export const proxyFamilies = [
  inbox,
  proxyPreferences,
  recommendations,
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

export const directoryFamilies = [
  directoryStores,
  directoryCategories,
  directoryProducts,
  directoryLocations,
  directoryOffers,
];

/** Outside services, web pages and everything else that has one address for all. */
export const otherFamilies = [
  flags,
  phonePage,
  pictures,
  disputeEvidence,
  cardVault,
  cardBank,
  sites,
  webPages,
  membershipPages,
  carbonCheckout,
  storefronts,
  conversions,
  paidSearch,
  maps,
];
