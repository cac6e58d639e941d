/*
 * Chooses the ads for one placement and wraps each in a decision with its counting links. A
 * placement that lists the tile type goes to tileFor, which gives a single decision or null. Any
 * other placement has the campaigns filtered, ranked and cut to count, which gives an array or
 * null. Both paths end in decision, so the links have the same form.
 */
import { randomUUID } from 'node:crypto';

import type { Audience } from '../records/directory';
import { findCategory, storesOf } from '../shop/categories';
import { AD_TYPE, ZONE } from './adTypes';
import { campaigns, flightOf } from './campaigns';
import { creativeOf } from './creatives';

export interface Placement {
  divName: string;
  adTypes: number[];
  zoneIds?: number[];
  count?: number;
  eventIds?: number[];
  properties?: { category?: string | number; position?: number; storeId?: string };
  overrides?: { flights?: Record<string, { relevancyScore: number }> } | null;
}

const decision = (
  id: number,
  advertiserId: number,
  data: object,
  host: string,
  eventIds: number[] = [],
) => {
  // One id for each call, shared by the impression, click and event links, which ties their counts
  // to the same showing.
  const showing = randomUUID();
  const counter = (what: string) => `${host}/ad-service/count/${id}/${what}?decision=${showing}`;
  return {
    adId: id,
    creativeId: 2000 + id,
    flightId: flightOf({ id }),
    campaignId: 4000 + id,
    advertiserId,
    impressionUrl: counter('impression'),
    clickUrl: counter('click'),
    contents: [{ data }],
    events: eventIds.map(metric => ({ id: metric, url: counter(`metric-${metric}`) })),
  };
};

/** Stores from the far end of a category pay to stand at its start. */
const tileFor = ({ properties: { category = '', position = 1 } = {} }: Placement, host: string) => {
  const listed = findCategory(String(category));
  const payers = listed
    ? storesOf(listed).filter(store => !store.isSingleUse && !store.inStoreOnly)
    : [];
  // Position 1 is the last payer: with [A, B, C], 1 gives C and 3 gives A. Position 4 runs past
  // the start and gives undefined, which becomes null below.
  const store = payers.at(-position);
  if (!store) return null;
  const data = { ctbannerType: 'shopTile', ctstoreId: String(store.id) };
  return decision(store.id, store.merchantId, data, host);
};

/** The winners, the most relevant first; null where there is none. */
export const decide = (placement: Placement, audience: Audience) => {
  const { adTypes, zoneIds, count = 1, eventIds, overrides, properties } = placement;
  if (adTypes.includes(AD_TYPE.tile)) return tileFor(placement, audience.host);
  const scoreOf = (campaign: { id: number }) =>
    overrides?.flights?.[flightOf(campaign)]?.relevancyScore ?? 0;
  // Without zoneIds, or with an empty list, a campaign in any zone may pass. Sorting comes before
  // the cut, so scores of 0, 5 and 2 with a count of 2 leave 5 and 2. Equal scores keep the order
  // of campaigns, as the sort is stable.
  const winners = campaigns
    .filter(
      ({ adType, zone }) =>
        adTypes.includes(adType) && (!zoneIds?.length || zoneIds.includes(zone)),
    )
    .filter(
      ({ zone, store }) => zone !== ZONE.storefront || String(store.id) === properties?.storeId,
    )
    .toSorted((a, b) => scoreOf(b) - scoreOf(a))
    .slice(0, count)
    .map(campaign =>
      decision(
        campaign.id,
        campaign.store.merchantId,
        creativeOf(campaign, audience),
        audience.host,
        eventIds,
      ),
    );
  return winners.length > 0 ? winners : null;
};
