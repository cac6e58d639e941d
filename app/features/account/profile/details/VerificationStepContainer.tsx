import { useEffect, useRef, useState } from 'react';
import { Keyboard, useWindowDimensions, View } from 'react-native';

import { clearError } from '#/core/errors/actions';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import {
  LMPinCodeEntries,
  type LMPinCodeEntriesHandle,
} from '#/core/sharedComponents/codes/LMPinCodeEntries';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { SnackBarContainer } from '#/core/sharedComponents/snackBar/SnackBarContainer';
import { SNACKBAR_DEFAULT_DURATION } from '#/core/sharedComponents/snackBar/types';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { doVerificationStep, resendVerificationCode } from '#/features/account/consumer/actions';
import {
  getErrorMessage,
  getIsFetching,
  getIsVerifying,
  getVerificationStep,
} from '#/features/account/consumer/selectors';
import { getVerificationStepLabelsV2 } from '#/features/account/consumer/verificationStepLabels';
import { isResendStep } from '#/features/account/consumer/verificationSteps';

const CODE_LENGTH = 6;
const CELL_HEIGHT = 80;
const CELL_SPACING = 8;

/** Asks for the code of whichever step a change of e-mail or mobile number is at. */
export const VerificationStepContainer = () => {
  const dispatch = useAppDispatch();
  const step = useAppSelector(getVerificationStep);
  const { header, subheader, resend } = useAppSelector(getVerificationStepLabelsV2);
  const isBusy = useAppSelector(state => getIsFetching(state) || getIsVerifying(state));
  const errorMessage = useAppSelector(getErrorMessage);
  const { width } = useWindowDimensions();
  const field = useRef<LMPinCodeEntriesHandle>(null);
  const [typed, setTyped] = useState({ step, code: '' });
  if (typed.step !== step) setTyped({ step, code: '' });

  // Not sooner: the keyboard would cover the notice of a new code.
  useEffect(() => {
    if (!step?.includes('Verify')) return undefined;
    const timer = setTimeout(() => field.current?.focus(), SNACKBAR_DEFAULT_DURATION);
    return () => clearTimeout(timer);
  }, [step]);

  const type = (code: string) => {
    if (errorMessage) dispatch(clearError());
    setTyped({ step, code });
  };
  const submit = (code: string) => {
    Keyboard.dismiss();
    dispatch(doVerificationStep(code));
    // The next try begins with empty cells.
    setTyped({ step, code: '' });
  };
  const askAgain = () => {
    Keyboard.dismiss();
    dispatch(resendVerificationCode(step));
  };
  const isResending = isResendStep(step);
  return (
    <View style={s.flx_i}>
      <LMLoadingContainer
        scroll
        keyboardShouldPersistTaps="handled"
        header={header}
        subheader={subheader}
        isLoading={isBusy && !errorMessage}
        style={pageMargins}
      >
        <LMPinCodeEntries
          ref={field}
          autoFocus
          autoComplete="one-time-code"
          restrictToNumbers
          editable={!isResending}
          codeLength={CODE_LENGTH}
          value={typed.code}
          onTextChange={type}
          onPinEntryComplete={submit}
          cellWidth={(width - 2 * sizes.ph3 + CELL_SPACING) / CODE_LENGTH - CELL_SPACING}
          cellHeight={CELL_HEIGHT}
          cellSpacing={CELL_SPACING}
          cellStyleError={[s.ba, s.b__accessory5]}
          isCodeValid={!errorMessage}
          errorMessage={errorMessage ?? undefined}
          containerStyle={s.mt4}
        />
        {resend ? (
          <View style={[s.aifs, s.mv4]}>
            <LMBlueLink disabled={isResending} onPress={askAgain}>
              {resend}
            </LMBlueLink>
          </View>
        ) : null}
      </LMLoadingContainer>
      <SnackBarContainer />
    </View>
  );
};
