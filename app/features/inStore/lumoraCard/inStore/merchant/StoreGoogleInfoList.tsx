import { View } from 'react-native';

import { ListContainer } from '#/core/sharedComponents/cards/ListContainer';
import { ListContent } from '#/core/sharedComponents/cards/ListContent';
import { ListContentLoading } from '#/core/sharedComponents/cards/ListContentLoading';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { mapRow, MerchantMap } from './MerchantMap';
import { RowChevron } from './RowChevron';
import { type Place, usePlaceRows } from './usePlaceRows';

const Attribution = () => (
  <View style={[s.flx_row, s.aic, s.jcsb, s.bg_gray96, s.br3, s.br__bottom, s.ph3, s.pv2]}>
    <LMText
      I18nId="POS.card.inStore.merchant.storeInformation"
      style={[s.flx_i, s.f8, s.gray40, s.mr2]}
    />
    <LMText style={[s.f8, s.b, s.gray40]}>powered by Google</LMText>
  </View>
);

export const StoreGoogleInfoList = ({ isLoading, ...place }: Place & { isLoading: boolean }) => {
  const { rows, needsAttribution } = usePlaceRows(place);
  const { location } = place;

  if (isLoading) {
    return (
      <View style={s.ph3} testID="placeInformationLoading">
        <ListContainer>
          <ListContentLoading fullViewLoading showLineSeparator style={[mapRow, s.w_100]} />
          {rows.map(({ key, props }, index) => (
            <ListContentLoading
              key={key}
              leftIcon={props.leftIcon}
              showLineSeparator={index < rows.length - 1}
            />
          ))}
        </ListContainer>
      </View>
    );
  }
  if (!location) return null;
  const { id, latitude, longitude } = location;
  return (
    <View style={s.ph3} testID="placeInformation">
      <ListContainer>
        {latitude && longitude ? (
          <MerchantMap key={id} latitude={latitude} longitude={longitude} />
        ) : null}
        {rows.map(({ key, props }) => (
          <ListContent
            key={key}
            {...props}
            rightIcon={<RowChevron />}
            showLineSeparator={needsAttribution}
          />
        ))}
        {needsAttribution ? <Attribution /> : null}
      </ListContainer>
    </View>
  );
};
