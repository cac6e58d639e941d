/*
 * Gives the heart buttons their shared behaviour: when they show, how they are announced and what
 * a press does. The icon comes in as `children`, so the looks can differ while this stays the
 * same. It keeps no state: `favorite` comes from the caller, who has to change it in answer to
 * `onPress`.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { getHideFavoritesIconEnabled } from '#/core/featureFlags/selectors';
import { triggerHapticFeedback } from '#/core/helpers/haptics';
import { t } from '#/core/i18n/I18n';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsGuest } from '#/features/service/device/selectors';
import type { FillStyle } from './FillStyle';

export interface HeartProps {
  favorite?: boolean;
  /** For screen readers, where several hearts are on show. */
  itemName?: string;
  onPress?: () => void;
  disabled?: boolean;
  size?: number;
  style?: StyleProp<ViewStyle>;
  heartColor?: string;
  fillStyle?: FillStyle;
}

interface Props extends Pick<
  HeartProps,
  'favorite' | 'itemName' | 'onPress' | 'disabled' | 'style'
> {
  /**
   * Required here, as each heart button fills in its own default before passing it on.
   */
  size: number;
  borderRadius: number;
  children: ReactNode;
}

export const HeartTouchArea = ({
  favorite = false,
  itemName,
  onPress,
  disabled = false,
  size,
  borderRadius,
  style,
  children,
}: Props) => {
  const isHidden = useAppSelector(getHideFavoritesIconEnabled);
  const isGuest = useAppSelector(getIsGuest);
  // Returns only after both selectors have run, because hooks must be called in the same order at
  // every render.
  if (isHidden || isGuest) return null;
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={[t('favorites.labels.heart'), itemName].filter(Boolean).join(', ')}
      aria-checked={favorite}
      disabled={disabled}
      hitSlop={HIT_SLOP}
      onPress={() => {
        // The vibration comes first and doesn't depend on a handler being given.
        triggerHapticFeedback();
        onPress?.();
      }}
      style={[s.aic, s.jcc, { width: size, height: size, borderRadius }, style]}
      testID="favoriteHeartButton"
    >
      {children}
    </Pressable>
  );
};
