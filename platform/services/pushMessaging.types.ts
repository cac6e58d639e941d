export interface PushData {
  /** What happened. */
  type: string;
  /** JSON; its fields depend on the type. */
  payload?: string;
}

export interface PushMessage {
  data?: PushData;
}
