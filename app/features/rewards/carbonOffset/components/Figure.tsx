import type { StyleProp, TextStyle } from 'react-native';

import { formatNumberAsMoney } from '#/core/i18n/money';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getCarbonOffsetStatus } from '../selectors';
import type { CarbonOffsetFigures } from '../types';

interface Props {
  name: keyof CarbonOffsetFigures;
  style: StyleProp<TextStyle>;
}

/** One amount of the status. After a failure it is zero. */
export const Figure = ({ name, style }: Props) => {
  const status = useAppSelector(getCarbonOffsetStatus);
  const country = useAppSelector(getCountryCode);
  const amount = status.errorMessage ? 0 : status[name];
  return (
    <LMText loading={status.isFetching} style={[s.b, style]} testID={name}>
      {formatNumberAsMoney(amount, country)}
    </LMText>
  );
};
