import { createErrorScenario } from './errorResponse';

const SHORT_ID = '4f2c9a1be07d3568';

// Any call that takes the checkout's tokens may refuse them.
const TokenNotFoundErrorScenario = createErrorScenario(
  'Token Not Found Response',
  404,
  'Not Found',
  'Checkout not found',
);
const InvalidPPAErrorScenario = createErrorScenario(
  'Invalid PPA Token Response',
  401,
  'Unauthorized',
  'Invalid PPA Confirm Token',
);
const SingleUseCardTokenErrorScenario = createErrorScenario(
  'Token Verification (singleUseCardToken) Failed Response',
  401,
  'Unauthorized',
  'Token verification failed',
);

export const tokenErrors = [
  TokenNotFoundErrorScenario,
  InvalidPPAErrorScenario,
  SingleUseCardTokenErrorScenario,
];

export const configErrors = [
  createErrorScenario(
    'Invalid Shop Directory ID Response',
    404,
    'Not Found',
    'Invalid shop directory id.',
  ),
  createErrorScenario(
    'Invalid Merchant ID Response',
    404,
    'Not Found',
    'Invalid shop directory merchant id.',
  ),
];

export const createErrors = [
  createErrorScenario(
    'Unsupported Payment Error Response',
    422,
    'unsupported_payment_type',
    'Payment type not supported for this order.',
    SHORT_ID,
  ),
  createErrorScenario(
    'Unsupported Currency Error Response',
    422,
    'unsupported_currency',
    'amount.currency Currency not supported for this merchant',
    SHORT_ID,
  ),
  createErrorScenario(
    'Empty Cart Error Response',
    412,
    'empty_cart_contents',
    'Items cannot be empty.',
    SHORT_ID,
  ),
  createErrorScenario(
    'Lower Limit Error Response',
    412,
    'checkout_amount_too_low',
    'Checkout amount USD 5.00 is less than lower limit USD 15.00',
  ),
  createErrorScenario(
    'Upper Limit Error Response',
    412,
    'checkout_amount_too_high',
    'Checkout amount USD 5000.00 is greater than upper limit USD 1000.00',
  ),
  createErrorScenario(
    'Too Many Requests Error Response',
    429,
    'too_many_requests',
    'Too many requests',
  ),
  createErrorScenario('Restricted Items Error Response', 412, 'restricted_items', 'Gift card'),
];

export const adjustErrors = [
  createErrorScenario(
    'Checkout Incorrect Status Response',
    412,
    'Precondition Failed',
    'Checkout does not have the correct status to be adjusted',
  ),
  createErrorScenario(
    'Adjusted Amount To High Response',
    422,
    'adjusted_order_amount_too_high',
    'The adjusted order amount is too high.',
    SHORT_ID,
  ),
  createErrorScenario(
    'Adjusted Amount To Low Response',
    422,
    'adjusted_order_amount_too_low',
    'The adjusted order amount is too low.',
    SHORT_ID,
  ),
];
