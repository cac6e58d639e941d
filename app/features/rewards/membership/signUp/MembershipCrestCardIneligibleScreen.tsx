import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { navigateToLumoraCard } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getIsLumoraCardAdded } from '#/features/inStore/lumoraCard/selectors';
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
