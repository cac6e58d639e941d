import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { navigateToLumoraCard } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getLumoraCardRoutine } from '../actions';
import { getError } from '../selectors';

export const LumoraCardTryAgainError = () => {
  const dispatch = useAppDispatch();
  const error = useAppSelector(getError);

  const tryAgain = () => {
    dispatch(getLumoraCardRoutine.request());
    NavigationService.dispatch(navigateToLumoraCard());
  };
  return (
    <View style={[s.flx_i, s.bg_white, s.aic, s.jcc, s.pa4]}>
      <LMErrorText style={[s.f5, s.tc, s.mb3]}>
        {error?.message || t('POS.card.lumoraCard.tryAgainError.error')}
      </LMErrorText>
      <LMBlueLink I18nId="POS.card.lumoraCard.tryAgainError.blueLink" onPress={tryAgain} />
    </View>
  );
};
