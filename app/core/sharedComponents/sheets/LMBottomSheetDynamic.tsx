import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { s, sizes } from '#/core/styles/tachyons';
import { bottomSheetBgStyle, handleIndicatorStyle } from './bottomSheetBgStyle';
import type { BackdropProps } from './LMBottomSheetBackdrop';
import { LMBottomSheetScrollView } from './LMBottomSheetScrollView';
import { LMBottomSheetView } from './LMBottomSheetView';
import { PackageSheet, type PackageSheetProps } from './PackageSheet';
import { useBackdrop } from './useBackdrop';

export interface LMBottomSheetDynamicProps extends Omit<PackageSheetProps, 'children'> {
  children?: ReactNode;
  backdropProps?: BackdropProps;
  safeAreaPaddingBottom?: boolean;
  hidingHandleComponent?: boolean;
  /** The content fits the screen by a scroll view of its own, which Android may not move inside another. */
  hasOwnScroll?: boolean;
}

/** Up to this text size of the phone's, every sheet fits its screen. */
const FITTING_SCALE = 1.25;

/** A sheet as tall as its content. */
export const LMBottomSheetDynamic = ({
  children,
  backdropProps,
  safeAreaPaddingBottom = true,
  backgroundStyle,
  hidingHandleComponent = false,
  hasOwnScroll = false,
  ...rest
}: LMBottomSheetDynamicProps) => {
  const insets = useSafeAreaInsets();
  const backdrop = useBackdrop(backdropProps);
  const paddingBottom = safeAreaPaddingBottom ? Math.max(insets.bottom, sizes.pb3) : 0;
  const mayOutgrowScreen = useWindowDimensions().fontScale > FITTING_SCALE && !hasOwnScroll;
  return (
    <PackageSheet
      enableDynamicSizing
      topInset={insets.top}
      backdropComponent={backdrop}
      handleStyle={[s.h3, s.aic, s.jcc]}
      handleIndicatorStyle={handleIndicatorStyle}
      {...(hidingHandleComponent ? { handleComponent: null } : undefined)}
      {...rest}
      backgroundStyle={[bottomSheetBgStyle, backgroundStyle]}
    >
      {mayOutgrowScreen ? (
        <LMBottomSheetScrollView contentContainerStyle={{ paddingBottom }}>
          {children}
        </LMBottomSheetScrollView>
      ) : (
        <LMBottomSheetView style={{ paddingBottom }}>{children}</LMBottomSheetView>
      )}
    </PackageSheet>
  );
};
