import type { AppAction } from '#/core/state/actions';
import type { EncryptedPlatformData, LumoraCardRecord, WalletToken } from '../types';

export interface CardIdentity {
  cardholderName: string;
  primaryAccountSuffix: string | null;
}

/** The wallets of one platform. The two steps of adding a card give the action that follows from them. */
export interface PlatformWallets {
  startAdding(card: CardIdentity): Promise<AppAction | undefined>;
  finishAdding(data: EncryptedPlatformData, lastFour: string | null): Promise<AppAction>;
  present(token: WalletToken): Promise<void>;
  find(card: LumoraCardRecord): Promise<WalletToken>;
  isOnWatch(card: LumoraCardRecord): Promise<boolean>;
}
