import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { clearError } from '#/core/errors/actions';
import { resetToLaunch } from '#/core/navigation/actions';
import { exitApp } from '#/core/navigation/exitApp';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow } from '#/core/navigation/presence';
import { action } from '#/core/state/actions';
import { useAppDispatch } from '#/core/state/hooks';
import { CLEAR_REGISTER_EMAIL } from '#/features/account/consumer/actions';
import { CLEAR_REGISTER_MOBILE, RESET_STEP } from '../actions';
import { ACCOUNT_STEP, SMS_STEP } from '../steps';

const KEYBOARD_CLOSING_DURATION = 600;

const showLaunch = () => NavigationService.dispatch(resetToLaunch());

/** The back arrow of the redesigned flow. `backAction` tells that the flow is being left. */
export const useRegistrationBack = (step: number, isKeyboardShown: boolean) => {
  const dispatch = useAppDispatch();
  const [backAction, setBackAction] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const leave = () => {
    setBackAction(true);
    dispatch(action(CLEAR_REGISTER_EMAIL));
    dispatch(action(CLEAR_REGISTER_MOBILE));
    if (isKeyboardShown) {
      Keyboard.dismiss();
      timer.current = setTimeout(showLaunch, KEYBOARD_CLOSING_DURATION);
    } else if (isOnShow('launch') || exitApp(NavigationService.state())) {
      showLaunch();
    } else {
      NavigationService.goBack();
    }
  };

  const goBack = () => {
    if (backAction) return;
    amplitudeClient.logEvent('Onboarding - Register back button - Clicked');
    dispatch(clearError());
    if (step === ACCOUNT_STEP) {
      leave();
    } else if (step === SMS_STEP) {
      dispatch(action(RESET_STEP));
    } else {
      Keyboard.dismiss();
      NavigationService.navigate('registerSkipBottomSheet');
    }
  };
  return { backAction, goBack };
};
