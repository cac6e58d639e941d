/*
 * Runs the code entry page for the verification step held in the store. Typing fills local state,
 * a complete code is dispatched at once, and the store answers with a new step, a busy flag or an
 * error message that the page then shows. The typed code is kept together with the step it was
 * typed for, so a change of step empties the cells. The snack bar container sits outside the
 * scrolling part.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, useWindowDimensions, View } from 'react-native';

import { doVerificationStep, resendVerificationCode } from '../../consumer/actions';
import {
  getErrorMessage,
  getIsFetching,
  getIsVerifying,
  getVerificationStep,
} from '../../consumer/selectors';
import { getVerificationStepLabelsV2 } from '../../consumer/verificationStepLabels';
import { isResendStep } from '../../consumer/verificationSteps';
import { clearError } from '../../errors/actions';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import {
  LMPinCodeEntries,
  type LMPinCodeEntriesHandle,
} from '../../sharedComponents/codes/LMPinCodeEntries';
import { LMLoadingContainer } from '../../sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '../../sharedComponents/containers/pageMargins';
import { SnackBarContainer } from '../../sharedComponents/snackBar/SnackBarContainer';
import { SNACKBAR_DEFAULT_DURATION } from '../../sharedComponents/snackBar/types';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { s, sizes } from '../../styles/tachyons';

const CODE_LENGTH = 6;
const CELL_HEIGHT = 80;
const CELL_SPACING = 8;

/** Asks for the code of whichever step a change of e-mail or mobile number is at. */
export const VerificationStepContainer = () => {
  const dispatch = useAppDispatch();
  const step = useAppSelector(getVerificationStep);
  const { header, subheader, resend } = useAppSelector(getVerificationStepLabelsV2);
  // An error message switches the loading state off below, even while one of these flags is still
  // set.
  const isBusy = useAppSelector(state => getIsFetching(state) || getIsVerifying(state));
  const errorMessage = useAppSelector(getErrorMessage);
  // Six cells and five gaps share the width inside the side padding. With a width of 390 and a
  // padding of 16, a cell gets (390 - 32 + 8) / 6 - 8 = 53, and 6 × 53 + 5 × 8 fills the 358
  // available.
  const { width } = useWindowDimensions();
  const field = useRef<LMPinCodeEntriesHandle>(null);
  const [typed, setTyped] = useState({ step, code: '' });
  // Setting state during render makes React render again before showing the stale code. The
  // condition is what ends this: after the update both steps are equal.
  if (typed.step !== step) setTyped({ step, code: '' });

  // Not sooner: the keyboard would cover the notice of a new code.
  useEffect(() => {
    // Without a step, or at one whose name lacks 'Verify', no timer is started.
    if (!step?.includes('Verify')) return undefined;
    const timer = setTimeout(() => field.current?.focus(), SNACKBAR_DEFAULT_DURATION);
    // Cancels the pending focus when the step changes or the page closes, so that an old timer
    // can't bring up the keyboard later.
    return () => clearTimeout(timer);
  }, [step]);

  // The first edit after a failure clears the error, which also takes the error styling off the
  // cells.
  const type = (code: string) => {
    if (errorMessage) dispatch(clearError());
    setTyped({ step, code });
  };
  const submit = (code: string) => {
    Keyboard.dismiss();
    dispatch(doVerificationStep(code));
    // Full cells would take no digit of the next try.
    setTyped({ step, code: '' });
  };
  const askAgain = () => {
    Keyboard.dismiss();
    dispatch(resendVerificationCode(step));
  };
  // While a resend is under way the field is locked and the link disabled, so a second request
  // can't be tapped.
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
