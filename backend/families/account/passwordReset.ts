import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../../errors';
import { type Consumer, findByEmail, RIGHT_CODE } from '../../state/consumers';
import { perConsumer } from '../../state/perConsumer';

const MIN_PASSWORD_LENGTH = 8;
const MAX_WRONG_ANSWERS = 5;
const FIRST_CARD_DIGITS = '424242';
const CHALLENGES = [
  { type: 'PHONE_NUMBER' },
  { type: 'DATE_OF_BIRTH' },
  { type: 'CREDIT_CARD', hint: '4242' },
];

const wrongAnswers = new Map<string, number>();
/** One that was sent to the phone proves enough. */
const lastCodeOf = perConsumer(() => ({ sentBy: 'EMAIL' }));

interface Confirmation {
  email: string;
  code: string;
  newPassword?: string;
  password?: string;
  twoFactorChallenges?: Record<string, string>;
}

const consumerWithCode = ({ email, code }: Pick<Confirmation, 'email' | 'code'>) => {
  const consumer = findByEmail(email);
  if (!consumer) throw notFound('consumer');
  if (code !== RIGHT_CODE) throw new ApiError(422, 'password_reset_code_invalid');
  return consumer;
};

const checkAnswers = (consumer: Consumer, answers: Record<string, string> = {}) => {
  const right: Record<string, string> = {
    PHONE_NUMBER: consumer.mobile,
    DATE_OF_BIRTH: consumer.dob,
    CREDIT_CARD: FIRST_CARD_DIGITS,
  };
  if (Object.keys(right).every(type => answers[type] === right[type])) {
    wrongAnswers.delete(consumer.id);
    return;
  }
  const count = (wrongAnswers.get(consumer.id) ?? 0) + 1;
  wrongAnswers.set(consumer.id, count % MAX_WRONG_ANSWERS);
  throw new ApiError(
    422,
    count >= MAX_WRONG_ANSWERS
      ? 'password_reset_two_factor_challenges_max_attempts'
      : 'password_reset_two_factor_challenges_invalid',
  );
};

const changePassword = (body: Confirmation) => {
  const consumer = consumerWithCode(body);
  const password = body.newPassword ?? body.password ?? '';
  if (password.length < MIN_PASSWORD_LENGTH) throw new ApiError(422, 'weak_password');
  if (password === consumer.password) throw new ApiError(422, 'identical_password');
  consumer.password = password;
  // What the refused log-in has asked for.
  const isKeptOut = consumer.behaviour === 'locked' || consumer.behaviour === 'reset-required';
  if (isKeptOut) consumer.behaviour = undefined;
  return {};
};

export const passwordReset = async (server: FastifyInstance) => {
  server.post<{ Body: { email: string; sendBy: string } }>(
    '/v1/reset-password/send',
    async ({ body }) => {
      const consumer = findByEmail(body.email);
      if (!consumer) throw notFound('consumer');
      lastCodeOf(consumer).sentBy = body.sendBy;
      return {};
    },
  );

  server.post<{ Body: Confirmation }>('/v1/reset-password/enhanced-check', async ({ body }) => {
    const consumer = consumerWithCode(body);
    if (consumer.behaviour === 'declined') throw new ApiError(403, 'password_reset_declined');
    return consumer.behaviour === 'reset-challenge' && lastCodeOf(consumer).sentBy === 'EMAIL'
      ? { status: 'TWO_FACTOR_REQUIRED', challenges: CHALLENGES }
      : { status: 'SUCCESS' };
  });

  server.post<{ Body: Confirmation }>('/v1/reset-password/confirm', async ({ body }) =>
    changePassword(body),
  );

  server.post<{ Body: Confirmation }>(
    '/v1/reset-password/check-two-factor-challenges',
    async ({ body }) => {
      checkAnswers(consumerWithCode(body), body.twoFactorChallenges);
      return { status: 'SUCCESS' };
    },
  );

  server.post<{ Body: Confirmation }>(
    '/v1/reset-password/confirm-with-two-factor-challenges',
    async ({ body }) => {
      checkAnswers(consumerWithCode(body), body.twoFactorChallenges);
      return changePassword(body);
    },
  );

  server.post('/portal/force-password-reset/send-email', async () => ({}));
};
