import { getInStoreServicesProfileEnabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';

/** A store that sells services is booked first and paid later, so its page differs. */
export const useServicesMode = (hasServices: boolean | undefined) =>
  useAppSelector(getInStoreServicesProfileEnabled) && Boolean(hasServices);
