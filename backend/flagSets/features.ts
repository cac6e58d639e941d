import { bankAccounts } from './bankAccounts';
import { cards } from './cards';
import { inbox } from './inbox';
import { login } from './login';
import { orderRecords } from './orderRecords';
import { shell } from './shell';
import type { FeatureSets } from './types';
import { wallets } from './wallets';

/** One line a feature. Flags that fake a success or skip a check belong in none of them. */
export const features: FeatureSets[] = [
  // The ground
  shell,
  login,
  inbox,
  cards,
  orderRecords,
  wallets,
  bankAccounts,
];
