export interface HelpDesk {
  initialize(settings: Record<string, string>): void;
  setupAnonymousIdentity(details: Record<string, string>, locale: string): Promise<void>;
  initializeJWT(settings: Record<string, string>): Promise<void>;
  setupIdentity(identity: { uuid: string; deviceId: string }, locale: string): Promise<void>;
  unregisterForPush(): void;
  // The service's own screens
  showHelpCenter(
    isSignedIn: boolean,
    sectionIds: readonly string[],
    articleId: string | null,
    labels: readonly string[],
    formFields: Record<string, string>,
  ): void;
  showSingleArticle(articleId: string): void;
  showNewTicket(labels: readonly string[], formFields: Record<string, string | undefined>): void;
  showTicket(ticketId: string): void;
}
