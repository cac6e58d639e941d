import { useEffect } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { action } from '#/core/state/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { FETCH_SDK_TOKEN_REQUEST, finishIdCheckWorkflow, SUBMIT_CHECK_REQUEST } from '../actions';
import { useLeaveOnce } from '../page/useLeaveOnce';
import {
  getApplicantId,
  getIsBiometricOpen,
  getIsBiometricPending,
  getSdkToken,
  getSoftIdCheckRemaining,
} from '../selectors';

type ScanStage = 'submitting' | 'waiting' | 'verify' | 'tryAgain';

export const VIEW_EVENTS: Partial<Record<ScanStage, string>> = {
  waiting: 'Viewed ID Check Waiting',
  tryAgain: 'Viewed ID Check Try Again',
};

/** The rules of both waiting screens. A token that arrives opens the chooser. */
export const useWaitingScreen = (chooser: 'docTypeContainer' | 'docTypeContainerV2') => {
  const dispatch = useAppDispatch();
  const once = useLeaveOnce();
  const sdkToken = useAppSelector(getSdkToken);
  const applicantId = useAppSelector(getApplicantId);
  const isPending = useAppSelector(getIsBiometricPending);
  const isOpen = useAppSelector(getIsBiometricOpen);
  const mayUpdate = Boolean(useAppSelector(getSoftIdCheckRemaining));
  const isTokenPending = useIsLoading(FETCH_SDK_TOKEN_REQUEST, true);
  const isSubmitting = useIsLoading(SUBMIT_CHECK_REQUEST, true);

  useEffect(() => {
    if (sdkToken) NavigationService.navigate(chooser);
  }, [sdkToken, chooser]);

  const getStage = (): ScanStage => {
    if (isSubmitting) return 'submitting';
    if (isPending) return 'waiting';
    return sdkToken === '' && applicantId ? 'tryAgain' : 'verify';
  };

  return {
    stage: getStage(),
    isOpen,
    mayUpdate,
    scanButton: {
      loading: isTokenPending,
      disabled: isTokenPending,
      onPress: () => {
        amplitudeClient.logEvent('Verify your identity - Choose ID - Clicked');
        dispatch(action(FETCH_SDK_TOKEN_REQUEST));
      },
    },
    logUpdate: () => amplitudeClient.logEvent('Verify your identity - Update details - Clicked'),
    retry: () => dispatch(action(SUBMIT_CHECK_REQUEST, { applicantId })),
    close: once(() => {
      amplitudeClient.logEvent('Verify Your Identity Skip');
      NavigationService.goBack();
      dispatch(finishIdCheckWorkflow());
    }),
  };
};
