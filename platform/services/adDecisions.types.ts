export interface RelevancyOverrides {
  flights: Record<string, { relevancyScore: number }>;
}

export interface AdPlacement {
  /** The response is keyed by it. */
  divName: string;
  zoneIds?: number[];
  count?: number;
  adTypes?: number[];
  /** The video metrics for which the decision should carry an address. */
  eventIds?: number[];
  /** What the campaigns target. */
  properties: Record<string, string | number | boolean | undefined>;
  overrides?: RelevancyOverrides | null;
}

interface AdDecisionRequest {
  placements: AdPlacement[];
  user: { key?: string };
  consent?: { gdpr: boolean };
}

export interface AdDecision {
  adId?: number;
  creativeId?: number;
  flightId?: number;
  campaignId?: number;
  advertiserId?: number;
  impressionUrl?: string;
  clickUrl?: string;
  /** The first one's `data` is whatever was typed into the creative's template. */
  contents?: { data?: Record<string, unknown> }[];
  events?: { id: number; url: string }[];
}

/** A placement without a winner has one empty entry. */
export type AdDecisions = Record<string, (AdDecision | null)[]>;

export interface AdDecisionResponse {
  decisions: AdDecisions;
}

export interface SentDecisionRequest extends AdDecisionRequest {
  placements: (AdPlacement & { networkId: number; siteId: number })[];
}

/** The service leaves the list out around a single winner, and around none. */
export type SendDecisionRequest = (
  host: string,
  request: SentDecisionRequest,
) => Promise<{ decisions?: Record<string, AdDecision | AdDecision[] | null> }>;

export interface AdClient {
  getDecisions: (request: AdDecisionRequest) => Promise<AdDecisionResponse>;
}
