import type { FastifyInstance } from 'fastify';

import { hostOf } from '../../links';
import { linksFor } from '../../phonePage/links';
import { marketingMessagesFor } from '../../phonePage/marketingMessages';
import { messagesFor } from '../../phonePage/messages';
import { type Consumer, RIGHT_CODE, seededIn } from '../../state/consumers';

/** What sets somebody apart from the country's other consumers. */
const describe = ({ serviceCard, cashback, loyalty, membership, behaviour }: Consumer) => {
  const standing = { 'service card': serviceCard, cashback, rewards: loyalty, membership };
  const marks = Object.entries(standing).flatMap(([name, mark]) =>
    mark ? `${name}: ${mark}` : [],
  );
  return (marks.join(', ') || behaviour)?.replaceAll('-', ' ');
};

/** What the page around the phone offers for a country: who can log in, and links and messages for each. */
export const phonePage = async (server: FastifyInstance) => {
  server.get<{ Params: { country: string } }>('/phone-page/:country', async request =>
    seededIn(request.params.country).map(consumer => ({
      email: consumer.email,
      password: consumer.password,
      code: RIGHT_CODE,
      description: describe(consumer),
      links: linksFor(consumer),
      messages: { ...messagesFor(consumer), ...marketingMessagesFor(consumer, hostOf(request)) },
    })),
  );
};
