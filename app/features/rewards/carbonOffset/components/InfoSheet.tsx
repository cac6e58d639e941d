import { type ReactNode, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import {
  LMBottomSheet,
  type LMBottomSheetHandle,
  SheetFullHeight,
} from '#/core/sharedComponents/sheets/LMBottomSheet';
import { s, sizes } from '#/core/styles/tachyons';
import { openInformation } from '../openScreens';

interface Props extends Pick<ScreenProps, 'navigation'> {
  title?: string;
  closeTextId: string;
  learnMoreTextId: string;
  onClose?: () => void;
  children: ReactNode;
}

/** What the sheet's insets and its head take of its height. */
const FRAME_HEIGHT = 2 * sizes.pa3 + sizes.h3;

/** A short explanation, with a button that closes it and one that leads to the long one. */
export const InfoSheet = ({ closeTextId, learnMoreTextId, children, ...sheetProps }: Props) => {
  const sheet = useRef<LMBottomSheetHandle>(null);
  const { top, bottom } = useSafeAreaInsets();
  return (
    <LMBottomSheet {...sheetProps} ref={sheet} hidePill showCloseButton>
      <View style={{ maxHeight: SheetFullHeight - FRAME_HEIGHT - top, paddingBottom: bottom }}>
        <ScrollView alwaysBounceVertical={false}>{children}</ScrollView>
        <LMButton
          semiRounded
          I18nId={closeTextId}
          onPress={() => sheet.current?.closeBottomSheet()}
          style={s.mt3}
        />
        <LMButton
          I18nId={learnMoreTextId}
          onPress={openInformation}
          style={[s.bw0, s.pb2]}
          type="transparent-dark"
        />
      </View>
    </LMBottomSheet>
  );
};
