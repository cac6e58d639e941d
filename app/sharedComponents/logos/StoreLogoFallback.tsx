import { type StyleProp, View, type ViewStyle } from 'react-native';

import { s } from '../styles/tachyons';
import { LMText } from '../text/LMText';

interface Props {
  storeName?: string;
  displayError: boolean;
  errorContainerStyle?: StyleProp<ViewStyle>;
}

/** The merchant's name, where its logo can't be loaded. */
export const StoreLogoFallback = ({ storeName, displayError, errorContainerStyle }: Props) =>
  displayError ? (
    <View style={errorContainerStyle}>
      <LMText numberOfLines={2} style={[s.f4, s.black]}>
        {storeName}
      </LMText>
    </View>
  ) : null;
