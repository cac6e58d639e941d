type WithId = { id?: string };

export const keyById = <Item extends { id: string }>(
  items: readonly Item[],
): Record<string, Item> => Object.fromEntries(items.map(item => [item.id, item]));

/** Keeps the first item of each id, in its place. */
export const uniqueById = <Item extends WithId>(items: readonly Item[]): Item[] => {
  const seen = new Set<string | undefined>();
  return items.filter(({ id }) => !seen.has(id) && seen.add(id));
};

/** The records of these ids, in their order. Ids without a record are left out. */
export const resolveIds = <Item>(
  items: Record<string, Item>,
  ids: readonly string[] = [],
): Item[] => ids.flatMap(id => (Object.hasOwn(items, id) ? [items[id]] : []));
