import { useState } from 'react';

import { useAppDispatch } from '#/core/state/hooks';
import { resetAuthInactiveTimeout } from '#/features/comingIn/auth/actions';
import type { LoadProgress, PageState, WebViewEvents } from '#/platform/pages/webView.types';
import { useLoadProgress } from '../chrome/useLoadProgress';
import { useNavigationEvents } from './useNavigationEvents';

/** Follows the pages of one visit as they load: for the progress bar, the arrows, the reports and the idle time. */
export const usePageLoads = (...visit: Parameters<typeof useNavigationEvents>) => {
  const dispatch = useAppDispatch();
  const [canGoBack, setCanGoBack] = useState(false);
  const [canGoForward, setCanGoForward] = useState(false);
  const progress = useLoadProgress();
  const reports = useNavigationEvents(...visit);

  /** A page can be left long before its last picture is there. */
  const followHistory = (page: PageState | LoadProgress) => {
    setCanGoBack(held => page.canGoBack ?? held);
    setCanGoForward(held => page.canGoForward ?? held);
  };

  const events = {
    ...reports,
    onLoadStart: page => {
      followHistory(page);
      progress.start();
      reports.onLoadStart();
    },
    onLoadProgress: event => {
      followHistory(event);
      reports.onLoadProgress(event);
      progress.advance(event.progress);
    },
    onLoadEnd: page => {
      dispatch(resetAuthInactiveTimeout());
      followHistory(page);
      progress.end();
    },
  } satisfies WebViewEvents;
  return { events, history: { canGoBack, canGoForward }, progressBar: progress.bar };
};
