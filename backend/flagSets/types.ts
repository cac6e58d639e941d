/** `true` is short for `{ enabled: true }`; a record also carries the flag's values. */
export type Flags = Record<string, true | Record<string, unknown>>;

export interface Sets {
  /** On in "newest" and in "older". */
  both?: Flags;
  newest?: Flags;
  older?: Flags;
  /** On beside the newest, for who chooses the trials. */
  trials?: Flags;
}

export interface Asker {
  /** Nobody is signed in. */
  anonymous?: boolean;
  country?: string | null;
  email?: string | null;
  /** The app's, such as "fr-CA". */
  locale: string;
  /** This back-end's address, for values that name a picture or a page. */
  host: string;
}

export type FeatureSets = Sets | ((asker: Asker) => Sets);
