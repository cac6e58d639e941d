export interface FeatureFlagRecord {
  /** Read as a truth value. */
  enabled?: unknown;
  /** Whether the feature sends its events to product analytics. */
  logAmplitudeEvent?: unknown;
  /** The flag's own fields. */
  [field: string]: unknown;
}

/** Flags that the defaults lack hold whatever the flag service sent, a record or not. */
export type FeatureFlags = Partial<Record<string, FeatureFlagRecord>>;

/** Sets `enabled`, or the record's fields one by one. */
export type FlagOverride = boolean | FeatureFlagRecord;

export type FlagOverrides = Partial<Record<string, FlagOverride>>;

export interface FeatureFlagsState {
  flags: FeatureFlags;
  overrides: FlagOverrides;
}
