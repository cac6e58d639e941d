import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';

import Fastify, { type FastifyInstance, type FastifyRequest } from 'fastify';

import { ApiError } from './errors';
import { account } from './families/account';
import { agreements } from './families/agreements';
import { bankAccounts } from './families/bankAccounts';
import { carbonCheckout, carbonOffset } from './families/carbonOffset';
import { cardVault } from './families/cardVault';
import { cards } from './families/cards';
import { cashback } from './families/cashback';
import { conversions } from './families/conversions';
import { consent } from './families/consent';
import { consumers } from './families/consumers';
import { contactChanges } from './families/contactChanges';
import { deliveryAddresses } from './families/deliveryAddresses';
import { directoryCategories } from './families/directoryCategories';
import { directoryLocations } from './families/directoryLocations';
import { directoryOffers } from './families/directoryOffers';
import { directoryProducts } from './families/directoryProducts';
import { directoryStores } from './families/directoryStores';
import { disputes } from './families/disputes';
import { favourites } from './families/favourites';
import { flags } from './families/flags';
import { groupChallenges } from './families/groupChallenges';
import { identities } from './families/identities';
import { inbox } from './families/inbox';
import { login } from './families/login';
import { loyalty } from './families/loyalty';
import { maps } from './families/maps';
import { membership, membershipPages } from './families/membership';
import { orders } from './families/orders';
import { paidSearch } from './families/paidSearch';
import { passwordReset } from './families/passwordReset';
import { payments } from './families/payments';
import { pictures } from './families/pictures';
import { preApprovals } from './families/preApprovals';
import { preferences, proxyPreferences } from './families/preferences';
import { promoCodes, promotions } from './families/promotions';
import { refunds } from './families/refunds';
import { registrations } from './families/registrations';
import { reschedules } from './families/reschedules';
import { serviceCard } from './families/serviceCard';
import { shipments } from './families/shipments';
import { shopFeed } from './families/shopFeed';
import { singleUseCards } from './families/singleUseCards';
import { sites } from './families/sites';
import { recommendations, storefronts } from './families/storefronts';
import { webPages } from './families/webPages';
import { wallets } from './families/wallets';

/** Served once for each region, as the real core back-end is. */
const coreFamilies = [
  login,
  passwordReset,
  registrations,
  consumers,
  contactChanges,
  deliveryAddresses,
  preferences,
  account,
  consent,
  identities,
  cards,
  wallets,
  bankAccounts,
  orders,
  payments,
  reschedules,
  refunds,
  disputes,
  agreements,
  serviceCard,
  preApprovals,
  cashback,
  promotions,
];

/** Behind the mobile API proxy: the region's host, then the country. */
const proxyFamilies = [
  inbox,
  proxyPreferences,
  recommendations,
  loyalty,
  groupChallenges,
  carbonOffset,
  promoCodes,
  favourites,
  membership,
  shipments,
  singleUseCards,
  shopFeed,
];

const directoryFamilies = [
  directoryStores,
  directoryCategories,
  directoryProducts,
  directoryLocations,
  directoryOffers,
];

/** Outside services, web pages and everything else that has one address for all. */
const otherFamilies = [
  flags,
  pictures,
  cardVault,
  sites,
  webPages,
  membershipPages,
  carbonCheckout,
  storefronts,
  conversions,
  paidSearch,
  maps,
];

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
  const server = Fastify({
    bodyLimit: 20 * 1024 * 1024,
    routerOptions: { ignoreTrailingSlash: true },
  });
  allowBrowsers(server);
  answerFailures(server);
  readBodies(server);
  for (const prefix of REGION_PREFIXES) {
    for (const family of coreFamilies) void server.register(family, { prefix });
    for (const family of proxyFamilies) {
      void server.register(family, { prefix: `${prefix}/proxy/:country` });
    }
  }
  for (const family of directoryFamilies) void server.register(family, { prefix: '/directory' });
  for (const family of otherFamilies) void server.register(family);
  if (appFolder) serveFiles(server, appFolder);
  return server;
};
