import type { RootState } from '../state/types';

export const getPromoVerify = (state: RootState) => state.promoVerify;
