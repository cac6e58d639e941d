/*
 * Shows the consumer's name from the store, semibold unless the caller's own props, spread after
 * that default, say otherwise.
 */
import { getNames, getProfileName } from '../../consumer/selectors';
import { LMText, type LMTextProps } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import type { RootState } from '../../state/types';

/**
 * Trimming drops the joining space when either part is an empty string: '' and 'Lee' give 'Lee'.
 */
const getFullName = (state: RootState) => {
  const { givenNames, surname } = getNames(state);
  return `${givenNames} ${surname}`.trim();
};

export const ConsumerName = ({ fullName, ...rest }: LMTextProps & { fullName?: boolean }) => (
  <LMText semibold {...rest}>
    {useAppSelector(fullName ? getFullName : getProfileName)}
  </LMText>
);
