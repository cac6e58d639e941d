import { View } from 'react-native';

import { navigateToCardAddressSearch } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getFormattedAddress } from '#/features/paying/cards/selectors';

export const BillingAddressLine = () => {
  const address = useAppSelector(getFormattedAddress);
  return (
    <View style={s.mt4}>
      <View style={[s.flx_row, s.aic, s.jcsb]}>
        <LMText I18nId="cards.cardForm.txtBillingAddress" style={[s.f6, s.darkGray]} />
        <LMBlueLink
          I18nId="cards.cardForm.txtChange"
          onPress={() => NavigationService.dispatch(navigateToCardAddressSearch())}
        />
      </View>
      <LMText style={[s.f5, s.mt1]}>{address}</LMText>
    </View>
  );
};
