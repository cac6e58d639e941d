import { getCurrentLocale } from '#/core/requests/context';
import { sendRequest } from '#/core/requests/transport';
import type { SendDecisionRequest } from './adDecisions.types';

export const sendDecisionRequest: SendDecisionRequest = async (host, request) => {
  const response = await sendRequest(`${host}/decisions`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      'Accept-Language': getCurrentLocale() ?? 'en-US',
    },
    body: JSON.stringify(request),
  });
  if (!response.ok) throw new Error(`The ad service answered ${response.status}`);
  return response.json();
};
