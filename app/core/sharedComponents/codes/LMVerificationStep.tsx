import { useEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { STANDARD_ANIMATION_DURATION, VERIFICATION_CODE_LENGTH } from '#/core/constants/limits';
import { s } from '#/core/styles/tachyons';
import { LMBlueLink } from '../buttons/LMBlueLink';
import { LMNextButton } from '../buttons/LMNextButton';
import { LMErrorText } from '../text/LMErrorText';
import { LMText } from '../text/LMText';
import { LMCodeInput, type LMCodeInputHandle } from './LMCodeInput';

interface Props {
  subheader?: string;
  isVerifying?: boolean;
  errorMessage?: string;
  verificationStep?: string;
  doVerificationStep: (code: string) => void;
  resendVerificationCode?: (step: string) => void;
  resendLinkText?: string;
}

/** A whole code step, which submits by itself once the code is complete. No screen has one yet. */
export const LMVerificationStep = ({
  subheader,
  isVerifying = false,
  errorMessage,
  verificationStep = '',
  doVerificationStep,
  resendVerificationCode,
  resendLinkText,
}: Props) => {
  const [code, setCode] = useState('');
  const attempt = `${isVerifying}:${verificationStep}`;
  const [codeAttempt, setCodeAttempt] = useState(attempt);
  if (codeAttempt !== attempt) {
    setCodeAttempt(attempt);
    setCode('');
  }

  const input = useRef<LMCodeInputHandle>(null);
  useEffect(() => {
    // `autoFocus` serves the first attempt alone. A next step may still be moving in.
    const timer = setTimeout(() => input.current?.focus(), STANDARD_ANIMATION_DURATION);
    return () => clearTimeout(timer);
  }, [attempt]);

  const submit = (complete: string) => {
    Keyboard.dismiss();
    doVerificationStep(complete);
  };
  const handleChange = (text: string) => {
    if (isVerifying) return;
    setCode(text);
    if (text.length === VERIFICATION_CODE_LENGTH && code.length !== VERIFICATION_CODE_LENGTH) {
      submit(text);
    }
  };
  return (
    <View>
      <LMText style={[s.f5, s.offBlack, s.mt3]}>{subheader}</LMText>
      <LMCodeInput
        ref={input}
        value={code}
        codeLength={VERIFICATION_CODE_LENGTH}
        autoFocus
        handleChange={handleChange}
        testID={`verificationCode_Input:${verificationStep}`}
      />
      {resendLinkText ? (
        <View style={[s.asfs, s.mt2]}>
          <LMBlueLink
            onPress={() => {
              if (verificationStep) resendVerificationCode?.(verificationStep);
            }}
          >
            {resendLinkText}
          </LMBlueLink>
        </View>
      ) : null}
      {errorMessage ? <LMErrorText style={s.mt2}>{errorMessage}</LMErrorText> : null}
      <LMNextButton
        disabled={code.length !== VERIFICATION_CODE_LENGTH}
        isLoading={isVerifying}
        onPress={() => submit(code)}
        style={s.asfe}
        testID={`verificationCode_Submit:${verificationStep}`}
      />
    </View>
  );
};
