import { type Ref, useImperativeHandle, useRef } from 'react';
import { Dimensions, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { DrawnHandle, HandleContent } from '#/core/sharedComponents/sheets/DrawnHandle';
import { LMBottomSheetDynamic } from '#/core/sharedComponents/sheets/LMBottomSheetDynamic';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { CachedImage } from '#/platform/views/cachedImage';
import { LoyaltyOptInTerms } from '../joining/LoyaltyOptInTerms';
import { getCurrentBenefits, getCurrentTierName } from '../selectors';
import { BenefitTileRow } from './BenefitTileRow';

const WINDOW_HEIGHT = Dimensions.get('window').height;
const logo = { width: 99, height: 23 };

/** What the program is. Lies beside another sheet, closed until that one expands it. */
export const LoyaltyLearnMoreBottomSheet = ({ ref }: { ref?: Ref<SheetHandle> }) => {
  const sheet = useRef<SheetHandle>(null);
  useImperativeHandle(ref, () => sheet.current!);
  const benefits = useAppSelector(getCurrentBenefits);
  const tierName = useAppSelector(getCurrentTierName);
  const { top, bottom } = useSafeAreaInsets();
  const close = () => sheet.current?.close();
  const header = (
    <LMBottomSheetHeader onClosePress={close}>
      <CachedImage
        source={require('../assets/nuvraLogo.png')}
        accessibilityLabel="Nuvra"
        style={logo}
      />
    </LMBottomSheetHeader>
  );
  const maxHeight = WINDOW_HEIGHT - top - sizes.h3 - Math.max(bottom, sizes.pb3);
  return (
    <HandleContent value={header}>
      <LMBottomSheetDynamic
        hasOwnScroll
        ref={sheet}
        index={-1}
        enablePanDownToClose
        enableContentPanningGesture={false}
        handleComponent={DrawnHandle}
      >
        <ScrollView style={[s.bg_white, { maxHeight }]} contentContainerStyle={s.pa3}>
          <LMText
            I18nId="loyaltyV2.inAppBrowserV2.learnMoreBottomSheet.title"
            accessibilityRole="header"
            style={[s.f2, s.b]}
          />
          <LMText
            I18nId="loyaltyV2.inAppBrowserV2.learnMoreBottomSheet.subTitle"
            style={[s.f4, s.mt1]}
          />
          <LMText
            I18nId="loyaltyV2.inAppBrowserV2.learnMoreBottomSheet.benefits"
            interpolationValues={{ tierName }}
            style={[s.f3, s.b, s.mt4, s.mb3]}
          />
          {benefits.map((benefit, index) => (
            <BenefitTileRow key={`${benefit.title}${index}`} small benefit={benefit} />
          ))}
          <LMButton
            I18nId="loyaltyV2.inAppBrowserV2.learnMoreBottomSheet.button"
            semiRounded
            type="primary-dark"
            onPress={close}
            style={s.mt3}
          />
          <LoyaltyOptInTerms color={palette.gray60} enableAnimation style={s.mt2} />
        </ScrollView>
      </LMBottomSheetDynamic>
    </HandleContent>
  );
};
