import {
  RECOMMENDED_CATEGORY_ID,
  RECOMMENDED_IN_STORE_CATEGORY_ID,
} from '#/core/config/shopDirectory';

/** The app builds these itself: the directory can't list, sort or filter them. */
export const isRecommended = ({ id }: { id: string }) =>
  id === RECOMMENDED_CATEGORY_ID || id === RECOMMENDED_IN_STORE_CATEGORY_ID;
