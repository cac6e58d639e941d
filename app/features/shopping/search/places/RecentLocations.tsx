import { t } from '#/core/i18n/I18n';
import { ListContainer } from '#/core/sharedComponents/cards/ListContainer';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { geocodeLocation } from '#/features/inStore/locations/actions';
import type { PlaceSuggestion } from '#/features/inStore/locations/types';
import { getRecentSelectedLocationsSorted } from '../selectors';
import { PlaceRow } from './PlaceRow';
import { useLogPlaceChoice } from './useLogPlaceChoice';

export const RecentLocations = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const logChoice = useLogPlaceChoice('recent');
  const places = useAppSelector(getRecentSelectedLocationsSorted);
  if (places.length === 0) return null;

  const choose = (place: PlaceSuggestion) => {
    logChoice();
    dispatch(geocodeLocation(place));
    goBack();
  };

  return (
    <ListContainer style={[s.bw0, s.mv1]} title={t('POS.card.inStore.location.recentLocations')}>
      {places.map(place => (
        <PlaceRow key={place.place_id} onPress={choose} place={place} />
      ))}
    </ListContainer>
  );
};
