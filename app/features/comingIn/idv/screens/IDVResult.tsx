import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useBackButton } from '#/core/navigation/useBackButton';
import { LMLoadingLogo } from '#/core/sharedComponents/logos/LMLoadingLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { s } from '#/core/styles/tachyons';

const filling = { flexGrow: 1 };

/** Only the flow that opened it leads on. */
export const IDVResult = () => {
  useBackButton();
  return (
    <SafeAreaView edges={['top', 'bottom']} style={[s.flx_i, s.bg_white]}>
      <ScrollView contentContainerStyle={[filling, s.ph3, s.pt5]}>
        <LMTitleText I18nId="idv.idvResult.title" />
        <LMText I18nId="idv.idvResult.description" style={[s.f5, s.mt3]} />
        <View aria-busy style={[filling, s.aic, s.jcc, s.pv5]}>
          <LMLoadingLogo />
          <LMText I18nId="idv.idvResult.dontClose" style={[s.f5, s.b, s.tc, s.mt3]} />
        </View>
      </ScrollView>
    </SafeAreaView>
  );
};
