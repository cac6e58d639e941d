/** What the consumer waits for in each measure: content, never only its frame. */
export const ONE_TEXT = '[dir=auto]';
export const FIRST_CONTROL = '[aria-label="existing account"]';
export const LOGIN_FORM = 'input[type=password]';
export const SHOP_FEED = '[data-testid=shopFeed], [data-testid=unbuiltScreen]';

/** By the tab's label. The app starts on the last one. */
export const TAB_CONTENTS = { 'My Lumora': '[data-testid=limitValue]', Shop: SHOP_FEED };
