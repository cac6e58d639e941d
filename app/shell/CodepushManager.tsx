import { useEffect, type PropsWithChildren } from 'react';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getCheckForCodepushUpdateEnabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { captureException, setCrashTag } from '#/platform/measuring/crashReporting';
import { errorText } from '#/platform/measuring/errorText';
import { getUpdateMetadata, syncUpdates } from '#/platform/services/updates';
import type { UpdateStatus } from '#/platform/services/updates.types';

const { CODEPUSH_DEPLOY_SUCCESS, CODEPUSH_DEPLOY_FAILURE } = analyticsEventNames;

const onStatus = async (status: UpdateStatus) => {
  if (status === 'UP_TO_DATE') {
    const update = await getUpdateMetadata();
    if (!update) return;
    setCrashTag('app.codepush', update.label);
    amplitudeClient.logEvent(`Codepush - ${update.label}`);
  } else if (status === 'UPDATE_INSTALLED') {
    amplitudeClient.logEvent(CODEPUSH_DEPLOY_SUCCESS);
  } else if (status === 'UNKNOWN_ERROR') {
    amplitudeClient.logEvent(CODEPUSH_DEPLOY_FAILURE);
  }
};

const checkForUpdate = async () => {
  try {
    await syncUpdates(status => void onStatus(status));
  } catch (error) {
    const message = errorText(error);
    captureException(new Error(`codepushDeploy: ${message}`));
    amplitudeClient.logEventWithProps(CODEPUSH_DEPLOY_FAILURE, { error: message });
  }
};

/** Looks for an over-the-air update whenever its flag is switched on. */
export const CodepushManager = ({ children }: PropsWithChildren) => {
  const enabled = useAppSelector(getCheckForCodepushUpdateEnabled);

  useEffect(() => {
    if (enabled) void checkForUpdate();
  }, [enabled]);

  return children;
};
