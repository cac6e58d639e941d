export interface MatchedLink {
  name: string;
  /** Parameters of the path and the query, as the link has them. */
  options: Partial<Record<string, string>>;
}

export interface DeepLinkRoute {
  name: string;
  /** Become the params of the screen that opens. */
  options: Record<string, unknown>;
}
