export interface PlaidSuccessRecord {
  publicToken?: string;
}

export interface PlaidExitRecord {
  /** Absent when the consumer closed the flow. */
  error?: { errorCode?: string };
}

export interface PlaidEventRecord {
  eventName: string;
  metadata?: Record<string, unknown>;
}

/** A flow ends in exactly one of the two. */
export type PlaidOutcome = { success: PlaidSuccessRecord } | { exit: PlaidExitRecord };

export type PlaidEventListener = (event: PlaidEventRecord) => void;

export interface TokenConfig {
  /** A link token for a new account, or an update token for one whose link has broken. */
  token: string;
  noLoadingState: boolean;
}
