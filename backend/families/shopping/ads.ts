/*
 * Decides which ads fill a page's placements, counts what happens to them, and serves their
 * pictures and video. Decisions rest on an audience worked out from the request; counts go to the
 * shared `adCounts`. Creatives are drawn per request around art taken from the server's own
 * picture routes. A separate plugin scores the flights for a consumer.
 */
import type { FastifyInstance } from 'fastify';
import { readFile } from 'node:fs/promises';

import { BANNER_UNIT, ZONE } from '../../ads/adTypes';
import { type Campaign, campaigns, findCampaign, flightOf } from '../../ads/campaigns';
import { decide, type Placement } from '../../ads/decide';
import { drawBanner, drawLowBanner, drawStrip } from '../../ads/drawCreative';
import { drawSeaside } from '../../ads/seaside';
import { VIDEO_FILE } from '../../ads/video';
import { ApiError } from '../../errors';
import { pictureOf, type PictureShape } from '../../links';
import { audienceOf } from '../../records/audience';
import { consumerOf } from '../../state/sessions';
import { adCounts, count } from '../../state/shopping/adCounts';

const SVG = 'image/svg+xml';

interface OfPicture {
  Params: { locale: string; id: string };
}

/** The ad decision service with its creatives and counters, and the banner network. */
export const adService = async (server: FastifyInstance) => {
  // `inject` runs the request inside the process, without a network call, so the picture routes
  // must be reachable from this server instance.
  const artOf = async ({ store }: Campaign, shape: PictureShape) =>
    (await server.inject(pictureOf(store.id, shape, ''))).body;

  server.post<{ Body: { placements?: Placement[] } }>('/ad-service/decisions', async request => {
    const { placements } = request.body;
    // One placement with missing or empty ad types refuses the whole request.
    if (!placements?.length || placements.some(({ adTypes }) => !adTypes?.length)) {
      throw new ApiError(400, 'invalid_object', 'Each request needs placements with ad types');
    }
    // Keeps the first language only: `fr-CA,fr;q=0.9` gives `fr-CA`.
    const audience = audienceOf(request, request.headers['accept-language']?.split(/[,;]/)[0]);
    // Answers are keyed by `divName`; of two placements sharing one, the later wins.
    const decisions = placements.map(placement => [placement.divName, decide(placement, audience)]);
    return { decisions: Object.fromEntries(decisions) };
  });

  server.get<{ Params: { id: string; what: string } }>(
    '/ad-service/count/:id/:what',
    async ({ params }, reply) => {
      count(Number(params.id), params.what);
      return reply.header('cache-control', 'no-store').code(204).send();
    },
  );
  // Maps would turn into empty objects in JSON, hence the conversion at both levels.
  server.get('/ad-service/counts', async () =>
    Object.fromEntries([...adCounts].map(([id, counts]) => [id, Object.fromEntries(counts)])),
  );

  server.get<OfPicture>('/ad-service/creatives/:locale/:id.svg', async ({ params }, reply) => {
    const campaign = findCampaign(params.id);
    if (!campaign) return reply.callNotFound();
    const drawn = [ZONE.storefront, ZONE.profile].includes(campaign.zone)
      ? drawLowBanner(campaign, params.locale, await artOf(campaign, 'square'))
      : drawBanner(campaign, params.locale, await artOf(campaign, 'banner'));
    return reply.type(SVG).send(drawn);
  });
  server.get<OfPicture>('/ad-service/units/:locale/:id.svg', async ({ params }, reply) => {
    const campaign = campaigns.find(({ kind }) => kind === 'admob');
    if (!campaign || params.id !== BANNER_UNIT) return reply.callNotFound();
    return reply
      .type(SVG)
      .send(drawStrip(campaign, params.locale, await artOf(campaign, 'square')));
  });

  server.get('/ad-service/videos/spotlight.svg', async (_request, reply) =>
    reply.type(SVG).send(drawSeaside(0)),
  );
  // A browser can't go back in a video that isn't served in ranges.
  server.get('/ad-service/videos/spotlight.webm', async ({ headers }, reply) => {
    const video = await readFile(VIDEO_FILE);
    // A missing header or another form, such as `bytes=-500`, leaves `from` undefined, and the
    // whole file is sent.
    const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '') ?? [];
    void reply.type('video/webm').header('accept-ranges', 'bytes');
    if (!from) return reply.send(video);
    // An open end runs to the last byte: of 1000 bytes, `bytes=200-` gives 200 to 999. The range
    // includes its end while `subarray` does not, hence the added one.
    const last = Math.min(Number(to || Infinity), video.length - 1);
    return reply
      .code(206)
      .header('content-range', `bytes ${from}-${last}/${video.length}`)
      .send(video.subarray(Number(from), last + 1));
  });
};

/** How well each flight suits the consumer, from 1 to 1000. */
export const adRelevancy = async (server: FastifyInstance) => {
  server.get('/ads/v1/consumers/relevancyscore', async request => {
    const { number } = consumerOf(request);
    // Places lie 80 apart and the consumer's share is at most 49, so the campaigns' order always
    // decides the ranking. Consumer number 7 and campaign id 12 in second place give 820 + 84 % 50
    // = 854. The twelfth place starts from 20; a thirteenth would fall below zero.
    const scores = campaigns.map((campaign, index) => [
      flightOf(campaign),
      900 - 80 * index + ((number * campaign.id) % 50),
    ]);
    return { data: Object.fromEntries(scores) };
  });
};
