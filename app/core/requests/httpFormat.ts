/** How a request goes out, and how its answer is read. */
import { generateLMHeaders } from './headers';
import { mergeHeaders } from './mergeHeaders';
import type { HeaderSource } from './mergeHeaders';
import { calibrateLocalTime } from './serverClock';
import { shieldHelper } from './shieldHelper';
import type { ShieldHeaders } from './shieldHelper';
import { headerRecord, isMarkup, readText } from './transport';
import type { RequestOptions } from './transport';

/** Options of reads that tell nothing about the device. */
export const PLAIN_JSON_GET_CONFIG: RequestOptions = {
  method: 'GET',
  headers: { 'Content-Type': 'application/json' },
};
export const BARE_GET_CONFIG: RequestOptions = { method: 'GET' };

export interface ConfigInput {
  accessToken?: string | null;
  method?: string;
  /** Goes out as JSON. */
  body?: unknown;
  formData?: FormData;
  /** Win over all others; absent ones are left out. */
  headers?: HeaderSource;
}

export const buildConfig = ({
  accessToken,
  method = 'GET',
  body,
  formData,
  headers,
}: ConfigInput = {}): RequestOptions => {
  const defaults = {
    ...(accessToken ? { Authorization: `Bearer ${accessToken}` } : {}),
    'Content-Type': formData ? 'multipart/form-data' : 'application/json',
  };
  return {
    method,
    headers: mergeHeaders(defaults, generateLMHeaders(), headers),
    body: body === undefined ? formData : JSON.stringify(body),
  };
};

/** Gives the parsed body, or rejects with the back-end's error. */
const handleTextResponse = async (
  response: Response,
  text: string,
  { isOutside = false } = {},
): Promise<unknown> => {
  const { ok, status } = response;
  if (status === 204) return null;
  let json: unknown;
  try {
    json = JSON.parse(text);
  } catch {
    const answer = { error: status, json: { errorCode: status }, text };
    return ok && (isOutside || !isMarkup(text)) ? answer : Promise.reject(answer);
  }
  if (!ok) return Promise.reject({ error: status, json });
  if (!isOutside) calibrateLocalTime(response.headers.get('date'));
  return json;
};

export const handleResponse = async (response: Response) =>
  handleTextResponse(response, await readText(response));

/** An outside service may answer with a page, which our own back-ends never do, and its clock may be wrong. */
export const handleOutsideResponse = async (response: Response) =>
  handleTextResponse(response, await readText(response), { isOutside: true });

/** Lets the fraud service see the answer to a request that carried its headers. */
export const handleShieldResponse =
  (shieldHeaders: ShieldHeaders | null | undefined) => async (response: Response) => {
    const text = await readText(response);
    if (shieldHeaders && Object.keys(shieldHeaders).length > 0) {
      shieldHelper.checkResponse(response.status, headerRecord(response.headers));
    }
    return handleTextResponse(response, text);
  };
