export interface HelpDesk {
  initialize(settings: Record<string, string>): void;
  setupAnonymousIdentity(details: Record<string, string>, locale: string): Promise<void>;
  initializeJWT(settings: Record<string, string>): Promise<void>;
  setupIdentity(identity: { uuid: string; deviceId: string }, locale: string): Promise<void>;
  unregisterForPush(): void;
}
