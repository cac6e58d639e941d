import { View } from 'react-native';

import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { s } from '#/core/styles/tachyons';

export const HelpLink = ({ onPress }: { onPress: () => void }) => (
  <View style={[s.mt3, s.aifs]}>
    <LMBlueLink I18nId="idCheck.formFields.help" onPress={onPress} />
  </View>
);
