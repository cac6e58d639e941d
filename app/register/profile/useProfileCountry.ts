/*
 * Gathers what the profile form needs to know about the country; any region other than
 * NORTH_AMERICA, or none, makes isMonthFirst false.
 */
import { getCountryCode, getRegion } from '../../consumer/selectors';
import { useAppSelector } from '../../state/hooks';
import { getShouldCollectNationalId } from '../selectors';

export const useProfileCountry = () => ({
  country: useAppSelector(getCountryCode),
  collectsNationalId: useAppSelector(getShouldCollectNationalId),
  isMonthFirst: useAppSelector(getRegion) === 'NORTH_AMERICA',
});
