import { useRef } from 'react';

import { analyticsEventNames as names } from '#/core/analytics/eventNames';
import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';
import { getInAppBrowserSufficientLoadProgressThreshold } from '#/core/featureFlags/fieldSelectors';
import { getInAppBrowserNavigateEventsEnabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import type { HttpError, LoadProgress, PageState } from '#/platform/pages/webView.types';
import type { BrowserEventProps } from './browserEventProps';
import { logHttpError } from './pageErrors';

/** Reports how the pages of one visit load. Each handler goes with the web view's event of its name. */
export const useNavigationEvents = (openingUrl: string, getEventProps: () => BrowserEventProps) => {
  const isEnabled = useAppSelector(getInAppBrowserNavigateEventsEnabled);
  const threshold = useAppSelector(getInAppBrowserSufficientLoadProgressThreshold);
  const isInitialLoad = useRef(true);
  const isStarted = useRef(false);
  const startedAt = useRef(0);
  const hasBeenSufficient = useRef(false);

  const log = (name: string, properties?: EventProperties) =>
    amplitudeClient.logEventWithProps(name, { ...getEventProps(), ...properties });

  const logProgress = (progressPercentage: number, totalTime: number, isIabLoadEvent: boolean) => {
    log(names.BROWSER_NAVIGATE_NAVIGATION_PROGRESS, {
      isIabLoadEvent,
      progressPercentage,
      isSufficientProgress: true,
      isInitialSufficientProgress: !hasBeenSufficient.current,
      totalTime,
    });
    hasBeenSufficient.current = true;
  };

  const onLoadStart = () => {
    if (!isEnabled) return;
    startedAt.current = Date.now();
    if (!isStarted.current) log(names.BROWSER_NAVIGATE_NAVIGATION_STARTED);
    isInitialLoad.current = false;
    isStarted.current = true;
  };

  const onLoadProgress = ({ progress, timeStamp }: LoadProgress) => {
    const percentage = Math.round(progress * 100);
    if (!isEnabled || hasBeenSufficient.current || percentage < threshold) return;
    logProgress(percentage, timeStamp - startedAt.current, false);
  };

  const onLoad = ({ loading }: PageState) => {
    if (!isEnabled || loading || !isStarted.current) return;
    const totalTime = Date.now() - startedAt.current;
    logProgress(100, totalTime, true);
    log(names.BROWSER_NAVIGATE_NAVIGATION_FINISHED, { totalTime });
    isStarted.current = false;
  };

  const onHttpError = ({ url, statusCode, description }: HttpError) => {
    if (!isEnabled) return;
    logHttpError({
      url: openingUrl,
      redirectedUrl: url,
      statusCode: String(statusCode),
      error: description,
      isInitialLoad: isInitialLoad.current,
      logAmplitudeParams: getEventProps,
    });
  };

  return { onLoadStart, onLoadProgress, onLoad, onHttpError };
};
