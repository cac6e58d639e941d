import { useAsyncStorageState } from '#/core/helpers/asyncStorageState';

/** Shows on this phone until it is closed for this store. */
export const useSelectLocationsTooltip = (storeId: string, selectLocationsOnly?: boolean) => {
  const [mark, setMark, isReading] = useAsyncStorageState(`SelectLocationsTooltip:${storeId}`, '');
  return {
    isShown: Boolean(selectLocationsOnly) && !isReading && !mark,
    close: () => void setMark('true'),
  };
};
