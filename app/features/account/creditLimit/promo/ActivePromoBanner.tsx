import type { StyleProp, ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsInStorePromoVisible } from '#/features/rewards/promoEvents/selectors';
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
