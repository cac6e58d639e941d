export interface HelpSection {
  id: string | number;
  name: string;
}

export interface HelpArticle {
  id: string | number;
  title: string;
  /** HTML. */
  body: string;
}

/** Its times are seconds since the epoch. */
export interface Ticket {
  id: string;
  status: string;
  lastComment: string;
  commentingAgents: string[];
  updateAt: number;
  lastCommentTime: number;
  lastCommentByUser: boolean;
}

export interface HelpDesk {
  initialize(settings: Record<string, string>): void;
  setupAnonymousIdentity(details: Record<string, string>, locale: string): Promise<void>;
  initializeJWT(settings: Record<string, string>): Promise<void>;
  /** Also registers the phone for the help desk's push messages. */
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
  // Its content, for ours
  getAllSections(): Promise<HelpSection[]>;
  getArticlesBySectionId(sectionId: string): Promise<HelpArticle[]>;
  getArticleById(articleId: string): Promise<HelpArticle>;
  getAllTickets(): Promise<Ticket[]>;
  searchArticles(query: string): Promise<HelpArticle[]>;
}
