import type { LegacyApiError } from '../types';
import { KnownError } from './errors';

/** Lets a client's call fail as the requests of the endpoint catalogue do. */
export const withLegacyErrors = async <Result>(request: Promise<Result>): Promise<Result> => {
  try {
    return await request;
  } catch (error) {
    if (!(error instanceof KnownError)) throw error;
    const legacyError: LegacyApiError = {
      error: error.scenario.response?.status,
      json: error.data as LegacyApiError['json'],
    };
    throw legacyError;
  }
};
