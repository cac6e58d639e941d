import { sendRequest } from '../transport';
import type { RequestOptions } from '../transport';
import type { CallDefinition } from './call';

export interface KestroRequest {
  url: string;
  options: RequestOptions;
  call: CallDefinition;
}

export type KestroFetch = (request: KestroRequest) => Promise<Response>;

/** A stage of a client's stack: hands the request, or a changed copy, to the next stage. */
export type Middleware = (next: KestroFetch, request: KestroRequest) => Promise<Response>;

export const modifyRequest = async (
  request: KestroRequest,
  transform: (request: KestroRequest) => Promise<KestroRequest> | KestroRequest,
) => transform(request);

/** The first middleware sees the request first; the network comes after the last. */
export const createFetch = (...middlewares: Middleware[]): KestroFetch =>
  middlewares.reduceRight<KestroFetch>(
    (next, middleware) => request => middleware(next, request),
    ({ url, options }) => sendRequest(url, options),
  );
