import type { FastifyInstance } from 'fastify';

import { sendPage } from '../../pages';
import { findTrace } from '../../state/paying/traces';

/** On one of the hosts that the app's settings name. Nothing serves it: the app stops at its address. */
const RETURN_PAGE = 'https://3ds-test.lumora.example/return';

const LEAVING_PAGE = `<!doctype html><title>Returning</title><script>location.replace('${RETURN_PAGE}')</script>`;

/** The bank that issued a card: its 3-D Secure challenge. */
export const challengePage = async (server: FastifyInstance) => {
  server.get<{ Params: { id: string } }>('/card-bank/challenge/:id', async ({ params }, reply) => {
    const { id, card } = findTrace(params.id);
    const text = `Your bank wants to be sure that you are the one using card •••• ${card?.truncatedNumber}.`;
    return sendPage(reply, 'Is it you?', text, [
      { text: 'Yes, it is me', url: `/card-bank/challenge/${id}/passed` },
      { text: 'No, stop this', url: `/card-bank/challenge/${id}/failed` },
    ]);
  });

  server.get<{ Params: { id: string; answer: string } }>(
    '/card-bank/challenge/:id/:answer',
    async ({ params }, reply) => {
      const { card } = findTrace(params.id);
      if (card?.challenge === 'open')
        card.challenge = params.answer === 'passed' ? 'passed' : 'failed';
      return reply.type('text/html; charset=utf-8').send(LEAVING_PAGE);
    },
  );
};
