import { runInThisContext } from 'node:vm';

import { setSettings } from '#/core/config/settings';
import type { Region } from '#/core/constants/regions';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import {
  setAuthToken,
  setConsumerId,
  setCountryCode,
  setCurrentLocale,
  setRegion,
} from '#/core/requests/context';
import { developmentSettings } from '#/web/appSettings';
import { buildServer } from './server';
import { findByEmail, SEED_PASSWORD } from './state/consumers';

/** Runs the back-end for one test file and points the app's requests to it. Gives its address. */
export const runBackEnd = () => {
  const server = buildServer();
  const backEnd = { address: '' };
  beforeAll(async () => {
    // Tests see the phone's fetch, which has no native half here.
    globalThis.fetch = runInThisContext('fetch') as typeof fetch;
    backEnd.address = await server.listen({ port: 0, host: '127.0.0.1' });
    setSettings(
      developmentSettings({ brand: 'Lumora', region: 'NORTH_AMERICA' }, `${backEnd.address}/`),
    );
  });
  afterAll(() => server.close());
  return backEnd;
};

export interface Session {
  id: string;
  accessToken: string;
  countryCode: string;
  region: Region;
}

/** Logs in as the app does, request context included. */
export const logIn = async (email: string): Promise<Session> => {
  const { id, countryCode, region } = findByEmail(email)!;
  const answer = await apiEndpoints.doLoginRequest(email, SEED_PASSWORD, null, region);
  const { accessToken, expiresInSeconds } = answer as {
    accessToken: string;
    expiresInSeconds: number;
  };
  setAuthToken({
    accessToken,
    expiresInSeconds,
    expiryDate: new Date(Date.now() + expiresInSeconds * 1000),
  });
  setConsumerId(id);
  setRegion(region);
  setCountryCode(countryCode as Parameters<typeof setCountryCode>[0]);
  setCurrentLocale(`en-${countryCode}`);
  return { id, accessToken, countryCode, region };
};
