import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import { LMBottomSheetScrollView } from '#/core/sharedComponents/sheets/LMBottomSheetScrollView';
import { LMBottomSheetV3 } from '#/core/sharedComponents/sheets/LMBottomSheetV3';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  onClosePress: () => void;
  /** Stays at the foot. */
  button: ReactNode;
  children: ReactNode;
}

const SNAP_POINTS = ['100%'];
const BACKDROP = { pressBehavior: 'none' } as const;

/** A sheet as high as the screen, left by its buttons alone. */
export const FullSheet = ({ onClosePress, button, children }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <LMBottomSheetV3
      snapPoints={SNAP_POINTS}
      topInset={top}
      backdropProps={BACKDROP}
      enablePanDownToClose={false}
      handleComponent={null}
    >
      <LMBottomSheetHeader onClosePress={onClosePress} style={s.ph0} />
      <LMBottomSheetScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={s.pb3}>
        {children}
      </LMBottomSheetScrollView>
      <View style={[s.pt2, { paddingBottom: bottom + sizes.pb3 }]}>{button}</View>
    </LMBottomSheetV3>
  );
};
