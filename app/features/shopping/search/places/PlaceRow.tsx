import { View } from 'react-native';

import { MapMarkerIconFulfilled } from '#/core/icons/MapMarkerIconFulfilled';
import { ListContent } from '#/core/sharedComponents/cards/ListContent';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { PlaceSuggestion } from '#/features/inStore/locations/types';

interface Props {
  place: PlaceSuggestion;
  onPress: (place: PlaceSuggestion) => void;
}

export const PLACE_ICON_SIZE = 18;

export const PlaceRow = ({ place, onPress }: Props) => (
  <ListContent
    mainContent={
      <>
        <MapMarkerIconFulfilled size={PLACE_ICON_SIZE} />
        <View style={[s.flx_i, s.ml3]}>
          <View style={s.pv3}>
            <LMText style={[s.f5, s.b]}>{place.main_text}</LMText>
            <LMText numberOfLines={1} style={[s.f6, s.gray40]}>
              {place.description}
            </LMText>
          </View>
          <LineSeparator />
        </View>
      </>
    }
    mainContentStyle={[s.flx_row, s.aic]}
    onPress={() => onPress(place)}
  />
);
