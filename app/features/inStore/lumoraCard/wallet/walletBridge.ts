import { isIOS } from '#/core/helpers/platform';
import { action, type AppAction } from '#/core/state/actions';
import { getStore } from '#/core/state/storeHolder';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { captureException } from '#/platform/measuring/crashReporting';
import { AppleWallet } from '#/platform/paying/phoneWallets';
import { ADD_LUMORA_CARD_TO_WALLET_FAILURE } from '../actions';
import type { EncryptedPlatformData, LumoraCardRecord, WalletToken } from '../types';
import { androidWallets } from './androidWallets';
import { iosWallets } from './iosWallets';
import type { CardIdentity } from './types';

const wallets = () => (isIOS ? iosWallets : androidWallets);

/** The wallet's screens can outlast a session: what they end with is then nobody's business. */
const dispatchOutcome = async (step: Promise<AppAction | undefined>) => {
  const store = getStore();
  const consumerId = getConsumerId(store.getState());
  const outcome = await step.catch((err: unknown) =>
    action(ADD_LUMORA_CARD_TO_WALLET_FAILURE, { err, message: Object(err).message }),
  );
  if (outcome && getConsumerId(store.getState()) === consumerId) store.dispatch(outcome);
};

/** Asks the wallet for what the back-end needs to encrypt the card for it. */
export const GetLumoraCardPlatformData = (card: CardIdentity) =>
  dispatchOutcome(wallets().startAdding(card));

export const SubmitLumoraCardPlatformData = (
  data: EncryptedPlatformData,
  lastFour: string | null,
) => dispatchOutcome(wallets().finishAdding(data, lastFour));

/** Opens the wallet, and doesn't wait for it. */
export const PresentLMCardForPayment = async (token: WalletToken) => {
  wallets().present(token).catch(captureException);
  return true;
};

export const GetLumoraCardInWallet = (card: LumoraCardRecord) => wallets().find(card);

export const IsCardAddedToWatch = (card: LumoraCardRecord) => wallets().isOnWatch(card);

/** iOS only. */
export const FindDeactivatedLumoraCard = () => AppleWallet.showDeactivatedPass();
