import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../../errors';
import { checkSentCode } from '../../state/account/sentCodes';
import { findByEmail, findByMobile, type Consumer } from '../../state/consumers';
import {
  closeSession,
  consumerOf,
  consumerOfCredential,
  createDeviceCredential,
  dropDeviceCredentials,
  openSession,
} from '../../state/sessions';

/** Anybody may look an account up: its number shows only the end. */
const hideNumber = (mobile: string) => mobile.replace(/\d(?=\d{5})/g, '*');

const lookupAnswer = (consumer: Consumer | undefined) => {
  if (!consumer) return { exists: false };
  const { email, mobile, region, countryCode } = consumer;
  return { exists: true, email, mobile: hideNumber(mobile), region, countryCode };
};

export const refuseByBehaviour = (consumer: Consumer) => {
  switch (consumer.behaviour) {
    case 'two-factor':
      throw new ApiError(412, 'login_2fa_required');
    case 'two-factor-no-email':
      throw new ApiError(412, 'login_2fa_required_no_email');
    case 'declined':
      throw new ApiError(403, 'authentication_declined');
    case 'reset-required':
      throw new ApiError(412, 'force_password_reset_required');
    case 'locked':
      throw new ApiError(423, 'account_locked');
    default:
  }
};

interface FromPhone {
  notificationToken?: string | null;
}

interface Credentials extends FromPhone {
  email?: string;
  mobile?: string;
  countryCode?: string;
  password: string;
}

export const login = async (server: FastifyInstance) => {
  server.post<{ Body: { email: string } }>('/v1/emails/lookup', ({ body }) => {
    if (body.email.startsWith('never-answers')) return new Promise(() => {});
    return lookupAnswer(findByEmail(body.email));
  });

  server.post<{ Body: { mobile: string; countryCode: string } }>(
    '/v1/mobiles/lookup',
    async ({ body }) => lookupAnswer(findByMobile(body.mobile, body.countryCode)),
  );

  server.post<{ Body: Credentials }>('/v2/login/basic', ({ body }) => {
    const consumer = body.email
      ? findByEmail(body.email)
      : findByMobile(body.mobile, body.countryCode);
    if (consumer?.behaviour === 'never-answers') return new Promise(() => {});
    if (!consumer || consumer.password !== body.password) {
      throw new ApiError(401, 'authentication_failure');
    }
    refuseByBehaviour(consumer);
    return openSession(consumer, body.notificationToken);
  });

  server.post<{ Body: FromPhone & { credential: string } }>(
    '/v1/login/device',
    async ({ body }) => {
      const consumer = consumerOfCredential(body.credential);
      if (consumer.behaviour === 'device-login-fails') throw new ApiError(401, 'unauthorized');
      return openSession(consumer, body.notificationToken);
    },
  );

  server.post<{ Body: { email: string } }>(
    '/v2/two-factor-authentication/send',
    async ({ body }) => {
      if (!findByEmail(body.email)) throw notFound('consumer');
      return {};
    },
  );

  server.post<{ Body: FromPhone & { email: string; code: string } }>(
    '/v2/two-factor-authentication/check',
    async ({ body }) => {
      const consumer = findByEmail(body.email);
      if (!consumer) throw notFound('consumer');
      checkSentCode(consumer.id, body.code);
      return openSession(consumer, body.notificationToken);
    },
  );

  server.post('/v1/consumers/device-credentials', async request => ({
    deviceCredential: createDeviceCredential(consumerOf(request)),
  }));

  server.delete('/v1/consumers/device-credentials', async (request, reply) => {
    dropDeviceCredentials(consumerOf(request));
    return reply.code(204).send();
  });

  server.post('/v1/logout', async (request, reply) => {
    if (consumerOf(request).behaviour === 'logout-fails') {
      throw new ApiError(500, 'internal_error');
    }
    closeSession(request);
    return reply.code(204).send();
  });

  server.get('/v1/paylater-properties/sms/status', async () => ({ smsEnabled: true }));
};
