/** A sponsored store stands once, at the front. Ad slots that nobody won are dropped. */
export const withSponsoredFirst = <Store extends { id: string }>(
  slots: readonly (Store | null | undefined)[] | undefined,
  own: readonly Store[] | null | undefined,
): Store[] => {
  if (!own) return [];
  const sponsored = (slots ?? []).flatMap(store => (store ? [store] : []));
  const ids = new Set(sponsored.map(({ id }) => id));
  return [...sponsored, ...own.filter(({ id }) => !ids.has(id))];
};
