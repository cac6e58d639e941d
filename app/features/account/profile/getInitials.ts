import type { RootState } from '#/core/state/types';
import { getNames } from '#/features/account/consumer/selectors';

/** A dash stands for the given names of somebody who has none. */
export const getInitials = (state: RootState) => {
  const { givenNames, surname } = getNames(state);
  return [givenNames === '-' ? '' : givenNames, surname]
    .map(([initial = '']) => initial)
    .join('')
    .toUpperCase();
};
