/*
 * Shows the formatted billing address from the store above nothing but its own label row, with a
 * link that opens the card address search. It takes no props and keeps no state.
 */
import { View } from 'react-native';

import { getFormattedAddress } from '../../cards/selectors';
import { navigateToCardAddressSearch } from '../../navigation/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';

export const BillingAddressLine = () => {
  // The link passes no address and expects none back, so a new choice shows up here only through
  // this selector.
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
