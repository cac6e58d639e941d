const tag = (link: string, categoryId: string) => {
  try {
    const url = new URL(link);
    url.searchParams.append('category_id', categoryId);
    return url.toString();
  } catch {
    return link;
  }
};

type Linked = { storeUrl?: string | null; url?: string | null };

/** Tells the merchant's page in which category its store was found. `useUrl` is for the feed's stores. */
export const appendCategoryIdToStoreUrl = <Stores extends readonly Linked[] | null | undefined>(
  categoryId: unknown,
  stores: Stores,
  useUrl = false,
): Stores => {
  if (typeof categoryId !== 'string' || !stores?.length) return stores;
  const number = Number(categoryId);
  if (!Number.isInteger(number) || number <= 0) return stores;
  const field = useUrl ? 'url' : 'storeUrl';
  return stores.map(store => {
    const link = store[field];
    return link ? { ...store, [field]: tag(link, categoryId) } : store;
  }) as readonly Linked[] as Stores;
};
