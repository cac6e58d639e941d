import { ads } from './ads';
import { agreements } from './agreements';
import { australianIdCheck } from './australianIdCheck';
import { bankAccounts } from './bankAccounts';
import { carbonOffset } from './carbonOffset';
import { cards } from './cards';
import { cardSetUp } from './cardSetUp';
import { cashback } from './cashback';
import { catalogs } from './catalogs';
import { content } from './content';
import { creditLimit } from './creditLimit';
import { disputes } from './disputes';
import { documentScan } from './documentScan';
import { groupChallenges } from './groupChallenges';
import { helpCentre } from './helpCentre';
import { idv } from './idv';
import { inAppBrowser } from './inAppBrowser';
import { inbox } from './inbox';
import { locations } from './locations';
import { login } from './login';
import { loyalty } from './loyalty';
import { membership } from './membership';
import { merchants } from './merchants';
import { orderAmounts } from './orderAmounts';
import { orderDetail } from './orderDetail';
import { orderLists } from './orderLists';
import { orderRecords } from './orderRecords';
import { payDay } from './payDay';
import { products } from './products';
import { profile } from './profile';
import { profileDetails } from './profileDetails';
import { promotions } from './promotions';
import { search } from './search';
import { serviceCard } from './serviceCard';
import { shell } from './shell';
import { shipments } from './shipments';
import { shopFeed } from './shopFeed';
import { signUp } from './signUp';
import { singleUseCard } from './singleUseCard';
import { storeCards } from './storeCards';
import { storeDirectory } from './storeDirectory';
import { storefronts } from './storefronts';
import type { FeatureSets } from './types';
import { wallets } from './wallets';

/** One line a feature. Flags that fake a success or skip a check belong in none of them. */
export const features: FeatureSets[] = [
  shell,
  login,
  signUp,
  australianIdCheck,
  documentScan,
  idv,
  inbox,
  profile,
  profileDetails,
  helpCentre,
  cards,
  orderRecords,
  orderLists,
  orderDetail,
  orderAmounts,
  disputes,
  wallets,
  bankAccounts,
  shipments,
  agreements,
  payDay,
  storeDirectory,
  carbonOffset,
  ads,
  products,
  storeCards,
  catalogs,
  shopFeed,
  search,
  storefronts,
  content,
  locations,
  serviceCard,
  cardSetUp,
  inAppBrowser,
  singleUseCard,
  creditLimit,
  merchants,
  membership,
  promotions,
  cashback,
  loyalty,
  groupChallenges,
];
