import { ApiError } from '../errors';

/** As a category or as a search, its second page fails. */
export const LAST_CHANCE = 'last-chance';

export const outage = () => new ApiError(500, 'internal_error', 'The directory is out of order');

/** For whoever opens or searches for "busy". */
export const refuseIfBusy = (text: string) => {
  if (text === 'busy') throw new ApiError(429, 'too_many_requests', 'Too many requests');
};

/** "fail" alone is the product search's; "fail stores", "fail suggestions", "fail ads" and "fail all" name theirs. */
export const failIfAsked = (
  search: 'products' | 'stores' | 'suggestions' | 'ads',
  query: string,
  isFurtherPage = false,
) => {
  const typed = query.trim().toLowerCase();
  refuseIfBusy(typed);
  const failing = typed === 'fail' ? 'fail products' : typed;
  if (failing === 'fail all' || failing === `fail ${search}`) throw outage();
  if (isFurtherPage && typed.replace(' ', '-') === LAST_CHANCE) throw outage();
};
