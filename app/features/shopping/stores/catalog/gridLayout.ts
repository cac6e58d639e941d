import { s } from '#/core/styles/tachyons';

/** What every list of cards in two columns is given. */
export const TWO_COLUMNS = {
  numColumns: 2,
  columnWrapperStyle: [s.jcsb, s.mh3, s.mb3],
  /** In rows. */
  initialNumToRender: 3,
  windowSize: 5,
  keyExtractor: ({ id }: { id: string }) => id,
};

/** The next page is asked for this many visible lengths before the end. */
export const PAGING_THRESHOLD = 0.4;
