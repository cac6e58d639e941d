import { logCardAmplitudeEvent } from '#/core/analytics/actions';
import { analyticsTracker, type EventProperties } from '#/core/analytics/facade';
import { put } from '#/core/state/effects';

const category = 'Instore';

/** Counted only while the service card's events are switched on. */
export const cardEvent = (name: string, properties?: EventProperties) =>
  put(logCardAmplitudeEvent(name, { category, ...properties }));

export const metricEvent = (name: string, metric: string) =>
  analyticsTracker.fbTrackEvent(name, { metric });
