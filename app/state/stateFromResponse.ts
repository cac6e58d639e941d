import dayjs from 'dayjs';

type Fields = Record<string, unknown>;

const DATE_FIELDS = new Set([
  'createdAt',
  'completedAt',
  'expiresAt',
  'dob',
  'dueDate',
  'created',
  'orderDate',
]);

const isFields = (value: unknown): value is Fields =>
  Object.prototype.toString.call(value) === '[object Object]';

const convert = (key: string, value: unknown): unknown => {
  if (Array.isArray(value) || isFields(value)) return scanAndConvertFields(value);
  if (!value) return value;
  if (DATE_FIELDS.has(key)) return dayjs(value as string).toDate();
  if (key === 'amount') return Number.parseFloat(value as string);
  return value;
};

/** A copy with its dates as dates and its amounts as numbers, at every depth. Lists become records keyed by position. */
export const scanAndConvertFields = <Result = Fields>(value: object | null | undefined): Result =>
  Object.fromEntries(
    Object.entries(value ?? {}).map(([key, entry]) => [key, convert(key, entry)]),
  ) as Result;

const merge = (held: unknown, incoming: unknown): unknown => {
  if (incoming === undefined) return held;
  if (!isFields(held) || !isFields(incoming)) return incoming;
  const merged = { ...held };
  for (const [key, value] of Object.entries(incoming)) merged[key] = merge(held[key], value);
  return merged;
};

const toItems = (response: unknown): unknown[] => {
  const results = isFields(response) ? (response.results ?? response) : response;
  if (Array.isArray(results)) return results;
  return results ? [results] : [];
};

/**
 * Files the items of a response by their key and merges them into the slice's map. Responses are partial
 * records: what one leaves out stays as it was, the tail of a shorter list included.
 */
export const stateFromResponse = <Item = Fields, SliceKey extends string = 'items'>(
  response: unknown,
  existing: Record<string, Item> = {},
  key = 'id',
  sliceKey = 'items' as SliceKey,
  shaper?: (item: never) => unknown,
  extraItems: readonly unknown[] = [],
): Record<SliceKey, Record<string, Item>> => {
  const items = [...toItems(response), ...extraItems] as never[];
  const shaped = (shaper ? items.map(item => shaper(item)) : items) as Fields[];
  const byKey = Object.fromEntries(shaped.map(item => [item[key], item]));
  const merged = merge(existing, scanAndConvertFields(byKey)) as Record<string, Item>;
  return { [sliceKey]: merged } as Record<SliceKey, Record<string, Item>>;
};

export const stateFromSingleResponse = <Item = Fields>(
  record: object,
  key = 'id',
): Record<string, Item> => ({
  [String((record as Fields)[key])]: scanAndConvertFields<Item>(record),
});

export const singleObjectFromSingleResponse = <Item = Fields>(record: object): Item =>
  scanAndConvertFields<Item>(record);

/** The ids in the order of the response; with `append`, those of a further page after the old ones. */
export const fetchedIdsFromResponse = <Id>(
  items: readonly { id: Id }[],
  oldIds: readonly Id[] = [],
  append = false,
): { fetchedIds: Id[] } => {
  const ids = items.map(({ id }) => id);
  return { fetchedIds: append ? [...new Set([...oldIds, ...ids])] : ids };
};

/** An id that the map lacks leaves an empty place. */
export const listFromState = <Item>(
  map: Record<string, Item>,
  ids: readonly (string | number)[],
): (Item | undefined)[] => ids.map(id => map[id]);
