import { nativeModule } from '../nativeModule';

interface FlagClient {
  /** Starts the service for a user, or switches it to that user. */
  configure: (config: Record<string, unknown>, user: object) => Promise<void>;
  identify: (user: object) => Promise<void>;
  allFlags: () => Promise<Record<string, unknown>>;
}

const native = (): FlagClient => {
  const service = nativeModule<FlagClient>('LaunchDarklyHelper');
  if (!service) throw new Error('This build has no flag service');
  return service;
};

export const flagClient: FlagClient = {
  configure: async (config, user) => native().configure(config, user),
  identify: async user => native().identify(user),
  allFlags: async () => native().allFlags(),
};
