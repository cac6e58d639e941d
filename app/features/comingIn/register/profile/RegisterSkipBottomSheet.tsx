import { useRef } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import {
  LMBottomSheet,
  type LMBottomSheetHandle,
} from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { action } from '#/core/state/actions';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { RESET_STEP } from '../actions';

/** Asks before the profile step is left for the account form. */
export const RegisterSkipBottomSheet = ({ navigation }: Pick<ScreenProps, 'navigation'>) => {
  const dispatch = useAppDispatch();
  const sheet = useRef<LMBottomSheetHandle>(null);

  const leave = () => {
    amplitudeClient.logEvent('Onboarding - ConsumerProfile back button - Confirmed');
    dispatch(action(RESET_STEP));
    sheet.current?.closeBottomSheetAndDo();
  };
  const stay = () => {
    amplitudeClient.logEvent('Onboarding - ConsumerProfile back button - Cancelled');
    sheet.current?.closeBottomSheetAndDo();
  };
  return (
    <LMBottomSheet
      ref={sheet}
      navigation={navigation}
      hidePill
      showCloseButton
      title={t('register.registerSkipBottomSheet.header')}
      titleLines={2}
    >
      <SafeAreaView edges={['bottom']}>
        <LMText I18nId="register.registerSkipBottomSheet.body" style={[s.f5, s.mt2, s.mb4]} />
        <LMButton
          type="primary-dark"
          semiRounded
          I18nId="register.registerSkipBottomSheet.goBack"
          onPress={leave}
          testID="leaveProfileStep"
        />
        <View style={[s.aic, s.mv3]}>
          <LMBlueLink I18nId="register.registerSkipBottomSheet.continue" onPress={stay} />
        </View>
      </SafeAreaView>
    </LMBottomSheet>
  );
};
