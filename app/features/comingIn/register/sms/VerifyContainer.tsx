import { useEffect } from 'react';
import { View } from 'react-native';

import { VERIFICATION_CODE_LENGTH } from '#/core/constants/limits';
import { t } from '#/core/i18n/I18n';
import { GO_BACK } from '#/core/navigation/actions';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMCodeInput } from '#/core/sharedComponents/codes/LMCodeInput';
import { LMOnboardingContainer } from '#/core/sharedComponents/containers/LMOnboardingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { action } from '#/core/state/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { useVerificationCode } from '#/features/comingIn/login/useVerificationCode';
import { getRegoState } from '../selectors';
import { useSmsActions } from './useSmsActions';

interface Props extends Pick<ScreenProps, 'navigation'> {
  isLaunchVerification?: boolean;
}

/** The SMS step of the first generation. */
export const VerifyContainer = ({ navigation }: Props) => {
  const dispatch = useAppDispatch();
  const { errorMessage, isPosting, successNotice } = useAppSelector(getRegoState);
  const { check, resend } = useSmsActions();
  const { code, changeCode } = useVerificationCode({ check, isToEmpty: Boolean(errorMessage) });

  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        // The consumer's own way back names its screen. The flow answers with one that doesn't.
        if (!event.data.action.source) return;
        event.preventDefault();
        queueMicrotask(() => dispatch(action(GO_BACK, { key: 'verify' })));
      }),
    [navigation, dispatch],
  );

  return (
    <LMOnboardingContainer
      header={t('register.verifyContainer.onboardingHeader')}
      subheader={successNotice}
      isLoading={isPosting}
      style={pageMargins}
    >
      <LMCodeInput
        value={code}
        codeLength={VERIFICATION_CODE_LENGTH}
        handleChange={changeCode}
        testID="smsCode"
        autoFocus
        style={s.mv4}
      />
      <View style={s.flx_row}>
        <LMBlueLink
          I18nId="register.verifyContainer.resendSMS"
          testID="resendSms"
          onPress={resend}
        />
      </View>
      <LMErrorText style={s.mt3}>{errorMessage}</LMErrorText>
    </LMOnboardingContainer>
  );
};
