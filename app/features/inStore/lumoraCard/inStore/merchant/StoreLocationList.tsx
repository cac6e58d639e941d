import { View } from 'react-native';

import { MapMarkerIconOutlined } from '#/core/icons/MapMarkerIconOutlined';
import { ListContainer } from '#/core/sharedComponents/cards/ListContainer';
import { ListContent } from '#/core/sharedComponents/cards/ListContent';
import { ListContentLoading } from '#/core/sharedComponents/cards/ListContentLoading';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { LocationStore } from '#/features/inStore/locations/types';
import { distanceAwayOf, shortAddressOf } from './locationTexts';
import { RowChevron } from './RowChevron';
import { SelectLocationsOnlyMessage } from './SelectLocationsOnlyMessage';
import type { OnLocationPressed } from './types';

interface Props {
  stores: readonly LocationStore[];
  isLoading: boolean;
  onLocationPressed: OnLocationPressed;
  selectLocationsOnly?: boolean;
  name?: string;
}

export const MAX_OTHER_LOCATIONS = 5;

const marker = <MapMarkerIconOutlined color={palette.black} size={24} />;

const placeholders = Array.from({ length: MAX_OTHER_LOCATIONS }, (_, index) => (
  <ListContentLoading
    key={index}
    leftIcon={marker}
    showLineSeparator={index < MAX_OTHER_LOCATIONS - 1}
  />
));

export const StoreLocationList = ({
  stores,
  isLoading,
  onLocationPressed,
  selectLocationsOnly,
  name,
}: Props) => {
  if (!isLoading && stores.length === 0) return null;
  return (
    <View style={s.ph3} testID="storeLocationList">
      <LMText
        accessibilityRole="header"
        I18nId="POS.card.inStore.merchant.moreLocation"
        style={[s.b, s.f4]}
      />
      {!isLoading && selectLocationsOnly ? (
        <SelectLocationsOnlyMessage name={name} style={s.mt3} />
      ) : null}
      <ListContainer style={s.mt2}>
        {isLoading ? placeholders : null}
        {stores.map(({ name: storeName, location }, index) => (
          <ListContent
            key={location.id}
            leftIcon={marker}
            title={location.shopName}
            subTitle={distanceAwayOf(location)}
            description={shortAddressOf(location)}
            rightIcon={<RowChevron />}
            showLineSeparator={index < stores.length - 1}
            onPress={() =>
              onLocationPressed(
                location.latitude,
                location.longitude,
                storeName,
                location.fullAddress,
              )
            }
          />
        ))}
      </ListContainer>
    </View>
  );
};
