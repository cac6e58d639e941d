import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { isShortPhone } from '#/core/helpers/screen';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { INTRO_ILLUSTRATION_RENDERING } from '../renderings';
import { shouldShowIntroBottomSheet } from '../shouldShowIntroBottomSheet';
import { ShipmentSheet, type ShipmentSheetHandle } from './ShipmentSheet';

const PICTURE_SIZE = isShortPhone ? 150 : 200;

/** Opens by itself, on the first shipment screen of an installation. */
export const ShipmentTrackingIntroSheet = ({ ref }: { ref?: Ref<{ close: () => void }> }) => {
  const sheet = useRef<ShipmentSheetHandle>(null);
  const [isShown, setIsShown] = useState(false);
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({ close }));

  useEffect(() => {
    void shouldShowIntroBottomSheet().then(setIsShown);
  }, []);

  return isShown ? (
    <ShipmentSheet onClose={() => setIsShown(false)} ref={sheet} startsOpen>
      <LMText
        accessibilityRole="header"
        I18nId="shipmentTracking.intro.title"
        style={[s.f1, s.b, s.tc, s.mt5]}
      />
      <View aria-hidden style={[s.aic, s.mv3]}>
        <SvgXml height={PICTURE_SIZE} width={PICTURE_SIZE} xml={INTRO_ILLUSTRATION_RENDERING} />
      </View>
      <LMText I18nId="shipmentTracking.intro.body" style={[s.f5, s.tc, s.mb4]} />
      <LMButton
        I18nId="shipmentTracking.intro.button"
        onPress={close}
        semiRounded
        testID="shipmentIntroButton"
        type="primary-dark"
      />
    </ShipmentSheet>
  ) : null;
};
