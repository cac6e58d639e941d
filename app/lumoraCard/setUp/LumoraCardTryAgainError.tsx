import { View } from 'react-native';

import { t } from '../../i18n/I18n';
import { navigateToLumoraCard } from '../../navigation/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { LMErrorText } from '../../sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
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
