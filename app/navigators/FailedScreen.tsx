/*
 * Shows an error card whose press runs onTryAgain, with a back button below it only when there is
 * somewhere to go back to. The button hands the given navigation object to goBackOnce.
 */
import { View } from 'react-native';

import { goBackOnce } from '../navigation/goBackOnce';
import type { ScreenProps } from '../navigation/lazyScreen';
import { useCanGoBack } from '../navigation/useCanGoBack';
import { LMButton } from '../sharedComponents/buttons/LMButton';
import { LMDefaultErrorCard } from '../sharedComponents/containers/LMDefaultErrorCard';
import { s } from '../styles/tachyons';

interface Props {
  /**
   * Only two methods are asked for, so a caller needs no complete navigation object.
   */
  navigation: Pick<ScreenProps['navigation'], 'isFocused' | 'goBack'>;
  onTryAgain: () => void;
}

/** Stands in for a screen that couldn't be loaded or drawn. */
export const FailedScreen = ({ navigation, onTryAgain }: Props) => {
  const canGoBack = useCanGoBack();
  return (
    <View style={[s.flx_i, s.jcc, s.bg_white]}>
      <LMDefaultErrorCard onPress={onTryAgain} />
      {canGoBack && (
        <LMButton
          I18nId="sharedComponents.back"
          onPress={() => goBackOnce(navigation)}
          semiRounded
          style={[s.asc, s.ph4]}
          type="transparent-dark"
        />
      )}
    </View>
  );
};
