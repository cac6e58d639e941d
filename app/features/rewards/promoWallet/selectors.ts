import type { RootState } from '#/core/state/types';

export const getPromoVerify = (state: RootState) => state.promoVerify;
