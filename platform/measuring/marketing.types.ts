export interface MarketingMessage {
  messageId: string;
  /** Address that the message opens, when it opens one. */
  url?: string;
  customPayload?: Record<string, unknown>;
}

export interface MarketingLink {
  source?: 'push' | 'appLink' | 'inApp';
  /** What the consumer tapped, as the SDK describes it. */
  action?: Record<string, unknown>;
}

export interface MarketingConfig {
  apiKey: string;
  /** Answers whether the SDK may show the message by itself. */
  inAppHandler: (message: MarketingMessage) => boolean;
  /** Answers whether the app has opened the address. */
  urlHandler: (url: string, link: MarketingLink) => boolean;
}

export interface Marketing {
  initialize(config: MarketingConfig): void;
  track(name: string, dataFields?: Record<string, unknown>): void;
  /** Nested records are replaced, not merged, unless asked. */
  updateUser(dataFields: Record<string, unknown>, mergeNestedObjects?: boolean): void;
  setEmail(email: string | null): void;
  /** The same person goes on under a new address. */
  updateEmail(email: string): void;
  getEmail(): Promise<string | null>;
  setAutoDisplayPaused(paused: boolean): void;
}
