interface Item {
  favorite?: { createdAt?: string } | null;
}

const timeOf = ({ favorite }: Item) => Date.parse(favorite?.createdAt ?? '') || 0;

/** Newest first. Sorts the list itself. */
export const sortByFavoriteCreatedAt = <Each extends Item>(list?: Each[] | null) =>
  list?.sort((one, other) => timeOf(other) - timeOf(one)) ?? [];
