import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { s, sizes } from '#/core/styles/tachyons';
import { bottomSheetBgStyle, handleIndicatorStyle } from './bottomSheetBgStyle';
import type { BackdropProps } from './LMBottomSheetBackdrop';
import { LMBottomSheetView } from './LMBottomSheetView';
import { PackageSheet, type PackageSheetProps } from './PackageSheet';
import { useBackdrop } from './useBackdrop';

export interface LMBottomSheetDynamicProps extends Omit<PackageSheetProps, 'children'> {
  children?: ReactNode;
  backdropProps?: BackdropProps;
  safeAreaPaddingBottom?: boolean;
  hidingHandleComponent?: boolean;
}

/** A sheet as tall as its content. */
export const LMBottomSheetDynamic = ({
  children,
  backdropProps,
  safeAreaPaddingBottom = true,
  backgroundStyle,
  hidingHandleComponent = false,
  ...rest
}: LMBottomSheetDynamicProps) => {
  const insets = useSafeAreaInsets();
  const backdrop = useBackdrop(backdropProps);
  const paddingBottom = safeAreaPaddingBottom ? Math.max(insets.bottom, sizes.pb3) : 0;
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
      <LMBottomSheetView style={{ paddingBottom }}>{children}</LMBottomSheetView>
    </PackageSheet>
  );
};
