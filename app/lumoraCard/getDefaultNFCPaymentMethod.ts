/*
 * Decides between Apple Pay, Google Pay and Samsung Pay from the platform, a feature flag and the
 * phone's own settings.
 */
import { getDefaultContactlessApp, isSamsungPayReady } from '../../platform/phoneWallets';
import { getIsSamsungPayEnabled } from '../featureFlags/selectors';
import { isIOS } from '../helpers/platform';
import { getStore } from '../state/storeHolder';
import { NFCPaymentMethods } from './types';

/** The wallet that new cards go to. */
export const GetDefaultNFCPaymentMethod = async (): Promise<NFCPaymentMethods> => {
  if (isIOS) return NFCPaymentMethods.ApplePay;
  // The flag comes first, so the phone isn't asked about Samsung Pay while the feature is off.
  if (!getIsSamsungPayEnabled(getStore().getState()) || !(await isSamsungPayReady())) {
    return NFCPaymentMethods.GooglePay;
  }
  const app = await getDefaultContactlessApp();
  // An app that matches none of the known wallets falls back to Google Pay.
  return (
    Object.values(NFCPaymentMethods).find(wallet => wallet === app) ?? NFCPaymentMethods.GooglePay
  );
};
