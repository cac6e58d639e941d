import { logCardAmplitudeEvent } from '../../analytics/actions';
import { analyticsTracker, type EventProperties } from '../../analytics/facade';
import { put } from '../../state/effects';

const category = 'Instore';

/** Counted only while the service card's events are switched on. */
export const cardEvent = (name: string, properties?: EventProperties) =>
  put(logCardAmplitudeEvent(name, { category, ...properties }));

export const metricEvent = (name: string, metric: string) =>
  analyticsTracker.fbTrackEvent(name, { metric });
