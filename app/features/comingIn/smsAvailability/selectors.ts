import type { RootState } from '#/core/state/types';

export const getSMSStatus = (state: RootState) => state.paylaterProperties.smsEnabled;
