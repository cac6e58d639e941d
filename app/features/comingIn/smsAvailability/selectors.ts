import type { RootState } from '#/core/state/types';

/** Whether the back-end can send text messages now. */
export const getSMSStatus = (state: RootState) => state.paylaterProperties.smsEnabled;
