import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useBackButton } from '#/core/navigation/useBackButton';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { GhostCardMerchant } from '../merchant';
import type { SingleUseCardTokens } from '../types';
import { GhostCardScreenHeader } from './GhostCardScreenHeader';
import { useCancelCard } from './useCancelCard';

interface Props {
  merchant: GhostCardMerchant;
  tokens: SingleUseCardTokens;
}

export const GhostCardCancelScreen = ({ merchant, tokens }: Props) => {
  const { cancel, close, isCancelling, isCancelled } = useCancelCard(merchant, tokens);
  useBackButton(close);

  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      <GhostCardScreenHeader showLogo onClosePress={close} />
      <ScrollView contentContainerStyle={[s.ph3, s.pv4]}>
        <LMTitleText I18nId="ghostCard.cancel.title" />
        <LMText I18nId="ghostCard.cancel.description" style={[s.f5, s.mt3]} />
        <LMDottedLine dotColor={palette.black} style={s.mv4} />
        <LMButton
          semiRounded
          I18nId="ghostCard.cancel.cancelButton"
          loading={isCancelling}
          disabled={isCancelling || isCancelled}
          onPress={() => cancel()}
        />
      </ScrollView>
    </SafeAreaView>
  );
};
