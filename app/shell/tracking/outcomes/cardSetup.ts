import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import type { Action } from '#/core/state/actions';
import type { Saga } from '#/core/state/types';
import {
  type VERIFY_LUMORA_CARD_SMS_CODE_FAILURE,
  VERIFY_LUMORA_CARD_SMS_CODE_SUCCESS,
} from '#/features/inStore/lumoraCard/actions';
import { cardEvent, metricEvent } from './records';

const { STARTED_CHANGE_CARD_PIN, FINISHED_CHANGE_CARD_PIN, LUMORA_CARD_VERIFY_SMS } =
  analyticsEventNames;

export function* recordStartSetLumoraCardPin(): Saga {
  yield* cardEvent(STARTED_CHANGE_CARD_PIN);
}

export function* recordLumoraCardPinSuccess(): Saga {
  yield* cardEvent(FINISHED_CHANGE_CARD_PIN, { status: 'Success' });
  analyticsTracker.trackEvent('card_set_pin_success');
}

export function* recordLumoraCardPinFailure(): Saga {
  yield* cardEvent(FINISHED_CHANGE_CARD_PIN, { status: 'Failure' });
}

export const doTraceSMSCodeEvent = ({
  type,
}: Action<
  typeof VERIFY_LUMORA_CARD_SMS_CODE_SUCCESS | typeof VERIFY_LUMORA_CARD_SMS_CODE_FAILURE
>) => {
  const status = type === VERIFY_LUMORA_CARD_SMS_CODE_SUCCESS ? 'success' : 'failure';
  metricEvent('metric_pos_card_verify_sms', status);
  amplitudeClient.logEventWithProps(LUMORA_CARD_VERIFY_SMS, { status });
};
