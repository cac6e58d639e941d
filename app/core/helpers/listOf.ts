/** A list that an answer lacks counts as empty. */
export const listOf = <Item>(list: Item[] | null | undefined): Item[] =>
  Array.isArray(list) ? list : [];
