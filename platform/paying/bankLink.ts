import { nativeModule, onNativeEvent } from '../nativeModule';
import type {
  PlaidEventListener,
  PlaidExitRecord,
  PlaidOutcome,
  PlaidSuccessRecord,
  TokenConfig,
} from './bankLink.types';

interface BankLink {
  open(
    config: TokenConfig,
    onSuccess: (success: PlaidSuccessRecord) => void,
    onExit: (exit: PlaidExitRecord) => void,
  ): void;
}

/** Opens the linking service's own sign-in flow and waits for its end. */
export const openBankLink = (config: TokenConfig) =>
  new Promise<PlaidOutcome>(resolve => {
    const bankLink = nativeModule<BankLink>('BankLink');
    if (bankLink)
      bankLink.open(
        config,
        success => resolve({ success }),
        exit => resolve({ exit }),
      );
    else resolve({ exit: { error: { errorCode: 'NOT_AVAILABLE' } } });
  });

/** Tells each step of the flow, until the function that it returns is called. */
export const onBankLinkEvent = (listener: PlaidEventListener): (() => void) =>
  onNativeEvent('BankLink', 'bankLinkOnEvent', listener);
