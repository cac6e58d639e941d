import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useBackButton } from '#/core/navigation/useBackButton';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { s } from '#/core/styles/tachyons';
import { GhostCardScreenHeader } from './GhostCardScreenHeader';
import { type ConfirmParams, useConfirmCard } from './useConfirmCard';

export const GhostCardConfirmCheckoutScreen = (params: ConfirmParams) => {
  const { confirm, close, hasFailed } = useConfirmCard(params);
  // Leaving while the card is on its way would lose it.
  useBackButton(hasFailed ? close : undefined);

  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      {hasFailed ? <GhostCardScreenHeader onClosePress={close} /> : null}
      <View style={[s.flx_i, s.aic, s.jcc, s.pa4]}>
        {hasFailed ? (
          <>
            <LMErrorText I18nId="errors.default3" style={s.tc} />
            <LMBlueLink I18nId="sharedComponents.tryAgain" onPress={() => confirm()} style={s.f5} />
          </>
        ) : (
          <LMActivityIndicator />
        )}
      </View>
    </SafeAreaView>
  );
};
