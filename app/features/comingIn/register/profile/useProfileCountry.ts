import { useAppSelector } from '#/core/state/hooks';
import { getCountryCode, getRegion } from '#/features/account/consumer/selectors';
import { getShouldCollectNationalId } from '../selectors';

export const useProfileCountry = () => ({
  country: useAppSelector(getCountryCode),
  collectsNationalId: useAppSelector(getShouldCollectNationalId),
  isMonthFirst: useAppSelector(getRegion) === 'NORTH_AMERICA',
});
