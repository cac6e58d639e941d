import { any, array, assign, boolean, optional, string, type } from 'superstruct';

import { createCall, createScenario } from '../call';
import type { Schema } from '../call';
import { ConflictErrorScenario, UnauthorizedErrorScenario } from './sharedScenarios';
import { adjustErrors, configErrors, createErrors, tokenErrors } from './singleUseCardErrors';
import {
  amountSchema,
  createAndAnalyzeSchema,
  createSchema,
  tokensSchema,
  urlText,
  virtualCardSchema,
} from './singleUseCardSchemas';

const success = <Body>(status: number, schema: Schema<Body>, body?: unknown) =>
  createScenario({ name: 'Success Response', primary: true, schema, response: { status, body } });

const usd = (amount: string) => ({ amount, currency: 'USD' });

/** The merchant's limits and options. */
export const configSingleUseCard = createCall({
  name: 'Single Use Card: Config',
  method: 'GET',
  url: 'single_use_cards/merchant/config',
  urlQuerySchema: type({ shopDirectoryMerchantId: string(), shopDirectoryId: string() }),
  scenarios: [
    success(
      200,
      type({
        minimumAmount: amountSchema,
        maximumAmount: amountSchema,
        showTransactionCardDetailsInApp: optional(boolean()),
        merchantTransactionsUrl: optional(string()),
        useConsumerNameAsCardHolderName: optional(boolean()),
      }),
      {
        minimumAmount: usd('15.00'),
        maximumAmount: usd('1000.00'),
        showTransactionCardDetailsInApp: true,
        merchantTransactionsUrl: 'https://shop.example.com/payments',
        useConsumerNameAsCardHolderName: true,
      },
    ),
    ...configErrors,
    UnauthorizedErrorScenario,
  ],
});

/** Proposes an amount for a cart and names the items in it that the card can't buy. */
export const analyzeSingleUseCard = createCall({
  name: 'Single Use Card: Analyze',
  method: 'POST',
  url: 'single_use_cards/analyze_checkout',
  requestSchema: createAndAnalyzeSchema,
  scenarios: [
    success(
      200,
      type({
        suggestedCheckoutDetails: type({ suggestedCheckoutAmount: amountSchema }),
        restrictedItems: optional(array(string())),
      }),
      {
        suggestedCheckoutDetails: { suggestedCheckoutAmount: usd('67.96') },
        restrictedItems: ['A', 'B'],
      },
    ),
    UnauthorizedErrorScenario,
  ],
});

/** Opens a checkout, which the consumer approves on the portal. */
export const createSingleUseCard = createCall({
  name: 'Single Use Card: Create',
  method: 'POST',
  url: 'single_use_cards',
  requestSchema: createSchema,
  scenarios: [
    success(
      201,
      type({
        token: string(),
        confirmMustBeCalledBefore: string(),
        redirectCheckoutUrl: urlText,
        singleUseCardToken: string(),
      }),
      {
        token: '002.example-checkout-token',
        confirmMustBeCalledBefore: '2021-04-21T00:36:13.168Z',
        redirectCheckoutUrl: 'https://portal.example.com/?token=002.example-checkout-token',
        singleUseCardToken: 'ZXhhbXBsZS1jYXJkLXRva2Vu',
      },
    ),
    UnauthorizedErrorScenario,
    ...createErrors,
  ],
});

/** Gives the virtual card once the checkout is approved. */
export const confirmSingleUseCard = createCall({
  name: 'Single Use Card: Confirm',
  method: 'POST',
  url: 'single_use_cards/confirm',
  requestSchema: tokensSchema,
  scenarios: [
    success(
      201,
      type({ paymentDetails: type({ virtualCard: virtualCardSchema }), cardValidUntil: string() }),
      {
        paymentDetails: {
          virtualCard: {
            cardType: 'VISA',
            cardNumber: '4111111111111111',
            cvc: '123',
            expiry: '2030-04',
          },
        },
        cardValidUntil: '2021-04-20T23:53:04.500Z',
      },
    ),
    UnauthorizedErrorScenario,
    ...tokenErrors,
  ],
});

/** Changes the amount of an open checkout. */
export const adjustSingleUseCard = createCall({
  name: 'Single Use Card: Adjust',
  method: 'POST',
  url: 'single_use_cards/adjust',
  requestSchema: assign(tokensSchema, type({ amount: amountSchema })),
  scenarios: [
    success(
      200,
      type({
        adjustedCheckoutAmount: amountSchema,
        amountDueToday: amountSchema,
        // Three or four, by country.
        paymentSchedules: array(type({ amount: amountSchema, installmentDueDate: string() })),
        paymentMode: string(),
        paymentScheduleChecksum: string(),
      }),
      {
        adjustedCheckoutAmount: usd('100.00'),
        amountDueToday: usd('25.00'),
        paymentSchedules: ['2021-08-24', '2021-09-07', '2021-09-21', '2021-10-05'].map(
          installmentDueDate => ({ amount: usd('25.00'), installmentDueDate }),
        ),
        paymentMode: 'PUF',
        paymentScheduleChecksum: '4f2c9a1be07d3568'.repeat(4),
      },
    ),
    UnauthorizedErrorScenario,
    ...tokenErrors,
    ...adjustErrors,
  ],
});

export const cancelSingleUseCard = createCall({
  name: 'Single Use Card: Cancel',
  method: 'POST',
  url: 'single_use_cards/cancel',
  requestSchema: tokensSchema,
  scenarios: [
    success(204, any()),
    UnauthorizedErrorScenario,
    ConflictErrorScenario,
    ...tokenErrors,
  ],
});

/** Limit, usage and transactions of the card that paid an order. */
export const getSingleUseCardOrderDetails = createCall({
  name: 'Single Use Card: Order Details',
  method: 'GET',
  url: 'single_use_cards/order_details/:orderId',
  urlParamSchema: type({ orderId: string() }),
  scenarios: [
    success(
      200,
      type({
        transactions: array(
          type({
            amount: amountSchema,
            cardAcceptorName: string(),
            createdTime: string(),
            state: string(),
          }),
        ),
        card: type({ type: string(), last4: string() }),
        limit: amountSchema,
        usage: amountSchema,
        cardAuthExpiration: string(),
        finalized: boolean(),
      }),
      {
        transactions: [
          {
            amount: usd('10.00'),
            cardAcceptorName: 'EXAMPLE STORE',
            createdTime: '2021-10-12T12:14:16.292Z',
            state: 'settled',
          },
          {
            amount: usd('14.00'),
            cardAcceptorName: 'EXAMPLE STORE',
            createdTime: '2021-10-12T12:14:16.292Z',
            state: 'pending',
          },
        ],
        card: { type: 'VISA', last4: '1111' },
        limit: usd('100.00'),
        usage: usd('28.00'),
        cardAuthExpiration: '2021-10-15T12:14:16.292Z',
        finalized: false,
      },
    ),
    UnauthorizedErrorScenario,
  ],
});
