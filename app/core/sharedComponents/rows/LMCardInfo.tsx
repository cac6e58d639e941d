import { Image, type StyleProp, View, type ViewStyle } from 'react-native';

import { cardImages } from '#/core/icons/cardImages';
import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

interface Props {
  card: { brand?: string | null; truncatedNumber?: string | null; preferred?: boolean };
  showPreferred?: boolean;
  style?: StyleProp<ViewStyle>;
}

const MASK = '••••   ••••   ';

/** A saved card in one row. No screen has one yet. */
export const LMCardInfo = ({ card, showPreferred = true, style }: Props) => (
  <View style={[s.bb, s.b__strokeGray, style]}>
    <View style={[s.flx_row, s.aic]}>
      <Image source={cardImages(card.brand)} style={s.mr2} />
      <LMText style={[s.b, s.f6]}>{`${MASK}${card.truncatedNumber ?? ''}`}</LMText>
    </View>
    {showPreferred && card.preferred ? (
      <LMText I18nId="sharedComponents.preferredPayment" style={[s.f8, s.darkGray]} />
    ) : null}
  </View>
);
