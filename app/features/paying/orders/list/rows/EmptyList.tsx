import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import type { TextValues } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { NoOrdersPicture } from './NoOrdersPicture';

interface Props {
  I18nId: string;
  interpolationValues?: TextValues;
  imageSource?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
}

export const EmptyList = ({ I18nId, interpolationValues, imageSource, style }: Props) => (
  <View style={[s.aic, s.pa4, style]}>
    {imageSource ? (
      <Image source={imageSource} resizeMode="contain" style={{ width: 150, height: 120 }} />
    ) : (
      <NoOrdersPicture />
    )}
    <LMText I18nId={I18nId} interpolationValues={interpolationValues} style={[s.f5, s.tc, s.mv3]} />
    <LMButton
      semiRounded
      I18nId="orders.ordersManagement.cta"
      onPress={() => NavigationService.navigate('stores')}
      style={s.ph4}
    />
  </View>
);
