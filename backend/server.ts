import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';

import Fastify, { type FastifyInstance } from 'fastify';

import { ApiError } from './errors';
import { cards } from './families/cards';
import { consumers } from './families/consumers';
import { conversions } from './families/conversions';
import { flags } from './families/flags';
import { inbox } from './families/inbox';
import { login } from './families/login';
import { passwordReset } from './families/passwordReset';
import { sites } from './families/sites';

/** Served once for each region, as the real core back-end is. */
const coreFamilies = [login, passwordReset, consumers, cards];

/** Behind the mobile API proxy: the region's host, then the country. */
const proxyFamilies = [inbox];

const REGION_PREFIXES = ['/oceania', '/north-america', '/europe'];

const CONTENT_TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** Browsers ask before they send the app's own headers, and hide every answer header that isn't exposed. */
const allowBrowsers = (server: FastifyInstance) => {
  server.addHook('onRequest', async (request, reply) => {
    reply.headers({
      'access-control-allow-origin': request.headers.origin ?? '*',
      'access-control-expose-headers': 'Date',
    });
    if (request.method !== 'OPTIONS') return undefined;
    return reply
      .headers({
        'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
        'access-control-allow-headers':
          request.headers['access-control-request-headers'] ?? 'content-type',
        'access-control-max-age': '600',
      })
      .code(204)
      .send();
  });
};

const answerFailures = (server: FastifyInstance) => {
  server.setErrorHandler((error: Error & { statusCode?: number }, request, reply) => {
    const status = error instanceof ApiError ? error.httpStatusCode : (error.statusCode ?? 500);
    if (status === 500 && !(error instanceof ApiError)) console.error(error);
    return reply.code(status).send({
      errorCode: error instanceof ApiError ? error.errorCode : 'internal_error',
      errorId: request.id,
      message: error.message,
      httpStatusCode: status,
    });
  });
  server.setNotFoundHandler((request, reply) =>
    reply.code(404).send({
      errorCode: 'not_found',
      errorId: request.id,
      message: `Nothing answers ${request.method} ${request.url}`,
      httpStatusCode: 404,
    }),
  );
};

/** Serves the exported app, so that journeys need one process. */
const serveFiles = (server: FastifyInstance, folder: string) => {
  server.get('/*', async (request, reply) => {
    const path = normalize(decodeURIComponent(new URL(request.url, 'http://x').pathname));
    const file = join(folder, path === '/' ? 'index.html' : path);
    if (!file.startsWith(folder) || !existsSync(file)) return reply.callNotFound();
    return reply
      .type(CONTENT_TYPES[extname(file)] ?? 'application/octet-stream')
      .send(await readFile(file));
  });
};

export const buildServer = ({ appFolder }: { appFolder?: string } = {}) => {
  const server = Fastify({ bodyLimit: 20 * 1024 * 1024 });
  allowBrowsers(server);
  answerFailures(server);
  // Some calls name JSON as their content type and send no body.
  server.removeContentTypeParser('application/json');
  server.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, body, done) => {
    try {
      done(null, body ? JSON.parse(String(body)) : {});
    } catch {
      done(new ApiError(400, 'invalid_object', 'The body is not JSON'));
    }
  });
  for (const prefix of REGION_PREFIXES) {
    for (const family of coreFamilies) void server.register(family, { prefix });
    for (const family of proxyFamilies) {
      void server.register(family, { prefix: `${prefix}/proxy/:country` });
    }
  }
  void server.register(flags);
  void server.register(conversions);
  void server.register(sites);
  if (appFolder) serveFiles(server, appFolder);
  return server;
};
