import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMBottomSheetDynamic } from '#/core/sharedComponents/sheets/LMBottomSheetDynamic';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import { useSheetRoute } from '#/core/sharedComponents/sheets/useSheetRoute';
import { s, sizes } from '#/core/styles/tachyons';
import { type ConsentSheetKind, logConsentEvent } from './consentEvents';
import { ConsentFooter } from './ConsentFooter';
import { type ConsentChannel, setUserHasConsented } from './consentRecord';

interface Props {
  kind: ConsentSheetKind;
  channel: ConsentChannel;
  variation: string;
  height: number;
  hasCloseButton: boolean;
  isDraggable: boolean;
  loading?: boolean;
  onContinued?: () => void;
  children: ReactNode;
}

const DEAF_BACKDROP = { pressBehavior: 'none' } as const;

/** What both consent sheets do: they are left once, by a refusal or after the consent has been sent. */
export const ConsentSheet = ({
  kind,
  channel,
  variation,
  height,
  hasCloseButton,
  isDraggable,
  loading = false,
  onContinued,
  children,
}: Props) => {
  const { sheetRef, handleClose } = useSheetRoute(undefined);
  const isFocused = useIsFocused();
  const room = useWindowDimensions().height - useSafeAreaInsets().top - sizes.mt2;
  const hasLeft = useRef(false);
  const [isSent, setIsSent] = useState(false);

  const leave = (step: 'continue' | 'exit') => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    logConsentEvent(kind, step, variation);
    handleClose();
    if (step === 'continue') onContinued?.();
  };
  const exit = () => leave('exit');

  const [send, isSending] = useActOnce(async () => {
    await setUserHasConsented({ channel });
    setIsSent(true);
  }, isSent);

  // The store that follows would open over a screen that has opened meanwhile.
  const goOn = useEffectEvent(() => leave('continue'));
  useEffect(() => {
    if (isSent && isFocused) goOn();
  }, [isSent, isFocused]);

  return (
    <LMBottomSheetDynamic
      hasOwnScroll
      ref={sheetRef}
      closesByKeys={false}
      backdropProps={DEAF_BACKDROP}
      enableContentPanningGesture={isDraggable}
      enableHandlePanningGesture={false}
      enablePanDownToClose={isDraggable}
      hidingHandleComponent
      onClose={exit}
      safeAreaPaddingBottom={false}
    >
      <View style={{ height: Math.min(height, room) }}>
        <ScrollView contentContainerStyle={[s.ph3, s.pb3]} style={s.flx_i}>
          {children}
        </ScrollView>
        <ConsentFooter disabled={isSending} loading={loading} onContinue={send} />
        {hasCloseButton ? <LMBottomSheetHeader absolute onClosePress={exit} /> : null}
      </View>
    </LMBottomSheetDynamic>
  );
};
