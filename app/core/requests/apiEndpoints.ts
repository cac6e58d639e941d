import { bankAccountEndpoints } from './endpoints/bankAccounts';
import { cardEndpoints } from './endpoints/cards';
import { cashbackEndpoints } from './endpoints/cashback';
import { consumerEndpoints } from './endpoints/consumer';
import { disputeEndpoints } from './endpoints/disputes';
import { identityEndpoints } from './endpoints/identity';
import { loginEndpoints } from './endpoints/login';
import { lumoraCardEndpoints } from './endpoints/lumoraCard';
import { mobileApiProxyEndpoints } from './endpoints/mobileApiProxy';
import { orderEndpoints } from './endpoints/orders';
import { outsideEndpoints } from './endpoints/outside';
import { paymentEndpoints } from './endpoints/payments';
import { storeDirectoryEndpoints } from './endpoints/storeDirectory';

/** The back-end operations, but for those in `kestro/`. Request actions carry the member itself as `apiFunction`. */
export const apiEndpoints = {
  ...loginEndpoints,
  ...consumerEndpoints,
  ...orderEndpoints,
  ...paymentEndpoints,
  ...cardEndpoints,
  ...bankAccountEndpoints,
  ...identityEndpoints,
  ...disputeEndpoints,
  ...lumoraCardEndpoints,
  ...cashbackEndpoints,
  ...mobileApiProxyEndpoints,
  ...storeDirectoryEndpoints,
  ...outsideEndpoints,
};
