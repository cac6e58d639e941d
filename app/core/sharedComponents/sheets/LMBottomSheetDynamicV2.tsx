import { s } from '#/core/styles/tachyons';
import { LMBottomSheetDynamic, type LMBottomSheetDynamicProps } from './LMBottomSheetDynamic';
import { useSheetRoute } from './useSheetRoute';

/** A sheet as tall as its content, and all of its route: closing it goes back. */
export const LMBottomSheetDynamicV2 = ({
  ref,
  onClose,
  style,
  ...rest
}: LMBottomSheetDynamicProps) => {
  const { sheetRef, handleClose } = useSheetRoute(ref, onClose);
  return (
    <LMBottomSheetDynamic
      enablePanDownToClose
      {...rest}
      ref={sheetRef}
      onClose={handleClose}
      style={[s.ph3, style]}
    />
  );
};
