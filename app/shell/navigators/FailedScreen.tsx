import { View } from 'react-native';

import { goBackOnce } from '#/core/navigation/goBackOnce';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { useCanGoBack } from '#/core/navigation/useCanGoBack';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { s } from '#/core/styles/tachyons';

interface Props {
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
