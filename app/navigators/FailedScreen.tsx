import { View } from 'react-native';

import type { ScreenProps } from '../navigation/lazyScreen';
import { LMButton } from '../sharedComponents/buttons/LMButton';
import { LMDefaultErrorCard } from '../sharedComponents/containers/LMDefaultErrorCard';
import { s } from '../styles/tachyons';

interface Props {
  navigation: Pick<ScreenProps['navigation'], 'canGoBack' | 'goBack'>;
  onTryAgain: () => void;
}

/** Stands in for a screen that couldn't be loaded or drawn. */
export const FailedScreen = ({ navigation, onTryAgain }: Props) => (
  <View style={[s.flx_i, s.jcc, s.bg_white]}>
    <LMDefaultErrorCard onPress={onTryAgain} />
    {navigation.canGoBack() && (
      <LMButton
        I18nId="sharedComponents.back"
        onPress={navigation.goBack}
        semiRounded
        style={[s.asc, s.ph4]}
        type="transparent-dark"
      />
    )}
  </View>
);
