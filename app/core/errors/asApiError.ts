import type { LegacyApiError } from '#/core/requests/types';

/** Reads any failure as that of a request: what it doesn't have is absent. */
export const asApiError = (failure: unknown): LegacyApiError => Object(failure);
