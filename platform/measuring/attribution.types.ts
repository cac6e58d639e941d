export interface AttributionEvent {
  error?: string | null;
  /** What the link was made with, and how it was used. */
  params?: Record<string, unknown> | null;
}

export interface ShareLink {
  canonicalUrl: string;
  feature?: string;
  channel: string;
  tags?: string[];
  alias?: string;
  /** Where the link leads on a computer. */
  desktopUrl?: string;
}

export interface Attribution {
  /** Gives back how to stop listening. */
  onEvent(listener: (event: AttributionEvent) => void): () => void;
  setRequestMetadata(key: string, value: string): void;
  logCompleteRegistration(): void;
  createShortUrl(link: ShareLink): Promise<string>;
}
