/** A list inside a stored record: its entries under "0", "1" and so on. */
export type PositionMap<Item> = Record<number, Item>;

/** The entries in their order. Makes a new list at each call, so selectors memoise it. */
export const listFromPositions = <Item>(map: PositionMap<Item> | null | undefined): Item[] =>
  Object.values(map ?? {});
