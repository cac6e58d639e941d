/*
 * Registers the routes for editorial entries as JSON, for the pictures and video they use, and for
 * HTML pages of the web shop. An entry is a function that takes an editor, so a request first
 * becomes an audience, the audience an editor, and the entry is then called with it. The JSON
 * route and the web route look entries up in separate collections but share that path.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

import { videoUrlOf } from '../../ads/video';
import { editorFor } from '../../content/blocks';
import { drawBlockIcon, drawLettered } from '../../content/drawAssets';
import { PAGES, SECTIONS, WEB_PAGES } from '../../content/entries';
import { drawWebVersion } from '../../content/webVersion';
import { ApiError, notFound } from '../../errors';
import { hostOf, pictureOf } from '../../links';
import { sendPage } from '../../pages';
import { audienceOf, lastOf } from '../../records/audience';

type Named = FastifyRequest<{ Params: { name: string } }>;

/**
 * An unknown path under a known model gives an empty list, so the caller gets a normal answer with
 * no results, while an unknown model throws. Sections ignore the path altogether.
 */
const entriesOf = (model: string, path = '') => {
  if (model === 'mobile-section') return SECTIONS;
  if (model !== 'mobile-page') throw notFound('model');
  if (path === '/fail') throw new ApiError(500, 'internal_error', 'The query failed');
  const page = PAGES.get(path);
  return page ? [page] : [];
};

/**
 * Both drawing functions may give nothing for a name, and that becomes a 404 here. A picture that
 * exists may be cached for ten minutes.
 */
const sendPicture = (reply: FastifyReply, picture?: string) => {
  if (!picture) throw notFound('picture');
  return reply.type('image/svg+xml').header('cache-control', 'max-age=600').send(picture);
};

/** The content service, with what editors have uploaded, and its pages as the web site shows them. */
export const content = async (server: FastifyInstance) => {
  server.get('/content/entries/:name', async (request: Named) => {
    if (!lastOf(request, 'apiKey')) throw new ApiError(401, 'unauthorized', 'The key is missing');
    const editor = editorFor(audienceOf(request, lastOf(request, 'userAttributes.locale')));
    const entries = entriesOf(request.params.name, lastOf(request, 'userAttributes.urlPath'));
    return { results: entries.map(write => ({ data: write(editor) })) };
  });

  server.get('/content/assets/banners/:name.svg', async (request: Named, reply) =>
    sendPicture(reply, drawLettered(request.params.name, audienceOf(request).locale)),
  );
  server.get('/content/assets/icons/:name.svg', async (request: Named, reply) =>
    sendPicture(reply, drawBlockIcon(request.params.name)),
  );
  server.get('/content/assets/sample.svg', async (_request, reply) =>
    reply.redirect(pictureOf('summer-edit', 'square', '')),
  );
  server.get('/content/assets/sample-video', async (request, reply) =>
    reply.redirect(videoUrlOf(hostOf(request))),
  );

  server.get<{ Params: { locale: string; slug: string } }>(
    '/shop/:locale/:slug',
    async (request, reply) => {
      // The map is keyed by path, so the slug gets its slash back: "sale" is looked up as "/sale".
      // An unknown slug gets a plain notice page, not an error.
      const write = WEB_PAGES.get(`/${request.params.slug}`);
      if (!write) return sendPage(reply, 'Lumora', 'This page belongs to the web site.');
      const audience = audienceOf(request, request.params.locale);
      return reply
        .type('text/html; charset=utf-8')
        .send(drawWebVersion(write(editorFor(audience)), audience));
    },
  );
};
