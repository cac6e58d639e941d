import dayjs from 'dayjs';

import type { PositionMap } from './positionMap';

type Fields = Record<string, unknown>;

const DATE_FIELDS = [
  'createdAt',
  'completedAt',
  'expiresAt',
  'dob',
  'dueDate',
  'created',
  'orderDate',
] as const;

type ConvertedField<Key, Value> = unknown extends Value
  ? Value
  : Value extends Date | null | undefined | false | ''
    ? Value
    : Value extends object
      ? Converted<Value>
      : Key extends (typeof DATE_FIELDS)[number]
        ? Date
        : Key extends 'amount'
          ? number
          : Value;

/** The record that an answer is stored as. An empty text is never converted: declare `''` where an answer sends one. */
export type Converted<Answer> = Answer extends readonly (infer Item)[]
  ? PositionMap<ConvertedField<number, Item>>
  : { [Key in keyof Answer]: ConvertedField<Key, Answer[Key]> };

type Listed<Items> = Items extends readonly (infer Item)[] ? Item : NonNullable<Items>;
type ItemOf<Response> = Response extends { results: infer Items }
  ? Listed<Items>
  : Listed<Response>;

const dateFields = new Set<string>(DATE_FIELDS);

const isFields = (value: unknown): value is Fields =>
  Object.prototype.toString.call(value) === '[object Object]';

const convert = (key: string, value: unknown): unknown => {
  if (Array.isArray(value) || isFields(value)) return scanAndConvertFields(value);
  if (!value) return value;
  if (dateFields.has(key)) return dayjs(value as string).toDate();
  if (key === 'amount') return Number.parseFloat(value as string);
  return value;
};

/** A copy with its dates as dates and its amounts as numbers, at every depth. Lists become records keyed by position. */
export const scanAndConvertFields = <Answer extends object>(value: Answer | null | undefined) =>
  Object.fromEntries(
    Object.entries(value ?? {}).map(([key, entry]) => [key, convert(key, entry)]),
  ) as Converted<Answer>;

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
export const stateFromResponse = <
  Response extends object | null | undefined,
  Shaped = ItemOf<Response>,
  SliceKey extends string = 'items',
>(
  response: Response,
  existing: NoInfer<Record<string, Converted<Shaped>>> = {},
  key = 'id' as NoInfer<keyof Shaped & string>,
  sliceKey = 'items' as SliceKey,
  shaper?: (item: ItemOf<Response>) => Shaped,
  extraItems: NoInfer<readonly ItemOf<Response>[]> = [],
) => {
  const items = [...toItems(response), ...extraItems] as ItemOf<Response>[];
  const shaped = (shaper ? items.map(item => shaper(item)) : items) as Fields[];
  const byKey = Object.fromEntries(shaped.map(item => [item[key], item]));
  const merged = merge(existing, scanAndConvertFields(byKey));
  return { [sliceKey]: merged } as NoInfer<Record<SliceKey, Record<string, Converted<Shaped>>>>;
};

/** The same map, of an answer that is one record. */
export const stateFromSingleResponse = <Answer extends object>(
  record: Answer,
  key = 'id' as keyof Answer,
): Record<string, Converted<Answer>> => ({ [String(record[key])]: scanAndConvertFields(record) });

export const singleObjectFromSingleResponse = <Answer extends object>(record: Answer) =>
  scanAndConvertFields(record);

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
