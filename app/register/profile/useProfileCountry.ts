import { NATIONAL_ID_COUNTRY_CODES } from '../../constants/regions';
import { getCountryCode, getRegion } from '../../consumer/selectors';
import { useAppSelector } from '../../state/hooks';

/** The id's field follows the country that its check follows, or a form could ask for what it doesn't show. */
export const useProfileCountry = () => {
  const country = useAppSelector(getCountryCode);
  return {
    country,
    collectsNationalId: NATIONAL_ID_COUNTRY_CODES.includes(country),
    isMonthFirst: useAppSelector(getRegion) === 'NORTH_AMERICA',
  };
};
