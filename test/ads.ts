import type { AdDecision } from '#/platform/services/adDecisions.types';
import type { RunningApp } from './startApp';

export const DECISIONS = 'POST ad-service/decisions';

/** A winning ad with this creative. Its counters are "/count/<id>/impression" and so on. */
export const decision = (adId: number, data: Record<string, unknown>): AdDecision => ({
  adId,
  impressionUrl: `http://localhost/ad-service/count/${adId}/impression`,
  clickUrl: `http://localhost/ad-service/count/${adId}/click`,
  contents: [{ data }],
  events: [70, 71, 72, 73, 74, 75, 76, 77, 79].map(id => ({
    id,
    url: `http://localhost/ad-service/count/${adId}/${id}`,
  })),
});

/** What the app has reported, in order: "7/click". */
export const counted = (app: RunningApp) =>
  app.backEnd.callsOf('GET ad-service/count/*/*').map(({ path }) => path.split('/count/')[1]);
