import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HAS_SHOWN_IN_STORE_SERVICES_BOTTOM_SHEET } from '#/core/constants/storageKeys';
import { isShortPhone } from '#/core/helpers/screen';
import { ServicesGraphic } from '#/core/icons/ServicesGraphic';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import { LMBottomSheetScrollView } from '#/core/sharedComponents/sheets/LMBottomSheetScrollView';
import { LMBottomSheetV2 } from '#/core/sharedComponents/sheets/LMBottomSheetV2';
import { useSheetRoute } from '#/core/sharedComponents/sheets/useSheetRoute';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { s, sizes } from '#/core/styles/tachyons';
import { captureException } from '#/platform/measuring/crashReporting';

const SNAP_POINTS = [isShortPhone ? '80%' : '70%'];

export const LumoraCardServicesBottomSheet = () => {
  const { bottom } = useSafeAreaInsets();
  const { sheetRef, handleClose } = useSheetRoute(undefined);

  useEffect(() => {
    AsyncStorage.setItem(HAS_SHOWN_IN_STORE_SERVICES_BOTTOM_SHEET, 'true').catch(captureException);
  }, []);

  return (
    <LMBottomSheetV2
      ref={sheetRef}
      handleComponent={null}
      onClose={handleClose}
      snapPoints={SNAP_POINTS}
    >
      <LMBottomSheetHeader onClosePress={handleClose} style={s.ph0} />
      <LMBottomSheetScrollView showsVerticalScrollIndicator={false}>
        <LMTitleText I18nId="services.bottomSheet.title" />
        <View aria-hidden style={[s.aic, isShortPhone ? s.mv2 : s.mv4]}>
          <ServicesGraphic />
        </View>
        <LMText I18nId="services.bottomSheet.description" style={[s.f5, { marginBottom: 24 }]} />
      </LMBottomSheetScrollView>
      <View style={[s.pt2, { paddingBottom: bottom + sizes.pb3 }]}>
        <LMButton
          I18nId="services.bottomSheet.button"
          onPress={handleClose}
          semiRounded
          type="primary-dark"
        />
      </View>
    </LMBottomSheetV2>
  );
};
