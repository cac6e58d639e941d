/*
 * Answers for the consumer's own record and for the choices kept beside it: marketing, analytics
 * and free tags. The record is built from the consumer on each request, while the choices are held
 * in `preferences`, made with defaults on first use and then changed in place. They are in memory
 * only and start afresh with the process.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError } from '../errors';
import type { Consumer } from '../state/consumers';
import { consumerOf } from '../state/sessions';

interface Preferences {
  marketing: boolean;
  analyticsAllowed: boolean;
  strictlyNecessaryAllowed: boolean;
  tags: Map<string, string>;
}

/**
 * Keyed by the consumer object itself, not by its id, so `consumerOf` has to return the same
 * object for the choices to be found again. An entry can be freed together with its consumer.
 */
const preferences = new WeakMap<Consumer, Preferences>();

/**
 * Reading is enough to create the entry. Until the consumer chooses, marketing is on and analytics
 * is off.
 */
const preferencesOf = (consumer: Consumer) => {
  let held = preferences.get(consumer);
  if (!held) {
    held = {
      marketing: true,
      analyticsAllowed: false,
      strictlyNecessaryAllowed: true,
      tags: new Map(),
    };
    preferences.set(consumer, held);
  }
  return held;
};

/**
 * The profile is null until it has been confirmed, even if names are already stored. The address
 * lines and the account states are the same for each consumer.
 */
const record = (consumer: Consumer) => ({
  id: consumer.id,
  email: consumer.email,
  mobileNumber: consumer.mobile,
  profileConfirmed: consumer.profileConfirmed,
  profile: consumer.profileConfirmed
    ? {
        name: { givenNames: consumer.givenNames, surname: consumer.surname },
        dob: consumer.dob,
        address: {
          line1: '12 Harbour Street',
          suburb: 'Northport',
          postcode: '2000',
          countryCode: consumer.countryCode,
        },
      }
    : null,
  countryCode: consumer.countryCode,
  preferredPaymentMethod: 'CREDIT_CARD',
  posCardEligible: true,
  posBarcodeEligible: true,
  accountStatus: 'REGISTERED',
  orderHistoryPresent: true,
  frozenStatus: { accountFrozen: false, selfExclusion: false, selfExclusionReason: null },
  qantasFrequentFlyer: null,
});

export const consumers = async (server: FastifyInstance) => {
  server.get('/v1/consumers', async request => {
    const consumer = consumerOf(request);
    // A consumer with this behaviour gets a 500 from this route alone; the other routes here still
    // answer.
    if (consumer.behaviour === 'record-fails') throw new ApiError(500, 'internal_error');
    return record(consumer);
  });

  server.get('/v1/consumers/subscriptions/marketing', async request => {
    // One stored choice stands for all three answers, so e-mail and push can't differ.
    const { marketing } = preferencesOf(consumerOf(request));
    return { subscribed: marketing, email: marketing, pushNotification: marketing };
  });
  // Subscribing and unsubscribing differ only in the method and the value stored. `as const` keeps
  // each pair a tuple, so that `method` and `marketing` have their own types instead of a mix of
  // both.
  for (const [method, marketing] of [
    ['PUT', true],
    ['DELETE', false],
  ] as const) {
    server.route({
      method,
      url: '/v1/consumers/subscriptions/marketing',
      handler: async (request, reply) => {
        preferencesOf(consumerOf(request)).marketing = marketing;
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
      // Merges the body into the held choices, so a field that is left out keeps its earlier
      // value.
      Object.assign(preferencesOf(consumerOf(request)), request.body);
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
      // A name that is already there gets the new value, so POST and PUT do the same. Tags are
      // written as `name` and `data` but listed as `key` and `value`.
      preferencesOf(consumerOf(request)).tags.set(request.body.name, request.body.data);
      return reply.code(204).send();
    },
  });
};
