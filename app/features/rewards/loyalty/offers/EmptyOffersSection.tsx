import { StyleSheet, View } from 'react-native';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { openOrdersToPay } from './openOrdersToPay';

const BADGE = 20;

/** Says how to get an offer. */
export const EmptyOffersSection = () => (
  <View style={[s.bg_gray96, s.br3, s.aic, s.pa3, s.mh3]}>
    <View aria-hidden>
      <LMText style={s.f1}>🎁</LMText>
      <View style={[s.bg_black, s.aic, s.jcc, styles.badge]}>
        <LMText maxFontSizeMultiplier={1} style={[s.f7, s.b, s.white]}>
          0
        </LMText>
      </View>
    </View>
    <LMText
      I18nId="loyaltyV2.activeOffersSection.emptyActiveOffersMessageV2"
      numberOfLines={2}
      style={[s.f5, s.b, s.tc, s.mv2]}
    />
    <LMButton
      small
      semiRounded
      type="primary-dark"
      I18nId="loyaltyV2.activeOffersSection.emptyActiveOffersButton"
      onPress={openOrdersToPay}
    />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    right: -BADGE / 2,
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
  },
});
