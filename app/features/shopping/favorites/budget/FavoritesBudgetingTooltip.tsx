import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { CloseIconThicker } from '#/core/icons/CloseIconThicker';
import { LMToolTip } from '#/core/sharedComponents/panels/LMToolTip';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { dismissBudgetingTooltip } from './budgetingTooltip';

const DELAY = 1300;
const underBudgetIcon = { right: 27 + sizes.ph3 + sizes.ph2 };

export const FavoritesBudgetingTooltip = ({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>;
}) => {
  const dispatch = useAppDispatch();
  const [opacity] = useState(() => new Animated.Value(0));
  // Unseen, it must not catch the taps that are meant for what lies under it.
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, duration: 500, useNativeDriver: !isWeb });
    const timer = setTimeout(() => {
      setIsDue(true);
      fade.start();
    }, DELAY);
    return () => {
      clearTimeout(timer);
      fade.stop();
    };
  }, [opacity]);

  if (!isDue) return null;
  const body = t('favorites.budgetingTooltip.title');
  return (
    <Animated.View style={[s.absolute, s.w_100, s.ph2, { zIndex: 1, opacity }, containerStyle]}>
      <LMToolTip
        accessibilityLabel={body}
        body={body}
        bodyRatio={0.92}
        bodyTextStyle={[s.mb0, { lineHeight: 20 }]}
        containerStyle={[s.ass, s.br3]}
        triangleStyle={underBudgetIcon}
        onPress={() => dismissBudgetingTooltip(dispatch)}
      >
        <CloseIconThicker size={12} color={palette.white} />
      </LMToolTip>
    </Animated.View>
  );
};
