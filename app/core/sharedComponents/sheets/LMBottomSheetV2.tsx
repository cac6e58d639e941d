import { s } from '#/core/styles/tachyons';
import { bottomSheetBgStyle, handleIndicatorStyle } from './bottomSheetBgStyle';
import type { BackdropProps } from './LMBottomSheetBackdrop';
import { PackageSheet, type PackageSheetProps } from './PackageSheet';
import { useBackdrop } from './useBackdrop';

export interface LMBottomSheetV2Props extends PackageSheetProps {
  backdropProps?: BackdropProps;
}

/** A sheet that its screen opens and closes. */
export const LMBottomSheetV2 = ({
  backdropProps,
  backgroundStyle,
  style,
  ...rest
}: LMBottomSheetV2Props) => {
  const backdrop = useBackdrop(backdropProps);
  return (
    <PackageSheet
      enablePanDownToClose
      enableDynamicSizing={false}
      backdropComponent={backdrop}
      handleIndicatorStyle={handleIndicatorStyle}
      {...rest}
      backgroundStyle={[bottomSheetBgStyle, backgroundStyle]}
      style={[s.ph3, style]}
    />
  );
};
