import { useState } from 'react';

import { useAppDispatch } from '#/core/state/hooks';
import { resetAuthInactiveTimeout } from '#/features/comingIn/auth/actions';
import type { WebViewEvents } from '#/platform/pages/webView.types';
import { useLoadProgress } from '../chrome/useLoadProgress';
import { useNavigationEvents } from './useNavigationEvents';

/** Follows the pages of one visit as they load: for the progress bar, the arrows, the reports and the idle time. */
export const usePageLoads = (...visit: Parameters<typeof useNavigationEvents>) => {
  const dispatch = useAppDispatch();
  const [history, setHistory] = useState({ canGoBack: false, canGoForward: false });
  const progress = useLoadProgress();
  const reports = useNavigationEvents(...visit);

  const events = {
    ...reports,
    onLoadStart: () => {
      progress.start();
      reports.onLoadStart();
    },
    onLoadProgress: event => {
      reports.onLoadProgress(event);
      progress.advance(event.progress);
    },
    onLoadEnd: ({ canGoBack, canGoForward }) => {
      dispatch(resetAuthInactiveTimeout());
      setHistory({ canGoBack, canGoForward });
      progress.end();
    },
  } satisfies WebViewEvents;
  return { events, history, progressBar: progress.bar };
};
