import { getIsSamsungPayEnabled } from '#/core/featureFlags/selectors';
import { isIOS } from '#/core/helpers/platform';
import { getStore } from '#/core/state/storeHolder';
import { LumoraCardHelper, SamsungPayModule } from '#/platform/paying/phoneWallets';
import { NFCPaymentMethods } from './types';

const SAMSUNG_PAY_READY = 2;

export const isSamsungPayReady = async () =>
  getIsSamsungPayEnabled(getStore().getState()) &&
  (await SamsungPayModule.getSamsungPayStatus()) === SAMSUNG_PAY_READY;

/** The wallet that new cards go to. */
export const GetDefaultNFCPaymentMethod = async (): Promise<NFCPaymentMethods> => {
  if (isIOS) return NFCPaymentMethods.ApplePay;
  if (!(await isSamsungPayReady())) return NFCPaymentMethods.GooglePay;
  const app = await LumoraCardHelper.getDefaultNFCPaymentMethod();
  return (
    Object.values(NFCPaymentMethods).find(wallet => wallet === app) ?? NFCPaymentMethods.GooglePay
  );
};
