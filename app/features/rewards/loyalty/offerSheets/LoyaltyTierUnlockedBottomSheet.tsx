import { useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import { LMBottomSheetScrollView } from '#/core/sharedComponents/sheets/LMBottomSheetScrollView';
import { LMBottomSheetV3 } from '#/core/sharedComponents/sheets/LMBottomSheetV3';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { updateShowUnlockedTierBottomSheet } from '../actions';
import { getCurrentBenefits, getCurrentTierName } from '../selectors';
import { BenefitTileRow } from './BenefitTileRow';
import { TierBand } from './TierBand';

const SNAP_POINTS = ['90%'];

/** Celebrates a new tier. */
export const LoyaltyTierUnlockedBottomSheet = () => {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const tierName = useAppSelector(getCurrentTierName);
  const benefits = useAppSelector(getCurrentBenefits);
  const sheet = useRef<SheetHandle>(null);
  const isToExplore = useRef(false);

  const explore = () => {
    isToExplore.current = true;
    sheet.current?.close();
  };
  const closeBottomSheetHandler = () => {
    dispatch(updateShowUnlockedTierBottomSheet(false));
    if (isToExplore.current) NavigationService.navigate('loyalty', { scrollTo: 'benefits' });
  };
  return (
    <LMBottomSheetV3
      ref={sheet}
      backgroundStyle={s.bg_primary}
      handleComponent={null}
      onClose={closeBottomSheetHandler}
      snapPoints={SNAP_POINTS}
      style={s.ph0}
    >
      <LMBottomSheetHeader onClosePress={() => sheet.current?.close()} />
      <LMText
        I18nId="loyaltyV2.tierUnlocked.title"
        accessibilityRole="header"
        style={[s.f3, s.b, s.ph3]}
      />
      <TierBand tierName={tierName} />
      <LMText I18nId="loyaltyV2.tierUnlocked.benefitsTitle" style={[s.f3, s.ph3, s.mb3]} />
      <LMBottomSheetScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={s.ph3}
        style={s.flx_i}
      >
        {benefits.map((benefit, index) => (
          <BenefitTileRow key={`${benefit.title}${index}`} benefit={benefit} />
        ))}
      </LMBottomSheetScrollView>
      <View style={[s.ph3, s.pt2, { paddingBottom: Math.max(bottom, sizes.pb3) }]}>
        <LMButton
          I18nId="loyaltyV2.tierUnlocked.buttonText"
          type="primary-dark"
          semiRounded
          onPress={explore}
          style={{ minHeight: sizes.h3 }}
        />
      </View>
    </LMBottomSheetV3>
  );
};
