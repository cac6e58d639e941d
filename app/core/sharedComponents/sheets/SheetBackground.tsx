import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';

/** The package's own is something to stop at for screen readers. */
export const SheetBackground = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[s.bg_white, style]} />
);
