import { getRegion } from '../../context';
import { buildRindaleUrl } from '../../servers';
import {
  getCreditConsent,
  postCheckoutLoginToken,
  updateCreditConsent,
} from '../calls/consentCalls';
import { registrations } from '../calls/registrationCall';
import { createClient } from '../createClient';
import { createFetch } from '../createFetch';
import type { Middleware } from '../createFetch';
import { kestroDebug } from '../debugMode';
import { bearerAuthHeader, lumoraHeaders, shieldHeader, timeout, url } from '../middlewares';

export const rindaleCalls = {
  registrations,
  postCheckoutLoginToken,
  getCreditConsent,
  updateCreditConsent,
};

/** Who signs up has no token yet, and is checked by the fraud service. */
const authorisation = (): Middleware => {
  const [guarded, authorised] = [shieldHeader(), bearerAuthHeader()];
  return (next, request) =>
    (request.url.endsWith('/registrations') ? guarded : authorised)(next, request);
};

/** Client of the core back-end. */
export const rindaleClient = createClient(rindaleCalls, {
  fetch: createFetch(
    url(path => buildRindaleUrl(path, getRegion())),
    lumoraHeaders(),
    authorisation(),
    kestroDebug(),
    timeout(),
  ),
});
