import { nativeModule } from './nativeModule';

/** The status of a wallet that can take a card and pay. */
const READY = 2;

export const isSamsungPayReady = async (): Promise<boolean> => {
  const samsungPay = nativeModule<{ getSamsungPayStatus(): Promise<number> }>('SamsungPayModule');
  return (await samsungPay?.getSamsungPayStatus()) === READY;
};

/** The app that pays when the phone is held to a terminal, as "SamsungPay". */
export const getDefaultContactlessApp = async (): Promise<string | undefined> =>
  nativeModule<{ getDefaultNFCPaymentMethod(): Promise<string> }>(
    'LumoraCardHelper',
  )?.getDefaultNFCPaymentMethod();
