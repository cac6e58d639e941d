export interface Comment {
  text: string;
  /** Absent on the consumer's own. */
  agent?: string;
  /** Seconds since the epoch. */
  time: number;
}

export interface Conversation {
  id: string;
  status: string;
  comments: Comment[];
}

export interface NewRequest {
  text: string;
  /** Of who isn't signed in. */
  email?: string;
  labels: readonly string[];
  fields: Record<string, string | undefined>;
}
