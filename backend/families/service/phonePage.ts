import type { FastifyInstance } from 'fastify';

import { hostOf } from '../../links';
import { linksFor } from '../../phonePage/links';
import { marketingMessagesFor } from '../../phonePage/marketingMessages';
import { messagesFor } from '../../phonePage/messages';
import { RIGHT_CODE, seededIn } from '../../state/consumers';

/** What the page around the phone offers for a country: who can log in, and links and messages for each. */
export const phonePage = async (server: FastifyInstance) => {
  server.get<{ Params: { country: string } }>('/phone-page/:country', async request =>
    seededIn(request.params.country).map(consumer => ({
      email: consumer.email,
      password: consumer.password,
      code: RIGHT_CODE,
      behaviour: consumer.behaviour,
      links: linksFor(consumer),
      messages: { ...messagesFor(consumer), ...marketingMessagesFor(consumer, hostOf(request)) },
    })),
  );
};
