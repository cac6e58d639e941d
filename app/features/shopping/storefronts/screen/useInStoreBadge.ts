/*
 * Chooses a store's in-store badge from two feature flags and the store's own fields.
 */
import {
  getIsShopInstoreOnlyTile,
  getShopDirectoryInStoreEnabled,
} from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { useAppSelector } from '#/core/state/hooks';
import type { StoreRecord } from '#/features/shopping/stores/types';

/** The badge's text; nothing where the store has no such badge. */
export const useInStoreBadge = ({ hasLocations, inStoreOnly }: StoreRecord) => {
  const isEnabled = useAppSelector(getShopDirectoryInStoreEnabled);
  const tellsExclusive = useAppSelector(getIsShopInstoreOnlyTile);
  // Both flags are read before this return, since hooks must run on each render alike.
  if (!isEnabled || !hasLocations) return undefined;
  // With this flag off, a store that sells in store only gets the same plain badge as the others.
  if (!tellsExclusive) return t('stores.inStoreBadge');
  return inStoreOnly ? t('stores.inStoreExclusiveBadge') : t('stores.inStoreAndOnlineBadge');
};
