/*
 * Holds the analytics action types and builds the actions that carry an event's name and
 * properties to whatever sends them. The creators only describe an event and send nothing
 * themselves.
 */
import type { EventProperties } from './facade';

/**
 * The const assertion keeps the literal names, from which the mapped type below is made.
 */
const types = [
  'POST_ANALYTICS_EVENT',
  'LOG_LUMORA_CARD_EVENT',
  'PRELOAD_PROFILE_ANALYTICS',
  'PROFILE_ANALYTICS_SUCCESS',
  'PROFILE_ANALYTICS_FAILURE',
  'PRELOAD_USER_REGISTRATION_ANALYTICS',
  'RECORD_USER_REGISTRATION_ANALYTICS_SUCCESS',
  'RECORD_USER_REGISTRATION_ANALYTICS_FAILURE',
  'POST_AUTH_USER_LOGIN_ANALYTICS',
  'USER_LOGIN_SUCCESS',
  'USER_LOGIN_FAILURE',
  'POST_PAID_CHANNEL_EVENT_REQUEST',
  'POST_PAID_CHANNEL_EVENT_SUCCESS',
  'POST_PAID_CHANNEL_EVENT_FAILED',
  'USER_FEATURE_FLAG_SUCCESS',
  'USER_FEATURE_FLAG_FAILURE',
] as const;

/**
 * Object.fromEntries loses the link between key and value, so the cast restores it: each key has
 * its own name as its type.
 */
export const analyticsActions = Object.fromEntries(types.map(type => [type, type])) as {
  [Type in (typeof types)[number]]: Type;
};

export const postAnalyticsEvent = (eventName: string, eventProperties: EventProperties = {}) => ({
  type: analyticsActions.POST_ANALYTICS_EVENT,
  eventName,
  eventProperties,
});

export const postBottomTabPressedEvent = (eventProperties: EventProperties = {}) =>
  postAnalyticsEvent('Bottom Navigation Tab Click', eventProperties);

export const logCardAmplitudeEvent = (eventName: string, properties: EventProperties = {}) => ({
  type: analyticsActions.LOG_LUMORA_CARD_EVENT,
  eventName,
  properties,
});
