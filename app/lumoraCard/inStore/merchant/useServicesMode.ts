import { getInStoreServicesProfileEnabled } from '../../../featureFlags/selectors';
import { useAppSelector } from '../../../state/hooks';

/** A store that sells services is booked first and paid later, so its page differs. */
export const useServicesMode = (hasServices: boolean | undefined) =>
  useAppSelector(getInStoreServicesProfileEnabled) && Boolean(hasServices);
