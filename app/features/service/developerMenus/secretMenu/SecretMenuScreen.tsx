import { ScrollView } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { ShowMeTheSecrets } from '../ShowMeTheSecrets';

export const SecretMenuScreen = () => (
  <ScrollView
    automaticallyAdjustKeyboardInsets
    contentContainerStyle={s.ph3}
    keyboardShouldPersistTaps="handled"
    style={[s.flx_i, s.bg_white]}
  >
    <ShowMeTheSecrets />
  </ScrollView>
);
