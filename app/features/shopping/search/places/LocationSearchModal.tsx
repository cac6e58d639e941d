import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { t } from '#/core/i18n/I18n';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { clearAutoCompleteLocations, geocodeLocation } from '#/features/inStore/locations/actions';
import {
  getIsSearchingLocationAutocomplete,
  getLocationsAutocompleteResults,
} from '#/features/inStore/locations/selectors';
import type { PlaceSuggestion } from '#/features/inStore/locations/types';
import { clearSearchResults } from '../actions';
import { SearchBar } from '../bar/SearchBar';
import { InStoreSearchSuggestionContainer } from '../inStore/InStoreSearchSuggestionContainer';
import { ScrollViewContainer } from '../ScrollViewContainer';
import { getHasDoneSearch } from '../selectors';
import { NearbyLocation } from './NearbyLocation';
import { PlaceRow } from './PlaceRow';
import { RecentLocations } from './RecentLocations';
import { useLogPlaceChoice } from './useLogPlaceChoice';

const Results = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const logChoice = useLogPlaceChoice('search');
  const results = useAppSelector(getLocationsAutocompleteResults);
  if (!results) return null;
  if (results.length === 0)
    return <LMText I18nId="search.noResults" style={[s.f5, s.gray40, s.tc, s.mt4]} />;

  const choose = (place: PlaceSuggestion) => {
    logChoice();
    dispatch(geocodeLocation(place));
    goBack();
    dispatch(clearSearchResults());
    dispatch(clearAutoCompleteLocations());
  };
  const highlightLocationSearchResults = (place: PlaceSuggestion) => (
    <PlaceRow onPress={choose} place={place} />
  );

  return (
    <InStoreSearchSuggestionContainer
      highlightSearchResults={highlightLocationSearchResults}
      keyId="place_id"
      searchAutocompleteResults={results}
    />
  );
};

export const LocationSearchModal = () => {
  const goBack = useGoBack();
  const isSearching = useAppSelector(getIsSearchingLocationAutocomplete);
  const hasDoneSearch = useAppSelector(getHasDoneSearch);

  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      <View style={[s.jcc, s.h3]}>
        <LMText
          accessibilityRole="header"
          I18nId="POS.card.inStore.location.select"
          style={[s.f5, s.b, s.tc, s.mh5]}
        />
        <LMCloseButton
          relative
          small
          color={palette.black}
          onPress={goBack}
          style={[s.absolute, s.right_3]}
          type="thicker"
        />
      </View>
      <SearchBar
        containerStyle={s.mh3}
        context="location-search"
        placeholderText={t('search.bar.locationSearchPlaceHolder')}
        placeholderTextColor={palette.gray80}
      />
      {isSearching ? (
        <View style={[s.flx_i, s.aic, s.jcc]}>
          <LMActivityIndicator />
        </View>
      ) : (
        <ScrollViewContainer>
          <View style={s.mh3}>
            {hasDoneSearch ? (
              <Results />
            ) : (
              <>
                <NearbyLocation />
                <RecentLocations />
              </>
            )}
          </View>
        </ScrollViewContainer>
      )}
    </SafeAreaView>
  );
};
