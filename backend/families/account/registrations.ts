/*
 * Signs up a consumer in two calls. The first checks the details and parks them in `pending` under
 * a random id; the second takes that id with the code, removes the parked entry and turns it into
 * a consumer with an open session. A resend between the two only counts against the same entry.
 * Parked sign-ups live in this process's memory, so a restart drops them and their ids answer 404.
 */
import type { FastifyInstance } from 'fastify';
import { randomUUID } from 'node:crypto';

import { ApiError } from '../../errors';
import { checkSentCode } from '../../state/account/sentCodes';
import { addConsumer, findByEmail, findByMobile, isInRegion } from '../../state/consumers';
import { openSession } from '../../state/sessions';

const MIN_PASSWORD_LENGTH = 8;
const MAX_RESENDS = 3;

/** An e-mail such as "too_many_requests@mail.test" is turned away with that error. */
const REFUSALS: Record<string, number> = {
  invalid_email_address: 412,
  invalid_phone_number: 412,
  failed_to_send_sms_verification_code: 412,
  declined_due_to_country_origin: 422,
  invalid_new_password: 422,
  invalid_object: 422,
  too_many_requests: 429,
};

interface SignUp {
  email: string;
  password: string;
  mobile: string;
  countryCode: string;
  preferredLocale?: string;
  notificationToken?: string | null;
}

const pending = new Map<string, SignUp & { resends: number }>();

/**
 * The first check that fails decides the error, so the order matters: a mobile that is already
 * held is reported before a weak password. The region only chooses between 409 and 412 for an
 * e-mail that is already held.
 */
const checkSignUp = ({ email, password, mobile, countryCode }: SignUp) => {
  const [wish] = email.split('@');
  if (REFUSALS[wish]) throw new ApiError(REFUSALS[wish], wish);
  const holder = findByEmail(email);
  if (holder && isInRegion(holder, countryCode)) throw new ApiError(409, 'conflict');
  if (holder) throw new ApiError(412, 'email_exists_in_another_region');
  if (findByMobile(mobile, countryCode)) throw new ApiError(412, 'existing_phone_number');
  if (password.length < MIN_PASSWORD_LENGTH) throw new ApiError(422, 'weak_password');
};

const findSignUp = (id: string) => {
  const signUp = pending.get(id);
  if (!signUp) throw new ApiError(404, 'registration_not_found');
  return signUp;
};

export const registrations = async (server: FastifyInstance) => {
  server.post<{ Body: SignUp }>('/v1/registrations', async ({ body }, reply) => {
    checkSignUp(body);
    const id = randomUUID();
    pending.set(id, { ...body, resends: 0 });
    return reply.code(201).send({ id, countryCode: body.countryCode });
  });

  server.post<{ Params: { id: string }; Body: { code: string } }>(
    '/v1/registrations/:id/verify',
    async ({ params, body }) => {
      const signUp = findSignUp(params.id);
      // The return value is not used, so only a throw stops the sign-up here. The entry would then
      // still be in `pending`, and the same id could be tried again.
      checkSentCode(params.id, body.code);
      // Removed before the second check, so a sign-up that loses out there is gone as well and its
      // id answers 404 from then on.
      pending.delete(params.id);
      // Another sign-up with these details may have been quicker.
      checkSignUp(signUp);
      const { email, password, mobile, countryCode, preferredLocale } = signUp;
      return openSession(
        addConsumer({
          email: email.trim().toLowerCase(),
          password,
          mobile,
          countryCode,
          preferredLocale: preferredLocale ?? `en-${countryCode}`,
          givenNames: '',
          surname: '',
          profileConfirmed: false,
        }),
        signUp.notificationToken,
      );
    },
  );

  server.post<{ Params: { id: string } }>(
    '/v1/registrations/:id/mobile-resend',
    async ({ params }, reply) => {
      const signUp = findSignUp(params.id);
      signUp.resends += 1;
      // The count goes up before it is compared: resends 1, 2 and 3 get a 204 and the fourth a
      // 412. The entry stays, so the sign-up can still be verified after that.
      if (signUp.resends > MAX_RESENDS) {
        throw new ApiError(412, 'sms_verification_code_generation_not_allowed');
      }
      return reply.code(204).send();
    },
  );
};
