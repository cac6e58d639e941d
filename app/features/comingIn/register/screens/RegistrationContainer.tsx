import { lazy, useRef } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { isIOS } from '#/core/helpers/platform';
import { useKeyboardStatus } from '#/core/helpers/useKeyboardStatus';
import { t } from '#/core/i18n/I18n';
import { useBackButton } from '#/core/navigation/useBackButton';
import { ContainerLoader } from '#/core/sharedComponents/containers/ContainerLoader';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { LMSuspense } from '#/core/sharedComponents/containers/LMSuspense';
import { LMProgressHeader } from '#/core/sharedComponents/progress/LMProgressHeader';
import { SnackBarContainer } from '#/core/sharedComponents/snackBar/SnackBarContainer';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsPosting } from '#/features/account/consumer/selectors';
import { OnboardingContainer } from '../account/AccountStep';
import { getRegistrationStep } from '../selectors';
import { SMSVerificationContainer } from '../sms/SMSVerificationContainer';
import { ACCOUNT_STEP, PROFILE_STEP, SMS_STEP } from '../steps';
import { useRegistrationBack } from './useRegistrationBack';

/** It brings the list of places that Italian ids are checked against. */
const CompleteProfileContainer = lazy(() =>
  import('../profile/CompleteProfileContainer').then(file => ({
    default: file.CompleteProfileContainer,
  })),
);

const TITLES: Partial<Record<number, string>> = {
  [ACCOUNT_STEP]: 'register.titles.onboarding',
  [SMS_STEP]: 'register.titles.verify',
  [PROFILE_STEP]: 'register.titles.details',
};

/** The first card is the fourth, on a screen of its own. */
const TOTAL_STEPS = 4;

/** The redesigned sign-up: its steps under one header. */
export const RegistrationContainer = () => {
  const step = useAppSelector(getRegistrationStep);
  const isCreatingProfile = useAppSelector(getIsPosting);
  const isKeyboardShown = useKeyboardStatus();
  const body = useRef<ScrollView>(null);
  const { backAction, goBack } = useRegistrationBack(step, isKeyboardShown);
  useBackButton(isCreatingProfile ? undefined : goBack);
  if (isCreatingProfile) return <LMLoadingContainer isLoading style={s.bg_white} />;

  const titleId = TITLES[step];
  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      <KeyboardAvoidingView behavior={isIOS ? 'padding' : undefined} style={s.flx_i}>
        <View style={[s.ph3, s.pv2]}>
          <LMProgressHeader
            title={titleId ? t(titleId) : ''}
            currentStep={step}
            totalSteps={TOTAL_STEPS}
            shrinkTitle={isKeyboardShown}
            onNavBack={goBack}
          />
        </View>
        <ScrollView
          ref={body}
          keyboardShouldPersistTaps="handled"
          alwaysBounceVertical={false}
          contentContainerStyle={[s.flx_g1, s.pa3, s.pt2]}
          style={s.flx_i}
        >
          {step === ACCOUNT_STEP ? <OnboardingContainer backAction={backAction} /> : null}
          {step === SMS_STEP ? <SMSVerificationContainer /> : null}
          {step === PROFILE_STEP ? (
            <LMSuspense fallback={<ContainerLoader />}>
              <CompleteProfileContainer frame={body} />
            </LMSuspense>
          ) : null}
          {isKeyboardShown ? <View style={{ height: 60 }} /> : null}
        </ScrollView>
        <View>
          <SnackBarContainer />
        </View>
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
};
