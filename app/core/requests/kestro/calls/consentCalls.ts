import { boolean, enums, nullable, number, string, type } from 'superstruct';

import { createCall, createScenario } from '../call';
import { createErrorScenario } from './errorResponse';
import {
  NotFoundErrorScenario,
  ServerErrorScenario,
  UnauthorizedErrorScenario,
} from './sharedScenarios';

const CONSENT_URL = '/consumers/account/credit-check/consent';

const heldConsent = type({ consented: nullable(boolean()), version: nullable(string()) });
const givenConsent = type({ consented: boolean(), version: string() });

export const getCreditConsent = createCall({
  name: 'Credit Consent: Get Consent Value',
  method: 'GET',
  url: CONSENT_URL,
  scenarios: [
    createScenario({
      name: 'Success Response',
      primary: true,
      schema: type({ creditChecks: heldConsent, prescreenedOffers: heldConsent }),
      response: {
        status: 200,
        body: {
          creditChecks: { consented: true, version: '2' },
          prescreenedOffers: { consented: true, version: '2' },
        },
      },
    }),
    ServerErrorScenario,
    UnauthorizedErrorScenario,
    NotFoundErrorScenario,
    createErrorScenario(
      'Error - Service Unavailable',
      503,
      'Service Unavailable',
      'Fail open; ask user for consent again',
      '',
    ),
  ],
});

export const updateCreditConsent = createCall({
  name: 'Credit Consent: Create Consent Value',
  method: 'POST',
  url: CONSENT_URL,
  requestSchema: type({
    consentStatus: type({ creditChecks: givenConsent, prescreenedOffers: givenConsent }),
    channel: enums(['MOBILE_LOGIN', 'MOBILE_SHOP', 'MOBILE_SUP_STORE_CLICK']),
  }),
  scenarios: [
    createScenario({ name: 'Success Response', primary: true, response: { status: 202 } }),
    ServerErrorScenario,
    UnauthorizedErrorScenario,
    NotFoundErrorScenario,
  ],
});

/** Signs the consumer in to the checkout portal that the in-app browser shows. */
export const postCheckoutLoginToken = createCall({
  name: 'Consumer: Checkout login token',
  method: 'POST',
  url: '/consumers/security/checkout-login-token',
  scenarios: [
    createScenario({
      name: 'Success Response',
      primary: true,
      schema: type({ checkoutLoginToken: string(), expiresInSeconds: number() }),
      response: {
        status: 201,
        body: { checkoutLoginToken: 'example-token', expiresInSeconds: 1800 },
      },
    }),
  ],
});
