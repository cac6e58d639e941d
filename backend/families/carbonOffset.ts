/*
 * Shows the carbon offset projects and keeps a running total for each consumer. The status and
 * patch routes share the record from `offsetOf`: patching changes it in place and status reads it,
 * which works as long as `perConsumer` returns the same record each time. The checkout is a
 * separate plugin with a page that needs no consumer.
 */
import type { FastifyInstance } from 'fastify';

import { hostOf, photoOf } from '../links';
import { sendPage } from '../pages';
import { perConsumer } from '../state/perConsumer';
import { consumerOf } from '../state/sessions';

const PROJECTS = [
  { projectId: 'mangroves', name: 'Mangrove coast', type: 'FORESTRY', country: 'Kenya' },
  { projectId: 'cookers', name: 'Clean cookers', type: 'ENERGY', country: 'Peru' },
];
const CONTRIBUTION = 5;

const offsetOf = perConsumer(({ hasHistory }) => ({
  carbonFootprint: hasHistory ? 12.4 : 0,
  totalContribution: 0,
  totalUserContribution: 0,
}));

export const carbonOffset = async (server: FastifyInstance) => {
  server.get('/loyalty/carbon-offset/projects', async request => {
    // The projects don't depend on the consumer. The result is dropped, so the call matters only
    // when it throws.
    consumerOf(request);
    return {
      projects: PROJECTS.map(project => ({
        ...project,
        tagline: 'Good for the air and for the people there',
        description: 'Each contribution goes to the project as a whole.',
        photoUrls: [photoOf(project.name, hostOf(request))],
        state: '',
      })),
    };
  });
  server.get('/loyalty/carbon-offset/status', async request => offsetOf(consumerOf(request)));
  server.post('/loyalty/carbon-offset/patch-orders', async request => {
    const held = offsetOf(consumerOf(request));
    // The request body isn't read: each call adds the same amount to both totals, so two calls
    // bring them from 0 to 10.
    held.totalContribution += CONTRIBUTION;
    held.totalUserContribution += CONTRIBUTION;
    return held;
  });
};

/** The partner's checkout. */
export const carbonCheckout = async (server: FastifyInstance) => {
  server.get('/carbon-offset/checkout', async (_request, reply) =>
    sendPage(reply, 'Offset your orders', 'Choose an amount and pay it here.'),
  );
};
