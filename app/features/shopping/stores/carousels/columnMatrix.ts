export const getStorePosition = ({
  stores,
  storeId,
}: {
  stores: readonly ({ id: string } | null | undefined)[];
  storeId: string;
}) => stores.findIndex(store => store?.id === storeId);

/** Two stores a column, in the list's order. */
export const convertStoresToColumnMatrix = <Store>(
  stores: readonly (Store | null | undefined)[],
): Store[][] =>
  Array.from({ length: Math.ceil(stores.length / 2) }, (_, column) =>
    stores.slice(column * 2, column * 2 + 2).flatMap(store => (store ? [store] : [])),
  );
