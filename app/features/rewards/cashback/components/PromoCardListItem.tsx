import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { LMRadioButton } from '#/core/sharedComponents/pickers/LMRadioButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { formatReward } from '../formatReward';
import type { CashbackCampaign } from '../types';

interface Props {
  promotion: CashbackCampaign;
  onPress: (campaignId: string) => void;
  selected: boolean;
}

export const PromoCardListItem = ({
  promotion: { campaignId, value },
  onPress,
  selected,
}: Props) => {
  const worth = formatReward(value);
  const leastSpend = formatReward({ ...value, amount: Number(value.amount) + 1 });
  const choose = () => onPress(campaignId);
  return (
    <TouchableOpacity
      aria-checked={selected}
      accessibilityRole="radio"
      onPress={choose}
      style={[s.flx_row, s.aic, s.br4, s.mb2, s.pa2, styles.card]}
      testID="promoCardListItem"
    >
      <View style={[s.aic, s.jcc, s.br3, s.bg_primary, styles.tile]}>
        <LMText style={[s.f4, s.b]}>{worth}</LMText>
      </View>
      <View style={[s.flx_i, s.mh3]}>
        <LMText
          I18nId="cashback.redeemPromotion.promoTitle"
          interpolationValues={{ amount: worth }}
          style={[s.f6, s.b]}
        />
        <LMText
          I18nId="cashback.redeemPromotion.promoDescription"
          interpolationValues={{ amount: leastSpend }}
          style={[s.f7, s.gray50]}
        />
      </View>
      <View aria-hidden>
        <LMRadioButton onPress={choose} selected={selected} tabIndex={-1} />
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: palette.gray80 },
  tile: { width: 64, height: 64 },
});
