import { LMText, type LMTextProps } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { getNames, getProfileName } from '#/features/account/consumer/selectors';

const getFullName = (state: RootState) => {
  const { givenNames, surname } = getNames(state);
  return `${givenNames} ${surname}`.trim();
};

export const ConsumerName = ({ fullName, ...rest }: LMTextProps & { fullName?: boolean }) => (
  <LMText semibold {...rest}>
    {useAppSelector(fullName ? getFullName : getProfileName)}
  </LMText>
);
