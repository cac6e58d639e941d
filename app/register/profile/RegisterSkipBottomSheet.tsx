/*
 * Asks for confirmation in a bottom sheet before the profile step is given up. Both answers log
 * their own event and close the sheet through its ref; only leaving also dispatches RESET_STEP.
 * The sheet gets the navigation object, and neither answer navigates by itself.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { amplitudeClient } from '../../analytics/facade';
import { t } from '../../i18n/I18n';
import type { ScreenProps } from '../../navigation/lazyScreen';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import {
  LMBottomSheet,
  type LMBottomSheetHandle,
} from '../../sharedComponents/sheets/LMBottomSheet';
import { LMText } from '../../sharedComponents/text/LMText';
import { action } from '../../state/actions';
import { useAppDispatch } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { RESET_STEP } from '../actions';

/** Asks before the profile step is left for the account form. */
export const RegisterSkipBottomSheet = ({ navigation }: Pick<ScreenProps, 'navigation'>) => {
  const dispatch = useAppDispatch();
  // Null until the sheet has mounted, hence the optional calls below, which then do nothing.
  const sheet = useRef<LMBottomSheetHandle>(null);

  // Bound to the primary button, labelled goBack: the prominent choice is the one that leaves the
  // step.
  const leave = () => {
    amplitudeClient.logEvent('Onboarding - ConsumerProfile back button - Confirmed');
    // The step is reset before the sheet starts to close, so the reset doesn't depend on the
    // closing.
    dispatch(action(RESET_STEP));
    sheet.current?.closeBottomSheetAndDo();
  };
  // Bound to the link labelled continue, and leaves the registration state as it was.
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
