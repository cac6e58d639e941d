import { setTimeout as sleep } from 'node:timers/promises';
import type { Page, Request } from 'playwright-core';

/** Longer than a screen takes to slide in. */
const QUIET = 700;

interface SentRequest {
  method: string;
  path: string;
  /** The access token that it carried. */
  token?: string;
  /** Once it is answered. */
  status?: number;
}

export interface Traffic {
  /** Every call to the back-end so far. */
  requests: SentRequest[];
  /** Waits until nothing has been loading for a moment, but not for ever. */
  settle(): Promise<void>;
}

const isCall = (request: Request) =>
  request.resourceType() === 'fetch' && !request.url().includes('.bundle?');

export const watchTraffic = (page: Page, patience: number): Traffic => {
  const requests: SentRequest[] = [];
  const open = new Map<Request, SentRequest>();
  let changedAt = 0;

  page.on('request', request => {
    // The stream of push messages never ends.
    if (request.resourceType() === 'eventsource') return;
    const sent = {
      method: request.method(),
      path: new URL(request.url()).pathname,
      token: request.headers().authorization?.replace('Bearer ', ''),
    };
    if (isCall(request)) requests.push(sent);
    open.set(request, sent);
  });
  const end = (request: Request) => {
    open.delete(request);
    changedAt = Date.now();
  };
  // An answer whose body nobody reads never finishes.
  page.on('response', response => {
    const request = response.request();
    const sent = open.get(request);
    if (sent) sent.status = response.status();
    if (isCall(request)) end(request);
  });
  page.on('requestfinished', end);
  page.on('requestfailed', end);

  const settle = async () => {
    const deadline = Date.now() + patience;
    changedAt = Date.now();
    do {
      await sleep(100);
      // A page that is busy drawing asks for nothing, and doesn't answer either.
      const askedAt = Date.now();
      await page.evaluate('0');
      if (open.size > 0 || Date.now() - askedAt > 200) changedAt = Date.now();
    } while (Date.now() < Math.min(changedAt + QUIET, deadline));
  };

  return { requests, settle };
};
