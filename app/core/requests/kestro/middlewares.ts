import { getCountryCode } from '../context';
import { generateLMHeaders } from '../headers';
import { mergeHeaders } from '../mergeHeaders';
import { shieldHelper } from '../shieldHelper';
import { sendInTime } from '../timeout';
import { headerRecord } from '../transport';
import { getCurrentValidAccessToken } from '../validAccessToken';
import { modifyRequest } from './createFetch';
import type { KestroRequest, Middleware } from './createFetch';

type HeaderRecord = Record<string, string>;

const withHeaders = (request: KestroRequest, change: (own: HeaderRecord) => HeaderRecord) =>
  modifyRequest(request, unchanged => ({
    ...unchanged,
    options: { ...unchanged.options, headers: change(unchanged.options.headers ?? {}) },
  }));

/** Makes a call's relative path a whole address. The stages after it see that one. */
export const url =
  (build: (path: string) => string): Middleware =>
  async (next, request) =>
    next(await modifyRequest(request, own => ({ ...own, url: build(own.url) })));

export const lumoraHeaders =
  (isGuest = false): Middleware =>
  async (next, request) =>
    next(await withHeaders(request, own => mergeHeaders(generateLMHeaders(isGuest), own)));

export const bearerAuthHeader = (): Middleware => async (next, request) => {
  const Authorization = `Bearer ${await getCurrentValidAccessToken()}`;
  return next(await withHeaders(request, own => mergeHeaders(own, { Authorization })));
};

export const ghostCardHeaders = (): Middleware => async (next, request) =>
  next(
    request.url.includes('single_use_cards')
      ? await withHeaders(request, own => mergeHeaders(own, { 'LM-COUNTRYCODE': getCountryCode() }))
      : request,
  );

/** Guards a request with the fraud service's headers and shows it the answer. */
export const shieldHeader = (): Middleware => async (next, request) => {
  const shieldHeaders = await shieldHelper.getHeaders();
  if (Object.keys(shieldHeaders).length === 0) return next(request);
  const { 'User-Agent': _userAgent, ...added } = shieldHeaders;
  const response = await next(await withHeaders(request, own => mergeHeaders(own, added)));
  shieldHelper.checkResponse(response.status, headerRecord(response.headers));
  return response;
};

export const timeout =
  (milliseconds?: number): Middleware =>
  (next, request) =>
    sendInTime(
      signal => next({ ...request, options: { ...request.options, signal } }),
      milliseconds,
    );
