import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LinearGradient } from '#/platform/views/gradient';
import { useTabBarHeight } from '../bottomBar/BottomBar';
import type { SelectedTotal } from './useSelection';

interface Props {
  itemsNumberSelected: number;
  totalAmount: SelectedTotal;
  /** Something with a price is ticked. */
  isSelected: boolean;
  onPress: () => void;
}

export const FavoritesPlanBudgetBottomTab = ({
  itemsNumberSelected,
  totalAmount,
  isSelected,
  onPress,
}: Props) => {
  const size = { height: useTabBarHeight(), paddingBottom: useSafeAreaInsets().bottom };
  return (
    <View style={[s.flx_row, s.aic, s.ph3, s.bg_white, size]}>
      <LinearGradient
        colors={['rgba(255, 255, 255, 0)', palette.white]}
        locations={[0, 0.15]}
        pointerEvents="none"
        style={styles.fade}
      />
      <View aria-live="polite" style={[s.flx_i, s.mr2]}>
        <LMText semibold style={styles.words}>
          {`${itemsNumberSelected} ${t('favorites.budgeting.itemsSelected')}`}
        </LMText>
        <LMText style={styles.words}>{totalAmount.formattedAmount}</LMText>
      </View>
      <LMButton
        small
        semiRounded
        type="secondary"
        I18nId="favorites.budgeting.ctaTitle"
        disabled={itemsNumberSelected === 0}
        onPress={onPress}
        style={isSelected ? [s.bg_black, s.b__black] : [s.bg_gray80, s.b__gray80]}
        textStyle={isSelected ? s.white : s.gray40}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  fade: { position: 'absolute', top: -12, left: 0, right: 0, height: 80, opacity: 0.6 },
  words: { fontSize: 14, lineHeight: 22 },
});
