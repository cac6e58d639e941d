type InboxMessageType =
  | 'SERVICING'
  | 'PROMOTION_MARKETING'
  | 'NUVRA_MARKETING'
  | 'INSTORE_MARKETING'
  | 'GENERAL_MARKETING'
  | 'AFFILIATE_MARKETING';

export interface InboxLink {
  text?: string;
  url?: string;
}

export interface InboxMessage {
  id: number | string;
  status: 'UNREAD' | 'READ';
  type: InboxMessageType;
  title: string;
  content: string;
  /** UTC. */
  createTime: string;
  cta?: InboxLink;
  cta1?: InboxLink;
  messageTemplate?: string;
  extraAttributes?: { productId?: string; storeId?: string; productName?: string };
  /** From the delete request until its answer. */
  deleting?: boolean;
}

export interface InboxPage {
  messages: InboxMessage[];
  /** Where the next page starts. */
  offset: number;
}

export interface UnreadCountAnswer {
  count: number;
}

export interface InboxState {
  notifications: {
    unreadCount: number;
    isFetching: boolean;
    allFetched: boolean;
    errorKey?: string;
    errorMessage: string | null;
    messages: InboxMessage[];
    offset: number;
  };
}

/** Shown in a sheet of its own, not in the inbox. */
export interface MarketingMessage {
  headline: string;
  /** HTML. */
  bodyContent: string;
  ctaTitle: string;
  ctaLink: string;
  /** Path of a file on the device. */
  heroImage?: string;
  /** HTML. */
  finePrint?: string;
}
