/*
 * Shows a bottom sheet that explains paying with the wallet, closed by a button as the pill is
 * hidden.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';

export const LearnApplePayModal = ({ navigation }: Pick<ScreenProps, 'navigation'>) => {
  // The inset is added to the normal padding so that the text stays clear of the home indicator;
  // on a phone without an inset only the padding remains.
  const { bottom } = useSafeAreaInsets();
  return (
    <LMBottomSheet
      navigation={navigation}
      hidePill
      showCloseButton
      title={t('cards.learnApplePayHeader')}
      titleStyle={s.f5}
    >
      <View style={[s.aifs, { paddingBottom: bottom + sizes.pb3 }]}>
        <LMText
          I18nId="cards.learnApplePayDesc"
          interpolationValues={{ repayment: t('repayment') }}
          style={s.f5}
        />
      </View>
    </LMBottomSheet>
  );
};
