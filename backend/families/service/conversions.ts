import type { FastifyInstance } from 'fastify';

/** The ad platform's conversion tags and the event back-end: both only take note. */
export const conversions = async (server: FastifyInstance) => {
  server.get('/ads/ddm/activity/*', async (_request, reply) => reply.type('text/plain').send(''));
  server.post('/events/:region/v1/event', async () => ({}));
};
