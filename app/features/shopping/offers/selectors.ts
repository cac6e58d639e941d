/*
 * Looks only at own keys, so an id like 'constructor' gives undefined, not an inherited function.
 */
import type { RootState } from '#/core/state/types';
import type { StoreOfferRecord } from './shapeOfferResponse';

export const getOfferById = (state: RootState, offerId: string): StoreOfferRecord | undefined =>
  Object.hasOwn(state.offers.items, offerId) ? state.offers.items[offerId] : undefined;
