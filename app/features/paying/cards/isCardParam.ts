import type { TokenizeParams } from './types';

/** Tells a new card from a saved one and from a wallet's payment source. */
export const isCardParam = (params?: TokenizeParams | null) => Boolean(params?.cardNumber);
