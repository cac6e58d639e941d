// For what outside services send: a value of the wrong kind counts as absent.

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const asText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

/** A text or a number, as it came. */
export const asId = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined;

/** The entries of a list that are records; none of anything else. */
export const recordsOf = <Entry>(list: readonly (Entry | null)[] | undefined): Entry[] =>
  Array.isArray(list) ? (list.filter(isRecord) as Entry[]) : [];
