import { analyticsTracker } from '#/core/analytics/facade';

export const trackSuccess = () =>
  analyticsTracker.fbTrackEvent('metric_launch_saga', { metric: 'success' });
