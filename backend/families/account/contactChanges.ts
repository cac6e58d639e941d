import type { FastifyInstance, FastifyRequest } from 'fastify';
import { randomUUID } from 'node:crypto';

import { ApiError, notFound } from '../../errors';
import { checkSentCode } from '../../state/account/sentCodes';
import { findByEmail, findByMobile, type Consumer } from '../../state/consumers';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';

interface Workflow {
  id: string;
  resends: number;
  hasProvenItself?: boolean;
  /** The new address or number, once it has been accepted. */
  detail?: string;
}

interface Step {
  Params: { id: string };
  Body: { code?: string | null; newEmail?: string | null; newMobile?: string | null };
}

const MAX_RESENDS = 3;
const UNREACHABLE_MOBILE = /0000$/;

const refusals = { wrong: 'invalid_code', tooMany: 'max_attempts_reached' };

/** A new start takes the place of the last. */
const workflowsOf = perConsumer((): Partial<Record<'email' | 'mobile', Workflow>> => ({}));

const acceptEmail = ({ newEmail }: Step['Body'], { region }: Consumer) => {
  const email = newEmail?.trim().toLowerCase() ?? '';
  if (!/^\S+@\S+\.\S+$/.test(email)) throw new ApiError(422, 'invalid_email_address');
  const owner = findByEmail(email);
  if (!owner) return email;
  const isNear = owner.region === region;
  throw new ApiError(409, isNear ? 'duplicate_email' : 'email_exists_in_another_region');
};

const acceptMobile = ({ newMobile }: Step['Body'], { countryCode }: Consumer) => {
  const mobile = newMobile ?? '';
  if (!/^\d{8,11}$/.test(mobile)) throw new ApiError(422, 'invalid_phone_number');
  if (findByMobile(mobile, countryCode)) throw new ApiError(409, 'existing_phone_number');
  if (UNREACHABLE_MOBILE.test(mobile)) throw new ApiError(422, 'failed_to_send_code');
  return mobile;
};

const CHANGES = [
  { field: 'email', proof: 'verify-sms', accept: acceptEmail },
  { field: 'mobile', proof: 'verify-email', accept: acceptMobile },
] as const;

/** Changing the e-mail or mobile number, proven by a code to the other one and a code to the new one. */
export const contactChanges = async (server: FastifyInstance) => {
  for (const { field, proof, accept } of CHANGES) {
    const url = `/v1/consumers/change-${field}`;
    const find = (request: FastifyRequest<Step>) => {
      const consumer = consumerOf(request);
      const workflow = workflowsOf(consumer)[field];
      if (workflow?.id !== request.params.id) throw notFound('workflow');
      return { consumer, workflow };
    };

    server.post(`${url}/start`, async request => {
      const consumer = consumerOf(request);
      if (field === 'email' && consumer.behaviour === 'mobile-unverified') {
        throw new ApiError(412, 'verified_mobile_missing');
      }
      const id = randomUUID();
      workflowsOf(consumer)[field] = { id, resends: 0 };
      return { id };
    });
    server.post<Step>(`${url}/:id/${proof}`, async request => {
      const { workflow } = find(request);
      checkSentCode(workflow.id, request.body.code ?? undefined, refusals);
      workflow.hasProvenItself = true;
      return {};
    });
    server.post<Step>(`${url}/:id/${proof}-resend`, async request => {
      const { workflow } = find(request);
      workflow.resends += 1;
      if (workflow.resends > MAX_RESENDS) throw new ApiError(422, refusals.tooMany);
      return {};
    });
    server.post<Step>(`${url}/:id/new-${field}`, async request => {
      const { consumer, workflow } = find(request);
      if (!workflow.hasProvenItself) throw new ApiError(412, 'precondition_failed');
      workflow.detail = accept(request.body, consumer);
      return {};
    });
    server.post<Step>(`${url}/:id/verify-new-${field}`, async request => {
      const { consumer, workflow } = find(request);
      if (!workflow.detail) throw new ApiError(412, 'precondition_failed');
      checkSentCode(workflow.id, request.body.code ?? undefined, refusals);
      consumer[field] = workflow.detail;
      if (field === 'mobile' && consumer.behaviour === 'mobile-unverified') {
        consumer.behaviour = undefined;
      }
      workflowsOf(consumer)[field] = undefined;
      return {};
    });
  }
};
