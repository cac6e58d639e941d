/*
 * Places a help link at the start of its line; what a press opens is up to the caller.
 */
import { View } from 'react-native';

import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { s } from '../../styles/tachyons';

export const HelpLink = ({ onPress }: { onPress: () => void }) => (
  <View style={[s.mt3, s.aifs]}>
    <LMBlueLink I18nId="idCheck.formFields.help" onPress={onPress} />
  </View>
);
