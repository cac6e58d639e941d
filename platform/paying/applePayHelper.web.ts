import { setAppHidden } from '../device/appVisibility.web';
import { readPhoneChoice } from '../device/phoneChoice.web';
import { showAlert } from '../system/alert.web';
import type {
  ApplePayEvents,
  ApplePayHelperModule,
  ApplePayMethodData,
  ApplePayPayment,
  ApplePayPaymentDetails,
  OnApplePayEvent,
} from './applePayHelper.types';
import { presentPaymentSheet, type WalletCard } from './paymentSheet.web';

const listeners = new Set<{ name: keyof ApplePayEvents; listener: (payload: never) => void }>();

let request: { methodData: ApplePayMethodData; details: ApplePayPaymentDetails } | undefined;
let isSheetUp = false;
let wasCardAdded = false;
let payments = 0;

const emit = <Name extends keyof ApplePayEvents>(name: Name, payload: ApplePayEvents[Name]) => {
  for (const entry of listeners) if (entry.name === name) entry.listener(payload as never);
};

const payWith = ({ network, type, lastFour }: WalletCard, country: string): ApplePayPayment => {
  const transactionId = `${Date.now().toString(16)}-${++payments}`;
  return {
    apple_pay_token: JSON.stringify({ data: 'local', header: { transactionId } }, null, 1),
    billing_address: { country: country.toLowerCase() },
    payment_network: network,
    payment_method_type: type,
    payment_method_display_name: `${network} ${lastFour}`,
    transaction_identifier: transactionId,
  };
};

/** The wallet is an app of its own: ours goes to the background, and comes back. */
const visitWallet = () => {
  const comeBack = () => setAppHidden(false);
  const addCard = () => {
    wasCardAdded = true;
    comeBack();
  };
  setAppHidden(true);
  showAlert('Wallet', 'Add a card to pay with this phone.', [
    { text: 'Add card', onPress: addCard },
    { text: 'Not now', style: 'cancel', onPress: comeBack },
  ]);
};

export const ApplePayHelper: ApplePayHelperModule = {
  canMakePayments: callback => callback(true),
  canMakePaymentsUsingNetworks: callback =>
    callback(wasCardAdded || !readPhoneChoice().emptyWallet),
  openAppleWallet: callback => {
    callback();
    visitWallet();
  },
  createPaymentRequest: (methodData, details, _options, callback) => {
    request = { methodData, details };
    callback();
  },
  show: callback => {
    if (!request) return callback('There is no payment request');
    if (isSheetUp) return callback('The payment sheet is already on show');
    const { methodData, details } = request;
    isSheetUp = true;
    void presentPaymentSheet(details).then(outcome => {
      isSheetUp = false;
      if (outcome === 'cancelled') emit('applePayOnUserCancel', undefined);
      else if (outcome === 'failed') emit('applePayOnPaymentFailure', undefined);
      else emit('applePayOnPaymentSuccess', payWith(outcome, methodData.countryCode));
    });
    return callback();
  },
};

export const onApplePayEvent: OnApplePayEvent = (name, listener) => {
  const entry = { name, listener };
  listeners.add(entry);
  return () => void listeners.delete(entry);
};
