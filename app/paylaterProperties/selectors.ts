import type { RootState } from '../shell/types';

export const getSMSStatus = (state: RootState) => state.paylaterProperties.smsEnabled;
