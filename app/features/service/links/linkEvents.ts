import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';
import { BRANCH_DEEPLINK_OPEN, ITERABLE_DEEPLINK_OPEN } from './actions';

/** Only links that came from outside are counted, each under the event of its source. */
const amplitudeTagsForAmplitude = (tag?: string): tag is string =>
  tag === BRANCH_DEEPLINK_OPEN || tag === ITERABLE_DEEPLINK_OPEN;

export const logDeeplinkAmplitude = (
  success: boolean,
  tag: string | undefined,
  properties?: EventProperties,
  extra?: EventProperties,
) => {
  if (!amplitudeTagsForAmplitude(tag)) return;
  amplitudeClient.logEventWithProps(tag, { ...properties, success, ...extra });
};
