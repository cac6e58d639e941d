/*
 * Resets a forgotten password in steps: ask for a code, check it, answer a further question where
 * one is put, and set the new password. The steps that take an email and a code look both up
 * afresh through consumerWithCode, and the password is the one thing they change. Both confirm
 * routes end in changePassword, so the same password rules hold for them.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../errors';
import { findByEmail, RIGHT_CODE } from '../state/consumers';

const MIN_PASSWORD_LENGTH = 8;
const CHALLENGES = [{ type: 'DATE_OF_BIRTH' }, { type: 'CREDIT_CARD', hint: '4242' }];

/**
 * One body type for four routes. Email and code are needed in each of them; the rest depends on
 * the step.
 */
interface Confirmation {
  email: string;
  code: string;
  newPassword?: string;
  password?: string;
  twoFactorChallenges?: Record<string, string>;
}

/**
 * An unknown email gives a 404 before the code is looked at. The right code is one constant, the
 * same for all consumers.
 */
const consumerWithCode = ({ email, code }: Pick<Confirmation, 'email' | 'code'>) => {
  const consumer = findByEmail(email);
  if (!consumer) throw notFound('consumer');
  if (code !== RIGHT_CODE) throw new ApiError(422, 'password_reset_code_invalid');
  return consumer;
};

const changePassword = (body: Confirmation) => {
  const consumer = consumerWithCode(body);
  // The new password may come under either name, and newPassword wins if both are sent. With
  // neither, the empty text fails the length check below: seven characters are too few, eight will
  // do.
  const password = body.newPassword ?? body.password ?? '';
  if (password.length < MIN_PASSWORD_LENGTH) throw new ApiError(422, 'weak_password');
  if (password === consumer.password) throw new ApiError(422, 'identical_password');
  consumer.password = password;
  return {};
};

export const passwordReset = async (server: FastifyInstance) => {
  server.post<{ Body: { email: string } }>('/v1/reset-password/send', async ({ body }) => {
    if (!findByEmail(body.email)) throw notFound('consumer');
    return {};
  });

  server.post<{ Body: Confirmation }>('/v1/reset-password/enhanced-check', async ({ body }) => {
    const consumer = consumerWithCode(body);
    // The code was right in both cases; it is the consumer's seeded behaviour that asks for the
    // second step.
    return consumer.behaviour === 'reset-challenge'
      ? { status: 'TWO_FACTOR_REQUIRED', challenges: CHALLENGES }
      : { status: 'SUCCESS' };
  });

  server.post<{ Body: Confirmation }>('/v1/reset-password/confirm', async ({ body }) =>
    changePassword(body),
  );

  server.post<{ Body: Confirmation }>(
    '/v1/reset-password/check-two-factor-challenges',
    async ({ body }) => {
      const consumer = consumerWithCode(body);
      // A body without challenges leaves dob undefined, which doesn't match a date on file and so
      // ends in the 422.
      const { DATE_OF_BIRTH: dob } = body.twoFactorChallenges ?? {};
      if (dob !== consumer.dob)
        throw new ApiError(422, 'password_reset_two_factor_challenges_invalid');
      return { status: 'SUCCESS' };
    },
  );

  server.post<{ Body: Confirmation }>(
    '/v1/reset-password/confirm-with-two-factor-challenges',
    async ({ body }) => changePassword(body),
  );

  // Answers with an empty object whatever is sent, and changes nothing.
  server.post('/portal/force-password-reset/send-email', async () => ({}));
};
