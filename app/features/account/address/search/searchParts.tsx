import { type ReactNode } from 'react';
import {
  Keyboard,
  Pressable,
  type StyleProp,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { useViewEvent } from '#/core/analytics/useViewEvent';
import { t } from '#/core/i18n/I18n';
import { CloseIcon } from '#/core/icons/CloseIcon';
import { MapMarkerIconOutlined } from '#/core/icons/MapMarkerIconOutlined';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import type { AddressPrediction, AddressSearchViewProps } from './types';

export const useSearchViewedEvent = () => useViewEvent('Onboarding - AddressSearch - Viewed');

export const ClearSearchButton = ({
  onPress,
  style,
}: {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={t('address.searchInput.clear')}
    hitSlop={12}
    onPress={onPress}
    style={style}
    testID="clearAddress"
  >
    <CloseIcon color={palette.gray70} size={sizes.h1} />
  </Pressable>
);

export const ManualEntryLink = ({ onPress }: { onPress?: () => void }) => (
  <View style={[s.aifs, s.mv3]}>
    <LMBlueLink
      I18nId="address.blueLink.manual"
      onPress={() => {
        onPress?.();
        amplitudeClient.logEvent('Onboarding - AddressManualEntry - Clicked');
      }}
    />
  </View>
);

interface ResultsProps extends AddressSearchViewProps {
  /** The field holds a text that is to be searched for. */
  hasQuery: boolean;
  onPick: (place: AddressPrediction) => void;
  renderDescription?: (description: string) => ReactNode;
  isSeparated?: boolean;
}

const status = [s.f6, s.gray50, s.mv2];

/** The service gives five places at most: the rows scroll with their screen. */
export const SearchResults = ({
  searchResults = [],
  isFetching,
  isFetchingLookup,
  selectedAddress,
  errorMessage,
  addressLookup,
  hasQuery,
  onPick,
  renderDescription = description => description,
  isSeparated,
}: ResultsProps) => {
  const pick = (place: AddressPrediction) => {
    Keyboard.dismiss();
    addressLookup(place.id);
    onPick(place);
  };
  const rows = isFetchingLookup || selectedAddress ? [] : searchResults;
  return (
    <>
      <View aria-live="polite">
        {isFetching ? <LMText I18nId="address.searching" style={status} /> : null}
        {hasQuery && !isFetching && !errorMessage && searchResults.length === 0 ? (
          <LMText I18nId="address.noMatchesFound" style={status} />
        ) : null}
      </View>
      {isFetchingLookup ? <LMActivityIndicator /> : null}
      {rows.map((place, index) => (
        <View key={place.id}>
          {isSeparated && index > 0 ? <LMSeparator /> : null}
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => pick(place)}
            style={[s.flx_row, s.aic, s.pv3]}
            testID={`address:${index}`}
          >
            <MapMarkerIconOutlined color={palette.gray60} size={1.25 * sizes.h1} />
            <LMText style={[s.flx_i, s.f5, s.ml3]}>{renderDescription(place.description)}</LMText>
          </TouchableOpacity>
        </View>
      ))}
    </>
  );
};
