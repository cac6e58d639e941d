/*
 * Shows an underlined link that opens the explainer about paying with the wallet.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { showModal } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { s } from '#/core/styles/tachyons';

interface Props {
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

const openExplainer = () => NavigationService.dispatch(showModal('learnApplePayModal'));

/**
 * A caller's onPress replaces the opening of the explainer instead of adding to it. The caller's
 * style comes last, so it wins over the defaults.
 */
export const LearnApplePayLink = ({ style, onPress = openExplainer }: Props) => (
  <LMBlueLink
    I18nId="cards.learnApplePayLink"
    onPress={onPress}
    style={[s.f7, s.black, s.normal, s.underline, s.mt3, style]}
    testID="learnApplePayLink"
  />
);
