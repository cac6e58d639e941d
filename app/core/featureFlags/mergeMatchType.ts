type Fields = Record<string, unknown>;

/** Null is what a record field holds while it has no record. */
const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

const copy = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(copy);
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, copy(entry)]));
};

/**
 * The held value with what was fetched laid over it, field by field, wherever the two are of one kind: a flag
 * that arrives in a wrong form can't break the code that reads it. Lists merge by position, so they never shrink.
 */
export const mergeMatchType = (current: unknown, fetched: unknown): unknown => {
  if (kindOf(current) !== kindOf(fetched)) return current;
  if (Array.isArray(current) && Array.isArray(fetched)) {
    const added = fetched.slice(current.length).map(copy);
    const merged = current.map((entry, index) =>
      index in fetched ? mergeMatchType(entry, fetched[index]) : entry,
    );
    return [...merged, ...added];
  }
  if (typeof fetched !== 'object') return fetched;
  if (fetched === null) return current;
  if (current === null) return copy(fetched);

  const merged: Fields = { ...(current as Fields) };
  for (const [key, value] of Object.entries(fetched)) {
    merged[key] = Object.hasOwn(merged, key) ? mergeMatchType(merged[key], value) : copy(value);
  }
  return merged;
};
