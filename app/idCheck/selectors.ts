import type { RootState } from '../state/types';

interface IdCheckSlice {
  idCheck?: { hasPassedIdCheckInCurrentSession: boolean };
}

export const getHasPassedIdCheckInCurrentSession = (state: RootState & IdCheckSlice): boolean =>
  state.idCheck?.hasPassedIdCheckInCurrentSession ?? false;
