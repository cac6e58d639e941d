import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useCallback } from 'react';

import { type BackdropProps, LMBottomSheetBackdrop } from './LMBottomSheetBackdrop';

/** The sheet's backdrop, made anew only when its properties change. */
export const useBackdrop = (backdropProps?: BackdropProps) =>
  useCallback(
    (props: BottomSheetBackdropProps) => <LMBottomSheetBackdrop {...props} {...backdropProps} />,
    [backdropProps],
  );
