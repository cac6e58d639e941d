import { isIOS } from '#/core/helpers/platform';
import { startTransaction } from '#/platform/measuring/crashReporting';
import type { Transaction } from '#/platform/measuring/crashReporting.types';

const TRACED_ORIGINS = [
  /.*\.lumora\.example/,
  /updates\.lumora-delivery\.example/,
  /conversions\.adserver\.example/,
];

// Each rule replaces its first match only. A part of the address runs to the next "/", a query included.
const CLEANING_RULES: [RegExp, string][] = [
  [/[^/]+[0-9]+[^/]+/, ':id'],
  [/[0-9A-Fa-f]{32}/, ':hexid'],
  [/[^/]*@[^/]*/, ':email'],
  [/\?.*/, ''],
];

const traceOrigin = (url: string) => TRACED_ORIGINS.some(origin => origin.test(url));

const cleanUrl = (url: string) =>
  CLEANING_RULES.reduce((text, [pattern, replacement]) => text.replace(pattern, replacement), url);

const sentryStartTransaction = (transaction: {
  name: string;
  op: string;
  data: Record<string, unknown>;
}): Transaction => (isIOS ? startTransaction(transaction) : { finish: () => {} });

const addressOf = (input?: string | URL | Request) => {
  if (!input) return '';
  return typeof input === 'object' && 'url' in input ? input.url : String(input);
};

/** Times every request to the origins above. iOS only. */
export const traceFetch = () => {
  if (!isIOS) return;
  const platformFetch = globalThis.fetch;

  globalThis.fetch = async (input: string | URL | Request, init?: RequestInit) => {
    const address = addressOf(input);
    if (!traceOrigin(address)) return platformFetch(input as string, init);

    const method = init?.method ?? 'GET';
    const url = cleanUrl(address);
    const transaction = sentryStartTransaction({
      name: `${method} ${url}`,
      op: 'http',
      data: { method, url },
    });
    try {
      const response = await platformFetch(input as string, init);
      transaction.setHttpStatus?.(response.status);
      return response;
    } finally {
      transaction.finish();
    }
  };
};
