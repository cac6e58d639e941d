import type { FastifyInstance } from 'fastify';

import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';

type Subscription = 'SUBSCRIBED' | 'UNSUBSCRIBED' | 'UNDECIDED';

interface Preferences {
  email: Subscription;
  pushNotification: Subscription;
  personalizedAds: Subscription;
  inbox: boolean;
  analyticsAllowed: boolean;
  strictlyNecessaryAllowed: boolean;
  tags: Map<string, string>;
}

const preferencesOf = perConsumer((): Preferences => ({
  email: 'SUBSCRIBED',
  pushNotification: 'SUBSCRIBED',
  personalizedAds: 'UNDECIDED',
  inbox: true,
  analyticsAllowed: false,
  strictlyNecessaryAllowed: true,
  tags: new Map(),
}));

/** Requests say "SUBSCRIBE", answers "SUBSCRIBED". */
const subscriptionOf = (wish: string): Subscription =>
  wish === 'SUBSCRIBE' ? 'SUBSCRIBED' : 'UNSUBSCRIBED';

export const preferences = async (server: FastifyInstance) => {
  const marketing = '/v1/consumers/subscriptions/marketing';

  server.get(marketing, async request => {
    const { email, pushNotification } = preferencesOf(consumerOf(request));
    return { status: email, email, pushNotification };
  });
  server.post<{ Body: { email?: string; pushNotification?: string } }>(marketing, async request => {
    const held = preferencesOf(consumerOf(request));
    const { email, pushNotification } = request.body;
    if (email) held.email = subscriptionOf(email);
    if (pushNotification) held.pushNotification = subscriptionOf(pushNotification);
    return {};
  });
  for (const [method, email] of [
    ['PUT', 'SUBSCRIBED'],
    ['DELETE', 'UNSUBSCRIBED'],
  ] as const) {
    server.route({
      method,
      url: marketing,
      handler: async (request, reply) => {
        preferencesOf(consumerOf(request)).email = email;
        return reply.code(204).send();
      },
    });
  }

  server.get('/v1/consumers/data-analytics', async request => {
    const { analyticsAllowed, strictlyNecessaryAllowed } = preferencesOf(consumerOf(request));
    return { analyticsAllowed, strictlyNecessaryAllowed };
  });
  server.post<{ Body: { analyticsAllowed: boolean; strictlyNecessaryAllowed: boolean } }>(
    '/v1/consumers/data-analytics',
    async (request, reply) => {
      const { analyticsAllowed, strictlyNecessaryAllowed } = request.body;
      const held = preferencesOf(consumerOf(request));
      Object.assign(held, { analyticsAllowed, strictlyNecessaryAllowed });
      return reply.code(204).send();
    },
  );

  server.get('/v1/consumers/tags', async request =>
    [...preferencesOf(consumerOf(request)).tags].map(([key, value]) => ({ key, value })),
  );
  server.route<{ Body: { name: string; data: string } }>({
    method: ['POST', 'PUT'],
    url: '/v1/consumers/tags',
    handler: async (request, reply) => {
      preferencesOf(consumerOf(request)).tags.set(request.body.name, request.body.data);
      return reply.code(204).send();
    },
  });
};

/** The switches that the mobile API proxy keeps. */
export const proxyPreferences = async (server: FastifyInstance) => {
  server.get('/v1/inbox/preference', async request => ({
    optIn: preferencesOf(consumerOf(request)).inbox,
  }));
  server.put<{ Body: { optIn: boolean } }>('/v1/inbox/preference', async request => {
    const held = preferencesOf(consumerOf(request));
    held.inbox = request.body.optIn;
    return { optIn: held.inbox };
  });

  server.get('/ads/v1/consumers/subscriptions', async request => ({
    personalizedAds: preferencesOf(consumerOf(request)).personalizedAds,
  }));
  server.post<{ Body: { personalizedAds: string } }>(
    '/ads/v1/consumers/subscriptions',
    async request => {
      const held = preferencesOf(consumerOf(request));
      held.personalizedAds = subscriptionOf(request.body.personalizedAds);
      return { personalizedAds: held.personalizedAds };
    },
  );
};
