export interface Environment {
  /** Development build. */
  isDev: boolean;
  /** Build for automated end-to-end tests. */
  isTest: boolean;
  logBoxIgnored: boolean;
  /** The forms of the sign-up and of a card start filled in. */
  autoFill: boolean;
  /** The service card counts as added to the wallet. */
  fakeLumoraCardAdded: boolean;
  /** The button that adds the service card to a wallet reports a failure, and adds nothing. */
  testCrestCardRedPath: boolean;
  /** Back-ends that are served on the developer's own machine. */
  forceLocal?:
    | boolean
    | {
        shopDirectory?: boolean | { port?: number };
        mobileProxy?: boolean;
        rindale?: boolean;
        builder?: boolean;
      };
  /** The content service's development key. */
  builderApiKey?: string;
  /** Flag key to the value that this build lays over it. */
  featureFlagOverrides: Record<string, unknown>;
}

/** Fixed for each build. */
export const environment: Environment = {
  isDev: __DEV__,
  isTest: process.env.EXPO_PUBLIC_E2E === '1',
  logBoxIgnored: process.env.EXPO_PUBLIC_LOG_BOX_IGNORED === '1',
  autoFill: __DEV__ && process.env.EXPO_PUBLIC_AUTO_FILL === '1',
  fakeLumoraCardAdded: __DEV__ && process.env.EXPO_PUBLIC_FAKE_CARD_ADDED === '1',
  testCrestCardRedPath: __DEV__ && process.env.EXPO_PUBLIC_CARD_RED_PATH === '1',
  forceLocal: undefined,
  builderApiKey: process.env.EXPO_PUBLIC_CONTENT_API_KEY,
  featureFlagOverrides: {},
};
