import type { FastifyInstance } from 'fastify';
import { PassThrough } from 'node:stream';

import { connectPhone } from '../../state/push';

/** Each phone keeps one event stream open, and its messages come down it. */
export const pushService = async (server: FastifyInstance) => {
  const streams = new Set<PassThrough>();

  server.get<{ Params: { token: string } }>('/push-service/:token', ({ params }, reply) => {
    const stream = new PassThrough();
    streams.add(stream);
    // A comment, so that the headers go out at once.
    stream.write(':\n\n');
    const disconnect = connectPhone(params.token, data =>
      stream.write(`data: ${JSON.stringify(data)}\n\n`),
    );
    reply.raw.on('close', () => {
      disconnect();
      streams.delete(stream);
    });
    return reply.type('text/event-stream').header('cache-control', 'no-store').send(stream);
  });

  server.addHook('preClose', async () => streams.forEach(stream => stream.end()));
};
