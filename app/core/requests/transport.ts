import { NETWORK_ERROR_MESSAGE } from './constants';

export interface RequestOptions {
  method?: string;
  headers?: Record<string, string>;
  body?: string | FormData;
  signal?: AbortSignal;
}

/** Every HTTP client words a loss of connection its own way; analytics and crash filters know this one. */
const connectionLost = (cause: unknown): never => {
  throw new TypeError(NETWORK_ERROR_MESSAGE, { cause });
};

/** Only the HTTP client knows the boundary of the form that it writes. */
const withoutFormType = ({ 'Content-Type': _type, ...headers }: Record<string, string>) => headers;

/** The requests of all endpoints and clients go out here. */
export const sendRequest = (url: string, options: RequestOptions): Promise<Response> =>
  fetch(url, {
    ...options,
    headers:
      options.body instanceof FormData ? withoutFormType(options.headers ?? {}) : options.headers,
  }).catch(connectionLost);

export const readText = (response: Response): Promise<string> =>
  response.text().catch(connectionLost);

/** A Wi-Fi portal answers every request with its own page, and with status 200. */
export const isMarkup = (body: string) => /^\s*</.test(body);

export const headerRecord = (headers: Headers): Record<string, string> => {
  const record: Record<string, string> = {};
  headers.forEach((value, name) => {
    record[name] = value;
  });
  return record;
};
