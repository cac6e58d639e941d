import { View } from 'react-native';

import { formatMoney } from '#/core/i18n/money';
import { LumoraAvatarIcon } from '#/core/icons/LumoraAvatarIcon';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCreditLimit } from '#/features/account/creditLimit/actions';
import {
  getCreditLimitToShow,
  getIsCreditLimitFetched,
  getIsFetching,
} from '#/features/account/creditLimit/selectors';
import { ConsumerName } from '#/features/account/profile/components/ConsumerName';

export const ConsumerDetails = () => {
  const dispatch = useAppDispatch();
  const balance = useAppSelector(getCreditLimitToShow);
  const isKnown = useAppSelector(getIsCreditLimitFetched);
  const isFetching = useAppSelector(getIsFetching);
  return (
    <View style={[s.flx_row, s.aic, s.mb3]}>
      <View style={[s.bg_primary, s.br3, s.pa2, s.mr3]}>
        <LumoraAvatarIcon />
      </View>
      <View style={s.flx_i}>
        <ConsumerName fullName numberOfLines={1} style={[s.f5, s.b]} />
        <View style={[s.flx_row, s.flx_wrap, s.aic]}>
          <LMText I18nId="ghostCard.createCard.availableBalance" style={s.f6} />
          <LMHorizontalLoader loading={isFetching} width={64} height={14}>
            {isFetching ? null : <LMText style={s.f6}>{formatMoney(balance)}</LMText>}
          </LMHorizontalLoader>
          {isKnown || isFetching ? null : (
            <LMBlueLink
              I18nId="sharedComponents.tryAgain"
              onPress={() => dispatch(getCreditLimit())}
              style={s.ml2}
            />
          )}
        </View>
      </View>
    </View>
  );
};
