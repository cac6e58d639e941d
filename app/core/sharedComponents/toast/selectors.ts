import type { RootState } from '#/core/state/types';

export const getToasts = (state: RootState) => state.toast.messages;
export const getIsTabShown = (state: RootState) => state.toast.tabShown;
