import type { RootState } from '../shell/types';

interface TindlePaySlice {
  tindlePay?: { tindlePayAvailability: boolean };
}

export const isTindlePayAvailable = (state: RootState & TindlePaySlice): boolean =>
  state.tindlePay?.tindlePayAvailability ?? false;
