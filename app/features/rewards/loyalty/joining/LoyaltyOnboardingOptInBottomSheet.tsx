import type { Ref } from 'react';
import { Dimensions, Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '#/core/i18n/I18n';
import { LMBottomSheetDynamic } from '#/core/sharedComponents/sheets/LMBottomSheetDynamic';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import nuvraLogo from '../assets/nuvraLogo.png';
import header from '../assets/onboardingOptInHeader.png';
import { LoyaltyOptInTerms } from './LoyaltyOptInTerms';

const HEADER_SHAPE = 375 / 180;
const { width, height } = Dimensions.get('window');

const Header = () => (
  <View aria-hidden style={styles.header}>
    <Image resizeMode="cover" source={header} style={styles.picture} />
  </View>
);

/** What the program gives. Starts closed. */
export const LoyaltyOnboardingOptInBottomSheet = ({ ref }: { ref?: Ref<SheetHandle> }) => {
  const { top, bottom } = useSafeAreaInsets();
  const maxHeight = height - top - bottom - width / HEADER_SHAPE - 40;
  return (
    <LMBottomSheetDynamic
      hasOwnScroll
      ref={ref}
      enablePanDownToClose
      backgroundStyle={s.br3}
      handleComponent={Header}
      index={-1}
    >
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={s.pa3} style={{ maxHeight }}>
        <Image
          accessibilityLabel={t('loyaltyV2.shortTitle')}
          source={nuvraLogo}
          style={styles.logo}
        />
        <LMText accessibilityRole="header" style={[s.f2, s.b, s.mt3]}>
          {t('register.preApprovedSpend.nuvraOptIn.learnMoreBottomSheet.header1')}
          {'\n'}
          {t('register.preApprovedSpend.nuvraOptIn.learnMoreBottomSheet.header2')}
        </LMText>
        <LMMarkupText style={[s.f5, s.mt3]}>
          {t('register.preApprovedSpend.nuvraOptIn.learnMoreBottomSheet.subHeader')}
        </LMMarkupText>
        <LoyaltyOptInTerms color={palette.gray60} style={{ marginTop: 12 }} />
      </ScrollView>
    </LMBottomSheetDynamic>
  );
};

const styles = StyleSheet.create({
  header: { borderTopLeftRadius: 8, borderTopRightRadius: 8, overflow: 'hidden' },
  picture: { width: '100%', height: undefined, aspectRatio: HEADER_SHAPE },
  logo: { width: 99, height: 23 },
});
