import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getIsLumoraCardAdded } from '../../lumoraCard/selectors';
import { navigateToLumoraCard } from '../../navigation/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { LMCloseButton } from '../../sharedComponents/buttons/LMCloseButton';
import { LMText } from '../../sharedComponents/text/LMText';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';
import { useServiceCard } from '../useServiceCard';

const dismiss = () => NavigationService.dispatch(navigateToLumoraCard());
const explainCard = () => NavigationService.navigate('lumoraCardTutorial');

export const MembershipCrestCardIneligibleScreen = () => {
  const hasWalletToken = useServiceCard();
  const isCardAdded = useAppSelector(getIsLumoraCardAdded);
  const texts = `membership.ineligibleForCrestCard.${isCardAdded ? 'hasCrestCard' : 'noCrestCard'}`;
  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      <LMCloseButton
        type="thicker"
        color={palette.black}
        small
        relative
        onPress={dismiss}
        style={[s.asfe, s.pa2]}
        testID="dismissBtn"
      />
      <ScrollView contentContainerStyle={s.ph3}>
        <LMTitleText I18nId="membership.ineligibleForCrestCard.title" style={s.f3} testID="title" />
        <LMText I18nId={`${texts}.subtitle`} style={[s.f5, s.mt3]} testID="subtitle" />
      </ScrollView>
      <View style={s.pa3}>
        <LMButton
          type="primary-dark"
          semiRounded
          I18nId={`${texts}.ctaButton`}
          onPress={hasWalletToken ? dismiss : explainCard}
          testID="ctaBtn"
        />
      </View>
    </SafeAreaView>
  );
};
