/** What the consumer waits for in each measure: content, never only its frame. */
export const FIRST_CONTROL = '[data-testid=logIn]';
export const LOGIN_FORM = 'input[type=password]';
export const SHOP_FEED = '[data-testid=shopFeed] [data-testid=storeCard]';

/** The card then shimmers for a time of its own, however quick its figures are. */
const ACCOUNT = 'body:has([data-testid=limitValue]) [data-testid=ordersCard]';

/** What loads last of all that is in sight, but for the amount, which the back-end makes anew for each visit. */
const IN_STORE =
  '[data-testid=inStoreHome]:has([data-testid=inStoreSearchBar]) [data-testid=offerCard]';

const REWARDS = '[data-testid=loyaltyStatus]';

/** By the tab's label. The app starts on the last one. */
export const TAB_CONTENTS = {
  'My Lumora': ACCOUNT,
  Rewards: REWARDS,
  'In-Store': IN_STORE,
  Shop: SHOP_FEED,
};

/** The plain app's, in the same way. */
export const PLAIN_TABS = {
  two: '[data-testid=two] [dir=auto]',
  three: '[data-testid=three] [dir=auto]',
  four: '[data-testid=four] [dir=auto]',
  one: '[data-testid=one] [dir=auto]',
};
