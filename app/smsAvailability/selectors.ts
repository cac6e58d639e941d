/*
 * Reads the SMS answer, which lives in the paylaterProperties slice as smsEnabled.
 */
import type { RootState } from '../state/types';

export const getSMSStatus = (state: RootState) => state.paylaterProperties.smsEnabled;
