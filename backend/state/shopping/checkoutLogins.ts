import type { FastifyRequest } from 'fastify';
import { randomUUID } from 'node:crypto';

import { type Consumer, findById } from '../consumers';

const TOKEN_LIFE = 3600;

const logins = new Map<string, { consumerId: string; expiresAt: number }>();

/** Its token opens the checkout's pages and nothing else. */
export const openCheckoutLogin = ({ id }: Consumer) => {
  const checkoutLoginToken = randomUUID();
  logins.set(checkoutLoginToken, { consumerId: id, expiresAt: Date.now() + TOKEN_LIFE * 1000 });
  return { checkoutLoginToken, expiresInSeconds: TOKEN_LIFE };
};

const cookieTokenOf = ({ headers }: FastifyRequest) =>
  /(?:^|;\s*)pl_colt=([^;]*)/.exec(headers.cookie ?? '')?.[1];

/** Who is at the checkout: by the token that the app posted into its frame, else by a phone's cookie. */
export const consumerAtCheckout = (request: FastifyRequest, token?: string) => {
  const login = logins.get(token || (cookieTokenOf(request) ?? ''));
  return login && login.expiresAt > Date.now() ? findById(login.consumerId) : undefined;
};
