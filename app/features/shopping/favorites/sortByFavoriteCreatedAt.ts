interface Item {
  favorite?: { createdAt?: string } | null;
}

const timeOf = ({ favorite }: Item) => Date.parse(favorite?.createdAt ?? '') || 0;

/** Newest first. Sorts the list itself. */
export const sortByFavoriteCreatedAt = <Each extends Item>(list?: Each[] | null) =>
  // oxlint-disable-next-line unicorn/no-array-sort -- callers may rely on the list itself being sorted
  list?.sort((one, other) => timeOf(other) - timeOf(one)) ?? [];
