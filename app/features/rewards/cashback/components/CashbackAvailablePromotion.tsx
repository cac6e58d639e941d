import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { PromotionPicture } from '#/core/images/cashback/PromotionPicture';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { useDelayLayoutAnimation } from './useDelayLayoutAnimation';

interface Props {
  numberOfPromotions: number;
  containerStyle?: StyleProp<ViewStyle>;
}

const openPromoWallet = () => NavigationService.navigate('promoWallet', { backTitle: ' ' });

/** Leads to what earnings were redeemed for. */
export const CashbackAvailablePromotion = ({ numberOfPromotions, containerStyle }: Props) => {
  const isDue = useDelayLayoutAnimation();
  if (!isDue) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={openPromoWallet}
      style={[s.flx_row, s.aic, s.bg_white, containerStyle]}
      testID="cashbackAvailablePromotion"
    >
      <View style={[s.aic, s.jcc, s.br3, s.bg_tertiary, styles.tile]}>
        <PromotionPicture />
      </View>
      <View style={[s.flx_i, s.mh3]}>
        <LMText I18nId="cashback.availablePromotion.title" style={[s.f6, s.b]} />
        <LMText
          I18nId="cashback.availablePromotion.description"
          interpolationValues={{ count: numberOfPromotions }}
          style={[s.f7, s.gray50]}
        />
      </View>
      <ChevronIconThin size={16} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ tile: { width: 56, height: 56 } });
