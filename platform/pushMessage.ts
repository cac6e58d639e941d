export interface PushMessage {
  /** "type" names what happened, "payload" holds its fields as JSON. */
  data?: Record<string, string>;
}
