import type { StyleProp, ViewStyle } from 'react-native';

import { t } from '../../i18n/I18n';
import { getIsInStorePromoVisible } from '../../promoEvents/selectors';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { InStorePromoBanner } from './InStorePromoBanner';

interface Props {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Draws nothing unless a promotion applies in stores. */
export const ActivePromoBanner = ({ onPress, style }: Props) =>
  useAppSelector(getIsInStorePromoVisible) ? (
    <InStorePromoBanner
      banner={t('POS.card.inStore.checkout.activePromo')}
      containerStyle={[{ minHeight: 50 }, style]}
      onPress={onPress}
      rightContent={
        <LMText I18nId="POS.card.inStore.checkout.activePromoView" style={[s.b, s.f7]} />
      }
    />
  ) : null;
