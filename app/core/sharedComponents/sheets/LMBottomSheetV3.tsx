import { LMBottomSheetV2, type LMBottomSheetV2Props } from './LMBottomSheetV2';
import { useSheetRoute } from './useSheetRoute';

/** A sheet that is all of its route: closing it goes back. */
export const LMBottomSheetV3 = ({ ref, onClose, ...rest }: LMBottomSheetV2Props) => {
  const { sheetRef, handleClose } = useSheetRoute(ref, onClose);
  return <LMBottomSheetV2 {...rest} ref={sheetRef} onClose={handleClose} />;
};
