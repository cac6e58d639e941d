import { StyleSheet, View } from 'react-native';

import { formatMoney, type MoneyText } from '#/core/i18n/money';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { isEligibleForAdjust } from '../../cartRules';

interface Props {
  virtualCardAmount: MoneyText;
  suggestedCardAmount?: MoneyText;
  onPress: () => void;
}

export const GhostCardBrowserOptionsButton = ({
  virtualCardAmount,
  suggestedCardAmount,
  onPress,
}: Props) => (
  <LMButton semiRounded testID="optionsButton" onPress={onPress} style={styles.button}>
    <View style={[s.flx_row, s.aic]}>
      <LMText style={[s.f5, s.b]}>{formatMoney(virtualCardAmount)}</LMText>
      <View style={[s.bg_black, styles.divider]} />
      <LMText I18nId="ghostCard.browser.optionsButtonLabel" style={[s.f5, s.b]} />
      {isEligibleForAdjust(virtualCardAmount, suggestedCardAmount, true) ? (
        <View style={[s.absolute, s.aic, s.jcc, styles.badge]}>
          <LMText style={[s.f7, s.b, s.white]}>!</LMText>
        </View>
      ) : null}
    </View>
  </LMButton>
);

const styles = StyleSheet.create({
  button: { height: 48, minWidth: 204, paddingTop: 0, paddingBottom: 0 },
  divider: { width: 1, height: 12, marginHorizontal: 12 },
  badge: {
    top: -20,
    right: -10,
    height: 20,
    minWidth: 20,
    borderRadius: 10,
    backgroundColor: '#c00',
  },
});
