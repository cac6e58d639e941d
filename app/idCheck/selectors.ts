/*
 * Reads the state of the ID check, whose slice may be absent: then the session counts as not
 * passed and the status is null.
 */
import type { RootState } from '../state/types';
import type { IdentityCheckStatus } from './types';

interface IdCheckSlice {
  idCheck?: {
    hasPassedIdCheckInCurrentSession: boolean;
    identityCheckStatus: IdentityCheckStatus | null;
  };
}

export const getHasPassedIdCheckInCurrentSession = (state: RootState & IdCheckSlice): boolean =>
  state.idCheck?.hasPassedIdCheckInCurrentSession ?? false;

export const getIdStatusType = (state: RootState & IdCheckSlice) =>
  state.idCheck?.identityCheckStatus ?? null;

/**
 * Only the full status counts: PARTIAL_VERIFIED gives false, as does null.
 */
export const getIsIdVerified = (state: RootState) => getIdStatusType(state) === 'VERIFIED';
export const getIsIdNotRequired = (state: RootState) => getIdStatusType(state) === 'NOT_REQUIRED';
