import type { FastifyInstance } from 'fastify';
import { randomUUID } from 'node:crypto';

import { ApiError, notFound } from '../../errors';
import { findByEmail, findByMobile, type Consumer } from '../../state/consumers';
import { checkSentCode } from '../../state/sentCodes';
import { consumerOf } from '../../state/sessions';

interface Workflow {
  id: string;
  consumer: Consumer;
  hasProvenItself?: boolean;
  newEmail?: string;
  newMobile?: string;
}

interface Step {
  Params: { id: string };
  Body: { code?: string | null; newEmail?: string | null; newMobile?: string | null };
}

const workflows = new Map<string, Workflow>();

const refusals = { wrong: 'invalid_code', tooMany: 'max_attempts_reached' };

const findWorkflow = (consumer: Consumer, id: string) => {
  const workflow = workflows.get(id);
  if (workflow?.consumer !== consumer) throw notFound('workflow');
  return workflow;
};

const checkCode = (workflow: Workflow, code?: string | null) =>
  checkSentCode(workflow.id, code ?? undefined, refusals);

/** The new detail is only taken from who entered the code that went to the old one. */
const provenWorkflow = (consumer: Consumer, id: string) => {
  const workflow = findWorkflow(consumer, id);
  if (!workflow.hasProvenItself) throw new ApiError(412, 'precondition_failed');
  return workflow;
};

const checkNewEmail = (email: string) => {
  if (!/^\S+@\S+\.\S+$/.test(email)) throw new ApiError(422, 'invalid_email_address');
  if (findByEmail(email)) throw new ApiError(409, 'duplicate_email');
};

const checkNewMobile = (mobile: string, { countryCode }: Consumer) => {
  if (mobile.replace(/\D/g, '').length < 8) throw new ApiError(422, 'invalid_phone_number');
  if (findByMobile(mobile, countryCode)) throw new ApiError(409, 'existing_phone_number');
};

/** Changing the e-mail or mobile number, proven by codes to the old and the new one. */
export const contactChanges = async (server: FastifyInstance) => {
  for (const [change, proof] of [
    ['change-email', 'verify-sms'],
    ['change-mobile', 'verify-email'],
  ]) {
    server.post(`/v1/consumers/${change}/start`, async request => {
      const workflow: Workflow = { id: randomUUID(), consumer: consumerOf(request) };
      workflows.set(workflow.id, workflow);
      return { id: workflow.id };
    });
    server.post<Step>(`/v1/consumers/${change}/:id/${proof}`, async request => {
      const workflow = findWorkflow(consumerOf(request), request.params.id);
      checkCode(workflow, request.body.code);
      workflow.hasProvenItself = true;
      return {};
    });
    server.post<Step>(`/v1/consumers/${change}/:id/${proof}-resend`, async request => {
      findWorkflow(consumerOf(request), request.params.id);
      return {};
    });
  }

  server.post<Step>('/v1/consumers/change-email/:id/new-email', async request => {
    const workflow = provenWorkflow(consumerOf(request), request.params.id);
    workflow.newEmail = request.body.newEmail?.trim().toLowerCase() ?? '';
    checkNewEmail(workflow.newEmail);
    return {};
  });
  server.post<Step>('/v1/consumers/change-email/:id/verify-new-email', async request => {
    const consumer = consumerOf(request);
    const workflow = provenWorkflow(consumer, request.params.id);
    checkCode(workflow, request.body.code);
    if (workflow.newEmail) consumer.email = workflow.newEmail;
    return {};
  });

  server.post<Step>('/v1/consumers/change-mobile/:id/new-mobile', async request => {
    const consumer = consumerOf(request);
    const workflow = provenWorkflow(consumer, request.params.id);
    workflow.newMobile = request.body.newMobile ?? '';
    checkNewMobile(workflow.newMobile, consumer);
    return {};
  });
  server.post<Step>('/v1/consumers/change-mobile/:id/verify-new-mobile', async request => {
    const consumer = consumerOf(request);
    const workflow = provenWorkflow(consumer, request.params.id);
    checkCode(workflow, request.body.code);
    if (workflow.newMobile) consumer.mobile = workflow.newMobile;
    return {};
  });
};
