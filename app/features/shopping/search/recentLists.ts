const MAX_RECENTLY_VIEWED_SHOP_ITEMS = 24;
const MAX_RECENT_SEARCHES = 24;

type Dated = { timestamp: string };

export const newestFirst = <Entry extends Dated>(list: readonly Entry[]) =>
  list.toSorted((a, b) => Date.parse(b.timestamp) - Date.parse(a.timestamp));

/** An entry that is known only gets the new time. In a full list the oldest makes room. */
export const updateRecentListState = <Entry extends Dated>(
  list: readonly Entry[],
  entry: Entry,
  idKey: keyof Entry,
): Entry[] => {
  const known = list.find(held => held[idKey] === entry[idKey]);
  const others = newestFirst(list.filter(held => held !== known));
  const newest = known ? { ...known, timestamp: entry.timestamp } : entry;
  return [newest, ...others].slice(0, MAX_RECENTLY_VIEWED_SHOP_ITEMS);
};

export const withRecentSearch = (list: readonly string[], query: string) =>
  [query, ...list.filter(held => held !== query)].slice(0, MAX_RECENT_SEARCHES);
