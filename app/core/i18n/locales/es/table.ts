import type { LocaleTable } from '../LocaleTable';
import { address } from './address';
import { ads } from './ads';
import { auth } from './auth';
import { bankAccount } from './bankAccount';
import { biometrics } from './biometrics';
import { carbonOffset } from './carbonOffset';
import { cards } from './cards';
import { cashback } from './cashback';
import { categories } from './categories';
import { consumer } from './consumer';
import { contentPage } from './contentPage';
import { countryNamesByCode } from './countryNamesByCode';
import { creditCheck } from './creditCheck';
import { creditLimit } from './creditLimit';
import { crestcard } from './crestcard';
import { dateFormat } from './dateFormat';
import { defaultError } from './defaultError';
import { emptyList } from './emptyList';
import { errors } from './errors';
import { favorites } from './favorites';
import { forceUpgrade } from './forceUpgrade';
import { ghostCard } from './ghostCard';
import { guest } from './guest';
import { helper } from './helper';
import { helpSupport } from './helpSupport';
import { hiw } from './hiw';
import { idCheck } from './idCheck';
import { inAppBrowser } from './inAppBrowser';
import { inbox } from './inbox';
import { launch } from './launch';
import { linkedAccounts } from './linkedAccounts';
import { locations } from './locations';
import { login } from './login';
import { loyaltyV2 } from './loyaltyV2';
import { lumoraCard } from './lumoraCard';
import { membership } from './membership';
import { myLumora } from './myLumora';
import { orderCardInfo } from './orderCardInfo';
import { orders } from './orders';
import { participatingStores } from './participatingStores';
import { passwordReset } from './passwordReset';
import { payments } from './payments';
import { POS } from './POS';
import { postCheckoutAds } from './postCheckoutAds';
import { preApprovals } from './preApprovals';
import { productCollection } from './productCollection';
import { products } from './products';
import { profile } from './profile';
import { purchaseAgreement } from './purchaseAgreement';
import { referral } from './referral';
import { referralToFriend } from './referralToFriend';
import { referralToFriendV2 } from './referralToFriendV2';
import { register } from './register';
import { search } from './search';
import { services } from './services';
import { sharedComponents } from './sharedComponents';
import { shipmentTracking } from './shipmentTracking';
import { shop } from './shop';
import { statesNamesByCode } from './statesNamesByCode';
import { storefronts } from './storefronts';
import { stores } from './stores';
import { sweepstakes } from './sweepstakes';
import { tabBar } from './tabBar';

export const table: LocaleTable = {
  appName: '{{appName}}',
  repayment: 'cuota',
  authorise: 'autorizar',
  emptyList,
  errors,
  hiw,
  launch,
  address,
  auth,
  categories,
  linkedAccounts,
  locations,
  purchaseAgreement,
  orders,
  profile,
  myLumora,
  creditLimit,
  lumoraCard,
  POS,
  payments,
  bankAccount,
  cards,
  inbox,
  consumer,
  orderCardInfo,
  preApprovals,
  register,
  search,
  biometrics,
  inAppBrowser,
  sharedComponents,
  idCheck,
  helper,
  participatingStores,
  login,
  loyaltyV2,
  favorites,
  referral,
  referralToFriendV2,
  referralToFriend,
  shop,
  products,
  stores,
  carbonOffset,
  shipmentTracking,
  countryNamesByCode,
  passwordReset,
  ghostCard,
  creditCheck,
  tabBar,
  defaultError,
  membership,
  cashback,
  services,
  sweepstakes,
  crestcard,
  dateFormat,
  guest,
  forceUpgrade,
  helpSupport,
  storefronts,
  postCheckoutAds,
  productCollection,
  ads,
  contentPage,
  statesNamesByCode,
};
