import { amplitudeClient } from '#/core/analytics/facade';
import type { PlaidEventRecord } from '../types';

/** `property` carries the event's metadata. The reports know "0Auth" with a zero. */
const PLAID_EVENT_MAPPINGS = new Map<string | undefined, { event: string; property?: string }>([
  ['OPEN', { event: 'Viewed Plaid Link' }],
  ['EXIT', { event: 'Selected Close In Plaid Link Flow' }],
  ['SELECT_INSTITUTION', { event: 'Selected Institution In Plaid Link Flow' }],
  ['SUBMIT_CREDENTIALS', { event: 'Entered Credentials In Plaid Link Flow' }],
  ['SUBMIT_MFA', { event: 'Submitted MFA In Plaid Link Flow' }],
  ['HANDOFF', { event: 'Selected Continue In Plaid Success' }],
  ['ERROR', { event: 'Viewed Link Bank Account Error Page', property: 'error' }],
  ['OPEN_OAUTH', { event: 'User opens 0Auth flow' }],
  ['CLOSE_OAUTH', { event: 'User closes 0Auth flow' }],
  ['FAIL_OAUTH', { event: 'User fails 0Auth flow' }],
]);

export const bankAccountEventLog = (record?: PlaidEventRecord) => {
  const mapping = PLAID_EVENT_MAPPINGS.get(record?.eventName);
  if (!mapping) return;
  const { event, property } = mapping;
  if (property) amplitudeClient.logEventWithProps(event, { [property]: record?.metadata });
  else amplitudeClient.logEvent(event);
};
