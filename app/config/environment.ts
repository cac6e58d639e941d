export interface Environment {
  /** Development build. */
  isDev: boolean;
  /** Build for automated end-to-end tests. */
  isTest: boolean;
  logBoxIgnored: boolean;
  /** The card form starts with a test card. */
  autoFill: boolean;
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
  forceLocal: undefined,
  builderApiKey: process.env.EXPO_PUBLIC_CONTENT_API_KEY,
  featureFlagOverrides: {},
};
