// The app's own is many times slower.
import { URL } from 'node:url';

export interface Call {
  method: string;
  url: string;
  path: string;
  /** Method and address, without the local back-end's host: "GET europe/v1/consumers". */
  request: string;
  headers: Headers;
  /** The authorization header. */
  token: string | null;
  /** Parsed when it is JSON. */
  body: unknown;
}

class Reply {
  constructor(
    readonly status: number,
    readonly body: unknown,
  ) {}
}

/** An answer of this status. A text goes out as it is. */
export const reply = (status: number, body: unknown = {}) => new Reply(status, body);

/** An error as the back-ends word it. */
export const refuse = (status: number, errorCode: string) => reply(status, { errorCode });

export const NOT_FOUND = reply(404);

/** A body, a `reply`, or an error for a lost connection. */
type Outcome = object | string | null;
export type Answer = Outcome | ((call: Call) => unknown);

const answerTo = async (answer: unknown, call: Call): Promise<unknown> =>
  typeof answer === 'function' ? answer(call) : answer;

const lostConnection = () => new TypeError('Failed to fetch');

const FAULTS = {
  'no connection': lostConnection,
  '500': () => refuse(500, 'internal_error'),
  'no answer': () => new Promise(() => {}),
  'lost after accepted': (send: () => Promise<unknown>) => send().then(lostConnection),
  'expired token': () => refuse(401, 'unauthorized'),
};

export type Fault = keyof typeof FAULTS;
export const EVERY_FAULT = Object.keys(FAULTS) as Fault[];

/** A route is the end of a path, with or without a method before it. `*` stands for one part of the path. */
const matches = (route: string, call: Call) => {
  const [end, method = call.method] = route.split(' ').toReversed();
  const pattern = end.replace(/[^\w*]/g, '\\$&').replaceAll('*', '[^/]+');
  return method === call.method && new RegExp(`${pattern}$`).test(call.path);
};

const toCall = (url: string, { method = 'GET', headers, body }: RequestInit): Call => ({
  method,
  url,
  path: new URL(url).pathname,
  request: `${method} ${url.replace('http://localhost/', '')}`,
  headers: new Headers(headers),
  token: new Headers(headers).get('authorization'),
  body: typeof body === 'string' ? JSON.parse(body) : body,
});

const toResponse = (outcome: unknown) => {
  if (outcome instanceof Error) throw outcome;
  const { status, body } = outcome instanceof Reply ? outcome : reply(200, outcome);
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  return new Response(status === 204 ? null : text, { status });
};

const aGate = () => {
  let open = () => {};
  const opened = new Promise<void>(resolve => (open = resolve));
  return [opened, () => open()] as const;
};

type Trouble = (send: () => Promise<unknown>) => unknown;

/**
 * Stands behind `fetch`. `answers` are by route and may be replaced at any time; every other call
 * gets `otherwise`, which `startApp` makes the local back-end.
 */
export const fakeBackEnd = (answers: Record<string, Answer> = {}, otherwise: Answer = {}) => {
  const calls: Call[] = [];
  const troubles = new Map<string, Trouble>();

  const fetch = jest.fn(async (url: string, options: RequestInit = {}) => {
    const call = toCall(url, options);
    calls.push(call);
    const [, answer = otherwise] = Object.entries(answers).find(([it]) => matches(it, call)) ?? [];
    const [, trouble] = [...troubles].find(([route]) => matches(route, call)) ?? [];
    const send = () => answerTo(answer, call);
    return toResponse(await (trouble ? trouble(send) : send()));
  });
  globalThis.fetch = fetch as unknown as typeof globalThis.fetch;

  return {
    fetch,
    answers,
    calls,
    callsOf: (route: string) => calls.filter(call => matches(route, call)),
    lastCall: () => calls[calls.length - 1],
    /** Until `mend`. Only "lost after accepted" lets the call through. */
    fail: (route: string, fault: Fault) => void troubles.set(route, FAULTS[fault]),
    failOnce: (route: string, fault: Fault) => {
      troubles.set(route, send => {
        troubles.delete(route);
        return FAULTS[fault](send);
      });
    },
    mend: () => troubles.clear(),
    /** Keeps the route's calls on their way until the function that it gives is called. */
    hold: (route: string) => {
      const [released, release] = aGate();
      troubles.set(route, send => released.then(send));
      return release;
    },
    /** The next answer of each route is given at once, and arrives when the function that it gives is called. */
    delay: (...routes: string[]) => {
      const [released, release] = aGate();
      for (const route of routes) {
        troubles.set(route, async send => {
          troubles.delete(route);
          const answer = await send();
          await released;
          return answer;
        });
      }
      return release;
    },
  };
};
