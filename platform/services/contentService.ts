import { sendRequest } from '#/core/requests/transport';

interface ContentQuery {
  model: string;
  apiKey: string;
  /** What entries are targeted by. */
  userAttributes: Record<string, string>;
  limit: number;
}

/** The model's entries that match, in the service's order. Editors wrote them: nothing in them is checked. */
export const fetchAllEntries = async (
  host: string,
  { model, apiKey, userAttributes, limit }: ContentQuery,
  signal?: AbortSignal,
) => {
  const query = new URLSearchParams({ apiKey, limit: String(limit) });
  for (const [name, value] of Object.entries(userAttributes)) {
    query.append(`userAttributes.${name}`, value);
  }
  const response = await sendRequest(`${host}/entries/${model}?${query.toString()}`, { signal });
  if (!response.ok) throw new Error(`The content service answered ${response.status}`);
  const answer: { results?: unknown } | null = await response.json();
  if (!Array.isArray(answer?.results)) throw new Error('The content service sent no results');
  return { results: answer.results as unknown[] };
};
