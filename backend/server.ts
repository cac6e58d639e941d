import Fastify, { type FastifyInstance, type FastifyRequest } from 'fastify';
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';

import { PAGE_HELPER } from '#/platform/pages/pageHelper.web';
import { ApiError } from './errors';
import { coreFamilies, directoryFamilies, otherFamilies, proxyFamilies } from './familyLists';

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
      ...(error instanceof ApiError && error.fields),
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

const readBodies = (server: FastifyInstance) => {
  // Some calls name JSON as their content type and send no body.
  server.removeContentTypeParser('application/json');
  server.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, body, done) => {
    try {
      done(null, body ? JSON.parse(String(body)) : {});
    } catch {
      done(new ApiError(400, 'invalid_object', 'The body is not JSON'));
    }
  });
  server.addContentTypeParser(
    'multipart/form-data',
    { parseAs: 'buffer' },
    async (request: FastifyRequest, body: string | Buffer) =>
      new Response(new Uint8Array(body as Buffer), {
        headers: { 'content-type': request.headers['content-type'] ?? '' },
      }).formData(),
  );
};

const DOCTYPE = /^<!doctype html>/i;

/** Lets the browser's stand-in for a web view follow our pages. The exported app's files come as buffers. */
const addPageHelper = (server: FastifyInstance) => {
  server.addHook('onSend', async (_request, reply, body) =>
    typeof body === 'string' && String(reply.getHeader('content-type')).startsWith('text/html')
      ? body.replace(DOCTYPE, doctype => doctype + PAGE_HELPER)
      : body,
  );
};

/** Files of the export that carry a hash of what is in them never change. */
const HASHED = /[.-][0-9a-f]{32}(@\dx)?\.\w+$/;

/** Serves the exported app, so that journeys need one process. */
const serveFiles = (server: FastifyInstance, folder: string) => {
  server.get('/*', async (request, reply) => {
    const path = decodeURIComponent(new URL(request.url, 'http://x').pathname);
    const file = join(folder, path === '/' ? 'index.html' : normalize(path));
    if (!file.startsWith(folder) || !existsSync(file)) return reply.callNotFound();
    return reply
      .type(CONTENT_TYPES[extname(file)] ?? 'application/octet-stream')
      .header('cache-control', HASHED.test(file) ? 'max-age=31536000, immutable' : 'no-cache')
      .send(await readFile(file));
  });
};

/** Without a name of this kind the server searches all loaded modules for one, whenever a family is added. */
const named = (family: (server: FastifyInstance) => Promise<void>) =>
  Object.assign(family, { [Symbol.for('fastify.display-name')]: family.name });

export const buildServer = ({ appFolder }: { appFolder?: string } = {}) => {
  const server = Fastify({
    bodyLimit: 20 * 1024 * 1024,
    routerOptions: { ignoreTrailingSlash: true, maxParamLength: 1000 },
  });
  allowBrowsers(server);
  answerFailures(server);
  readBodies(server);
  addPageHelper(server);
  for (const prefix of REGION_PREFIXES) {
    for (const family of coreFamilies) void server.register(named(family), { prefix });
    for (const family of proxyFamilies) {
      void server.register(named(family), { prefix: `${prefix}/proxy/:country` });
    }
  }
  for (const family of directoryFamilies)
    void server.register(named(family), { prefix: '/directory' });
  for (const family of otherFamilies) void server.register(named(family));
  if (appFolder) serveFiles(server, appFolder);
  return server;
};
