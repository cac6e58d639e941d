import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { EventProperties } from './facade';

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

export const analyticsActions = Object.fromEntries(types.map(type => [type, type])) as {
  [Type in (typeof types)[number]]: Type;
};

declare module '#/core/state/actions' {
  interface ActionFields {
    [analyticsActions.POST_ANALYTICS_EVENT]: {
      eventName: string;
      eventProperties: EventProperties;
    };
    [analyticsActions.LOG_LUMORA_CARD_EVENT]: { eventName: string; properties: EventProperties };
    [analyticsActions.PRELOAD_PROFILE_ANALYTICS]: { onRegister?: boolean };
    [analyticsActions.PROFILE_ANALYTICS_SUCCESS]: { profile: EventProperties };
    [analyticsActions.PROFILE_ANALYTICS_FAILURE]: { errorMessage: string };
    [analyticsActions.PRELOAD_USER_REGISTRATION_ANALYTICS]: NoFields;
    [analyticsActions.RECORD_USER_REGISTRATION_ANALYTICS_SUCCESS]: {
      floodlightCountryCode?: string;
    };
    [analyticsActions.RECORD_USER_REGISTRATION_ANALYTICS_FAILURE]: { errorMessage: string };
    [analyticsActions.POST_AUTH_USER_LOGIN_ANALYTICS]: NoFields;
    [analyticsActions.USER_LOGIN_SUCCESS]: { floodlightCountryCode: string };
    [analyticsActions.USER_LOGIN_FAILURE]: { errorMessage: string };
    [analyticsActions.POST_PAID_CHANNEL_EVENT_REQUEST]: NoFields;
    [analyticsActions.POST_PAID_CHANNEL_EVENT_SUCCESS]: Success;
    [analyticsActions.POST_PAID_CHANNEL_EVENT_FAILED]: Failure;
    [analyticsActions.USER_FEATURE_FLAG_SUCCESS]: NoFields;
    [analyticsActions.USER_FEATURE_FLAG_FAILURE]: NoFields;
  }
}

const postAnalyticsEvent = (eventName: string, eventProperties: EventProperties = {}) =>
  action(analyticsActions.POST_ANALYTICS_EVENT, { eventName, eventProperties });

export const postBottomTabPressedEvent = (eventProperties: EventProperties = {}) =>
  postAnalyticsEvent('Bottom Navigation Tab Click', eventProperties);

export const logCardAmplitudeEvent = (eventName: string, properties: EventProperties = {}) =>
  action(analyticsActions.LOG_LUMORA_CARD_EVENT, { eventName, properties });
