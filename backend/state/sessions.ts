import type { FastifyRequest } from 'fastify';
import { randomUUID } from 'node:crypto';

import { unauthorized } from '../errors';
import { findById, type Consumer } from './consumers';
import { assignPhone } from './push';

const TOKEN_LIFE = 1800;
/** Long enough for one screen; the app then renews the token by itself. */
const SHORT_TOKEN_LIFE = 35;

const accessTokens = new Map<
  string,
  { consumerId: string; expiresAt: number; pushToken?: string | null }
>();
const deviceCredentials = new Map<string, string>();

export const resetSessions = () => {
  accessTokens.clear();
  deviceCredentials.clear();
};

/** With the phone's push token, the consumer's messages go there from now on. */
export const openSession = (consumer: Consumer, pushToken?: string | null) => {
  if (pushToken) assignPhone(pushToken, consumer);
  const accessToken = randomUUID();
  const expiresInSeconds = consumer.behaviour === 'short-token' ? SHORT_TOKEN_LIFE : TOKEN_LIFE;
  accessTokens.set(accessToken, {
    consumerId: consumer.id,
    expiresAt: Date.now() + expiresInSeconds * 1000,
    pushToken,
  });
  return { accessToken, expiresInSeconds };
};

const bearerOf = (request: FastifyRequest) =>
  request.headers.authorization?.replace(/^Bearer /, '') ?? '';

export const closeSession = (request: FastifyRequest) => {
  const pushToken = accessTokens.get(bearerOf(request))?.pushToken;
  if (pushToken) assignPhone(pushToken);
  accessTokens.delete(bearerOf(request));
};

/** The consumer who sends the request; anybody else is turned away. */
export const consumerOf = (request: FastifyRequest): Consumer => {
  const session = accessTokens.get(bearerOf(request));
  const consumer = session && session.expiresAt > Date.now() && findById(session.consumerId);
  if (!consumer) throw unauthorized();
  return consumer;
};

export const createDeviceCredential = (consumer: Consumer) => {
  const deviceCredential = randomUUID();
  deviceCredentials.set(deviceCredential, consumer.id);
  return deviceCredential;
};

export const consumerOfCredential = (credential: string) => {
  const consumer = findById(deviceCredentials.get(credential) ?? '');
  if (!consumer) throw unauthorized();
  return consumer;
};

export const dropDeviceCredentials = (consumer: Consumer) => {
  for (const [credential, id] of deviceCredentials) {
    if (id === consumer.id) deviceCredentials.delete(credential);
  }
};
