/*
 * Tells whether Tindle Pay is available, false while its slice is absent.
 */
import type { RootState } from '../state/types';

interface TindlePaySlice {
  tindlePay?: { tindlePayAvailability: boolean };
}

export const isTindlePayAvailable = (state: RootState & TindlePaySlice): boolean =>
  state.tindlePay?.tindlePayAvailability ?? false;
