import type { CountryCode, Region } from '#/core/constants/regions';
import { buildConfig, handleResponse, handleShieldResponse } from '../httpFormat';
import type { ConfigInput } from '../httpFormat';
import { buildMobileApiProxyUrl, buildRindaleUrl } from '../servers';
import type { ShieldHeaders } from '../shieldHelper';
import { sendInTime } from '../timeout';
import { sendRequest } from '../transport';
import type { RequestOptions } from '../transport';

/** One request, as the endpoint tables tell it. Whatever departs from the common road stands here as data. */
export interface Call<Answer = unknown> extends Omit<ConfigInput, 'accessToken'> {
  /** Relative to the back-end's base, or whole where the family says so. */
  url: string;
  /** Headers of the fraud service; it is shown the answer in return. */
  shieldHeaders?: ShieldHeaders | null;
  /** The time-out covers the wait for an answer's headers; here for its body too, or nothing. */
  timeout?: 'wholeAnswer' | 'none';
  /** Sent as it is, without device headers and token. */
  fixedConfig?: RequestOptions;
  readAnswer?: (response: Response) => Promise<unknown>;
  /** Never set: carries the type of the answer, which is declared and not validated. */
  answer?: Answer;
}

type Extra = Omit<Call, 'url' | 'method' | 'body' | 'answer'>;

export type Id = string | number;

export const get = <Answer = unknown>(url: string, extra?: Extra): Call<Answer> => ({
  url,
  ...extra,
});

/** An answer of another shape is a failure: once stored, it would break every screen that reads it. */
export const expecting = (hasShape: (answer: unknown) => boolean): Extra => ({
  readAnswer: async response => {
    const answer = await handleResponse(response);
    return hasShape(answer) ? answer : Promise.reject({ error: response.status, json: {} });
  },
});

/** For an answer that is of no use without this field. */
export const holding = (field: string) => expecting(answer => Boolean(Object(answer)[field]));

export const getList = <Answer extends unknown[] | null>(url: string) =>
  get<Answer>(
    url,
    expecting(answer => answer === null || Array.isArray(answer)),
  );

export const post = <Answer = unknown>(
  url: string,
  body?: unknown,
  extra?: Extra,
): Call<Answer> => ({
  method: 'POST',
  url,
  body,
  ...extra,
});

export const put = <Answer = unknown>(url: string, body?: unknown): Call<Answer> => ({
  method: 'PUT',
  url,
  body,
});

export const del = <Answer = unknown>(url: string, body?: unknown): Call<Answer> => ({
  method: 'DELETE',
  url,
  body,
});

export const send = <Answer>(
  { url, shieldHeaders, timeout: limit, fixedConfig, readAnswer, ...config }: Call<Answer>,
  accessToken?: string | null,
): Promise<Answer> => {
  const headers = { ...config.headers, ...shieldHeaders };
  const options = fixedConfig ?? buildConfig({ ...config, headers, accessToken });
  const request = (signal?: AbortSignal) => sendRequest(url, { ...options, signal });
  const handle =
    readAnswer ?? (shieldHeaders ? handleShieldResponse(shieldHeaders) : handleResponse);
  const read = (response: Response) => handle(response) as Promise<Answer>;
  if (limit === 'wholeAnswer') return sendInTime(signal => request(signal).then(read));
  return (limit === 'none' ? request() : sendInTime(request)).then(read);
};

export type BuildCall<Args extends unknown[], Answer> = (...args: Args) => Call<Answer>;

/** To the core back-end of a region. */
export const sendToCore = <Answer>(
  call: Call<Answer>,
  region?: Region | null,
  accessToken?: string | null,
) => send({ ...call, url: buildRindaleUrl(call.url, region) }, accessToken);

/** Member for the core back-end: (access token, region)(own arguments). */
export const core =
  <Args extends unknown[], Answer>(buildCall: BuildCall<Args, Answer>) =>
  (accessToken?: string | null, region?: Region | null) =>
  (...args: Args) =>
    sendToCore(buildCall(...args), region, accessToken);

/** Member for the mobile API proxy: (country code, access token, region)(own arguments). */
export const proxy =
  <Args extends unknown[], Answer>(buildCall: BuildCall<Args, Answer>) =>
  (countryCode: CountryCode, accessToken?: string | null, region?: Region | null) =>
  (...args: Args) => {
    const call = buildCall(...args);
    return send(
      { ...call, url: buildMobileApiProxyUrl(countryCode, call.url, region) },
      accessToken,
    );
  };
