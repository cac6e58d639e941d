import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { SheetFullHeight } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMBottomSheetDynamic } from '#/core/sharedComponents/sheets/LMBottomSheetDynamic';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { useReferralAmounts } from '../useReferralAmounts';
import { ReferralTerms } from './ReferralTerms';

interface Props {
  closeCallback: () => void;
}

const STEPS = [1, 2, 3];

/** Left by its button alone. */
export const ReferralHowItWorksModal = ({ closeCallback }: Props) => {
  const amounts = useReferralAmounts();
  const sheet = useRef<SheetHandle>(null);
  const { top, bottom } = useSafeAreaInsets();

  const close = () => sheet.current?.close();
  return (
    <LMBottomSheetDynamic
      hasOwnScroll
      closesByKeys
      enableContentPanningGesture={false}
      enableHandlePanningGesture={false}
      enableOverDrag={false}
      hidingHandleComponent
      onClose={closeCallback}
      ref={sheet}
    >
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[s.ph3, s.pt4]}
        style={{ maxHeight: SheetFullHeight - top - bottom }}
      >
        <LMTitleText I18nId="referralToFriend.howReferralsWork" style={s.mb3} />
        {STEPS.map(step => (
          <View key={step} style={s.mb3}>
            <LMText
              I18nId={`referralToFriendV2.steps.${step}.title`}
              interpolationValues={amounts}
              style={[s.f5, s.b]}
            />
            <LMText
              I18nId={`referralToFriendV2.steps.${step}.detail`}
              interpolationValues={amounts}
              style={[s.f5, s.mt1]}
            />
          </View>
        ))}
        <ReferralTerms amounts={amounts} />
      </ScrollView>
      <LMCloseButton type="thicker" color={palette.black} onPress={close} />
    </LMBottomSheetDynamic>
  );
};
