import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { EllipsisIcon } from '#/core/icons/EllipsisIcon';
import { FavoritesBudgetIcon } from '#/core/icons/FavoritesBudgetIcon';
import { reachFromHeight } from '#/core/sharedComponents/buttons/hitSlop';
import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { dismissBudgetingTooltip, rearmBudgetingTooltip } from '../budget/budgetingTooltip';

export const HEADER_HEIGHT = 64;

const BUTTON_HEIGHT = 33;
const TURN = { toValue: 1, delay: 300, duration: 600, useNativeDriver: !isWeb };

/** One full turn, the first time that it is asked for. */
const useTurn = (isAsked: boolean) => {
  const [progress] = useState(() => new Animated.Value(0));
  const hasTurned = useRef(false);
  useEffect(() => {
    if (!isAsked || hasTurned.current) return;
    hasTurned.current = true;
    Animated.timing(progress, TURN).start();
  }, [isAsked, progress]);
  return progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
};

/** The header's three slots, with its buttons on the right. */
export const HeaderRow = ({
  isBudgetingMode = false,
  children,
}: {
  isBudgetingMode?: boolean;
  children?: ReactNode;
}) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const leave = () => {
    goBack();
    rearmBudgetingTooltip(dispatch);
  };
  return (
    <View style={[s.flx_row, s.aic, styles.row]}>
      <View style={[s.flx_i, s.aifs]}>
        {isBudgetingMode ? null : <LMBackButton color={palette.black} onPress={leave} />}
      </View>
      <LMText numberOfLines={1} style={[s.b, s.black, s.tc, styles.title]}>
        {isBudgetingMode ? t('favorites.budgeting.title') : t('favorites.title')}
      </LMText>
      <View style={[s.flx_i, s.flx_row, s.aic, s.jcfe]}>{children}</View>
    </View>
  );
};

interface Props {
  isAnimated: boolean;
  isDefault: boolean;
  isBudgetingMode: boolean;
  onManageWishlistBottomSheet: () => void;
  onBudgetModeChange: (isOn: boolean) => void;
}

export const FavoritesProductWishlistsHeader = ({
  isAnimated,
  isDefault,
  isBudgetingMode,
  onManageWishlistBottomSheet,
  onBudgetModeChange,
}: Props) => {
  const dispatch = useAppDispatch();
  const rotate = useTurn(isAnimated);
  const startBudgeting = () => {
    onBudgetModeChange(true);
    dismissBudgetingTooltip(dispatch);
  };

  return (
    <HeaderRow isBudgetingMode={isBudgetingMode}>
      {isBudgetingMode ? (
        <LMCloseButton
          relative
          type="thicker"
          color={palette.black}
          onPress={() => onBudgetModeChange(false)}
          style={s.mr2}
        />
      ) : (
        <>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={t('favorites.labels.planBudget')}
            hitSlop={reachFromHeight(BUTTON_HEIGHT)}
            onPress={startBudgeting}
          >
            <Animated.View style={{ transform: [{ rotate }] }}>
              <FavoritesBudgetIcon style={styles.budgetIcon} />
            </Animated.View>
          </TouchableOpacity>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={t('favorites.wishlists.management.manageListTitle')}
            disabled={isDefault}
            hitSlop={{ ...reachFromHeight(BUTTON_HEIGHT), left: 6, right: 16 }}
            onPress={onManageWishlistBottomSheet}
            style={[s.jcc, s.mr3, styles.manage]}
          >
            <EllipsisIcon
              horizontal
              size={24}
              color={palette.black}
              style={isDefault && styles.dimmed}
            />
          </TouchableOpacity>
        </>
      )}
    </HeaderRow>
  );
};

const styles = StyleSheet.create({
  row: { height: HEADER_HEIGHT },
  title: { flex: 3 },
  budgetIcon: { width: BUTTON_HEIGHT, height: BUTTON_HEIGHT },
  manage: { width: 24, height: BUTTON_HEIGHT, marginLeft: 12 },
  dimmed: { opacity: 0.5 },
});
