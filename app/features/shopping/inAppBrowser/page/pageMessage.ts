interface PageMessage {
  type: unknown;
  payload: unknown;
}

/** Pages are strangers: what is no JSON object is dropped, and the fields may be anything. */
export const parsePageMessage = (text: string): PageMessage | undefined => {
  try {
    const message: PageMessage | null = JSON.parse(text);
    if (typeof message !== 'object' || !message) return undefined;
    return { type: message.type, payload: message.payload };
  } catch {
    return undefined;
  }
};
