import { nativeModule } from '../nativeModule';
import type { ScanResult } from './cardScanner.types';

export type { ScannedCard, ScanResult } from './cardScanner.types';

interface CardVerify {
  isSupportedAsync(): Promise<boolean>;
  scan(firstSix: null, lastFour: null, skipsVerification: false): Promise<ScanResult>;
}

const cardVerify = () => nativeModule<CardVerify>('RNCardVerify');

export const isCardScanSupported = async (): Promise<boolean> =>
  (await cardVerify()?.isSupportedAsync()) ?? false;

/** Opens the scanner and waits for it to close. */
export const scanCard = async (): Promise<ScanResult> =>
  (await cardVerify()?.scan(null, null, false)) ?? { action: 'unsupported' };
