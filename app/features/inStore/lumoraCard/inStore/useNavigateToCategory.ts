import { useCallback } from 'react';

import type { InStoreCategoryResource } from '#/features/inStore/locations/answers';
import { openInStoreCategory } from './openInStoreCategory';

/** Gives the function that opens a category's stores that can be visited. */
export const useNavigateToCategory = ({ backTitle }: { backTitle: string }) =>
  useCallback(
    ({ attributes: { title, slug } }: InStoreCategoryResource) =>
      openInStoreCategory({ id: title, name: title, slug }, { backTitle }),
    [backTitle],
  );
