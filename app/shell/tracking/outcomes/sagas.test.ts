import { setFlags } from '#/core/featureFlags/actions';
import { setLocale } from '#/core/i18n/locale';
import type { AppAction } from '#/core/state/actions';
import { IN_NO_WALLET } from '#/features/inStore/lumoraCard/constants';
import type { CardRecord } from '#/features/paying/cards/types';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { startSagas } from '#/test/sagaStore';
import { analyticsRoot } from '../sagas';

beforeAll(() => setLocale('en-US'));

const CARD_EVENTS = { 'lumora-card': { logAmplitudeEvent: true } };

const sent = (service: string) => recordedCalls(service).map(({ details }) => details);

const record = async (flags: object, ...actions: AppAction[]) => {
  const { dispatch } = startSagas(analyticsRoot);
  dispatch(setFlags({ ...flags }));
  forgetCalls();
  for (const action of actions) dispatch(action);
  await new Promise(resolve => setTimeout(resolve));
};

const failedWith = (errorCode?: string) => ({ error: { json: { errorCode } } });
const instore = { category: 'Instore' };
const card = { paymentMethod: 'CREDIT_CARD' };

const preApproval = {
  id: 'pa-1',
  amount: { amount: '600.00', currency: 'AUD' },
  repaymentContract: {
    amountDueToday: { amount: '150.00', currency: 'AUD' },
    amountPerPayment: { amount: '150.00', currency: 'AUD' },
    paymentDates: ['2026-01-01', '2026-01-15'],
    numberOfPayments: 4,
  },
};

it.each<[string, AppAction, [event: string, properties: object][]]>([
  [
    'a pre-approval that is refused',
    { type: 'preApprovals/CREATE_PRE_APPROVAL_FAILURE', ...failedWith('overdue_payments') },
    [
      [
        'Created Pre-approval',
        {
          ...instore,
          ...card,
          status: 'Failure',
          errorCode: 'pre_approval_error_overdue_payments',
        },
      ],
    ],
  ],
  [
    'a summary that fails without a code',
    { type: 'preApprovals/CREATE_PRE_APPROVAL_SUMMARY_FAILURE', ...failedWith() },
    [
      [
        'Created Pre-approval-summary',
        {
          ...card,
          channelType: 'CARD',
          status: 'Failure',
          errorCode: 'error_unknown',
          cachedCard: false,
        },
      ],
    ],
  ],
  [
    'an approved order',
    {
      type: 'ORDER_APPROVED',
      payload: {
        orderId: '7',
        merchantName: 'Juniper',
        orderAmount: { amount: 12.5, currency: 'USD' },
      },
    },
    [
      [
        'Finished Purchase',
        {
          ...instore,
          ...card,
          orderChannel: 'POS_CARD',
          status: 'Success',
          orderId: '7',
          merchantName: 'Juniper',
          orderAmount: '$12.50',
        },
      ],
    ],
  ],
  ['an approved order that tells nothing', { type: 'ORDER_APPROVED' }, []],
  [
    'a declined order that gives no reason',
    { type: 'ORDER_DECLINED' },
    [
      [
        'Finished Purchase',
        { ...instore, ...card, orderChannel: 'POS_CARD', status: 'Failure', reason: undefined },
      ],
    ],
  ],
  [
    'the way into the phone wallet',
    { type: 'SET_UP_LUMORA_CARD_ON_PHONE' },
    [
      ['Clicked -  Setup Card on iPhone', instore],
      ['Started Add LM Card To Apple Pay', instore],
    ],
  ],
  [
    'a card on a watch',
    {
      type: 'ADD_LUMORA_CARD_TO_WALLET_SUCCESS',
      isCardAddedToWatch: true,
      walletToken: IN_NO_WALLET,
    },
    [
      [
        'Finished Add LM Card To Apple Pay',
        { ...instore, status: 'Success', provisioned_device_type: 'Watch' },
      ],
    ],
  ],
  [
    'a wrong code',
    { type: 'VERIFY_LUMORA_CARD_SMS_CODE_FAILURE', ...failedWith() },
    [['Lumora Card - Verify SMS', { status: 'failure' }]],
  ],
])('records %s', async (_name, action, expected) => {
  await record(CARD_EVENTS, action);
  expect(sent('productAnalytics')).toEqual(expected);
});

it('describes a new pre-approval in plain values', async () => {
  await record(CARD_EVENTS, {
    type: 'preApprovals/CREATE_PRE_APPROVAL_SUCCESS',
    data: preApproval,
  });
  expect(sent('appAnalytics')).toEqual([
    [
      'pre_approval_created',
      {
        id: 'pa-1',
        revenue: '600.00',
        currency: 'AUD',
        amountDueToday: '150.00',
        amountPerPayment: '150.00',
        paymentDates: '["2026-01-01","2026-01-15"]',
        numberOfPayments: 4,
      },
    ],
  ]);
  expect(sent('productAnalytics')).toEqual([
    ['Created Pre-approval', { ...instore, ...card, status: 'Success', pre_approval_id: 'pa-1' }],
  ]);
});

it.each([
  ['User Cancelled', []],
  ['No such card', ['FAILED TO ADD LM CARD TO Apple Pay No such card']],
  [undefined, ['FAILED TO ADD LM CARD TO Apple Pay ']],
])('a card that is not added because of "%s" is a crash report: %j', async (message, reports) => {
  await record({}, { type: 'ADD_LUMORA_CARD_TO_WALLET_FAILURE', message });
  expect(sent('crashReporting').map(([report]) => (report as Error).message)).toEqual(reports);
});

it('tells of wallet tokens only while their flag asks for it', async () => {
  const actions: AppAction[] = [
    { type: 'GET_APPLE_PAY_TOKEN_REQUEST' },
    {
      type: 'GET_APPLE_PAY_TOKEN_FAILURE',
      metric: 'apple_pay_token_json_null',
      error: undefined,
      userCancelled: false,
    },
  ];
  await record({ 'apple-pay-world-pay': { enabled: true } }, ...actions);
  expect(sent('productAnalytics')).toEqual([]);
  await record({ 'apple-pay-world-pay': { logAmplitudeEvent: true } }, ...actions);
  expect(sent('productAnalytics')).toEqual([
    ['Started Getting Apple Pay Token', { payment_merchant: 'Stripe' }],
    ['Finished Getting Apple Pay Token', { payment_merchant: 'Stripe', status: 'Failure' }],
  ]);
});

describe('a tokenisation', () => {
  const accepted: AppAction = {
    type: 'TOKENIZE_CARD_REQUEST_SUCCESS',
    data: { resultCode: 0, traceId: 'trace' },
  };

  it.each<[string, boolean, AppAction[], string[]]>([
    [
      'whose request fails',
      true,
      [{ type: 'TOKENIZE_CARD_REQUEST_FAILURE', ...failedWith() }],
      ['result_unknown', 'failure_tokenization_unknown'],
    ],
    [
      'that is refused',
      true,
      [{ type: 'TOKENIZE_CARD_REQUEST_SUCCESS', data: { resultCode: 22, traceId: 'trace' } }],
      ['result_22', 'failure_tokenization_22'],
    ],
    ['without a completion', false, [accepted], ['result_0', 'success']],
    [
      'with its completion',
      true,
      [accepted, { type: 'COMPLETE_CARD_ADD_SUCCESS', data: {} as CardRecord }],
      ['result_0', 'success'],
    ],
    [
      'whose completion fails',
      true,
      [accepted, { type: 'COMPLETE_CARD_ADD_FAILURE', ...failedWith() }],
      ['result_0', 'failure_complete_card_0'],
    ],
    [
      'that ends before the completion',
      true,
      [accepted, { type: 'TOKENIZE_CARD_FAILURE', failure: 'silent' }],
      ['result_0', 'failure_complete_card_0'],
    ],
  ])('%s is timed and counted', async (_name, shouldComplete, answers, metrics) => {
    await record({}, { type: 'TOKENIZE_CARD_REQUEST', cardParams: {}, shouldComplete }, ...answers);
    const counted = sent('appAnalytics').filter(([name]) => name === 'metric_tokenize_card');
    expect(counted.map(([, properties]) => properties)).toEqual(
      metrics.map(metric => ({ metric })),
    );
    expect(sent('performance')).toMatchObject([
      ['cards.tokenizeCard', { metrics: { [metrics[0]]: 1 } }],
    ]);
  });

  it('that ends before the vault is asked is not counted with the next one', async () => {
    const request: AppAction = { type: 'TOKENIZE_CARD_REQUEST', cardParams: {} };
    await record({}, request, { type: 'TOKENIZE_CARD_FAILURE' }, request, accepted);
    const counted = sent('appAnalytics').filter(([name]) => name === 'metric_tokenize_card');
    expect(counted).toHaveLength(2);
  });

  it.each([
    [{ failure: { error: { json: { errorCode: 'expired' } } } }, 'expired', 'unknown'],
    [{ resultCode: 22 }, 22, '22'],
    [{}, 'error_unknown', 'unknown'],
  ])('that fails with %j gives its reason', async (fields, errorCode, counted) => {
    await record({}, { type: 'TOKENIZE_CARD_FAILURE', ...fields });
    expect(sent('productAnalytics')).toEqual([
      ['Finished Tokenisation', { channelType: 'CARD', errorCode, status: 'Failure' }],
    ]);
    expect(sent('appAnalytics')).toEqual([
      ['metric_create_pre_approval_flow', { metric: `failure_tokenize_error_${counted}` }],
    ]);
  });
});
