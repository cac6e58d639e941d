import { array, boolean, number, optional, string, type, union } from 'superstruct';

import { createCall, createScenario } from '../call';
import { ServerErrorScenario, UnauthorizedErrorScenario } from './sharedScenarios';

/** A part of the loyalty program's help: paragraphs, and rows of labelled values. */
const tierSectionSchema = type({
  title: string(),
  contents: array(
    union([string(), array(type({ description: string(), value: union([string(), number()]) }))]),
  ),
});

export const getLoyaltyTierInfo = createCall({
  name: 'Get Loyalty Tier Info',
  method: 'GET',
  url: 'loyalty/v2/tier-info',
  scenarios: [
    createScenario({
      name: 'Success Response',
      primary: true,
      schema: type({ info: array(tierSectionSchema) }),
      response: {
        body: {
          info: [
            {
              title: 'Earning Points',
              contents: [
                'You earn points each time you pay on time.',
                [{ description: 'On-time payments', value: '12' }],
              ],
            },
            {
              title: 'Tier',
              contents: [
                'Your points start again once a year.',
                [
                  { description: 'Points reset', value: '1 Jan 2031' },
                  { description: 'Top tier until', value: '31 Dec 2031' },
                ],
              ],
            },
            {
              title: 'Offers',
              contents: [
                'New offers unlock as your points grow.',
                [{ description: 'Last day to activate offers', value: '31 Dec 2030' }],
              ],
            },
            { title: 'Late payments', contents: ['Late payments earn no points.'] },
            { title: 'FAQs', contents: ['Find more answers in the help centre.'] },
          ],
        },
      },
    }),
    UnauthorizedErrorScenario,
  ],
});

export const getTotalOfferDiscountRedeemed = createCall({
  name: 'Get Total Offer Discount Redeemed',
  method: 'GET',
  url: 'v2/promo/redemptions/summary',
  urlQuerySchema: type({ nuvra: boolean() }),
  scenarios: [
    createScenario({
      name: 'Successful Response',
      primary: true,
      schema: type({ totalDiscount: type({ amount: string(), currency: optional(string()) }) }),
      response: { status: 200, body: { totalDiscount: { amount: '200', currency: 'AUD' } } },
    }),
    UnauthorizedErrorScenario,
    ServerErrorScenario,
  ],
});
