import { useRef, useState } from 'react';
import { Animated, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isWeb } from '#/core/helpers/platform';
import { LMKeyboardAvoidingView } from '#/core/sharedComponents/containers/LMKeyboardAvoidingView';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMBottomSheetLogoHeader } from '#/core/sharedComponents/sheets/LMBottomSheetLogoHeader';
import { LMBottomSheetV2 } from '#/core/sharedComponents/sheets/LMBottomSheetV2';
import { s, sizes } from '#/core/styles/tachyons';
import { PurchaseAmountForm } from './PurchaseAmountForm';
import type { PurchaseAmountParams } from './types';

const SNAP_POINTS = ['100%'];
const FADE = { toValue: 1, delay: 200, duration: 200, useNativeDriver: !isWeb };
const NO_BACKDROP_PRESS = { pressBehavior: 'none' } as const;

const Handle = () => <LMBottomSheetLogoHeader onClosePress={useGoBack()} />;

/** The sheet on which a card's amount is set, or changed. */
export const GhostCardPurchaseAmountScreen = (params: PurchaseAmountParams) => {
  const insets = useSafeAreaInsets();
  const scroll = useRef<ScrollView>(null);
  const [footOpacity] = useState(() => new Animated.Value(0));
  const fadeIn = () => Animated.timing(footOpacity, FADE).start();

  return (
    <LMBottomSheetV2
      snapPoints={SNAP_POINTS}
      topInset={insets.top}
      enablePanDownToClose={false}
      enableOverDrag={false}
      enableContentPanningGesture={false}
      backdropProps={NO_BACKDROP_PRESS}
      handleComponent={Handle}
      onAnimate={fadeIn}
      // A phone that is set to reduce motion opens it without an animation.
      onChange={fadeIn}
      style={s.ph0}
    >
      <LMKeyboardAvoidingView keyboardVerticalOffset={insets.top + sizes.h3} style={s.flx_i}>
        <ScrollView
          ref={scroll}
          keyboardShouldPersistTaps="handled"
          onContentSizeChange={() => scroll.current?.scrollToEnd()}
          contentContainerStyle={[s.pa3, { flexGrow: 1, paddingBottom: insets.bottom + sizes.pb3 }]}
        >
          <PurchaseAmountForm params={params} footOpacity={footOpacity} />
        </ScrollView>
      </LMKeyboardAvoidingView>
    </LMBottomSheetV2>
  );
};
