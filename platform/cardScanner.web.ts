import type { ScannedCard, ScanResult } from './cardScanner.types';

export type { ScannedCard, ScanResult } from './cardScanner.types';

/** No browser reads cards. To try the way of a scanned one, store a made-up card here. */
const SAMPLE_KEY = 'webShell:scannedCard';

const readSample = (): ScannedCard | null => JSON.parse(localStorage.getItem(SAMPLE_KEY) ?? 'null');

export const isCardScanSupported = async (): Promise<boolean> => readSample() !== null;

export const scanCard = async (): Promise<ScanResult> => {
  const payload = readSample();
  return payload ? { action: 'scanned', payload } : { action: 'canceled' };
};
