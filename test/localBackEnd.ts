import type { InjectOptions } from 'fastify';

import { resetTeams } from '#/backend/groupChallenges/teams';
import { buildServer } from '#/backend/server';
import { resetConsumers } from '#/backend/state/consumers';
import { resetSessions } from '#/backend/state/sessions';
import { type Call, reply } from './fakeBackEnd';

let server: ReturnType<typeof buildServer> | undefined;

const toPayload = async ({ body, headers }: Call) => {
  if (!(body instanceof FormData)) {
    return { headers: Object.fromEntries(headers), payload: JSON.stringify(body) };
  }
  const form = new Response(body);
  return {
    headers: Object.fromEntries([...headers, ...form.headers]),
    payload: Buffer.from(await form.arrayBuffer()),
  };
};

/** The local back-end as it is seeded, in this process and without a port. */
export const startLocalBackEnd = async () => {
  const local = (server ??= buildServer());
  await local.ready();
  resetConsumers();
  resetSessions();
  resetTeams();
  let unanswered = 0;

  const answer = async (call: Call) => {
    unanswered += 1;
    try {
      const method = call.method as InjectOptions['method'];
      const response = await local.inject({ method, url: call.url, ...(await toPayload(call)) });
      return reply(response.statusCode, response.body);
    } finally {
      unanswered -= 1;
    }
  };

  return { answer, isBusy: () => unanswered > 0 };
};
