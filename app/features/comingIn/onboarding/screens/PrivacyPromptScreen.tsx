import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { isShortPhone } from '#/core/helpers/screen';
import { useBackButton } from '#/core/navigation/useBackButton';
import { s } from '#/core/styles/tachyons';
import { PrivacyPromptComponent } from '../components/PrivacyPromptComponent';

/** The flow that shows it waits for an answer, so that there is no way back. */
export const PrivacyPromptScreen = () => {
  useBackButton();
  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[s.flx_g1, s.ph3, isShortPhone ? s.pt3 : s.pt5, s.pb3]}
      >
        <PrivacyPromptComponent />
      </ScrollView>
    </SafeAreaView>
  );
};
