import { isRefusal } from '#/core/errors/isRefusal';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { shieldHelper } from '#/core/requests/shieldHelper';
import { BiometricsCredentialsInvalid, createBiometricsError } from '../errors';
import type { BiometricsAPI } from './types';

/** Gives the back-end time to settle the log-in before the next one with the same credential. */
const SETTLING_TIME = 1000;

export const validateCredentials: BiometricsAPI['validateCredentials'] = async (
  credentials,
  region,
  notificationToken,
) => {
  if (!credentials?.refreshToken) throw createBiometricsError('BIOMETRICS_8');
  try {
    const headers = await shieldHelper.getHeaders();
    const token = await apiEndpoints.doDeviceLoginRequest(
      credentials.refreshToken,
      notificationToken,
      headers,
      region,
    );
    if (!token?.accessToken) throw createBiometricsError('BIOMETRICS_9');
    const consumer = await apiEndpoints.doFetchConsumerRequest(token.accessToken, region)();
    if (consumer.email !== credentials.email) throw createBiometricsError('BIOMETRICS_10');
    await new Promise(resolve => setTimeout(resolve, SETTLING_TIME));
  } catch (error) {
    // Without an answer nothing is known of the credential, which may well log in the next time.
    const isRefused = isRefusal(error) || error instanceof BiometricsCredentialsInvalid;
    throw createBiometricsError(isRefused ? 'BIOMETRICS_11' : 'BIOMETRICS_6', error);
  }
};
